let authorization: string | undefined;
let session = new AbortController();
let reading = new AbortController();

/** The headers of a request made with this token. Requests get the signed-in customer's without asking. */
export const buildHeaders = (token: string) => ({
  'Content-Type': 'application/json',
  Authorization: `JWT ${token}`,
});

/** Ends the requests that the customer doesn't want to wait for any more: see `leaveLoadingStep`. */
export const abortReading = () => {
  reading.abort();
  reading = new AbortController();
};

/** Sets the header. Pending requests of the previous customer are aborted, so their replies change nothing. */
const change = (next: string) => {
  if (authorization && authorization !== next) {
    session.abort();
    session = new AbortController();
    abortReading();
  }
  authorization = next;
};

/** Sets and clears the authorization header of all requests. */
export const HttpClientConfig = {
  setToken: (token: string) => change(buildHeaders(token).Authorization),
  clearToken: () => change(''),
};

export const getAuthorization = () => authorization;

/** An abort signal that fires when the customer signs out. */
export const getSessionSignal = () => session.signal;

/** One that also fires when the customer stops waiting. */
export const getReadingSignal = () => reading.signal;
