import { useState } from 'react';
import { View } from 'react-native';
import { useCandidates } from './useCandidates';
import { useContinue } from './useContinue';
import { useFlowStart } from './useFlowStart';
import { hasMixedProvinces, oldestChild } from '@/domain/life/insuredChoice';
import { IconRegistry } from '@/presentation/assets/icons';
import { AppText } from '@/presentation/components/basics/AppText';
import { Callout } from '@/presentation/components/basics/Callout';
import { CardContainer } from '@/presentation/components/basics/CardContainer';
import { Icon } from '@/presentation/components/basics/Icon';
import { IconTextButton } from '@/presentation/components/buttons/IconTextButton';
import { withSpringClick } from '@/presentation/components/buttons/withSpringClick';
import { useCloseFlow } from '@/presentation/hooks/useCloseFlow';
import { useFlowNavigation } from '@/presentation/hooks/useFlowNavigation';
import type { TabRoutes } from '@/presentation/navigation/routes';
import { InsuredRow, WhoIsInsuredPage } from '@/presentation/screens/life/shared/WhoIsInsuredPage';
import { AddFamilyMemberModal } from '@/presentation/shared/family/AddFamilyMemberModal';
import { colors, moderateScale } from '@/presentation/theme';
import { useAppSelector } from '@/state/hooks';
import { useTexts } from '@/state/translation';

const PressableCard = withSpringClick(CardContainer);

const AddCard = ({ text, onClick }: { text: string; onClick: () => void }) => (
  <PressableCard role="button" onPress={onClick}>
    <View style={{ alignItems: 'center', gap: moderateScale(10), padding: moderateScale(25) }}>
      <Icon name="plusgreen" width={30} height={30} />
      <AppText fontSize={16} mediumWeight>
        {text}
      </AppText>
    </View>
  </PressableCard>
);

const AddLink = (props: { text: string; onClick: () => void }) => (
  <IconTextButton icon={IconRegistry.plusgreen} color={colors.downy} {...props} />
);

const ProvinceWarning = () => {
  const { strings } = useTexts();
  const firstName = useAppSelector((state) => state.user.firstName);
  const text = strings('kid_insurance:p:different_province_warning', false, { firstName });
  return (
    <Callout announcement={text}>
      <AppText fontSize={14} lineHeight={20}>
        {text}
      </AppText>
    </Callout>
  );
};

/** Who is insured: the account holder or the spouse, or in the kids flow any number of children. */
export const LifeInsurers = () => {
  const { strings } = useTexts();
  const { goTo } = useFlowNavigation<TabRoutes>();
  const closeFlow = useCloseFlow();
  const { eligibility, whenLoaded, reloadPeople } = useFlowStart();
  const { isKids, hasSpouse, insurers, rows } = useCandidates(eligibility);
  const onContinue = useContinue();
  const [isAdding, setAdding] = useState(false);

  // Adding a spouse takes the other family members off the list, even one who was ticked.
  const isAnyoneTicked = rows.some(({ isTicked }) => isTicked);
  const isMixed = hasMixedProvinces(insurers);
  const AddChild = rows.some(({ person }) => person.id !== 0) ? AddLink : AddCard;
  const add = () => setAdding(true);
  const manageFamily = () => {
    closeFlow();
    goTo('tab-profile');
  };
  const childLimit = {
    condition: oldestChild,
    labelError: strings('ca:kids_insurance:add_child_birthday:p:birthday_warning'),
  };

  return (
    <>
      <WhoIsInsuredPage
        aboveButton={isMixed && <ProvinceWarning />}
        canContinue={isAnyoneTicked && !isMixed}
        onContinue={() => whenLoaded(onContinue)}
      >
        {rows.length > 0 && (
          <View>
            {rows.map(({ person, note, isTicked, showsCovered, isDisabled, onPress }) => (
              <InsuredRow
                key={person.id}
                person={person}
                notes={[note]}
                isMultiple={isKids}
                isChecked={isTicked || showsCovered}
                isGreen={showsCovered}
                isDisabled={isDisabled}
                onPress={onPress}
              />
            ))}
          </View>
        )}
        {isKids && (
          <AddChild
            text={strings('ca:kids_insurance:select_travellers:link:add_child')}
            onClick={add}
          />
        )}
        {!isKids && !hasSpouse && (
          <AddLink text={strings('life:select_insurers:button:add_spouse')} onClick={add} />
        )}
        {!isKids && (
          <IconTextButton
            icon={IconRegistry.editgreen}
            color={colors.downy}
            text={strings('life:select_insurers:link:manage_family')}
            onClick={manageFamily}
          />
        )}
        <AppText fontSize={12} lineHeight={18} color={colors.greyMidDarkMedium}>
          {strings(
            isKids ? 'ca:kids_insurance:select_travellers:p:note' : 'life:select_insurers:p:note',
          )}
        </AppText>
      </WhoIsInsuredPage>
      <AddFamilyMemberModal
        visible={isAdding}
        onClose={() => setAdding(false)}
        reload={reloadPeople}
        relationshipSelected={isKids ? 'CHILD' : 'SPOUSE'}
        minAge={isKids ? childLimit : undefined}
      />
    </>
  );
};
