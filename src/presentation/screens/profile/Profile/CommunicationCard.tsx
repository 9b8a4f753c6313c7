import type { ReactNode } from 'react';
import { View } from 'react-native';
import { ArrowLink } from './ArrowLink';
import { AppText } from '@/presentation/components/basics/AppText';
import { ToggleSwitch } from '@/presentation/components/choices/ToggleSwitch';
import { ProfileCard } from '@/presentation/screens/profile/parts/ProfileCard';
import { colors } from '@/presentation/theme';
import { toggleMarketingEmails } from '@/services/account/preferences';
import { openLink } from '@/services/openLink';
import { useAppSelector } from '@/state/hooks';
import { useTexts } from '@/state/translation';

const Setting = ({ name, children }: { name: string; children: ReactNode }) => (
  <View style={{ flexDirection: 'row', alignItems: 'center', minHeight: 44 }}>
    <AppText fontSize={14} style={{ flex: 1 }}>
      {name}
    </AppText>
    {children}
  </View>
);

export const CommunicationCard = () => {
  const { strings } = useTexts();
  const isSubscribed = useAppSelector((state) => Boolean(state.user.is_subscribed));
  return (
    <ProfileCard title={strings('profile:communication_permissions')}>
      <Setting name={strings('profile:app_permissions')}>
        <ArrowLink text={strings('profile:change')} onPress={openLink.settings} />
      </Setting>
      <Setting name={strings('profile:marketing_emails')}>
        <ToggleSwitch
          aria-label={strings('profile:marketing_emails')}
          size="medium"
          isOn={isSubscribed}
          onToggle={() => void toggleMarketingEmails()}
          onColor={colors.jungleGreen}
          offColor={colors.silver}
          borderColor={colors.athensGray}
        />
      </Setting>
    </ProfileCard>
  );
};
