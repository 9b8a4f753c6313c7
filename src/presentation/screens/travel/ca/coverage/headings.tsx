import type { ReactNode } from 'react';
import styled from 'styled-components/native';
import { tripVariant } from '@/domain/quoteBodies/trips';
import { daysOfTripLength } from '@/domain/travel/multiTrip';
import { AppText } from '@/presentation/components/basics/AppText';
import { SectionTitle } from '@/presentation/components/flowPages/CoveragePage';
import { colors, moderateScale } from '@/presentation/theme';
import { useAppSelector } from '@/state/hooks';
import { useTexts } from '@/state/translation';

/** "STEP 1", above a section's title. */
export const StepLabel = ({ number }: { number: number }) => {
  const { strings } = useTexts();
  return (
    <AppText fontSize={11} mediumWeight color={colors.greyDark}>
      {`${strings('p:step', true)} ${number}`}
    </AppText>
  );
};

const Circle = styled.View`
  width: ${moderateScale(26)}px;
  height: ${moderateScale(26)}px;
  align-items: center;
  justify-content: center;
  border-radius: ${moderateScale(13)}px;
  background-color: ${colors.pink};
`;

/** A number in a pink circle, before a question. */
export const NumberBadge = ({ number }: { number: number }) => (
  <Circle>
    <AppText fontSize={14} mediumWeight color={colors.white}>
      {number}
    </AppText>
  </Circle>
);

/** The heading above an offer's travellers. For a year of trips it names the plan; otherwise it is `children`. */
export const TravellersHeading = ({ children }: { children: ReactNode }) => {
  const { strings } = useTexts();
  const { flowType, travel } = useAppSelector((state) => state.newPolicy);
  if (!tripVariant(flowType).isMultiTrip) return children;

  const days = daysOfTripLength(travel.multiTrip.activeTrip);
  const text = [
    strings('travel_unstable:p:content_multitrip_text_1'),
    `<pink>${strings('travel_unstable:p:content_multitrip_text_2', false, { days })}</pink>`,
    strings('travel_unstable:p:content_multitrip_text_3'),
  ].join('\u00a0');
  return <SectionTitle text={text} />;
};
