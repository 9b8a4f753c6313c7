import { HttpClient } from '@/services/http/httpClient';
import type { ApiRequestItem } from '@/domain/productLines';

const methods = ['get', 'post', 'put', 'delete'] as const;

export const CustomService = {
  /** Sends a request that configuration or a server's reply describes. */
  execute: async <Reply>({ uri, method, body }: ApiRequestItem) => {
    const name = methods.find((known) => known === method.toLowerCase());
    if (!name) throw new Error(`There is no request "${method}".`);
    return name === 'post' || name === 'put'
      ? HttpClient[name]<Reply>(uri, body)
      : HttpClient[name]<Reply>(uri);
  },
};
