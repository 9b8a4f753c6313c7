import { useRef } from 'react';
import { IsSpouseModal, SameSpouseAddressModal } from './spousePopups';
import {
  firstRouteOf,
  isSameAddress,
  isSpouse,
  kidsQuestionFor,
} from '@/domain/life/insuredChoice';
import type { PolicyInsurer, Traveller } from '@/domain/people';
import { useFlowNavigation } from '@/presentation/hooks/useFlowNavigation';
import { usePopup } from '@/presentation/hooks/usePopup';
import { useSubmit } from '@/presentation/hooks/useSubmit';
import type { LifeCARoute, LifeCARoutes } from '@/presentation/navigation/lifeCARoutes';
import { SiblingsPlanModal } from '@/presentation/screens/life/ca/SiblingsPlanModal';
import { priceAccident, priceHospitalCash, priceKids } from '@/services/life/firstPrices';
import { makeSpouse } from '@/services/life/lifeFlowStart';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import {
  resetLifeQuote,
  updateInsurerList,
  updateKidsSchoolAnswers,
  updateShoppingCartPolicies,
} from '@/state/slices/newPolicy';
import { resetSpouseInsurer } from '@/state/slices/questionnaire';
import { store } from '@/state/store';

/** The screens that can't open without prices. */
const pricingBefore: Partial<Record<LifeCARoute, () => Promise<boolean>>> = {
  ADDCoverage: priceAccident,
  HospitalCashCoverage: priceHospitalCash,
};

/** Returns the handler of Continue: it asks what is still open about the chosen people, then opens the product's next screen. */
export const useContinue = () => {
  const dispatch = useAppDispatch();
  const popup = usePopup();
  const { goTo } = useFlowNavigation<LifeCARoutes>();
  const user = useAppSelector((state) => state.user);
  const members = useAppSelector((state) => state.travellers.travellersOnAccount);
  const flowType = useAppSelector((state) => state.newPolicy.flowType ?? '');
  const lastPersonId = useRef<number>(undefined);
  const lastSpouseId = useRef<number>(undefined);

  const openKidsCoverage = useSubmit(async (areSiblings: boolean) => {
    // An older child may have been ticked before, and answered for.
    dispatch(updateKidsSchoolAnswers([]));
    if (await priceKids(areSiblings)) goTo('KidsCoverage');
  });

  const continueWithKids = (insurers: PolicyInsurer[]) => {
    const question = kidsQuestionFor(insurers);
    if (question === 'school') return goTo('SchoolQuestion');
    if (!question) return openKidsCoverage(false);
    return popup.open(<SiblingsPlanModal onClose={popup.close} continueFn={openKidsCoverage} />);
  };

  const open = useSubmit(async (route: LifeCARoute, newSpouse?: Traveller) => {
    if (newSpouse) await makeSpouse(newSpouse);
    const price = pricingBefore[route];
    if (!price || (await price())) goTo(route);
  });

  const explainAddress = () => popup.open(<SameSpouseAddressModal confirmAction={popup.close} />);

  const askIfSpouse = (member: Traveller, route: LifeCARoute) =>
    popup.open(
      <IsSpouseModal
        selectedInsurer={member}
        confirmAction={() => {
          if (!isSameAddress(member, user)) return explainAddress();
          popup.close();
          return void open(route, member);
        }}
        closeAction={() => {
          dispatch(updateInsurerList([]));
          popup.close();
        }}
      />,
    );

  return () => {
    // Who is covered is sometimes known only since the press, and has lost their tick.
    const { insurers, selectedInsurer } = store.getState().newPolicy.life;
    const [person] = insurers;
    if (!person) return undefined;
    if (flowType === 'kids-insurance') return continueWithKids(insurers);
    // A quote keeps its beneficiaries, so another person needs a new one.
    if (person.id !== lastPersonId.current) {
      dispatch(resetLifeQuote());
      dispatch(updateShoppingCartPolicies([]));
    }
    lastPersonId.current = person.id;
    // Before, another family member may have been insured as the spouse, with another height and weight.
    if (person.isSpouse && person.id !== lastSpouseId.current) {
      dispatch(resetSpouseInsurer());
      lastSpouseId.current = person.id;
    }
    const route = firstRouteOf(flowType, person);
    const member = members.find(({ id }) => id === person.id);
    const wasConfirmed =
      'relationship' in selectedInsurer && selectedInsurer.relationship === 'SPOUSE';
    if (member && !wasConfirmed) return askIfSpouse(member, route);
    if (member && !isSameAddress(members.find(isSpouse) ?? member, user)) return explainAddress();
    return pricingBefore[route] ? open(route) : goTo(route);
  };
};
