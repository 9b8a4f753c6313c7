import { postDepartureFee } from '@/domain/travel/departure';
import type { Page } from '@/presentation/components/flowPages/questionRows';
import { questionScreens } from '@/presentation/components/flowPages/questionScreens';
import { TripTravellerUtils } from '@/services/travellers/persons';
import { ensureServedRegions } from '@/services/travellers/servedRegions';
import { areAvailableStatesKnown } from '@/state/rules/countrySettings';
import { updateFlowType, updateOutsideUSA, updatePostDepartFee } from '@/state/slices/newPolicy';

const isStateUnserved = ({ state }: Page) =>
  areAvailableStatesKnown() &&
  TripTravellerUtils.checkTravellersProvinceStateValid(state.newPolicy.travel.travellers) === false;

/** The questions that decide which travel medical plan a US resident is offered. */
export const destinationQuestions = questionScreens<
  'TripDates' | 'TotalCost' | 'NoServiceAreaUS' | 'GoodHealth'
>()({
  OutsideUsa: {
    title: 'outside_usa:p:title',
    text: 'outside_usa:p:text',
    picture: { name: 'leavingusa' },
    onFocus: () => updateOutsideUSA(false),
    answers: [
      {
        label: 'yes',
        store: () => [updateOutsideUSA(true), updateFlowType('velko-international')],
        next: 'LeftState',
      },
      {
        label: 'no',
        outlined: true,
        store: (page) => (isStateUnserved(page) ? [] : updateFlowType('velko-usa-plus')),
        submit: ensureServedRegions,
        next: { if: isStateUnserved, to: 'NoServiceAreaUS', else: 'TotalCost' },
      },
    ],
  },
  LeftState: {
    title: 'travelling_left_state:p:title',
    picture: { name: 'flightinairright', gap: 60 },
    onFocus: () => updatePostDepartFee(0),
    answers: [
      { label: 'no', store: () => updateFlowType('velko-international'), next: 'TripDates' },
      {
        label: 'yes',
        outlined: true,
        store: () => [
          updatePostDepartFee(postDepartureFee),
          updateFlowType('velko-international-post-departure'),
        ],
        next: 'GoodHealth',
      },
    ],
  },
});
