import { Fragment } from 'react';
import { Label } from '@/presentation/screens/checkout/parts/Label';
import { Flexible, Row } from '@/presentation/screens/checkout/parts/styles';
import { AppText } from '@/presentation/components/basics/AppText';
import { Icon } from '@/presentation/components/basics/Icon';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { CardBrandLogo } from '@/presentation/shared/cards/CardBrandLogo';
import { colors } from '@/presentation/theme';
import type { RecurringPaymentInfo } from '@/domain/checkout/finishedPurchase';
import { formatDay } from '@/domain/dates';
import { maskedNumber } from '@/domain/payments';
import { useTexts } from '@/state/translation';

/** What will be charged again, when, and to which card. */
export const CreditCardInfo = ({ paymentsInfo }: { paymentsInfo?: RecurringPaymentInfo[] }) => {
  const { strings } = useTexts();
  if (!paymentsInfo?.length) return null;
  return (
    <>
      <Spacer height={30} />
      <AppText fontSize={14} mediumWeight>
        {strings('life:finish_purchase:p:payment_info')}
      </AppText>
      <Spacer height={15} />
      {paymentsInfo.map(({ card, last4, amount, date_next_payment }, place) => (
        <Fragment key={`PaymentInfo-${place}`}>
          <Row>
            <Icon name="creditcardgreen" width={28} height={14} resizeMode="contain" />
            <AppText fontSize={14}>{maskedNumber(last4)}</AppText>
            {card && <CardBrandLogo brand={card} width={32} height={20} />}
            <Flexible style={{ alignItems: 'flex-end' }}>
              <Label title=" " value={amount} fontSize={14} fontColor={colors.greyXDark} />
            </Flexible>
          </Row>
          {date_next_payment && (
            <>
              <Spacer height={5} />
              <AppText fontSize={12} color={colors.greyDark}>
                {`${strings('life:finish_purchase:p:next_payment')} ${formatDay(date_next_payment)}`}
              </AppText>
            </>
          )}
          <Spacer height={10} />
        </Fragment>
      ))}
    </>
  );
};
