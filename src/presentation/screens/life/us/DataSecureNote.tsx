import { useState } from 'react';
import { Keyboard, Text, View } from 'react-native';
import { AppText } from '@/presentation/components/basics/AppText';
import { Icon } from '@/presentation/components/basics/Icon';
import { Touchable } from '@/presentation/components/buttons/Touchable';
import { PrivacyPolicyUSModal } from '@/presentation/shared/legal';
import { colors, moderateScale } from '@/presentation/theme';
import { useTexts } from '@/state/translation';

const small = { fontSize: 12, lineHeight: 18, color: colors.greyMidDarkMedium };

/** Says that the customer's data is protected. A press opens the privacy policy. */
export const DataSecureNote = () => {
  const { strings } = useTexts();
  const [isPolicyOpen, setPolicyOpen] = useState(false);
  const showPrivacyPolicy = () => {
    Keyboard.dismiss();
    setPolicyOpen(true);
  };
  return (
    <>
      <Touchable
        onPress={showPrivacyPolicy}
        style={{ minHeight: 44, alignItems: 'center', justifyContent: 'center' }}
      >
        <View style={{ flexDirection: 'row', alignItems: 'center', gap: moderateScale(6) }}>
          <Icon name="lock" width={14} height={14} resizeMode="contain" />
          <AppText {...small}>{strings('life:data_secure:p:title')}</AppText>
        </View>
        <AppText {...small} textAlign="center">
          {strings('life:data_secure:p:view_our')}{' '}
          <Text style={{ textDecorationLine: 'underline' }}>
            {strings('intro:p:privacy_policy')}
          </Text>{' '}
          {strings('life:data_secure:p:for_details')}
        </AppText>
      </Touchable>
      {isPolicyOpen && <PrivacyPolicyUSModal closeModalHandler={() => setPolicyOpen(false)} />}
    </>
  );
};
