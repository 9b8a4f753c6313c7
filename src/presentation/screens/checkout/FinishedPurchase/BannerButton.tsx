import { Dimensions } from 'react-native';
import {
  WideIconButton,
  type WideIconButtonProps,
} from '@/presentation/components/buttons/WideIconButton';
import { moderateScale, spaces } from '@/presentation/theme';

export const BannerButton = (button: WideIconButtonProps) => (
  <WideIconButton
    variant="light"
    customHeight={50}
    style={{
      width: Dimensions.get('window').width - 3 * spaces.margin,
      marginBottom: moderateScale(20),
    }}
    {...button}
  />
);
