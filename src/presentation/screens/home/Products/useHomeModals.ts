import { useState } from 'react';
import { allModalsGone } from '@/presentation/components/overlays/FullScreenModal/useDismissal';
import { chat } from '@/platform/chat';

export type HomeModal = 'productFlow' | 'quoteSummary' | 'rewards' | 'pushOptIn';

/** Runs when nothing else is open, and says what is to open then, if anything. */
type Begin = () => Promise<HomeModal | void> | HomeModal | void;

/**
 * Home shows one thing over itself at a time. What comes meanwhile, such as a link to another cart, waits until the
 * customer has closed what is open.
 */
export const useHomeModals = () => {
  const [open, setOpen] = useState<{ name: HomeModal; close: () => void }>();
  // The key of the modals, so that an opening never shows the screens of the one before.
  const [opening, setOpening] = useState(0);
  const [queue] = useState(() => {
    let last = Promise.resolve();
    let waiting = 0;

    /** Ends when the modal has gone. */
    const show = async (name: HomeModal) => {
      await new Promise<void>((closed) => {
        setOpening((count) => count + 1);
        setOpen({
          name,
          close: () => {
            setOpen(undefined);
            closed();
          },
        });
      });
      await allModalsGone();
    };

    const enqueue = (begin: Begin) => {
      waiting += 1;
      last = last.then(async () => {
        const name = await begin();
        // A link can come while the chat is open. iOS shows no modal beside its window.
        await chat.close();
        if (name) await show(name);
        waiting -= 1;
      });
    };
    return {
      /** Also waits for the modals of the other tabs. */
      inTurn: (begin: Begin) => void allModalsGone().then(() => enqueue(begin)),
      /** For presses: the second of two quick ones must not open the same thing again later. */
      unlessBusy: (begin: Begin) => {
        if (waiting === 0) enqueue(begin);
      },
    };
  });
  return { open, opening, ...queue };
};
