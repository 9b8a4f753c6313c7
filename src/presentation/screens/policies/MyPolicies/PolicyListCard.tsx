import { StyleSheet, View } from 'react-native';
import { AppText } from '@/presentation/components/basics/AppText';
import { Icon } from '@/presentation/components/basics/Icon';
import { LineHorizontal } from '@/presentation/components/basics/LineHorizontal';
import { shadow } from '@/presentation/components/basics/shadow';
import { Touchable } from '@/presentation/components/buttons/Touchable';
import { useNow } from '@/presentation/hooks/useNow';
import { PolicyPicture } from '@/presentation/screens/policies/PolicyPicture';
import { colors, moderateScale, spaces, translucent } from '@/presentation/theme';
import { LegacyColors } from '@/presentation/theme/legacyColors';
import type { TranslationKey } from '@/config/texts';
import { dayjs, formatDay } from '@/domain/dates';
import type { Policy } from '@/domain/policies';
import { insuredOf } from '@/domain/policies/details';
import { kindOf } from '@/domain/policies/kinds';
import { showsEndDate, timeToExpiry, type PolicyStatus } from '@/domain/policies/list';
import { useTexts } from '@/state/translation';

type StatusLook = {
  border: string;
  fill: string;
  color: string;
  message: TranslationKey;
  action?: TranslationKey;
};

const warning = {
  border: translucent(colors.tallPoppy, 0.5),
  fill: LegacyColors.cosmos,
  color: LegacyColors.redDanger,
};

const statuses: Record<PolicyStatus, StatusLook> = {
  active: {
    border: translucent(colors.limeade, 0.5),
    fill: LegacyColors.gin,
    color: LegacyColors.greenSuccess,
    message: 'ca:my_policies:my_policies:p:active',
  },
  expiring: {
    ...warning,
    message: 'ca:my_policies:my_policies:p:expires',
    action: 'ca:my_policies:my_policies:p:renew_now',
  },
  'payment-error': {
    ...warning,
    message: 'ca:my_policies:my_policies:p:payment_error',
    action: 'ca:my_policies:my_policies:p:update_payment',
  },
  expired: {
    border: colors.alto,
    fill: LegacyColors.alabaster,
    color: LegacyColors.black,
    message: 'policy:p:status:expired',
  },
};

const insuredShown = 2;
const radius = moderateScale(12);

const styles = StyleSheet.create({
  card: {
    marginTop: moderateScale(30),
    marginBottom: moderateScale(15),
    marginHorizontal: spaces.margin,
    borderRadius: radius,
    backgroundColor: LegacyColors.white,
    ...shadow(4, 0.1, moderateScale(12)),
  },
  body: { gap: moderateScale(12), padding: moderateScale(20), paddingTop: 0 },
  top: { flexDirection: 'row', justifyContent: 'space-between', marginTop: moderateScale(-25) },
  status: { alignItems: 'center', gap: moderateScale(6), marginTop: moderateScale(13) },
  pill: {
    borderWidth: 1,
    borderRadius: moderateScale(20),
    paddingVertical: moderateScale(5),
    paddingHorizontal: moderateScale(15),
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(8) },
  action: {
    height: moderateScale(35),
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomLeftRadius: radius,
    borderBottomRightRadius: radius,
    backgroundColor: LegacyColors.pink,
  },
});

const Detail = ({
  children,
  color = LegacyColors.greyMedium,
}: {
  children: string;
  color?: string;
}) => (
  <AppText fontSize={12} lineHeight={17} color={color} style={{ flexShrink: 1 }}>
    {children}
  </AppText>
);

type PolicyListCardProps = {
  policy: Policy;
  status: PolicyStatus;
  onPress: () => void;
  /** For the bar under a policy that needs attention. */
  buttonAction: () => void;
};

export const PolicyListCard = ({ policy, status, onPress, buttonAction }: PolicyListCardProps) => {
  const { strings } = useTexts();
  const now = useNow();
  const { border, fill, color, message, action } = statuses[status];
  const isExpired = status === 'expired';
  const insured = insuredOf(policy);
  const dayOf = (day?: string | null) => (day ? formatDay(day) : '');

  return (
    <View style={[styles.card, isExpired && { opacity: 0.5 }]}>
      <Touchable pressedOpacity={0.7} disabled={isExpired} onPress={onPress} style={styles.body}>
        <View style={styles.top}>
          <PolicyPicture policy={policy} size={61} />
          <View style={styles.status}>
            <View style={[styles.pill, { borderColor: border, backgroundColor: fill }]}>
              <AppText fontSize={10} mediumWeight color={color}>
                {strings(message)}
                {status === 'expiring' && ` ${timeToExpiry(policy, dayjs(now))}`}
              </AppText>
            </View>
            <AppText style={{ letterSpacing: 0.5 }}>{policy.reference_number}</AppText>
          </View>
        </View>
        <AppText fontSize={20} mediumWeight>
          {strings(policy.app_data?.description ?? {})}
        </AppText>
        <View style={styles.row}>
          <Detail>{dayOf(policy.trip_start_date)}</Detail>
          <Icon name="datesarrow" width={50} height={10} resizeMode="contain" />
          <Detail>
            {isExpired || showsEndDate(policy)
              ? dayOf(policy.trip_end_date)
              : strings('ca:my_policies:my_policies:p:ongoing')}
          </Detail>
        </View>
        {policy.auto_renew && !isExpired && (
          <View style={styles.row}>
            <Icon name="greentick" width={14} height={14} resizeMode="contain" />
            <Detail color={LegacyColors.blueLight}>
              {strings('ca:my_policies:my_policies:p:auto_renew')}
            </Detail>
          </View>
        )}
        <LineHorizontal />
        <AppText fontSize={14} mediumWeight>
          {strings('covid_coverage:p:insured_title')}
        </AppText>
        {insured.slice(0, insuredShown).map((text, index) => (
          <View key={index} style={styles.row}>
            {kindOf(policy) !== 'renter' && (
              <Icon name="checkgreen" width={16} height={16} resizeMode="contain" />
            )}
            <Detail>{text}</Detail>
          </View>
        ))}
        {insured.length > insuredShown && (
          <Detail>
            {strings('ca:my_policies:my_policies:p:more', false, {
              number: insured.length - insuredShown,
            })}
          </Detail>
        )}
      </Touchable>
      {action && (
        <Touchable
          pressedOpacity={0.7}
          hitSlop={{ top: 9 }}
          onPress={buttonAction}
          style={styles.action}
        >
          <AppText
            fontSize={12}
            mediumWeight
            color={LegacyColors.white}
            style={{ letterSpacing: 1 }}
          >
            {strings(action, true)}
          </AppText>
        </Touchable>
      )}
    </View>
  );
};
