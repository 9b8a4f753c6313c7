import { View } from 'react-native';
import { ArrowLink } from './ArrowLink';
import { DeleteAccountModal, LogoutConfirmModal } from './confirmations';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { AppButton } from '@/presentation/components/buttons/AppButton';
import { usePopup } from '@/presentation/hooks/usePopup';
import { useSubmit } from '@/presentation/hooks/useSubmit';
import { ProfileCard } from '@/presentation/screens/profile/parts/ProfileCard';
import { moderateScale } from '@/presentation/theme';
import { logout } from '@/services/account/signOut';
import { DeleteAccountService } from '@/services/api/deleteAccountService';
import { useAppSelector } from '@/state/hooks';
import { showSuccessSoon } from '@/state/toast';
import { useTexts } from '@/state/translation';

/** Logging out and deleting the account, each after a confirmation. */
export const AccountCard = () => {
  const { strings } = useTexts();
  const popup = usePopup();
  const firstName = useAppSelector((state) => state.user.firstName);

  // Being logged out tells the customer that the request has arrived, so a failed request leaves them signed in.
  const requestDeletion = useSubmit(async () => {
    await DeleteAccountService.deleteAccount();
    logout();
    showSuccessSoon(strings('profile:p:request_sent_message'));
  });

  const askToLogOut = () =>
    popup.open(<LogoutConfirmModal onConfirmLoggout={logout} onClose={popup.close} />);
  const askToDelete = () =>
    popup.open(
      <DeleteAccountModal
        firstName={firstName}
        onDelete={() => {
          popup.close();
          void requestDeletion();
        }}
        onClose={popup.close}
      />,
    );

  return (
    <ProfileCard>
      <Spacer height={10} />
      <AppButton text={strings('sidemenu:p:logout')} onClick={askToLogOut} />
      <View style={{ alignItems: 'flex-end', marginTop: moderateScale(20) }}>
        <ArrowLink text={strings('profile:delete_my_account')} onPress={askToDelete} />
      </View>
    </ProfileCard>
  );
};
