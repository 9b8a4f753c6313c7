import { Image as Picture, type ImageProps } from 'react-native';
import { IconRegistry, type IconName } from '@/presentation/assets/icons';
import { moderateScale } from '@/presentation/theme';

export type IconProps = Omit<ImageProps, 'source' | 'width' | 'height'> & {
  name: IconName;
  /** In the design's pixels; without a size only a `style` makes the icon visible. */
  width?: number;
  height?: number;
  /** Tints the icon. */
  color?: string;
};

export const Icon = ({ name, width = 0, height = 0, color, style, ...rest }: IconProps) => (
  <Picture
    {...rest}
    source={IconRegistry[name]}
    tintColor={color}
    style={[{ width: moderateScale(width), height: moderateScale(height) }, style]}
  />
);
