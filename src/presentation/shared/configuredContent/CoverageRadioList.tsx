import { View } from 'react-native';
import { Row } from './styles';
import { useCoverageChoice } from './useCoverageChoice';
import { AppText } from '@/presentation/components/basics/AppText';
import { CheckButton } from '@/presentation/components/choices/CheckButton';
import { RecommendedBadge } from '@/presentation/components/basics/RecommendedBadge';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { useCurrency } from '@/presentation/hooks/useCurrency';
import { amountOf } from '@/domain/flow/coverageChoice';
import { priceWithTax } from '@/domain/pricedPlans';
import type { I18nText } from '@/domain/texts';
import { useAppDispatch } from '@/state/hooks';
import { insertAnswers } from '@/state/slices/answers';
import { useTexts } from '@/state/translation';

/** The coverage amounts on offer. What is ticked is what the customer will buy, and its price what they will pay. */
export const CoverageRadioList = ({
  coverageIndex,
  text,
}: {
  coverageIndex?: number;
  text?: I18nText;
}) => {
  const { i18n } = useTexts();
  const Currency = useCurrency();
  const dispatch = useAppDispatch();
  const { plans, recommended, chosen } = useCoverageChoice(coverageIndex);

  return (
    <View role="radiogroup">
      {plans.map((offered, index) => (
        <View key={`coverage-${index}`}>
          {text && offered === recommended && <RecommendedBadge isOverCard text={i18n(text)} />}
          <CheckButton
            isChecked={offered === chosen}
            isDisabledCheckedRadio
            vibration
            onClickCheck={() => dispatch(insertAnswers({ code: 'coverage', answers: offered }))}
          >
            <Row>
              <AppText fontSize={16} lineHeight={18}>
                {Currency.format({ currency: { value: amountOf(offered), hidden_decimal: true } })}
              </AppText>
              <AppText fontSize={14} lineHeight={18}>
                {Currency.format({ currency: { value: priceWithTax(offered) } })}
              </AppText>
            </Row>
          </CheckButton>
          <Spacer height={8} />
        </View>
      ))}
    </View>
  );
};
