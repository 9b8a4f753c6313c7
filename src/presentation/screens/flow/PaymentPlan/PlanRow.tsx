import { View } from 'react-native';
import { AppText } from '@/presentation/components/basics/AppText';
import { CheckButton } from '@/presentation/components/choices/CheckButton';
import { Html } from '@/presentation/components/basics/Html';
import { RecommendedBadge } from '@/presentation/components/basics/RecommendedBadge';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { useCurrency } from '@/presentation/hooks/useCurrency';
import { moderateScale } from '@/presentation/theme';
import { describePlan } from '@/domain/flow/paymentPlans';
import type { BillingOption } from '@/domain/payments';
import type { I18nText } from '@/domain/texts';
import { useTexts } from '@/state/translation';

type PlanRowProps = BillingOption['data'] & {
  template: I18nText;
  badge: string;
  isSelected: boolean;
  onPress: () => void;
};

export const PlanRow = ({ template, badge, isSelected, onPress, ...plan }: PlanRowProps) => {
  const { strings, i18n } = useTexts();
  const Currency = useCurrency();
  const money = (value: number) => Currency.format({ currency: { value } });
  return (
    <View>
      {badge !== '' && <RecommendedBadge isOverCard text={badge} />}
      <CheckButton isChecked={isSelected} isDisabledCheckedRadio vibration onClickCheck={onPress}>
        <View style={{ padding: moderateScale(12), paddingLeft: 0, gap: moderateScale(6) }}>
          <View style={{ flexDirection: 'row', justifyContent: 'space-between', gap: 8 }}>
            <AppText fontSize={15} lineHeight={20} mediumWeight style={{ flexShrink: 1 }}>
              {strings(plan.is_recurring ? 'text:monthly' : 'text:one_time')}
            </AppText>
            <AppText fontSize={15} lineHeight={20} mediumWeight style={{ flexShrink: 0 }}>
              {[money(plan.amount), plan.is_recurring && strings('p:per_month')]
                .filter(Boolean)
                .join(' ')}
            </AppText>
          </View>
          <Html text={describePlan(i18n(template), plan, money)} fontSize={12} lineHeight={17} />
        </View>
      </CheckButton>
      <Spacer height={10} />
    </View>
  );
};
