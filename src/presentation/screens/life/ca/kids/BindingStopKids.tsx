import { StopPage } from '@/presentation/components/flowPages/StopPage';
import { useContactBlock } from '@/presentation/components/flowPages/useContactBlock';
import { useCloseFlow } from '@/presentation/hooks/useCloseFlow';
import { useTexts } from '@/state/translation';

/** A child of 18 or more isn't in school full-time. */
export const BindingStopKids = () => {
  const { strings } = useTexts();
  const closeFlow = useCloseFlow();
  const contact = useContactBlock();
  const decline = {
    title: strings('life:bind_stop:p:title_1'),
    text: strings('ca:kids_insurance:no_service:p:unfortunately_text'),
  };
  const otherChildren = {
    title: strings('life:bind_stop:p:title_2'),
    text: strings('ca:kids_insurance:no_service:p:however_text'),
    link: { label: strings('button:buy_now'), onPress: closeFlow },
  };
  return <StopPage blocks={[decline, otherChildren, contact]} onClose={closeFlow} />;
};
