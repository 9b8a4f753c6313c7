import { Children, isValidElement } from 'react';
import { Platform, Text, type TextProps, type TextStyle } from 'react-native';
import { Announcement } from './Announcement';
import { HeadingText } from './SpokenPlace';
import { colors, fonts, moderateScale } from '@/presentation/theme';

export type AppTextProps = TextProps &
  Pick<TextStyle, 'color' | 'textAlign' | 'textDecorationLine'> & {
    textVerticalAlign?: TextStyle['textAlignVertical'];
    /** Sizes are those of the design; 10 when none is given. */
    fontSize?: number;
    lineHeight?: number;
    lightWeight?: boolean;
    /** Semibold: the design has no use for the bold weight in running text. */
    boldWeight?: boolean;
    mediumWeight?: boolean;
  };

/** The typeface sits lower in its line on Android. */
const marginTop = Platform.OS === 'android' ? -3 : 0;

/** The words of a text, with those of the smaller or bolder texts in it. */
const plainText = (children: TextProps['children']): string =>
  Children.toArray(children)
    .map((child) => (isValidElement<TextProps>(child) ? plainText(child.props.children) : child))
    .join('');

/**
 * The app's text. Screen readers speak it as it appears if it has `role="alert"`, and when it changes if it has
 * `aria-live="polite"`.
 */
export const AppText = ({
  fontSize,
  lineHeight,
  color = colors.greyXDark,
  lightWeight,
  boldWeight,
  mediumWeight,
  textAlign,
  textVerticalAlign,
  textDecorationLine,
  style,
  ...rest
}: AppTextProps) => {
  const fontFamily =
    (mediumWeight && fonts.familyMedium) ||
    (boldWeight && fonts.familySemibold) ||
    (lightWeight && fonts.familyLight) ||
    fonts.familyRegular;
  const Words = rest.role === 'heading' ? HeadingText : Text;
  const text = (
    <Words
      allowFontScaling={false}
      {...rest}
      style={[
        { fontFamily, fontSize: moderateScale(fontSize || 10), color, marginTop },
        lineHeight ? { lineHeight: moderateScale(lineHeight) } : null,
        { textAlign, textAlignVertical: textVerticalAlign, textDecorationLine },
        style,
      ]}
    />
  );
  const isAlert = rest.role === 'alert';
  if (!isAlert && !rest['aria-live']) return text;
  return (
    <>
      {text}
      <Announcement text={rest['aria-label'] ?? plainText(rest.children)} onlyChanges={!isAlert} />
    </>
  );
};
