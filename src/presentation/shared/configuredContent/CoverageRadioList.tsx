import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { Row } from './styles';
import { AppText } from '@/presentation/components/basics/AppText';
import { CheckButton } from '@/presentation/components/choices/CheckButton';
import { RecommendedBadge } from '@/presentation/components/basics/RecommendedBadge';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { useCurrency } from '@/presentation/hooks/useCurrency';
import { cents } from '@/domain/money';
import { GetCoverages } from '@/domain/pricedPlans';
import type { PriceItem } from '@/domain/pricing';
import type { I18nText } from '@/domain/texts';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { insertAnswers, selectAnswerByCode } from '@/state/slices/answers';
import { updateTotalPrice } from '@/state/slices/payment';
import { useTexts } from '@/state/translation';

const amountOf = ({ options, coverageLimits = [] }: PriceItem) =>
  options?.contents_coverage || (coverageLimits.length === 1 && coverageLimits[0]?.limit) || 0;

const totalOf = ({ price, tax = 0 }: PriceItem) => (price ? cents(price + tax) : 0);

const noPlans: PriceItem[] = [];

/** The coverage amounts on offer. What is ticked is what the customer will buy, and its price what they will pay. */
export const CoverageRadioList = ({
  coverageIndex = 0,
  text,
}: {
  coverageIndex?: number;
  text?: I18nText;
}) => {
  const { i18n } = useTexts();
  const Currency = useCurrency();
  const dispatch = useAppDispatch();
  const reply = useAppSelector((state) => state.apiResponse.code?.quote) as PriceItem[] | undefined;
  const plans = GetCoverages.execute(reply ?? noPlans);

  // Who went back to change a date has chosen an amount already. New prices come later than this page.
  const answer = useAppSelector(selectAnswerByCode('coverage'));
  const [earlierAmount] = useState(() => answer && amountOf(answer));
  const earlier = earlierAmount ? plans.findIndex((plan) => amountOf(plan) === earlierAmount) : -1;
  const [pressed, press] = useState<number>();
  const chosen = pressed ?? (earlier < 0 ? coverageIndex : earlier);

  const plan = plans[chosen];
  const hasPlans = plans.length > 0;
  useEffect(() => {
    // Without prices nothing can be bought, and the amount chosen before waits for the next ones.
    if (hasPlans) dispatch(insertAnswers({ code: 'coverage', answers: plan }));
    dispatch(updateTotalPrice(plan ? totalOf(plan) : 0));
  }, [plan, hasPlans, dispatch]);

  return (
    <View role="radiogroup">
      {plans.map((offered, index) => (
        <View key={`coverage-${index}`}>
          {text && index === coverageIndex && <RecommendedBadge isOverCard text={i18n(text)} />}
          <CheckButton
            isChecked={index === chosen}
            isDisabledCheckedRadio
            vibration
            onClickCheck={() => press(index)}
          >
            <Row>
              <AppText fontSize={16} lineHeight={18}>
                {Currency.format({ currency: { value: amountOf(offered), hidden_decimal: true } })}
              </AppText>
              <AppText fontSize={14} lineHeight={18}>
                {Currency.format({ currency: { value: totalOf(offered) } })}
              </AppText>
            </Row>
          </CheckButton>
          <Spacer height={8} />
        </View>
      ))}
    </View>
  );
};
