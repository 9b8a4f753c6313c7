import { View } from 'react-native';
import type { ImageName } from '@/presentation/assets/images';
import { Image } from '@/presentation/components/basics/Image';
import { moderateScale } from '@/presentation/theme';

export type QuestionPictureProps = {
  name: ImageName;
  /** 125 by default; the height defaults to the width. */
  width?: number;
  height?: number;
  /** Above the title instead of below the texts. */
  above?: boolean;
  /** Space between the picture and the texts; 50 by default. */
  gap?: number;
};

const leastHeight = 60;

/** The picture of a question page. On a short screen it shrinks instead of being cut off; its parent needs `flexGrow`. */
export const QuestionPicture = ({
  name,
  width = 125,
  height = width,
  above,
  gap = 50,
}: QuestionPictureProps) => (
  <View
    style={{
      height: moderateScale(leastHeight),
      maxHeight: moderateScale(height + gap),
      flexGrow: 1,
      flexDirection: above ? 'column-reverse' : 'column',
      alignItems: 'center',
    }}
  >
    <View style={{ flex: gap }} />
    <Image name={name} width={width} resizeMode="contain" style={{ flex: height }} />
  </View>
);
