import { asksHealth } from './nextStep';
import type { Party } from './selection';
import { calculateAge } from '@/domain/ages';
import type { PolicyTraveller, Traveller, User } from '@/domain/people';
import type { TravellerInfo } from '@/domain/questionnaires';

type Account = { user: User; members: readonly Traveller[] };

/** The account holder has an id of their own here: their answers are kept under it. */
const entryOf = ({ id, ...traveller }: PolicyTraveller, { user, members }: Account) =>
  id === 0
    ? { ...user, isTraveller: false }
    : {
        ...traveller,
        id,
        isTraveller: true,
        questionsIncomplete: members.find((member) => member.id === id)?.questionsIncomplete,
      };

/**
 * The Canadian travellers who must answer for their health before they are insured, those with saved answers first. Who
 * isn't known to have saved answers has none: nobody is insured without having been asked. What was confirmed or answered
 * during this purchase stays so.
 */
export const medicalEntries = (
  party: Pick<Party, 'country' | 'flowType' | 'travellers'>,
  account: Account,
  earlier: readonly TravellerInfo[],
): TravellerInfo[] => {
  const { country, travellers } = party;
  if (country.key !== 'CA' || !asksHealth(party)) return [];
  const entries = travellers
    .filter(({ birthday }) => calculateAge(birthday) > country.overAge)
    .map((traveller) => {
      const entry = entryOf(traveller, account);
      const before = earlier.find(
        ({ id, isTraveller }) => id === entry.id && isTraveller === entry.isTraveller,
      );
      const hasAnswers = [entry, before].some((known) => known?.questionsIncomplete === false);
      return {
        ...entry,
        questionsIncomplete: !hasAnswers,
        questionnaireConfirm: before?.questionnaireConfirm ?? false,
      };
    });
  return [
    ...entries.filter(({ questionsIncomplete }) => !questionsIncomplete),
    ...entries.filter(({ questionsIncomplete }) => questionsIncomplete),
  ];
};
