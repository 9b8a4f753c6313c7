import { StyleSheet, View } from 'react-native';
import { claimLinesOf } from './claimLines';
import { usePolicyModal } from './policyModal';
import { AppText } from '@/presentation/components/basics/AppText';
import { Image } from '@/presentation/components/basics/Image';
import { LineHorizontal } from '@/presentation/components/basics/LineHorizontal';
import { ScreenTitle } from '@/presentation/components/basics/ScreenTitle';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { ScreenLayout } from '@/presentation/components/layouts/ScreenLayout';
import { useBackAction } from '@/presentation/hooks/useBackAction';
import { ContactRow } from '@/presentation/shared/contacts/ContactRow';
import { colors, moderateScale } from '@/presentation/theme';
import { isTablet } from '@/presentation/theme/device';
import type { TranslationKey } from '@/config/texts';
import type { Policy } from '@/domain/policies';
import { links } from '@/platform/links';
import { useAppSelector } from '@/state/hooks';
import { useTexts } from '@/state/translation';

const styles = StyleSheet.create({
  header: { alignItems: 'center', marginBottom: moderateScale(20) },
  title: { marginTop: moderateScale(-16), textAlign: 'center' },
  codes: { width: moderateScale(220) },
});

const Line = ({ label, number }: { label: TranslationKey; number?: string }) => {
  const { strings } = useTexts();
  if (!number) return null;
  return (
    <ContactRow
      icon="callclaim"
      iconSide="right"
      label={strings(label)}
      value={number}
      onPress={() => void links.dial(number)}
    />
  );
};

/** The insurer's claim lines, for US residents with a travel policy. */
export const ContactWallet = () => {
  const { strings } = useTexts();
  const { closeModalAndResetCancelRequestHandler } = usePolicyModal();
  const goBack = useBackAction();
  const policy = useAppSelector((state) => state.policies.policyDetails) as Policy;
  const { northAmerica, mexico, international, elsewhere, page } = claimLinesOf(policy);
  return (
    <ScreenLayout
      contentScrolls
      onPressBackButton={goBack}
      onPressCloseButton={closeModalAndResetCancelRequestHandler}
    >
      <View style={styles.header}>
        <Image name="velkosplash" width={150} height={isTablet ? 150 : 100} resizeMode="contain" />
        <ScreenTitle style={styles.title}>{strings('report_claim_3:p:title')}</ScreenTitle>
      </View>
      <LineHorizontal />
      <Line label="report_claim_3:p:within_canada" number={northAmerica} />
      <Line label="report_claim_3:p:from_mexico" number={mexico} />
      <LineHorizontal />
      <Line label="report_claim_3:p:international" number={international} />
      <Spacer height={10} />
      <Line label="report_claim_3:p:outside" number={elsewhere} />
      {page && (
        <AppText fontSize={15} lineHeight={21} style={styles.codes}>
          {strings('report_claim_3:p:visit')}{' '}
          <AppText
            role="link"
            fontSize={15}
            color={colors.persianRose}
            onPress={() => void links.openPage(page)}
          >
            {strings('report_claim_3:p:tugo_claim_link', false, { page })}
          </AppText>{' '}
          {strings('report_claim_3:p:list_access_code')}
        </AppText>
      )}
    </ScreenLayout>
  );
};
