import { useEffect, useState } from 'react';

/**
 * The products and the checkout are a second script, which the first screen doesn't wait for. Undefined until it has
 * come. A failed download is tried again when `opening` changes.
 */
export const usePurchaseStacks = (opening: number) => {
  const [stacks, setStacks] = useState<typeof import('./stacks')>();
  useEffect(() => void download().then(setStacks, () => undefined), [opening]);
  return stacks;
};

// The React Compiler skips a hook that contains `import()`.
const download = () => import('./stacks');
