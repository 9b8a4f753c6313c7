import { StopPage } from '@/presentation/components/flowPages/StopPage';
import { useContactBlock } from '@/presentation/components/flowPages/useContactBlock';
import { useCloseFlow } from '@/presentation/hooks/useCloseFlow';
import { useTexts } from '@/state/translation';

/** The person has no job, or a dangerous one. */
export const BindingStopIncomeProtection = () => {
  const { strings } = useTexts();
  const closeFlow = useCloseFlow();
  const contact = useContactBlock('p:contact_us');
  const decline = {
    title: strings('covid:bind_stop:p:title_1'),
    text: strings('ca:incomeprotection_insurance:bind_stop:p:text_1'),
  };
  const accident = {
    title: strings('covid:bind_stop:p:title_2'),
    text: strings('ca:incomeprotection_insurance:bind_stop:p:text_2'),
    link: { label: strings('button:buy_now'), onPress: closeFlow },
  };
  return <StopPage blocks={[decline, accident, contact]} onClose={closeFlow} />;
};
