import { Pressable, View } from 'react-native';
import { AppText } from '@/presentation/components/basics/AppText';
import { Icon } from '@/presentation/components/basics/Icon';
import { ScreenTitle } from '@/presentation/components/basics/ScreenTitle';
import { Touchable } from '@/presentation/components/buttons/Touchable';
import { IconWithText } from '@/presentation/screens/profile/parts/IconWithText';
import { ProfileCard } from '@/presentation/screens/profile/parts/ProfileCard';
import { colors, moderateScale, spaces } from '@/presentation/theme';
import { isStaging } from '@/config/buildSetting';
import { formateAddress, formatPostal } from '@/domain/addresses';
import { formatDay } from '@/domain/dates';
import { device } from '@/platform/device';
import { useAppSelector } from '@/state/hooks';

const version = `v${device.appVersion} (${device.buildNumber})${isStaging() ? '\nstaging' : ''}`;

const Detail = ({ children }: { children: string }) => (
  <AppText fontSize={14} lineHeight={20} color={colors.greyMidDarkMedium}>
    {children}
  </AppText>
);

type HeaderProps = { onPress: () => void; onHoldVersion: () => void };

/** The customer's name, birthday and address, with the app's version in the corner. */
export const Header = ({ onPress, onHoldVersion }: HeaderProps) => {
  const user = useAppSelector((state) => state.user);
  const addressLines = [
    formateAddress(user.address, user.address2),
    [user.city, user.province].filter(Boolean).join(', '),
    formatPostal(user.country, user.postal),
  ];
  return (
    <ProfileCard>
      <Touchable
        pressedOpacity={0.6}
        onPress={onPress}
        style={{ flexDirection: 'row', alignItems: 'flex-end' }}
      >
        <View style={{ flex: 1, rowGap: moderateScale(10) }}>
          <Icon name="avatar" width={60} height={60} />
          <ScreenTitle>{`${user.firstName} ${user.lastName}`}</ScreenTitle>
          {user.birthday ? (
            <IconWithText iconName="profilecake">
              <Detail>{formatDay(user.birthday, 'MMMM')}</Detail>
            </IconWithText>
          ) : null}
          <IconWithText iconName="profilehome">
            <Detail>{addressLines.join('\n')}</Detail>
          </IconWithText>
        </View>
        <Icon name="pinkRightarrowghost" width={25} height={25} resizeMode="contain" />
      </Touchable>
      <Pressable
        tabIndex={-1}
        hitSlop={40}
        delayLongPress={2000}
        onLongPress={onHoldVersion}
        style={{ position: 'absolute', top: moderateScale(10), right: spaces.margin }}
      >
        <AppText fontSize={10} textAlign="right">
          {version}
        </AppText>
      </Pressable>
    </ProfileCard>
  );
};
