import { postDepartureFee } from '@/domain/travel/departure';
import type { Page } from '@/presentation/components/flowPages/questionRows';
import { questionScreens } from '@/presentation/components/flowPages/questionScreens';
import { TripTravellerUtils } from '@/services/travellers/persons';
import { updateFlowType, updateOutsideUSA, updatePostDepartFee } from '@/state/slices/newPolicy';

const isStateServed = ({ state }: Page) =>
  TripTravellerUtils.checkTravellersProvinceStateValid(state.newPolicy.travel.travellers) !== false;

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
        store: (page) => (isStateServed(page) ? updateFlowType('velko-usa-plus') : []),
        next: { if: isStateServed, to: 'TotalCost', else: 'NoServiceAreaUS' },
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
