import type { ReactElement, ReactNode } from 'react';
import { Animated, Pressable, View } from 'react-native';
import { Icon } from './Icon';
import { useCollapsible } from '@/presentation/hooks/useCollapsible';
import { moderateScale } from '@/presentation/theme';

const arrowSizes = {
  small: { width: 14, height: 6 },
  medium: { width: 16, height: 8 },
  large: { width: 18, height: 10 },
};

type ExpanderProps = {
  header?: ReactElement;
  children?: ReactNode;
  bodyPosition?: 'bottom' | 'top';
  arrowPosition?: 'left' | 'right';
  arrowSize?: keyof typeof arrowSizes;
  arrowColor?: string;
};

export const Expander = ({
  header,
  children,
  bodyPosition = 'bottom',
  arrowPosition = 'left',
  arrowSize = 'medium',
  arrowColor,
}: ExpanderProps) => {
  const { isOpen, isDrawn, height, rotate, toggle, onContentLayout } = useCollapsible({
    finishesMoves: true,
  });
  return (
    <View style={{ flexDirection: bodyPosition === 'top' ? 'column-reverse' : 'column' }}>
      <Pressable
        role="button"
        hitSlop={12}
        aria-expanded={isOpen}
        onPress={toggle}
        style={{
          flexDirection: arrowPosition === 'right' ? 'row-reverse' : 'row',
          alignItems: 'center',
          columnGap: moderateScale(8),
        }}
      >
        <Animated.View style={{ transform: [{ rotate }] }}>
          <Icon name="arrowdownpink" {...arrowSizes[arrowSize]} color={arrowColor} />
        </Animated.View>
        {header}
      </Pressable>
      <Animated.View style={{ height, overflow: 'hidden' }}>
        {isDrawn && (
          <View onLayout={onContentLayout} style={{ position: 'absolute', top: 0, width: '100%' }}>
            {children}
          </View>
        )}
      </Animated.View>
    </View>
  );
};
