let authorization: string | undefined;
let session = new AbortController();

/** Replies still under way belong to whoever was signed in before, and reach nobody. */
const change = (next: string) => {
  if (authorization && authorization !== next) {
    session.abort();
    session = new AbortController();
  }
  authorization = next;
};

/** The signed-in header that every request carries. */
export const HttpClientConfig = {
  setToken: (token: string) => change(`JWT ${token}`),
  clearToken: () => change(''),
};

export const getAuthorization = () => authorization;

/** Aborts when the customer signs out. */
export const getSessionSignal = () => session.signal;
