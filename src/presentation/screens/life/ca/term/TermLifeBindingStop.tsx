import { StopPage } from '@/presentation/components/flowPages/StopPage';
import { useContactBlock } from '@/presentation/components/flowPages/useContactBlock';
import { useCloseFlow } from '@/presentation/hooks/useCloseFlow';
import { useAccidentBlock } from '@/presentation/screens/life/shared/useAccidentBlock';
import { useTexts } from '@/state/translation';

/** An answer to the health questions rules out term life. */
export const TermLifeBindingStop = () => {
  const { strings } = useTexts();
  const closeFlow = useCloseFlow();
  const accident = useAccidentBlock(
    'covid:bind_stop:p:title_2',
    'ca:incomeprotection_insurance:bind_stop:p:text_2',
  );
  const contact = useContactBlock('p:contact_us');
  const decline = {
    title: strings('covid:bind_stop:p:title_1'),
    text: strings('ca:termlife_insurance:bind_stop:p:text'),
  };
  return <StopPage blocks={[decline, accident, contact]} onClose={closeFlow} />;
};
