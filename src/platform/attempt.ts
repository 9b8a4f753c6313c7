/** Runs `action` and returns undefined if it throws. For SDK calls whose failure doesn't matter to the customer. */
export const attempt = <Result>(action: () => Result): Result | undefined => {
  try {
    return action();
  } catch {
    return undefined;
  }
};
