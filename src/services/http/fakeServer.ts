import axios, { AxiosError, type AxiosAdapter } from 'axios';
import { client } from './transport';

type Sent = { method?: string; url?: string; authorization: unknown; body?: unknown };
/** A string body is sent as it is, any other as JSON. 'none' is a lost connection. */
type Reply = { status?: number; body?: unknown } | 'none';

/** A mock of the server for tests: it is called with each request and returns the reply. */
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
