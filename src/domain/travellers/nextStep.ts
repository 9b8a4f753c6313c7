import { isTravelFamily, type Party } from './selection';
import { calculateAge } from '@/domain/ages';
import type { FlowType } from '@/domain/flowTypes';
import type { TravellerInfo } from '@/domain/questionnaires';

/** The screens that follow the choice of travellers. */
export type TravelRoute =
  | 'TripDates'
  | 'TripViewAnswered'
  | 'ModalOveragePrompt'
  | 'DepartureDuration'
  | 'LeftCanada'
  | 'SamePlanTravellers'
  | 'NoServiceAreaUS'
  | 'TotalCost'
  | 'OutsideUsa';

export type NextStep =
  | { ask: 'family' | 'pandemicFamily' }
  | {
      route: TravelRoute;
      /** There is no way back to the choice. */
      isFinal?: true;
      /** The plan that these people are offered. */
      flowType?: FlowType;
    };

type Choice = Party & { entries: readonly TravellerInfo[] };
type People = Pick<Party, 'country' | 'flowType' | 'travellers'>;

const isAbout =
  (...parts: string[]) =>
  ({ flowType }: Pick<Choice, 'flowType'>) =>
    parts.some((part) => flowType.includes(part));

const isPandemic = isAbout('covid-insurance');
const isWithoutMedical = isAbout('tripcanint', 'tripint');

/** Plans without medical cover ask nobody about their health, and pandemic cover has its own questions. */
export const asksHealth = (choice: Pick<Choice, 'flowType'>) =>
  !isPandemic(choice) && !isWithoutMedical(choice);

const areAllOver =
  (limit: number) =>
  ({ travellers }: People) =>
    travellers.every(({ birthday }) => calculateAge(birthday) > limit);

/** Whether these people can only go on where the insurer sells: the first one's state decides. */
export const areJudgedByState = (people: People) =>
  people.country.key === 'US' &&
  !isPandemic(people) &&
  (people.flowType === 'trip-protection' || areAllOver(79)(people));

const isFirstUnsold = ({ travellers: [first], isSold }: Choice) =>
  first !== undefined && !isSold(first.province);

const isKeptInsideUSA = ({ country, travellers }: Choice) =>
  travellers.some(({ province }) => country.internationalRestrictedStates?.includes(province));

type Row = { only?: 'CA' | 'US'; if?: (choice: Choice) => boolean; then: NextStep };

/** The first row that fits the country and the people. */
const rows: readonly Row[] = [
  {
    if: (choice) => isPandemic(choice) && choice.travellers.length > 1,
    then: { ask: 'pandemicFamily' },
  },
  { if: isPandemic, then: { route: 'TripDates' } },

  { only: 'CA', if: isWithoutMedical, then: { route: 'TripDates' } },
  { only: 'CA', if: isTravelFamily, then: { ask: 'family' } },
  {
    only: 'CA',
    if: ({ entries }) =>
      entries.some((entry) => !entry.questionsIncomplete && !entry.questionnaireConfirm),
    then: { route: 'TripViewAnswered' },
  },
  {
    only: 'CA',
    if: ({ entries }) => entries.some((entry) => entry.questionsIncomplete),
    then: { route: 'ModalOveragePrompt' },
  },
  { only: 'CA', if: isAbout('post-departure'), then: { route: 'DepartureDuration' } },
  { only: 'CA', then: { route: 'LeftCanada' } },

  {
    if: (choice) => areJudgedByState(choice) && isFirstUnsold(choice),
    then: { route: 'NoServiceAreaUS', isFinal: true },
  },
  { if: isAbout('trip-protection'), then: { route: 'TotalCost' } },
  {
    if: (choice) => areAllOver(69)(choice) || isKeptInsideUSA(choice),
    then: { route: 'TotalCost', flowType: 'velko-usa-plus' },
  },
];
const otherwise: NextStep = { route: 'OutsideUsa' };

export const nextStep = (choice: Choice): NextStep =>
  rows.find(
    ({ only = choice.country.key, if: fits }) =>
      only === choice.country.key && (fits?.(choice) ?? true),
  )?.then ?? otherwise;

const afterFamily: Partial<Record<FlowType, TravelRoute>> = {
  'top-up': 'SamePlanTravellers',
  'post-departure': 'DepartureDuration',
};

/** Whether they are a family or not, the trip goes on. */
export const afterFamilyQuestion = (flowType: FlowType | ''): TravelRoute =>
  (flowType && afterFamily[flowType]) || 'LeftCanada';
