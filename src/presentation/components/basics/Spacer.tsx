import { View } from 'react-native';
import { moderateScale } from '@/presentation/theme';

/** Room between two things on a page, in the design's pixels. */
export const Spacer = ({ height }: { height: number }) => (
  <View style={{ width: '100%', height: moderateScale(height) }} />
);
