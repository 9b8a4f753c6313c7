/*
 * Ends the US travel flow with an explanation, a picture and a line that more is coming. There is
 * no way forward from here: the page offers one button and a close control, and both do the same.
 */
import { View } from 'react-native';
import { AppText } from '@/presentation/components/basics/AppText';
import { Image } from '@/presentation/components/basics/Image';
import { StopPage } from '@/presentation/components/flowPages/StopPage';
import { useCloseFlow } from '@/presentation/hooks/useCloseFlow';
import { moderateScale } from '@/presentation/theme';
import { LegacyColors } from '@/presentation/theme/legacyColors';
import { useTexts } from '@/state/translation';

/** No plan is sold yet for this trip, state or age. */
export const NoServiceAreaUS = () => {
  const { strings } = useTexts();
  // Serves `onPress` and `onClose` alike, so "Got it" gives up the flow instead of leading back to
  // the answer that brought the customer here.
  const closeFlow = useCloseFlow();
  return (
    <StopPage
      layout="flow"
      blocks={[
        {
          title: strings('no_service_usa:p:title'),
          titleColor: LegacyColors.greyXXXDark,
          text: [strings('no_service_usa:p:subtext_1'), strings('no_service_usa:p:subtext_2')],
        },
      ]}
      button={{ label: strings('button:got_it'), onPress: closeFlow }}
      onClose={closeFlow}
    >
      <View style={{ alignItems: 'center', gap: moderateScale(15) }}>
        <Image name="oopsbell" width={125} height={125} resizeMode="contain" />
        <AppText fontSize={14} color={LegacyColors.greyMedium}>
          {strings('p:coming_soon')}
        </AppText>
      </View>
    </StopPage>
  );
};
