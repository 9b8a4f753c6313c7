import { BlurTargetView } from 'expo-blur';
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { BlurSheet } from './BlurSheet';
import { ClaimCard } from './ClaimCard';
import { EmergencyButton, EmergencyNumbersList } from './Emergency';
import { ScreenTitle } from '@/presentation/components/basics/ScreenTitle';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { TabLayout } from '@/presentation/components/layouts/TabLayout';
import { Covered } from '@/presentation/components/overlays/Covered';
import { FullScreenModal } from '@/presentation/components/overlays/FullScreenModal';
import { claimTypesFor } from '@/presentation/screens/claims/claimTypes';
import { ReportClaimModal } from '@/presentation/screens/claims/ReportClaimModal';
import { colors } from '@/presentation/theme';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { updateShowModalClaims } from '@/state/slices/ui';
import { useTexts } from '@/state/translation';

/** The claims tab. Any screen opens a claim's contacts by switching to this tab and storing the claim type. */
export const ClaimsScreen = () => {
  const { strings } = useTexts();
  const dispatch = useAppDispatch();
  const residence = useAppSelector((state) => state.settings.countryResidence);
  const claimType = useAppSelector((state) => state.ui.showModalClaims);
  const [isSheetOpen, setSheetOpen] = useState(false);
  const page = useRef<View>(null);

  // The modal keeps its content while it slides away.
  const [shownType, setShownType] = useState(claimType);
  if (claimType && claimType !== shownType) setShownType(claimType);
  const close = () => dispatch(updateShowModalClaims(''));

  return (
    <View style={{ flex: 1 }}>
      <BlurTargetView ref={page} style={{ flex: 1 }}>
        <Covered when={isSheetOpen}>
          <TabLayout title={strings('help_emergency:p:title')}>
            <Spacer height={15} />
            <EmergencyButton
              text={strings('help_and_claims:button:911')}
              icon="emergencyphone911"
              backgroundColor={colors.darkRed}
              onClick={() => setSheetOpen(true)}
            />
            <Spacer height={35} />
            <ScreenTitle aria-level={2}>{strings('claims_assistant:p:title')}</ScreenTitle>
            <Spacer height={30} />
            {claimTypesFor(residence).map((type) => (
              <ClaimCard
                key={type}
                claimType={type}
                onClick={() => dispatch(updateShowModalClaims(type))}
              />
            ))}
          </TabLayout>
        </Covered>
      </BlurTargetView>
      {isSheetOpen && (
        <BlurSheet
          title={strings('911_equivalent:p:title')}
          behind={page}
          onClose={() => setSheetOpen(false)}
        >
          <EmergencyNumbersList />
        </BlurSheet>
      )}
      <FullScreenModal visible={claimType !== ''} animationType="slide" onRequestClose={close}>
        {shownType !== '' && <ReportClaimModal claimType={shownType} close={close} />}
      </FullScreenModal>
    </View>
  );
};
