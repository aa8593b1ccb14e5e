import { form, type Params, type Reply, send } from './api';

/** A request that the server describes, for instance the one behind a button of a pop-up. */
interface DescribedRequest {
  url: string;
  method: string;
  data: Params;
}

export async function requestApi({ url, method, data }: DescribedRequest): Promise<Reply<unknown>> {
  switch (method) {
    case 'get': {
      const own = new URLSearchParams(url.split('?')[1]);
      const added = Object.entries(data).filter(([key]) => !own.has(key));
      return send({ method, url, params: form(Object.fromEntries(added)) });
    }
    case 'post':
    case 'put':
    case 'head':
    case 'delete':
      return send({ method, url, data: form(data) });
    default:
      return { code: -1, msg: `${method}方法暂不支持` };
  }
}
