import type { ReactNode } from 'react';
import styled from 'styled-components/native';
import { shadow } from '@/presentation/components/basics/shadow';
import { Tick } from '@/presentation/components/basics/Tick';
import { Touchable } from '@/presentation/components/buttons/Touchable';
import { colors, moderateScale } from '@/presentation/theme';
import { isTablet } from '@/presentation/theme/device';

type RadioItemProps = {
  isChecked: boolean;
  onClickCheck: () => void;
  onClickUncheck: () => void;
  children: ReactNode;
};

/** The list is drawn larger than other small controls: its sizes are scaled twice. */
const enlarged = (size: number) => moderateScale(moderateScale(size));
const size = enlarged(isTablet ? 12 : 18);

const RadioWrapper = styled(Touchable).attrs({ role: 'radio' })`
  flex-direction: row;
  align-items: center;
  justify-content: flex-end;
  gap: ${moderateScale(8)}px;
  height: ${enlarged(isTablet ? 20 : 30)}px;
  padding: 0 ${moderateScale(12)}px;
`;

export const RadioItem = ({
  isChecked,
  onClickCheck,
  onClickUncheck,
  children,
}: RadioItemProps) => (
  <RadioWrapper aria-checked={isChecked} onPress={isChecked ? onClickUncheck : onClickCheck}>
    {children}
    <Tick
      icon="checkpink"
      width={size}
      height={size}
      radius={moderateScale(isTablet ? 100 : 17)}
      border={{ width: 1, color: colors.mystic }}
      shown={Number(isChecked)}
      style={shadow(4, 0.1, 6, '#14162C')}
    />
  </RadioWrapper>
);
