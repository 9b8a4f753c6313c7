import type { ReactNode } from 'react';
import { Touchable } from './Touchable';
import { shadow } from '@/presentation/components/basics/shadow';
import { usePressGuard } from '@/presentation/hooks/usePressGuard';
import { moderateScale } from '@/presentation/theme';
import { isAndroid } from '@/presentation/theme/device';
import { LegacyColors } from '@/presentation/theme/legacyColors';

type CircleButtonProps = {
  /** The name for screen readers. */
  label: string;
  size?: number;
  onClick: () => void;
  /** The icon. */
  children: ReactNode;
};

/** A white, round button. After a press it ignores further ones for two seconds. */
export const CircleButton = ({ label, size = 50, onClick, children }: CircleButtonProps) => {
  const press = usePressGuard(onClick);
  const diameter = moderateScale(size);
  return (
    <Touchable
      aria-label={label}
      hitSlop={4}
      onPress={press}
      style={{
        width: diameter,
        height: diameter,
        borderRadius: diameter / 2,
        borderWidth: isAndroid ? 1 : 0,
        borderColor: LegacyColors.greyXlight,
        alignItems: 'center',
        justifyContent: 'center',
        backgroundColor: LegacyColors.white,
        ...shadow(4, 0.1, 6),
      }}
    >
      {children}
    </Touchable>
  );
};
