import axios, { type AxiosResponse, type InternalAxiosRequestConfig } from 'axios';
import { debugLog } from '../debugLog';
import { edition } from '../edition';
import { Statistics } from '../Statistics';
import { settings } from '../settings';
import { failureReply } from './failures';

/** What every exchange ends as, also when the network or the reply is broken. */
export interface Envelope {
  code: number;
  msg?: string;
  data?: unknown;
}

export const timeOut = 15_000;

/** The one client of the backend. The API host gets the headers that tell the edition and the student. */
class Http {
  readonly client = axios.create({
    baseURL: settings.apiHost,
    timeout: timeOut,
    validateStatus: (status) => status < 500,
  });
  private authorToken = '';

  constructor() {
    this.client.interceptors.request.use((request) => this.identify(request));
    this.client.interceptors.response.use(
      (response) => {
        if (response.status !== 200) reportFailure(response.config, response);
        debugLog({ uri: response.config.url, data: response.data }, 'trace');
        return asEnvelope(response);
      },
      (error) => {
        reportFailure(error.config, error.response, error.code);
        debugLog(error, 'error');
        return failureReply(error);
      },
    );
  }

  get token(): string {
    return this.authorToken;
  }

  /** The login token that every later request carries; none after a sign-out. */
  setAuthorToken(token: string | undefined): void {
    this.authorToken = token ?? '';
  }

  private identify(request: InternalAxiosRequestConfig) {
    if (!isApi(request.url)) return request;
    request.headers.set({
      product: edition.productWord,
      'app-version': edition.versionName,
      'app-unique': edition.appUnique,
    });
    if (this.authorToken) request.headers.set('Author-Token', this.authorToken);
    return request;
  }
}

/** Storage, resource host and addresses that the server names get neither token nor headers. */
const isApi = (url?: string) => addressOf(url).origin === addressOf().origin;

const addressOf = (url = '') => new URL(url, new URL(settings.apiHost || '/', location.href));

/** Error pages of a server below 500 become envelopes: an HTML page's title, or the whole text. */
function asEnvelope(response: AxiosResponse): AxiosResponse {
  const type = String(response.headers['content-type'] ?? '');
  if (response.status === 200 || !type.includes('text')) return response;
  const text = String(response.data);
  const title = type.includes('html')
    ? new DOMParser().parseFromString(text, 'text/html').querySelector('title')?.textContent
    : undefined;
  response.data = { code: response.status, msg: title ?? text } satisfies Envelope;
  return response;
}

function reportFailure(
  request: InternalAxiosRequestConfig | undefined,
  response: AxiosResponse | undefined,
  kind = '',
): void {
  const { origin, pathname } = addressOf(request?.url);
  Statistics.onEvent('rd_failure_all_api', {
    url: origin + pathname,
    code: String(response?.status ?? -1),
    statusMsg: response ? response.statusText : kind,
  });
}

export const http = new Http();
