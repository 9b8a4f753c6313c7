/*
 * Fills a `StopPage` with two blocks of translated text and a contact block that comes ready-made
 * from a hook. It holds no state and stores nothing.
 */
import { StopPage } from '@/presentation/components/flowPages/StopPage';
import { useContactBlock } from '@/presentation/components/flowPages/useContactBlock';
import { useCloseFlow } from '@/presentation/hooks/useCloseFlow';
import { useTexts } from '@/state/translation';

/** The route `BindingStop` of both travel stacks: pandemic cover was declined. Every control closes the flow. */
export const TravelBindingStop = () => {
  const { strings } = useTexts();
  // Shared by the link, the button and the close control, so the link labelled `buy_now` ends this
  // flow too and opens no purchase itself.
  const closeFlow = useCloseFlow();
  const contact = useContactBlock();
  return (
    <StopPage
      blocks={[
        { title: strings('covid:bind_stop:p:title_1'), text: strings('covid:bind_stop:p:text_1') },
        {
          title: strings('covid:bind_stop:p:title_2'),
          text: strings('covid:bind_stop:p:text_2'),
          link: { label: strings('button:buy_now'), onPress: closeFlow },
        },
        contact,
      ]}
      button={{ label: strings('button:got_it'), onPress: closeFlow }}
      onClose={closeFlow}
    />
  );
};
