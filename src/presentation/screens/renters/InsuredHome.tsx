import { useState } from 'react';
import { View } from 'react-native';
import { RentersWarningBox } from './RentersWarningBox';
import { useHomeStanding } from './useHomeStanding';
import type { EnteredAddress } from '@/domain/addressEntry';
import { addressFieldsOf } from '@/domain/profile';
import { insuredAddressOf, type Home } from '@/domain/renters/home';
import { ScreenTitle } from '@/presentation/components/basics/ScreenTitle';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { AnswerButtons } from '@/presentation/components/flowPages/AnswerButtons';
import { ScreenLayout } from '@/presentation/components/layouts/ScreenLayout';
import { PopupCard } from '@/presentation/components/overlays/PopupCard';
import { useFlowNavigation } from '@/presentation/hooks/useFlowNavigation';
import { useLeaveFlow } from '@/presentation/hooks/useLeaveFlow';
import type { usePopup } from '@/presentation/hooks/usePopup';
import { useSubmit } from '@/presentation/hooks/useSubmit';
import type { PropertyUSRoutes } from '@/presentation/navigation/propertyUSRoutes';
import { EditAddressModal } from '@/presentation/shared/address';
import { AddressLines } from '@/presentation/shared/address/AddressLines';
import { colors, spaces } from '@/presentation/theme';
import { saveProfile } from '@/services/account/profile';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { insertAnswers } from '@/state/slices/answers';
import { showSuccess } from '@/state/toast';
import { useTexts } from '@/state/translation';

const warnings = {
  insurable: undefined,
  insured: 'us:renter_insurance:coverage:p:existing_address_footer_warning',
  unavailable: 'us:renter_insurance:coverage:p:unavailable_address_warning',
} as const;

/** Which home is insured: the account's address, or another, which can become the account's. */
export const InsuredHome = () => {
  const { strings } = useTexts();
  const dispatch = useAppDispatch();
  const { goTo } = useFlowNavigation<PropertyUSRoutes>();
  const leaveFlow = useLeaveFlow();
  const user = useAppSelector((state) => state.user);
  const country = useAppSelector((state) => state.settings.countryResidence);
  const standingOnFile = useHomeStanding();
  const [hasMoved, setMoved] = useState(false);
  // The server's verdict is about the old address. An entered one is judged only when it is priced.
  const standing = hasMoved ? 'insurable' : standingOnFile;
  const warning = standing && warnings[standing];
  const [isEditing, setEditing] = useState(false);

  const insure = (home: Home) => {
    dispatch(insertAnswers({ code: 'address_renters', answers: insuredAddressOf(home) }));
    goTo('share-residence-screen');
  };

  const moveAndInsure = useSubmit(async (edited: Home) => {
    await saveProfile(edited);
    setMoved(true);
    showSuccess(strings('profile:p:address_updated'));
    insure(edited);
  });

  const askAboutPrimaryAddress = (entered: EnteredAddress, popup: ReturnType<typeof usePopup>) => {
    const edited = addressFieldsOf(entered, country);
    const closeAnd = (next: (home: Home) => unknown) => () => {
      setEditing(false);
      next(edited);
    };
    popup.open(
      <PopupCard
        title={strings('renters:address:confirm:p:title')}
        body={strings('renters:modal:confirm:p:text')}
        onClose={popup.close}
        buttons={[
          { text: strings('beneficiaries:button:yes'), onClick: closeAnd(moveAndInsure) },
          { text: strings('beneficiaries:button:no'), variant: 'light', onClick: closeAnd(insure) },
        ]}
      >
        <Spacer height={15} />
        <AddressLines address={edited} />
      </PopupCard>,
    );
  };

  return (
    <>
      <ScreenLayout
        hasLogo
        contentScrolls
        backgroundBottomColor={colors.white}
        progressIndicator={{ type: 'dot', length: 2, activeItem: 1 }}
        onPressCloseButton={leaveFlow}
        note={warning && <RentersWarningBox text={warning} />}
        footer={
          <View style={{ paddingVertical: spaces.margin }}>
            <AnswerButtons
              plainButtons
              answers={[
                {
                  label: strings('yes'),
                  disabled: standing !== 'insurable',
                  onPress: () => insure(user),
                },
                { label: strings('no'), outlined: true, onPress: () => setEditing(true) },
              ]}
            />
          </View>
        }
      >
        <Spacer height={10} />
        <ScreenTitle>{strings('us:renter_insurance:address:p:title')}</ScreenTitle>
        <Spacer height={15} />
        <AddressLines address={user} fontSize={16} lineHeight={24} />
      </ScreenLayout>
      {isEditing && (
        <EditAddressModal
          addressInfoModal
          firstName={user.firstName}
          onCloseModal={() => setEditing(false)}
          callBackUpdateModalAddress={askAboutPrimaryAddress}
        />
      )}
    </>
  );
};
