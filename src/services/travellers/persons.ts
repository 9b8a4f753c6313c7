import { getSessionSignal } from '@/services/http/session';
import { RestApi } from '@/services/restApi';
import type { Traveller } from '@/domain/people';
import { hasThreeAdults } from '@/domain/travellers/selection';
import { isOverAge } from '@/state/rules/ages';
import { checkProvinceStateAvailability } from '@/state/rules/countrySettings';
import { updateAccountTravellers } from '@/state/slices/travellers';
import { updateUserRecord } from '@/state/slices/user';
import { store } from '@/state/store';

const { questionnaire, travellers: people } = RestApi;

type SavedAnswers = ReturnType<typeof questionnaire.getAllUserAnswers>;

/** Whether a person has no saved health answers. A failed request counts as none. */
const lackAnswers = async (reply: SavedAnswers) => !(await reply)?.data?.answers?.length;

/** Each person's active coverages and eligible products; undefined if the products didn't load. */
const loadStandings = async () => {
  const [coverages, products] = await Promise.all([
    people.getActiveCoverages(),
    people.getProductEligibility(),
  ]);
  return products && { coverages, products };
};
type Standings = ReturnType<typeof loadStandings>;

let latest = 0;

/** Reloads the account's family members. After a failed request the stored list stays as it was. */
const loadPeople = async ({ medical = false, standings = loadStandings() } = {}) => {
  const session = getSessionSignal();
  const request = ++latest;
  const [travellers, known] = await Promise.all([people.getTravellers(), standings]);
  if (!travellers || !known) return;
  const { coverages, products } = known;
  const withStandings = await Promise.all(
    travellers.map(async (person): Promise<Traveller> => ({
      ...person,
      eligibleProducts: products[person.id],
      ...(coverages?.[person.id] !== undefined && { activeCoverages: coverages[person.id] }),
      ...(medical &&
        isOverAge(person.birthday) && {
          questionsIncomplete: await lackAnswers(questionnaire.getAllTravelAnswers(person.id)),
        }),
    })),
  );
  // Somebody may have been added meanwhile, or the customer has signed out.
  if (request !== latest || session.aborted) return;
  store.dispatch(updateAccountTravellers(withStandings));
};

const loadPlainPeople = async () => {
  const travellers = await people.getTravellers();
  if (travellers) store.dispatch(updateAccountTravellers(travellers));
};

/** The same for the account holder. What isn't known is left open, and counts as not answered. */
const loadHolder = async (standings: Standings) => {
  const session = getSessionSignal();
  const { birthday } = store.getState().user;
  const [known, questionsIncomplete] = await Promise.all([
    standings,
    isOverAge(birthday) ? lackAnswers(questionnaire.getAllUserAnswers()) : undefined,
  ]);
  if (!known?.coverages || session.aborted) return;
  store.dispatch(
    updateUserRecord({
      ...store.getState().user,
      eligibleProducts: known.products[0],
      activeCoverages: known.coverages[0] ?? {},
      ...(questionsIncomplete !== undefined && { questionsIncomplete }),
    }),
  );
};

/**
 * Loads everybody who can be taken on a Canadian trip, and who of them must still answer for their health. Returns whether it
 * is known now what they have.
 */
export const loadTravelParty = async () => {
  const standings = loadStandings();
  await Promise.all([loadPeople({ medical: true, standings }), loadHolder(standings)]);
  return Boolean((await standings)?.coverages);
};

type Resident = { province: string };
const isFirstSold = ([first]: readonly Resident[]) =>
  first && checkProvinceStateAvailability(first.province);

/** For travel. The loads never reject. */
export const TripTravellerUtils = {
  getTravellersWithConditions: () => loadPeople({ medical: true }),
  getAllTravellers: loadPlainPeople,
  checkTwoTravellerOverEighteen: hasThreeAdults,
  /** False when the first person lives where nothing is sold; never true. */
  checkTravellersProvinceStateValid: (travellers: readonly Resident[]) =>
    isFirstSold(travellers) === false ? false : undefined,
};

/** For life, health and renters insurance, which go by the same list of provinces. */
export const InsurerConditions = {
  getInsurersWithConditions: () => loadPeople(),
  getAllInsurers: loadPlainPeople,
  checkThreeInsurerOverEighteen: hasThreeAdults,
  checkInsurersProvinceStateValid: isFirstSold,
  checkInsurerProvinceStateValid: checkProvinceStateAvailability,
};
