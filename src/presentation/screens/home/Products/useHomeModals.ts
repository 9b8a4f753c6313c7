import { useState } from 'react';
import { sleep } from '@/domain/sleep';

export type HomeModal = 'productFlow' | 'quoteSummary' | 'rewards' | 'pushOptIn';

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

    return {
      /** `begin` runs when nothing else is open, and says what is to open then, if anything. */
      inTurn: (begin: () => Promise<HomeModal | void> | HomeModal | void) => {
        last = last.then(async () => {
          const name = await begin();
          if (!name) return;
          const wait = closedAt + closingTime - performance.now();
          if (wait > 0) await sleep(wait);
          await show(name);
        });
      },
    };
  });
  return { open, inTurn: queue.inTurn };
};
