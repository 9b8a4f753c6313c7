import { Card, Heading, Note, Row, SmallButton } from './parts';
import { AppText } from '@/presentation/components/basics/AppText';
import { Icon } from '@/presentation/components/basics/Icon';
import { IconButton } from '@/presentation/components/buttons/IconButton';
import { CardBrandLogo } from '@/presentation/shared/cards/CardBrandLogo';
import { useNow } from '@/presentation/hooks/useNow';
import { moderateScale } from '@/presentation/theme';
import { LegacyColors } from '@/presentation/theme/legacyColors';
import { dayjs, formatDay } from '@/domain/dates';
import { maskedNumber } from '@/domain/payments';
import type { Policy } from '@/domain/policies';
import { isCardExpiring, paymentOf } from '@/domain/policies/details';
import { useAppSelector } from '@/state/hooks';
import { useMoney } from '@/state/rules/money';
import { useTexts } from '@/state/translation';

/** How a policy is paid, and the ways to change its card. */
export const PaymentCard = ({
  policy,
  onChangeCard,
}: {
  policy: Policy;
  onChangeCard: () => void;
}) => {
  const { strings } = useTexts();
  const { convertToCurrency } = useMoney();
  const now = useNow();
  const savedCards = useAppSelector((state) => state.payment.creditCards);
  const payment = paymentOf(policy);
  const profile = policy.active_recurring_profile;
  return (
    <Card>
      <Row>
        <Heading>{strings('life:finish_purchase:p:payment_info')}</Heading>
        {profile && (
          <IconButton
            name="editpink"
            label="ca:my_policies:life:button:update_payment_info"
            width={18}
            height={18}
            onPress={onChangeCard}
          />
        )}
      </Row>
      <Row
        style={{
          alignItems: 'center',
          justifyContent: 'flex-start',
          flexWrap: 'wrap',
          gap: moderateScale(6),
        }}
      >
        <Icon name="creditcardgreen" width={22} height={14} resizeMode="contain" />
        {payment ? (
          <>
            {payment.last4 ? <Note>{maskedNumber(payment.last4)}</Note> : null}
            <CardBrandLogo brand={payment.brand} variant="major" width={30} height={20} />
            <AppText fontSize={14} mediumWeight style={{ marginLeft: 'auto' }}>
              {convertToCurrency(payment.amount)}
            </AppText>
          </>
        ) : (
          <Note>{strings('ca:my_policies:velko_credits')}</Note>
        )}
      </Row>
      {profile?.next_billing_date ? (
        <Note>{`${strings('life:finish_purchase:p:next_payment')} ${formatDay(profile.next_billing_date)}`}</Note>
      ) : null}
      {(profile || policy.auto_renew) && isCardExpiring(policy, dayjs(now), savedCards) && (
        <>
          <AppText fontSize={14} lineHeight={20} color={LegacyColors.redDark}>
            {strings('ca:my_policies:life:p:credit_card_expire')}
          </AppText>
          <SmallButton
            text={strings('ca:my_policies:life:button:update_payment_info')}
            onClick={onChangeCard}
          />
        </>
      )}
    </Card>
  );
};
