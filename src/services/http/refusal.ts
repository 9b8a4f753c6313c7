/** Whether a status means that the server has said no. After any other failure the request may have worked, or still may. */
export const isRefusal = (status = 0) => status >= 400 && status < 500 && status !== 408;
