import { View } from 'react-native';
import { moderateScale } from '@/presentation/theme';

/** A vertical gap, in design pixels. */
export const Spacer = ({ height }: { height: number }) => (
  <View style={{ width: '100%', height: moderateScale(height) }} />
);
