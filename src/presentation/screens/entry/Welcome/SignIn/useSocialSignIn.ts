import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useRef } from 'react';
import { useSubmit } from '@/presentation/hooks/useSubmit';
import type { SignedOutRoutes } from '@/presentation/navigation/routes';
import { enterBySocialSignIn, openSocialSignIn, type SocialKit } from '@/services/account/signIn';

/** One sign-in at a time: the SDK's dialog can take a while to open, and the loading overlay comes only after it. */
export const useSocialSignIn = () => {
  const navigation = useNavigation<NativeStackNavigationProp<SignedOutRoutes>>();
  const isUnderWay = useRef(false);
  const enter = useSubmit(async (...credential: Parameters<typeof enterBySocialSignIn>) => {
    if ((await enterBySocialSignIn(...credential)) === 'profileUnfinished') {
      navigation.navigate('signUpName', { isNavigationGoBackResetSignUp: true });
    }
  });

  return async (kit: SocialKit) => {
    if (isUnderWay.current) return;
    isUnderWay.current = true;
    try {
      const credential = await openSocialSignIn(kit);
      if (credential) await enter(credential);
    } finally {
      isUnderWay.current = false;
    }
  };
};
