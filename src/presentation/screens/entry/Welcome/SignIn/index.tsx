import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { Fragment } from 'react';
import { LoginLink, Panel, Way } from './styles';
import { useSocialSignIn } from './useSocialSignIn';
import { AppText } from '@/presentation/components/basics/AppText';
import { Icon } from '@/presentation/components/basics/Icon';
import { LineHorizontal } from '@/presentation/components/basics/LineHorizontal';
import { shadow } from '@/presentation/components/basics/shadow';
import { colors } from '@/presentation/theme';
import { isIOS } from '@/presentation/theme/device';
import type { IconName } from '@/presentation/assets/icons';
import type { SignedOutRoutes } from '@/presentation/navigation/routes';
import type { TranslationKey } from '@/config/texts';
import type { SocialKit } from '@/services/account/signIn';
import { useTexts } from '@/state/translation';

const ways: { name: SocialKit | 'email'; icon: IconName; text: TranslationKey }[] = [
  { name: 'facebook', icon: 'facebookv2', text: 'intro:button:facebook' },
  { name: 'google', icon: 'googlev2', text: 'intro:button:google' },
  // Apple signs its customers in on its own phones only.
  ...(isIOS ? [{ name: 'apple', icon: 'apple', text: 'intro:button:apple' } as const] : []),
  { name: 'email', icon: 'email', text: 'intro:button:email' },
];

export const SignIn = () => {
  const { strings } = useTexts();
  const navigation = useNavigation<NativeStackNavigationProp<SignedOutRoutes>>();
  const signInWith = useSocialSignIn();
  return (
    <Panel style={shadow(3, 0.13, 10, colors.black)}>
      {ways.map(({ name, icon, text }) => (
        <Fragment key={name}>
          <Way
            onPress={() => (name === 'email' ? navigation.navigate('signUp') : signInWith(name))}
          >
            <Icon name={icon} width={30} height={30} resizeMode="contain" />
            <AppText fontSize={15} lineHeight={15} color={colors.blackLight}>
              {strings(text)}
            </AppText>
          </Way>
          <LineHorizontal />
        </Fragment>
      ))}
      <LoginLink onPress={() => navigation.navigate('loginEmailPassword')}>
        <AppText fontSize={15} color={colors.blackLight}>
          {strings('intro:p:already_have_account')}{' '}
        </AppText>
        <AppText fontSize={15} mediumWeight color={colors.blackLight}>
          {strings('intro:p:login')}
        </AppText>
      </LoginLink>
    </Panel>
  );
};
