/*
 * Lets the customer tick who travels, add or manage family members, and continue to the next step
 * of the trip. The rows, their standings and the outcome of a tick come from `useTravelParty`; the
 * screen turns those outcomes into popups, navigation and store updates. Presses that depend on
 * the served provinces or states pass through `withRegions`, which loads the list first if it is
 * missing. Continue calls `goOn`, which either names the next route or asks for a family question
 * in a popup.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { FamilyPlanDefinition, FamilyPlanQuestion, type FamilyPlanName } from './FamilyPlan';
import { InvalidProvinceOverlay } from './InvalidProvinceOverlay';
import { useTravelParty } from './useTravelParty';
import { WarningCallout } from './WarningCallout';
import { AddFamilyMemberModal } from '@/presentation/shared/family/AddFamilyMemberModal';
import { ClassicScreenLayout } from '@/presentation/components/layouts/classic/ClassicScreenLayout';
import { IconTextButton } from '@/presentation/components/buttons/IconTextButton';
import { PersonCheckRow } from '@/presentation/components/choices/PersonCheckRow';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { useLeaveFlow } from '@/presentation/hooks/useLeaveFlow';
import { usePopup } from '@/presentation/hooks/usePopup';
import { useCloseFlow } from '@/presentation/hooks/useCloseFlow';
import { IconRegistry } from '@/presentation/assets/icons';
import { colors } from '@/presentation/theme';
import type { TravelScreenProps } from '@/presentation/navigation/travelRoutes';
import { calculateAge } from '@/domain/ages';
import { afterFamilyQuestion, areJudgedByState } from '@/domain/travellers/nextStep';
import { isJudgedByProvince, type TravelPerson } from '@/domain/travellers/selection';
import { useSubmit } from '@/presentation/hooks/useSubmit';
import { ensureServedRegions } from '@/services/travellers/servedRegions';
import { areAvailableStatesKnown } from '@/state/rules/countrySettings';
import { useAppDispatch } from '@/state/hooks';
import { updateFamilyPlan, updateFlowType } from '@/state/slices/newPolicy';
import { useTexts } from '@/state/translation';

/**
 * Keyed by the standing of a person. `selectable` is listed with no tag, so that the lookup in the
 * rows covers that standing too.
 */
const tags = {
  ineligible: { text: 'select_insurers:p:ineligible', color: colors.persianRose },
  insured: { text: 'select_insurers:p:insured', color: colors.jungleGreen },
  selectable: undefined,
} as const;

/**
 * `pandemic` is read for the flow type 'covid-insurance' alone; the others, the empty one
 * included, use `trip`.
 */
const texts = {
  trip: {
    title: 'select_travellers:p:title',
    add: 'select_travellers:button:add_traveller',
    manage: 'select_travellers:link:manage_travellers',
  },
  pandemic: {
    title: 'covid_insurance:select_travellerss:p:title',
    add: 'select_travellers:button:add_family_member',
    manage: 'select_travellers:button:manage_family_member',
  },
} as const;

/** Who is going on the trip. */
export const TripTravellersScreen = () => {
  const navigation = useNavigation<TravelScreenProps<'TripTravellers'>['navigation']>();
  const { strings } = useTexts();
  const dispatch = useAppDispatch();
  const closeModalHandler = useCloseFlow();
  const leaveFlow = useLeaveFlow();
  const { party, people, hindrance, reload, tick, untick, clear, goOn } = useTravelParty();
  const popup = usePopup();
  const [isAdding, setAdding] = useState(false);
  const { flowType } = party;

  // Whether these people are a family is asked again each time they go on.
  useEffect(
    () => navigation.addListener('focus', () => dispatch(updateFamilyPlan(false))),
    [navigation, dispatch],
  );

  // Runs when the province overlay is closed by its own control. Dismissing the popup calls
  // `clear` through `onDismiss`, so either way the customer starts again with nobody ticked.
  const startOver = () => {
    clear();
    popup.close();
  };

  // The press takes effect only if the regions could be had; otherwise it ends here and the
  // selection stays as it was.
  const loadRegionsFirst = useSubmit(async (action: () => void) => {
    if (await ensureServedRegions()) action();
  });
  // The check runs at the press, not at render, so a list that has arrived in the meantime costs
  // no second load. Where no regions are needed, the action runs at once.
  const withRegions = (areNeeded: boolean, action: () => void) =>
    areNeeded && !areAvailableStatesKnown() ? void loadRegionsFirst(action) : action();

  // Two outcomes need nothing here: for 'added' the hook has already stored the person, and
  // undefined means that it is asking again who is covered, so the customer has to press once
  // more.
  const choose = (person: TravelPerson) => {
    const result = tick(person);
    if (result === 'otherProvince') {
      popup.open(<InvalidProvinceOverlay closeOverlay={startOver} />, { onDismiss: clear });
    }
    // The country's key completes the route name, so a country added to the party needs a route
    // with that ending.
    if (result === 'notServed') navigation.navigate(`NoServiceArea${party.country.key}`);
  };
  // For the plan 'family' both answers lead on, and only the stored flag differs. For the other
  // plans Yes opens TripDates, while No just closes the popup and leaves the customer here to
  // change the selection.
  const answerFamily = (plan: FamilyPlanName, isFamily: boolean) => {
    dispatch(updateFamilyPlan(isFamily));
    popup.close();
    if (plan === 'family') navigation.navigate(afterFamilyQuestion(flowType));
    else if (isFamily) navigation.navigate('TripDates');
  };
  // `goOn` does more than look up a route: it resets the questionnaire and stores the medical
  // entries. Call it once for each press, and not while rendering.
  const submit = () => {
    const next = goOn();
    if ('ask' in next) {
      popup.open(
        <FamilyPlanQuestion
          plan={next.ask}
          onAnswer={(isFamily) => answerFamily(next.ask, isFamily)}
        />,
      );
      // Nothing else happens until the question is answered; from there `answerFamily` does the
      // navigating.
      return;
    }
    // Stored before the navigation, so that the next screen already finds the new flow type.
    if (next.flowType) dispatch(updateFlowType(next.flowType));
    // A final step takes the place of this screen, so going back from it does not return to the
    // selection.
    if (next.isFinal) navigation.replace(next.route);
    else navigation.navigate(next.route);
  };
  // Empties the selection before leaving, so nobody stays ticked in a flow that was given up for
  // the profile tab.
  const manageFamily = () => {
    clear();
    closeModalHandler();
    navigation.navigate('tab-profile');
  };

  const { title, add, manage } = texts[flowType === 'covid-insurance' ? 'pandemic' : 'trip'];
  return (
    <View style={{ flex: 1 }}>
      <ClassicScreenLayout
        headerType="heading"
        headerTitle={strings(title)}
        navStyle="back-close"
        navCloseAction={leaveFlow}
        contentScrolls
        fixedButtonText={strings('button:continue')}
        fixedButtonAction={() => withRegions(areJudgedByState(party), submit)}
        fixedButtonDisabled={party.travellers.length === 0 || Boolean(hindrance)}
        aboveButton={
          hindrance && (
            <WarningCallout
              hindrance={hindrance}
              onDescription={() =>
                popup.open(<FamilyPlanDefinition plan="pandemicFamily" onContinue={popup.close} />)
              }
            />
          )
        }
      >
        <Spacer height={25} />
        {people.map(({ person, standing, isSelected }) => {
          // Undefined for somebody who can be ticked. An insured person is shown as checked
          // without being in the party, and the row is disabled, so a press cannot untick them.
          const tag = tags[standing];
          return (
            <PersonCheckRow
              key={person.id}
              name={`${person.firstName} ${person.lastName}`}
              age={calculateAge(person.birthday)}
              tag={tag && { text: strings(tag.text), color: tag.color }}
              isMultiple
              isChecked={isSelected || standing === 'insured'}
              isGreen={standing === 'insured'}
              isDisabled={standing !== 'selectable'}
              onPress={() =>
                isSelected
                  ? untick(person)
                  : withRegions(isJudgedByProvince(person, party), () => choose(person))
              }
            />
          );
        })}
        <Spacer height={20} />
        <IconTextButton
          icon={IconRegistry.plusgreen}
          color={colors.downy}
          text={strings(add)}
          onClick={() => setAdding(true)}
        />
        <Spacer height={25} />
        <IconTextButton
          icon={IconRegistry.editgreen}
          color={colors.downy}
          text={strings(manage)}
          onClick={manageFamily}
        />
        <Spacer height={25} />
      </ClassicScreenLayout>
      <AddFamilyMemberModal visible={isAdding} onClose={() => setAdding(false)} reload={reload} />
    </View>
  );
};
