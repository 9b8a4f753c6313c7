import { useRef, useState } from 'react';
import styled from 'styled-components/native';
import { LifeCoverageDetailModal } from './benefits';
import { BenefitTabs } from './sections';
import { useGroupPurchase } from './useGroupPurchase';
import { groupLifeAmounts, highestLifeAmount, initialAmount } from '@/domain/life/groupAmounts';
import { AppText } from '@/presentation/components/basics/AppText';
import { Touchable } from '@/presentation/components/buttons/Touchable';
import {
  CoveragePage,
  LeadText,
  Note,
  PricedRows,
  ReferenceNotes,
  Row,
  Section,
} from '@/presentation/components/flowPages/CoveragePage';
import { useFlowNavigation } from '@/presentation/hooks/useFlowNavigation';
import { useOnDisplay } from '@/presentation/hooks/useOnDisplay';
import { useOnFocus } from '@/presentation/hooks/useOnFocus';
import type { LifeCARoutes } from '@/presentation/navigation/lifeCARoutes';
import { AddBeneficiariesPrompt } from '@/presentation/screens/life/ca/AddBeneficiariesPrompt';
import { useAmountRows } from '@/presentation/screens/life/shared/useAmountRows';
import { colors, moderateScale } from '@/presentation/theme';
import { trackPurchaseStep } from '@/services/analytics';
import { useAppDispatch } from '@/state/hooks';
import { chooseLifeAmount } from '@/state/rules/lifePurchase';
import { useMoney } from '@/state/rules/money';
import { updateInsuredPersonIsIgnoreCampaignPeriod } from '@/state/slices/newPolicy';
import { useTexts } from '@/state/translation';

const code = 'IA_LIFE';

const Badge = styled.View`
  align-items: center;
  justify-content: center;
  width: ${moderateScale(27)}px;
  height: ${moderateScale(27)}px;
  border-radius: ${moderateScale(14)}px;
  background-color: ${colors.mercury};
`;

/** The highest amount, which has no price until the health questions are answered. */
const CheckEligibilityRow = ({ onPress }: { onPress: () => void }) => {
  const { strings } = useTexts();
  const { convertToCurrency } = useMoney();
  return (
    <Row style={{ paddingLeft: moderateScale(20), paddingRight: moderateScale(15) }}>
      <Badge aria-hidden>
        <AppText fontSize={14} mediumWeight>
          ?
        </AppText>
      </Badge>
      <AppText fontSize={16} mediumWeight>
        {convertToCurrency(highestLifeAmount, { maximumFractionDigits: 0 })}
      </AppText>
      <Touchable onPress={onPress} style={{ flex: 1, minHeight: 44, justifyContent: 'center' }}>
        <AppText fontSize={14} mediumWeight color={colors.persianRose} textAlign="right">
          {strings('life_coverage:p:check_eligibility')}
        </AppText>
      </Touchable>
    </Row>
  );
};

/** Group life cover. During a campaign one amount is guaranteed, and the health check opens the higher ones. */
export const LifeCoverage = () => {
  const { strings } = useTexts();
  const dispatch = useAppDispatch();
  const { goTo, replace } = useFlowNavigation<LifeCARoutes>();
  const { id, name, total, standing } = useGroupPurchase();
  const { areQuestionsRequired, isIgnoreCampaignPeriod, isHealthCheckPassed, isOver55 } = standing;
  const { amounts, initial } = groupLifeAmounts(standing);
  const remark = strings('p:recommended');
  const rows = useAmountRows(code, amounts).map((row) =>
    row.id === highestLifeAmount ? { ...row, remark } : row,
  );
  const [isPrompting, setPrompting] = useState(false);

  useOnDisplay(() => chooseLifeAmount(code, initialAmount(rows, initial)));
  // The health check returns here, with other amounts and new prices. Any other return keeps what is ticked.
  const isBeingChecked = useRef(false);
  useOnFocus(() => {
    if (isBeingChecked.current) chooseLifeAmount(code, rows[0]?.id ?? null);
    isBeingChecked.current = false;
    trackPurchaseStep('af_quote_received');
  });

  const checkEligibility = () => {
    isBeingChecked.current = true;
    dispatch(updateInsuredPersonIsIgnoreCampaignPeriod(id, true));
    goTo('Q12');
  };
  const isUnderwritten = areQuestionsRequired || isHealthCheckPassed;
  const offer = isUnderwritten ? '100K' : isOver55 ? '25K' : '50K';

  return (
    <>
      <CoveragePage
        title="life_coverage:p:title"
        lead={<LeadText text={`life_coverage:p:text_${offer}`} params={{ name }} />}
        total={total}
        period="month"
        onContinue={() => setPrompting(true)}
        onBack={isIgnoreCampaignPeriod ? () => replace('FitnessQuestion') : undefined}
      >
        <Section title="p:coverage_amount">
          <PricedRows rows={rows} period="month" onTick={(row) => chooseLifeAmount(code, row.id)} />
          {!isUnderwritten && !isIgnoreCampaignPeriod && (
            <>
              <CheckEligibilityRow onPress={checkEligibility} />
              <Note text={strings('life_coverage:p:coverage_note')} />
            </>
          )}
        </Section>
        <BenefitTabs
          texts="life_coverage"
          cards={[
            { icon: 'compassionateliving', title: 'life_plan:p:compassionate_living' },
            { icon: 'retrainingbenefit', title: 'life_plan:p:retraining_benefit' },
            { icon: 'daycarebenefit', title: 'life_plan:p:daycare_benefit' },
            { icon: 'educationbenefit', title: 'life_plan:p:education_benefit' },
            { icon: 'repatriationbenefit', title: 'life_plan:p:repatriation_benefit' },
          ]}
          DetailModal={LifeCoverageDetailModal}
          exclusionsTitle="life_coverage:p:exclusions_title"
          exclusions={['life_coverage:p:exclusion_1']}
        />
        <ReferenceNotes notes={['life_coverage:p:notes_1']} />
      </CoveragePage>
      <AddBeneficiariesPrompt visible={isPrompting} closeModal={() => setPrompting(false)} />
    </>
  );
};
