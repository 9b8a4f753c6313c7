import { Fragment } from 'react';
import { View } from 'react-native';
import { usePolicyModal } from './policyModal';
import { AppText } from '@/presentation/components/basics/AppText';
import { Image } from '@/presentation/components/basics/Image';
import { LineHorizontal } from '@/presentation/components/basics/LineHorizontal';
import { ScreenTitle } from '@/presentation/components/basics/ScreenTitle';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { ScreenLayout } from '@/presentation/components/layouts/ScreenLayout';
import { useBackAction } from '@/presentation/hooks/useBackAction';
import { ContactRow } from '@/presentation/shared/contacts/ContactRow';
import { dial } from '@/presentation/shared/contacts/dial';
import { travelClaimLines } from '@/presentation/shared/contacts/travelClaimLines';
import { colors, moderateScale } from '@/presentation/theme';
import { isTablet } from '@/presentation/theme/device';
import { contacts } from '@/config/contacts';
import { openLink } from '@/services/openLink';
import { useTexts } from '@/state/translation';

/** The travel insurer's claim lines, for US residents. */
export const ContactWallet = () => {
  const { strings } = useTexts();
  const { closeModalAndResetCancelRequestHandler } = usePolicyModal();
  const goBack = useBackAction();
  return (
    <ScreenLayout
      contentScrolls
      onPressBackButton={goBack}
      onPressCloseButton={closeModalAndResetCancelRequestHandler}
    >
      <View style={{ alignItems: 'center' }}>
        <Image name="velkosplash" width={150} height={isTablet ? 150 : 100} resizeMode="contain" />
        <ScreenTitle>{strings('report_claim_3:p:title')}</ScreenTitle>
      </View>
      <Spacer height={20} />
      {travelClaimLines.map(({ label, number }, index) => (
        <Fragment key={label}>
          {/* The North American lines, then the international ones. */}
          {index % 2 === 0 && <LineHorizontal />}
          <ContactRow
            icon="callclaim"
            iconSide="right"
            label={strings(label)}
            value={strings(number)}
            onPress={() => dial(strings(number), 'spacesAndHyphensRemoved')}
          />
        </Fragment>
      ))}
      <AppText fontSize={15} lineHeight={21} style={{ width: moderateScale(220) }}>
        {strings('report_claim_3:p:visit')}{' '}
        <AppText
          role="link"
          fontSize={15}
          color={colors.persianRose}
          onPress={() => openLink.page(contacts.claimsPage)}
        >
          {strings('report_claim_3:p:tugo_claim_link')}
        </AppText>{' '}
        {strings('report_claim_3:p:list_access_code')}
      </AppText>
    </ScreenLayout>
  );
};
