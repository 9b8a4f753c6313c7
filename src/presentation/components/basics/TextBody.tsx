import { Text, type TextProps } from 'react-native';
import { fonts, moderateScaleUnrounded } from '@/presentation/theme';
import { LegacyColors } from '@/presentation/theme/legacyColors';

export const TextBody = ({ red, style, ...rest }: TextProps & { red?: boolean }) => (
  <Text
    allowFontScaling={false}
    {...rest}
    style={[
      {
        fontFamily: fonts.familyRegular,
        fontSize: moderateScaleUnrounded(14),
        lineHeight: moderateScaleUnrounded(18),
        marginRight: moderateScaleUnrounded(15),
        color: red ? LegacyColors.red : LegacyColors.greyDark,
      },
      style,
    ]}
  />
);
