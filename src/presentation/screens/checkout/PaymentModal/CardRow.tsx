import { Row } from '@/presentation/screens/checkout/parts/styles';
import { AppText } from '@/presentation/components/basics/AppText';
import {
  CardContainer,
  type CardContainerProps,
} from '@/presentation/components/basics/CardContainer';
import { withSpringClick } from '@/presentation/components/buttons/withSpringClick';
import { moderateScale } from '@/presentation/theme';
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
