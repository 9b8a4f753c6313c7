import axios, { AxiosError, type AxiosAdapter } from 'axios';
import { client } from './transport';

type Sent = { method?: string; url?: string; authorization: unknown; body?: unknown };
/** A text goes out as it is, anything else as JSON. */
type Reply = { status?: number; body?: unknown } | 'none';

/** Plays the server: it is called with each request that goes out, and gives the reply. */
export const server = jest.fn<Reply | Promise<Reply>, [Sent]>(() => ({}));

const adapter: AxiosAdapter = async (config) => {
  const { method, url, headers, data } = config;
  const reply = await server({
    method: method?.toUpperCase(),
    url,
    authorization: headers.get('authorization'),
    body: data && JSON.parse(data),
  });
  if (reply === 'none') throw new AxiosError('Network Error', AxiosError.ERR_NETWORK, config);
  const { status = 200, body = '' } = reply;
  const response = {
    status,
    statusText: '',
    headers: {},
    config,
    data: typeof body === 'string' ? body : JSON.stringify(body),
  };
  if (status < 300) return response;
  throw new AxiosError('Refused', AxiosError.ERR_BAD_REQUEST, config, undefined, response);
};
axios.defaults.adapter = adapter;
client.defaults.adapter = adapter;
