import { useState } from 'react';
import { View } from 'react-native';
import { AppText } from '@/presentation/components/basics/AppText';
import { Touchable } from '@/presentation/components/buttons/Touchable';
import { FinePrint, PrivacyPolicyModal, TermsOfServiceModal } from '@/presentation/shared/legal';
import { moderateScale, spaces } from '@/presentation/theme';
import { useTexts } from '@/state/translation';

type Document = 'intro:p:terms_service' | 'intro:p:privacy_policy';

/** The links to the legal documents, and the fine print. */
export const Footer = () => {
  const { strings } = useTexts();
  const [shown, show] = useState<Document>();
  const close = () => show(undefined);
  const link = (document: Document) => (
    <Touchable
      role="link"
      onPress={() => show(document)}
      style={{ minHeight: 44, justifyContent: 'center', flexShrink: 1 }}
    >
      <AppText fontSize={11} mediumWeight textAlign="center">
        {strings(document)}
      </AppText>
    </Touchable>
  );
  return (
    <View style={{ paddingHorizontal: spaces.margin, paddingBottom: moderateScale(20) }}>
      <View
        style={{
          flexDirection: 'row',
          alignItems: 'center',
          justifyContent: 'center',
          columnGap: moderateScale(8),
        }}
      >
        {link('intro:p:terms_service')}
        <AppText aria-hidden fontSize={11}>
          |
        </AppText>
        {link('intro:p:privacy_policy')}
      </View>
      <FinePrint />
      {shown === 'intro:p:terms_service' && <TermsOfServiceModal closeModalHandler={close} />}
      {shown === 'intro:p:privacy_policy' && <PrivacyPolicyModal closeModalHandler={close} />}
    </View>
  );
};
