import { useAccidentBlock } from '@/presentation/screens/life/shared/useAccidentBlock';
import { StopPage } from '@/presentation/components/flowPages/StopPage';
import { useContactBlock } from '@/presentation/components/flowPages/useContactBlock';
import { useCloseFlow } from '@/presentation/hooks/useCloseFlow';
import { useTexts } from '@/state/translation';

/** The health check for group life, critical illness or term life has failed. */
export const BindingStopIA = () => {
  const { strings } = useTexts();
  const closeFlow = useCloseFlow();
  const accident = useAccidentBlock('life:bind_stop:p:title_2', 'life:bind_stop:p:text_2');
  const contact = useContactBlock();
  const decline = {
    title: strings('life:bind_stop:p:title_1'),
    text: strings('life:bind_stop:p:text_1'),
  };
  return <StopPage blocks={[decline, accident, contact]} onClose={closeFlow} />;
};
