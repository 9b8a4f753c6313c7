import { Image, type ImageProps } from 'react-native';
import { GifRegistry, type GifName } from '@/presentation/assets/gifs';
import { moderateScale } from '@/presentation/theme';

type GifProps = Omit<ImageProps, 'source' | 'width' | 'height'> & {
  name: string;
  /** In the design's pixels. */
  width?: number;
  height?: number;
};

export const Gif = ({ name, width = 0, height = 0, style, ...rest }: GifProps) => (
  <Image
    {...rest}
    source={GifRegistry[name as GifName]}
    style={[{ width: moderateScale(width), height: moderateScale(height) }, style]}
  />
);
