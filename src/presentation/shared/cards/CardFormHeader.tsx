import { View, type StyleProp, type ViewStyle } from 'react-native';
import { AppText } from '@/presentation/components/basics/AppText';
import { BackArrow } from '@/presentation/components/buttons/BackArrow';
import { colors, moderateScale } from '@/presentation/theme';
import { useTexts } from '@/state/translation';

type CardFormHeaderProps = {
  height: number;
  fontSize: number;
  arrowSize?: { width: number; height: number };
  onBack: () => void;
  style?: StyleProp<ViewStyle>;
};

/** The dark bar above the card form on the back of a `FlipCard`. Its arrow turns back to the saved cards. */
export const CardFormHeader = ({
  height,
  fontSize,
  arrowSize = { width: 20, height: 18 },
  onBack,
  style,
}: CardFormHeaderProps) => {
  const { strings } = useTexts();
  return (
    <View
      style={[
        {
          height: moderateScale(height),
          paddingHorizontal: moderateScale(50),
          alignItems: 'center',
          justifyContent: 'center',
          backgroundColor: colors.greyXDark,
        },
        style,
      ]}
    >
      <AppText fontSize={fontSize} color={colors.white} textAlign="center">
        {strings('quote_payment:p:cc_details_text')}
      </AppText>
      <BackArrow
        {...arrowSize}
        color={colors.white}
        onPress={onBack}
        style={{ position: 'absolute', left: moderateScale(15) }}
      />
    </View>
  );
};
