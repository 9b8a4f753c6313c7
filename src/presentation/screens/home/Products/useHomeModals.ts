import { useState } from 'react';
import { sleep } from '@/domain/sleep';

export type HomeModal = 'productFlow' | 'quoteSummary' | 'rewards' | 'pushOptIn';

/** Runs when nothing else is open, and says what is to open then, if anything. */
type Begin = () => Promise<HomeModal | void> | HomeModal | void;

/** A phone can't open a window while another is still closing. */
const closingTime = 500;

/**
 * Home shows one thing over itself at a time. What comes meanwhile, such as a link to another cart, waits until the
 * customer has closed what is open: nothing changes under their hands.
 */
export const useHomeModals = () => {
  const [open, setOpen] = useState<{ name: HomeModal; close: () => void }>();
  const [queue] = useState(() => {
    let last = Promise.resolve();
    let waiting = 0;
    let closedAt = -Infinity;

    const show = (name: HomeModal) =>
      new Promise<void>((resolve) => {
        const close = () => {
          closedAt = performance.now();
          setOpen(undefined);
          resolve();
        };
        setOpen({ name, close });
      });

    const inTurn = (begin: Begin) => {
      waiting += 1;
      last = last.then(async () => {
        const name = await begin();
        if (name) {
          const wait = closedAt + closingTime - performance.now();
          if (wait > 0) await sleep(wait);
          await show(name);
        }
        waiting -= 1;
      });
    };
    return {
      inTurn,
      /** For presses: the second of two quick ones must not open the same thing again later. */
      unlessBusy: (begin: Begin) => {
        if (waiting === 0) inTurn(begin);
      },
    };
  });
  return { open, ...queue };
};
