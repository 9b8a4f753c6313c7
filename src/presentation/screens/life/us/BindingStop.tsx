import { StopPage } from '@/presentation/components/flowPages/StopPage';
import { useContactBlock } from '@/presentation/components/flowPages/useContactBlock';
import { useCloseFlow } from '@/presentation/hooks/useCloseFlow';
import { useAccidentBlock } from '@/presentation/screens/life/shared/useAccidentBlock';
import { useTexts } from '@/state/translation';

/** The insurer can't offer term life. Points to accidental death cover and to the agents. */
export const BindingStop = () => {
  const { strings } = useTexts();
  const closeFlow = useCloseFlow();
  const accident = useAccidentBlock(
    'covid:bind_stop:p:title_2',
    'life:bind_stop:p:text_2',
    'AIG_US_ADD',
  );
  const contact = useContactBlock();
  const decline = {
    title: strings('covid:bind_stop:p:title_1'),
    text: strings('life:bind_stop:p:text_1'),
  };
  return (
    <StopPage
      blocks={[decline, ...accident, contact]}
      button={{ label: strings('button:got_it'), onPress: closeFlow }}
      onClose={closeFlow}
    />
  );
};
