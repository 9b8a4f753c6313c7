import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useRef } from 'react';
import { useIsInFront } from '@/presentation/hooks/useIsInFront';

/**
 * One lock for all the answers of a page: the first press wins. The lock opens again when the screen regains focus, or
 * when the answer has finished and the screen is still in front (it opened a popup, or its request failed).
 */
export const useFirstPress = () => {
  const navigation = use(NavigationContext);
  const isLocked = useRef(false);
  useEffect(() => navigation?.addListener('focus', () => (isLocked.current = false)), [navigation]);
  const isInFront = useIsInFront();

  /** Takes the lock; false if an earlier press has it. */
  const claim = () => {
    if (isLocked.current) return false;
    isLocked.current = true;
    return true;
  };

  /** Runs the action of a claimed press, unless the customer left during the button's animation. */
  const run = (action: () => unknown) =>
    void (async () => isInFront() && action())().finally(() => {
      isLocked.current = !isInFront();
    });

  return { claim, run, press: (action: () => unknown) => claim() && run(action) };
};
