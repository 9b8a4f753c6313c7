import { useState } from 'react';
import { AddVisitor } from './AddVisitor';
import { FamilyQuestion } from './FamilyQuestion';
import { usePopup } from '@/presentation/hooks/usePopup';
import { PersonCheckRow } from '@/presentation/components/choices/PersonCheckRow';
import { ScreenLayout } from '@/presentation/components/layouts/ScreenLayout';
import { ScreenTitle } from '@/presentation/components/basics/ScreenTitle';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { Header } from '@/presentation/screens/flow/styles';
import { useConfiguredScreen } from '@/presentation/screens/flow/useConfiguredScreen';
import { useOnDisplay } from '@/presentation/hooks/useOnDisplay';
import { colors } from '@/presentation/theme';
import {
  allowsSeveral,
  OnPressRadioCheckButtonInterceptor,
  shownPersons,
  stateOfPerson,
  type PersonState,
} from '@/domain/flow/eligiblePersons';
import type { EligibilityResponse } from '@/domain/eligibility';
import { CleverTapService, EventName } from '@/services/analytics';
import { explainSilence } from '@/services/http/httpClient';
import type { SelectedPerson } from '@/services/flow/plugIns';
import { onPressMainButtonInterceptor } from '@/services/flow/providerHooks';
import { InsuredSelectionService } from '@/services/api/insuredSelectionService';
import { useAppDispatch } from '@/state/hooks';
import { insertAnswers } from '@/state/slices/answers';
import { insertFlowReply } from '@/state/slices/apiResponse';
import { updateIsLoading } from '@/state/slices/ui';
import { useTexts } from '@/state/translation';

const tags = {
  covered: { text: 'life:select_insurers:p:insured', color: colors.jungleGreen },
  ineligible: { text: 'life:select_insurers:p:ineligible', color: colors.persianRose },
  selectable: undefined,
} as const satisfies Record<PersonState, unknown>;

/** Who of the account is to be insured. */
export const InsuredSelectionScreen = () => {
  const { strings } = useTexts();
  const dispatch = useAppDispatch();
  const popup = usePopup();
  const { product, screen, run, stepBack, leaveFlow } = useConfiguredScreen('insured_selection');
  const [eligibility, setEligibility] = useState<EligibilityResponse>();
  const [selected, select] = useState<readonly SelectedPerson[]>([]);

  const load = async () => {
    if (!product) return;
    const { providerId, productGroupId } = product;
    const data = await InsuredSelectionService.userEligibility(providerId, productGroupId);
    dispatch(insertFlowReply('insured_selection', data));
    setEligibility(data);
  };

  useOnDisplay(async () => {
    CleverTapService(EventName.START_FLOW);
    try {
      await load();
      await run(screen?.actions);
    } catch (error) {
      explainSilence(error);
      stepBack();
    } finally {
      dispatch(updateIsLoading(false));
    }
  });

  const isMultiple = eligibility ? allowsSeveral(eligibility) : false;
  const choose = (person: SelectedPerson) => {
    const others = selected.filter(({ id }) => id !== person.id);
    if (!isMultiple) select([person]);
    else select(others.length < selected.length ? others : [...selected, person]);
  };

  const goOn = async () => {
    const actions = screen?.main_button?.actions;
    if (!actions?.length) return;
    const answers = selected.map(({ id }) => ({ traveller_id: id }));
    dispatch(insertAnswers({ code: 'insured_selection', answers }));
    await run(actions);
  };
  const askAboutFamily = () =>
    popup.open(
      <FamilyQuestion
        onYes={() => {
          dispatch(insertAnswers({ code: 'family', answers: true }));
          popup.close();
          void goOn();
        }}
        onClose={popup.close}
      />,
    );
  const submit = () => {
    if (!product) return;
    const { stopMainButtonExecution } = onPressMainButtonInterceptor({
      ...product,
      selectedInsured: selected,
      modalHandler: askAboutFamily,
    });
    if (!stopMainButtonExecution) void goOn();
  };

  const persons = eligibility?.persons ?? [];
  return (
    <ScreenLayout
      hasLogo
      contentScrolls
      hasContentAnimated
      onPressBackButton={stepBack}
      onPressCloseButton={leaveFlow}
      fixedButtonText={strings('button:continue')}
      fixedButtonAction={submit}
      fixedButtonDisabled={OnPressRadioCheckButtonInterceptor({ selectedInsured: selected })}
      header={
        <Header>
          <ScreenTitle>{strings('life:select_insurers:p:title')}</ScreenTitle>
        </Header>
      }
    >
      <Spacer height={15} />
      {shownPersons(persons).map((person) => {
        const state = stateOfPerson(persons, person.id);
        const tag = tags[state];
        return (
          <PersonCheckRow
            key={person.id}
            name={person.display_name}
            age={person.age}
            tag={tag && { text: strings(tag.text), color: tag.color }}
            isMultiple={isMultiple}
            isChecked={state === 'covered' || selected.some(({ id }) => id === person.id)}
            isGreen={state === 'covered'}
            isDisabled={state !== 'selectable'}
            onPress={() => choose(person)}
          />
        );
      })}
      {eligibility && screen?.show_button_add_visitor && (
        <AddVisitor isFirst={shownPersons(persons).length === 0} reload={load} />
      )}
    </ScreenLayout>
  );
};
