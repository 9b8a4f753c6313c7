let authorization: string | undefined;

/** The signed-in header that every request carries. */
export const HttpClientConfig = {
  setToken: (token: string) => {
    authorization = `JWT ${token}`;
  },
  clearToken: () => {
    authorization = '';
  },
};

export const getAuthorization = () => authorization;
