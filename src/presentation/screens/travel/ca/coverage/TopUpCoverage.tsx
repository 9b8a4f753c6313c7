import { useState } from 'react';
import { View } from 'react-native';
import styled from 'styled-components/native';
import { NumberBadge } from './headings';
import { IntroBand } from './IntroBand';
import { TopUpTermsModal } from './topUpPopups';
import { useTopUp } from './useTopUp';
import type { TranslationKey } from '@/config/texts';
import { AppText } from '@/presentation/components/basics/AppText';
import { Icon } from '@/presentation/components/basics/Icon';
import { ScreenTitle } from '@/presentation/components/basics/ScreenTitle';
import { Inset, LeadText, Row } from '@/presentation/components/flowPages/CoveragePage';
import {
  OutlinedInput,
  type OutlinedInputProps,
} from '@/presentation/components/inputs/OutlinedInput';
import { ClassicScreenLayout } from '@/presentation/components/layouts/classic/ClassicScreenLayout';
import { useBackAction } from '@/presentation/hooks/useBackAction';
import { useLeaveFlow } from '@/presentation/hooks/useLeaveFlow';
import { moderateScale } from '@/presentation/theme';
import { LegacyColors } from '@/presentation/theme/legacyColors';
import { useTexts } from '@/state/translation';

const Tile = styled(Row)`
  padding: ${moderateScale(15)}px;
  border-radius: ${moderateScale(6)}px;
  background-color: ${LegacyColors.greyXWhite};
`;

type QuestionProps = OutlinedInputProps & { number: number; question: TranslationKey };

const Question = ({ number, question, ...input }: QuestionProps) => {
  const { strings } = useTexts();
  return (
    <View>
      <Row>
        <NumberBadge number={number} />
        <AppText fontSize={14} lineHeight={20} mediumWeight style={{ flex: 1 }}>
          {strings(question)}
        </AppText>
      </Row>
      <OutlinedInput {...input} aria-label={strings(question)} />
    </View>
  );
};

/** Asks about the plan that the customer already has, to work out how many days the top-up must cover. */
export const TopUpCoverage = () => {
  const { strings } = useTexts();
  const [showsTerms, setShowsTerms] = useState(false);
  const goBack = useBackAction();
  const leaveFlow = useLeaveFlow();
  const topUp = useTopUp();

  const daysText = (days: number) =>
    `${days > 0 ? days : '--'} ${strings(days > 1 ? 'p:days' : 'p:day')}`;

  return (
    <ClassicScreenLayout
      navStyle="back-close"
      navBackAction={goBack}
      navCloseAction={leaveFlow}
      headerContent={<ScreenTitle>{strings('top_up:p:title')}</ScreenTitle>}
      contentScrolls
      keyboardAvoid
      fixedButtonText={strings('button:continue')}
      fixedButtonDisabled={!topUp.isComplete}
      fixedButtonAction={topUp.submit}
    >
      <IntroBand>
        <LeadText
          text="top_up:p:text"
          fontSize={14}
          lineHeight={18}
          onLearnMore={() => setShowsTerms(true)}
        />
        <AppText fontSize={14} mediumWeight>
          {`${strings('top_up:p:length_of_trip')} ${daysText(topUp.tripLength)}`}
        </AppText>
      </IntroBand>
      <Inset>
        <Question
          number={1}
          question="top_up:p:number_of_days"
          keyboardType="number-pad"
          placeholder={strings('top_up:p:ex_text')}
          text={topUp.daysCovered}
          onUpdate={(days) => topUp.change({ daysCovered: days.trim() })}
          isInvalid={topUp.areDaysInvalid}
          errorMessage={strings('top_up:p:trip_length_error')}
        />
        <Question
          number={2}
          question="top_up:p:existing_provider"
          placeholder={strings('top_up:p:ex_card_name')}
          text={topUp.provider}
          onUpdate={(provider) => topUp.change({ provider })}
          isInvalid={topUp.isProviderTooLong}
          errorMessage={strings('top_up:p:provider_error')}
        />
        <Tile accessible>
          <Icon name="topup" width={30} height={30} resizeMode="contain" />
          <AppText fontSize={14} lineHeight={20} mediumWeight style={{ flex: 1 }}>
            {`${strings('top_up:p:day_needed')}  ${daysText(topUp.daysNeeded)}`}
          </AppText>
        </Tile>
      </Inset>
      {showsTerms && <TopUpTermsModal onClose={() => setShowsTerms(false)} />}
    </ClassicScreenLayout>
  );
};
