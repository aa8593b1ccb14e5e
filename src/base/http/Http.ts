import axios, {
  type AxiosInstance,
  type AxiosResponse,
  type InternalAxiosRequestConfig,
} from 'axios';
import { debugLog } from '../debugLog';
import { edition } from '../edition';
import { Statistics } from '../Statistics';
import { settings } from '../settings';
import { isNotEmpty } from '../text';
import { failureReply } from './failures';
import { patient } from './patience';

/** What every exchange ends as, also when the network or the reply is broken. */
export interface Envelope {
  code: number;
  msg?: string;
  data?: unknown;
}

export const timeOut = 15_000;

/** The way to the backend and to whatever else lies outside. */
class Http {
  /** The API. Its requests tell the edition and the student. */
  readonly client = newClient(timeOut);
  /** Storage, resource host and all others, which needn't know either, wherever they stand. */
  readonly outside = newClient(60_000);
  private authorToken = '';

  constructor() {
    this.client.interceptors.request.use((request) => this.identify(request));
  }

  get token(): string {
    return this.authorToken;
  }

  /** The login token that every later request carries; none after a sign-out. */
  setAuthorToken(token: string | undefined): void {
    this.authorToken = isNotEmpty(token) ? token : '';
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

function newClient(timeout: number): AxiosInstance {
  const client = axios.create({
    baseURL: settings.apiHost,
    timeout,
    validateStatus: (status) => status < 500,
    adapter: patient((request) => axios.getAdapter('xhr')(request)),
  });
  client.interceptors.response.use(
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
  return client;
}

/** The server may name any address in a pop-up. */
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

/** Workers that fetch by themselves hand their failures over to be reported here. */
export function reportFailure(
  request: { url?: string } | undefined,
  response: { status: number; statusText: string } | undefined,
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
