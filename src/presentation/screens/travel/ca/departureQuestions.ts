import type { TranslationKey } from '@/config/texts';
import { departureFlowType, medicalProduct, postDepartureFee } from '@/domain/travel/departure';
import type { Page, TwoAnswerRow } from '@/presentation/components/flowPages/questionRows';
import { questionScreens } from '@/presentation/components/flowPages/questionScreens';
import { askAnAgent } from '@/presentation/screens/travel/shared/AgentPanel';
import { isBuying } from '@/presentation/screens/travel/shared/postDepartureQuestions';
import { isLatestIphone } from '@/presentation/theme/device';
import { updateAttendUSA, updateFlowType, updatePostDepartFee } from '@/state/slices/newPolicy';
import { resetTravellerId, resetTravelQuestionnaire } from '@/state/slices/questionnaire';

const setDeparture = ({ state }: Page, hasLeft: boolean) =>
  updateFlowType(departureFlowType(state.newPolicy.flowType, hasLeft));

const awayOverSevenDays = (agentTitle?: TranslationKey): TwoAnswerRow<'GoodHealth'> => ({
  title: 'travel_departure:p:duration_title',
  picture: { name: 'durationflight', above: true, gap: 30 },
  answers: [
    { label: 'yes', outlined: true, next: askAnAgent(agentTitle) },
    { label: 'no', next: 'GoodHealth' },
  ],
});

/** The questions between the travellers and the dates of a Canadian trip. */
export const departureQuestions = questionScreens<'TripTravellers' | 'TripDates' | 'GoodHealth'>()({
  SamePlanTravellers: {
    title: 'top_up:p:same_plan_title',
    text: 'top_up:p:same_plan_text',
    picture: { name: 'multitriptopup', above: true, gap: 20 },
    answers: [
      { label: 'yes', next: 'LeftCanada' },
      { label: 'no', outlined: true, next: 'TripTravellers' },
    ],
    leave: { next: 'TripTravellers' },
  },
  LeftCanada: {
    title: 'travelling_left_canada:p:title',
    picture: { name: 'flightinair', gap: 60 },
    onFocus: () => updatePostDepartFee(0),
    answers: [
      {
        label: 'no',
        store: (page) => setDeparture(page, false),
        next: { if: isBuying('multi-trip'), to: 'TripDates', else: 'AttendUsa' },
      },
      {
        label: 'yes',
        outlined: true,
        store: (page) => [updatePostDepartFee(postDepartureFee), setDeparture(page, true)],
        next: {
          if: isBuying('multi-trip'),
          to: 'MultiTripOutCountrySevenDays',
          else: { if: isBuying('top-up'), to: 'OutCountrySevenDays', else: 'DepartureDuration' },
        },
      },
    ],
    back: {
      store: ({ state }) => [
        updateFlowType(medicalProduct(state.newPolicy.flowType).base),
        resetTravellerId(),
        resetTravelQuestionnaire(),
      ],
    },
  },
  DepartureDuration: {
    ...awayOverSevenDays(),
    picture: { name: 'durationflight', width: 134, gap: isLatestIphone ? 80 : 60 },
  },
  OutCountrySevenDays: awayOverSevenDays(),
  MultiTripOutCountrySevenDays: {
    ...awayOverSevenDays('multi_trip:p:agent_request_text'),
    semiboldTitle: true,
  },
  AttendUsa: {
    title: 'travelling_to_usa:p:title',
    text: 'travelling_to_usa:p:text',
    picture: { name: 'travelusa' },
    answers: [
      { label: 'yes', store: () => updateAttendUSA(true), next: 'TripDates' },
      { label: 'no', outlined: true, store: () => updateAttendUSA(false), next: 'TripDates' },
    ],
  },
});
