import { Row } from '../parts/styles';
import { AppText } from '../../../components/AppText';
import { CardContainer, type CardContainerProps } from '../../../components/CardContainer';
import { withSpringClick } from '../../../components/withSpringClick';
import { moderateScale } from '../../../theme';
import type { CreditCard } from '@/domain/payments';
import { useTexts } from '@/state/translation';

/** One way to pay. */
export const CardRow = withSpringClick(({ children, ...card }: CardContainerProps) => (
  <CardContainer {...card}>
    <Row style={{ paddingHorizontal: moderateScale(15), minHeight: 44 }}>{children}</Row>
  </CardContainer>
));

export const CardEnding = ({ last4 }: Pick<CreditCard, 'last4'>) => {
  const { strings } = useTexts();
  return <AppText fontSize={14}>{`${strings('quote_payment:p:ending_text')}${last4}`}</AppText>;
};
