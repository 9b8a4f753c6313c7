import {
  WideIconButton,
  type WideIconButtonProps,
} from '@/presentation/components/buttons/WideIconButton';
import { moderateScale, spaces } from '@/presentation/theme';
import { appWindow } from '@/presentation/theme/window';

export const BannerButton = (button: WideIconButtonProps) => (
  <WideIconButton
    variant="light"
    customHeight={50}
    style={{
      width: appWindow.width - 3 * spaces.margin,
      marginBottom: moderateScale(20),
    }}
    {...button}
  />
);
