import { AppText } from '@/presentation/components/basics/AppText';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { PopupCard } from '@/presentation/components/overlays/PopupCard';
import { colors, moderateScale } from '@/presentation/theme';
import type { TranslationKey } from '@/config/texts';
import { useTexts } from '@/state/translation';

type Closable = { onClose: () => void };

type YesNoProps = Closable & { title: TranslationKey; body?: TranslationKey; onYes: () => void };

const YesNo = ({ title, body, onYes, onClose }: YesNoProps) => {
  const { strings } = useTexts();
  return (
    <PopupCard
      title={strings(title)}
      body={body && strings(body)}
      buttons={[
        { text: strings('yes'), onClick: onYes },
        { text: strings('no'), onClick: onClose, variant: 'light' },
      ]}
      onClose={onClose}
    />
  );
};

export const ChangeLanguageModal = ({
  onChangeLanguageConfirm,
  onClose,
}: Closable & { onChangeLanguageConfirm: () => void }) => (
  <YesNo
    title="profile:p:change_language_title"
    body="profile:p:change_language_text"
    onYes={onChangeLanguageConfirm}
    onClose={onClose}
  />
);

export const LogoutConfirmModal = ({
  onConfirmLoggout,
  onClose,
}: Closable & { onConfirmLoggout: () => void }) => (
  <YesNo title="profile:logout:confirm" onYes={onConfirmLoggout} onClose={onClose} />
);

type DeleteAccountModalProps = Closable & { firstName: string; onDelete: () => void };

export const DeleteAccountModal = ({ firstName, onDelete, onClose }: DeleteAccountModalProps) => {
  const { strings } = useTexts();
  return (
    <PopupCard
      icon="deleteaccount"
      iconProps={{
        width: 105,
        height: 85,
        style: { alignSelf: 'center', margin: moderateScale(10) },
      }}
      title={strings('profile:p:delete_account_title')}
      body={strings('profile:p:delete_account_text_1', false, { firstName })}
      buttons={[
        { text: strings('profile:delete_account_button'), onClick: onDelete },
        { text: strings('p:no_thanks'), onClick: onClose, variant: 'light' },
      ]}
      onClose={onClose}
    >
      <Spacer height={10} />
      <AppText fontSize={12} lineHeight={18} color={colors.greyMidDarkMedium}>
        {strings('profile:p:delete_account_text_2')}
      </AppText>
    </PopupCard>
  );
};
