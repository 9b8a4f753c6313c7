import { useState } from 'react';
import { View } from 'react-native';
import { calculateAge } from '@/domain/ages';
import type { EligibilityResponse } from '@/domain/eligibility';
import { isSpouse } from '@/domain/life/insuredChoice';
import { fullName, type PersonId } from '@/domain/people';
import { insuredPersonsOf } from '@/domain/renters/household';
import { IconRegistry } from '@/presentation/assets/icons';
import { IconTextButton } from '@/presentation/components/buttons/IconTextButton';
import { PersonCheckRow } from '@/presentation/components/choices/PersonCheckRow';
import { ClassicScreenLayout } from '@/presentation/components/layouts/classic/ClassicScreenLayout';
import { useBackAction } from '@/presentation/hooks/useBackAction';
import { useFlowNavigation } from '@/presentation/hooks/useFlowNavigation';
import { useLeaveFlow } from '@/presentation/hooks/useLeaveFlow';
import { useOnDisplay } from '@/presentation/hooks/useOnDisplay';
import type { PropertyUSRoutes } from '@/presentation/navigation/propertyUSRoutes';
import { AddFamilyMemberModal } from '@/presentation/shared/family/AddFamilyMemberModal';
import { colors, moderateScale } from '@/presentation/theme';
import { InsuredSelectionService } from '@/services/api/insuredSelectionService';
import { InsurerConditions } from '@/services/travellers/persons';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { insertAnswers } from '@/state/slices/answers';
import { useTexts } from '@/state/translation';

/** The account holder and the spouse. Without a spouse on the account, the family wizard opens at once. */
export const SelectInsureds = () => {
  const { strings } = useTexts();
  const dispatch = useAppDispatch();
  const { goTo } = useFlowNavigation<PropertyUSRoutes>();
  const goBack = useBackAction();
  const leaveFlow = useLeaveFlow();
  const user = useAppSelector((state) => state.user);
  const product = useAppSelector((state) => state.products.productSelected);
  const spouse = useAppSelector((state) => state.travellers.travellersOnAccount.find(isSpouse));
  const [isSpouseTicked, setSpouseTicked] = useState(true);
  const [isAdding, setAdding] = useState(!spouse);
  const [persons, setPersons] = useState<EligibilityResponse['persons']>([]);

  // Only for the "insured" tags, so the customer can go on without it.
  const loadPersons = () =>
    InsuredSelectionService.userEligibility(
      product?.providerId ?? '',
      product?.productGroupId ?? '',
    ).then(
      (reply) => setPersons(reply.persons),
      () => undefined,
    );
  useOnDisplay(loadPersons);

  const tagOf = (personId: PersonId) =>
    persons.some(({ id, is_already_covered }) => id === personId && is_already_covered)
      ? { text: strings('life:select_insurers:p:insured'), color: colors.jungleGreen }
      : undefined;

  const confirm = () => {
    const answers = insuredPersonsOf(isSpouseTicked ? spouse?.id : undefined);
    dispatch(insertAnswers({ code: 'insured_persons', answers }));
    goTo('trip-dates-screen');
  };

  return (
    <>
      <ClassicScreenLayout
        headerType="heading"
        headerTitle={strings('renters:select_insurers:title')}
        noHeaderShadow
        navStyle="back-close"
        navBackAction={goBack}
        navCloseAction={leaveFlow}
        contentScrolls
        fixedButtonText={strings('button:continue')}
        fixedButtonAction={confirm}
      >
        <View style={{ paddingVertical: moderateScale(25) }}>
          <PersonCheckRow
            name={fullName(user)}
            age={calculateAge(user.birthday)}
            tag={tagOf(0)}
            isMultiple
            isChecked
            isDisabled
            onPress={() => undefined}
          />
          {spouse ? (
            <PersonCheckRow
              name={fullName({ firstName: spouse.first_name, lastName: spouse.last_name })}
              age={calculateAge(spouse.birthday)}
              tag={tagOf(spouse.id)}
              isMultiple
              isChecked={isSpouseTicked}
              onPress={() => setSpouseTicked(!isSpouseTicked)}
            />
          ) : (
            <IconTextButton
              icon={IconRegistry.plusgreen}
              color={colors.downy}
              text={strings('renters:select_insurers:button:add_spouse')}
              onClick={() => setAdding(true)}
              style={{ marginTop: moderateScale(25) }}
            />
          )}
        </View>
      </ClassicScreenLayout>
      <AddFamilyMemberModal
        visible={isAdding}
        onClose={() => setAdding(false)}
        reload={() => loadPersons().then(InsurerConditions.getInsurersWithConditions)}
        relationshipSelected="SPOUSE"
      />
    </>
  );
};
