import { Image as Picture, type ImageProps as PictureProps } from 'react-native';
import { ImageRegistry, type ImageName } from '@/presentation/assets/images';
import { moderateScale } from '@/presentation/theme';

export type ImageProps = Omit<PictureProps, 'source' | 'width' | 'height'> & {
  name: ImageName;
  /** In the design's pixels. */
  width?: number;
  height?: number;
};

export const Image = ({ name, width = 0, height = 0, style, ...rest }: ImageProps) => (
  <Picture
    {...rest}
    source={ImageRegistry[name]}
    style={[{ width: moderateScale(width), height: moderateScale(height) }, style]}
  />
);
