import { useState } from 'react';
import { View } from 'react-native';
import { AddBeneficiaryModal, EditBeneficiaryModal } from './forms';
import { selectedOf, withSelection } from '@/domain/life/beneficiaries';
import type { PolicyBeneficiary } from '@/domain/people';
import { IconRegistry } from '@/presentation/assets/icons';
import { AppText } from '@/presentation/components/basics/AppText';
import { CardContainer } from '@/presentation/components/basics/CardContainer';
import { Icon } from '@/presentation/components/basics/Icon';
import { IconTextButton } from '@/presentation/components/buttons/IconTextButton';
import { Touchable } from '@/presentation/components/buttons/Touchable';
import { withSpringClick } from '@/presentation/components/buttons/withSpringClick';
import { CheckButton } from '@/presentation/components/choices/CheckButton';
import { Row } from '@/presentation/components/flowPages/CoveragePage/styles';
import { ClassicScreenLayout } from '@/presentation/components/layouts/classic/ClassicScreenLayout';
import { FullScreenModal } from '@/presentation/components/overlays/FullScreenModal';
import { useBackAction } from '@/presentation/hooks/useBackAction';
import { useFlowNavigation } from '@/presentation/hooks/useFlowNavigation';
import { useIsInFront } from '@/presentation/hooks/useIsInFront';
import { useLeaveFlow } from '@/presentation/hooks/useLeaveFlow';
import { useOnDisplay } from '@/presentation/hooks/useOnDisplay';
import { useSubmit } from '@/presentation/hooks/useSubmit';
import type { Country } from '@/presentation/screens/life/shared/termLife';
import { colors, moderateScale } from '@/presentation/theme';
import { loadBeneficiaries } from '@/services/life/beneficiaries';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import {
  resetNewBeneficiary,
  updateBeneficiariesList,
  updateNewBeneficiary,
} from '@/state/slices/newPolicy';
import { useTexts } from '@/state/translation';

const PressableCard = withSpringClick(CardContainer);
const padding = moderateScale(20);
const editMark = { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' } as const;

/** A large card while the list is empty, then a small link. */
const AddEntry = ({ isFirst, onPress }: { isFirst: boolean; onPress: () => void }) => {
  const { strings } = useTexts();
  const text = strings('beneficiaries:button:add_beneficiary');
  return isFirst ? (
    <PressableCard onPress={onPress}>
      <Row style={{ padding }}>
        <Icon name="plusgreen" width={25} height={25} />
        <AppText fontSize={16} mediumWeight style={{ flex: 1 }}>
          {text}
        </AppText>
      </Row>
    </PressableCard>
  ) : (
    <IconTextButton
      icon={IconRegistry.plusgreen}
      color={colors.seaGreen}
      text={text}
      style={{ minHeight: 44, paddingLeft: padding }}
      onClick={onPress}
    />
  );
};

/** Lists, adds and edits beneficiaries. The server hears of them on the next screen; only deleting happens at once. */
const BeneficiaryList = ({ country }: { country: Country }) => {
  const { strings } = useTexts();
  const dispatch = useAppDispatch();
  const { goTo } = useFlowNavigation<{ BeneficiaryConfirm: undefined }>();
  const goBack = useBackAction();
  const leaveFlow = useLeaveFlow();
  const list = useAppSelector((state) => state.newPolicy.life.beneficiaries);
  const [form, setForm] = useState<'add' | 'edit'>();

  const selected = selectedOf(list);
  const select = (name: string, isSelected: boolean) =>
    dispatch(updateBeneficiariesList(withSelection(list, name, isSelected)));
  const edit = (beneficiary: PolicyBeneficiary) => {
    dispatch(updateNewBeneficiary(beneficiary));
    setForm('edit');
  };
  const closeAdd = () => setForm(undefined);
  const closeEdit = () => {
    dispatch(resetNewBeneficiary());
    setForm(undefined);
  };

  return (
    <>
      <ClassicScreenLayout
        navStyle="back-close"
        navBackAction={goBack}
        navCloseAction={leaveFlow}
        headerType="heading"
        headerTitle={strings('beneficiaries:p:select_title')}
        contentScrolls
        fixedButtonText={strings('button:continue')}
        fixedButtonDisabled={selected.length === 0}
        fixedButtonAction={() => goTo('BeneficiaryConfirm')}
      >
        <View style={{ flexGrow: 1, paddingVertical: padding }}>
          {list.map((beneficiary) => {
            const { appId, name } = beneficiary;
            return (
              <Row key={appId}>
                <View style={{ flex: 1 }}>
                  <CheckButton
                    isSquare
                    vibration
                    isDisabledCheckedRadio
                    isChecked={selected.some((each) => each.name === name)}
                    onClickCheck={() => select(name, true)}
                    onClickUncheck={() => select(name, false)}
                  >
                    <AppText
                      fontSize={16}
                      mediumWeight
                      style={{ padding: moderateScale(12), paddingLeft: 0 }}
                    >
                      {name}
                    </AppText>
                  </CheckButton>
                </View>
                <Touchable
                  aria-label={strings('beneficiaries:button:edit', false, { name })}
                  style={editMark}
                  onPress={() => edit(beneficiary)}
                >
                  <Icon name="editgreen" width={20} height={20} resizeMode="contain" />
                </Touchable>
              </Row>
            );
          })}
          <AddEntry isFirst={list.length === 0} onPress={() => setForm('add')} />
        </View>
        {country === 'CA' && (
          <AppText
            fontSize={11}
            lineHeight={18}
            color={colors.greyDark}
            style={{ paddingBottom: padding }}
          >
            {`${strings('beneficiaries:button:foot_note')} ${strings('beneficiaries:edit:p:fineprint_2')}`}
          </AppText>
        )}
      </ClassicScreenLayout>
      <FullScreenModal visible={form === 'add'} animationType="slide" onRequestClose={closeAdd}>
        <AddBeneficiaryModal country={country} closeModalHandler={closeAdd} />
      </FullScreenModal>
      <FullScreenModal visible={form === 'edit'} animationType="slide" onRequestClose={closeEdit}>
        <EditBeneficiaryModal country={country} closeModalHandler={closeEdit} />
      </FullScreenModal>
    </>
  );
};

export const Beneficiary = () => {
  useOnDisplay(useSubmit(loadBeneficiaries));
  return <BeneficiaryList country="CA" />;
};

export const BeneficiaryUS = () => {
  const isInFront = useIsInFront();
  // Nothing waits for this load, so the customer may be typing shares by the time it ends.
  useOnDisplay(() => loadBeneficiaries(isInFront));
  return <BeneficiaryList country="US" />;
};
