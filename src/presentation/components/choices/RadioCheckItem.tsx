import { useState, type ReactNode } from 'react';
import { View, type ViewProps } from 'react-native';
import { glide, useAnimatedValue, useBump } from '@/presentation/components/basics/motion';
import { shadow } from '@/presentation/components/basics/shadow';
import { Tick, type TickSize } from '@/presentation/components/basics/Tick';
import { Touchable } from '@/presentation/components/buttons/Touchable';
import { moderateScaleUnrounded as scaled } from '@/presentation/theme';
import { isTablet } from '@/presentation/theme/device';
import { LegacyColors } from '@/presentation/theme/legacyColors';

type RadioCheckItemProps = ViewProps & {
  isChecked?: boolean;
  /** The item shows `isChecked` and keeps nothing of its own. */
  noLocalState?: boolean;
  /** With `noLocalState`: calls back on the press, not after the animation, so a quick Continue sees the new choice. */
  actsAtOnce?: boolean;
  onClickCheck: () => void;
  onClickUncheck: () => void;
  disabled?: boolean;
  iconSize: TickSize;
  isGreen?: boolean;
  iconNoBorder?: boolean;
  contentOnLeft?: boolean;
  adjustedHeight?: number;
  children?: ReactNode;
};

/** One of several answers, or the mark before someone who is insured. */
export const RadioCheckItem = ({
  isChecked = false,
  noLocalState = false,
  actsAtOnce,
  onClickCheck,
  onClickUncheck,
  disabled,
  iconSize,
  isGreen,
  iconNoBorder,
  contentOnLeft,
  adjustedHeight = 40,
  children,
  style,
  ...rest
}: RadioCheckItemProps) => {
  const { scale, bump } = useBump(12);
  const opacity = useAnimatedValue(isChecked ? 1 : 0);
  const [isTicked, setTicked] = useState(isChecked);
  const isShown = noLocalState ? isChecked : isTicked;

  const toggle = () => {
    setTicked(!isShown);
    (isShown ? onClickUncheck : onClickCheck)();
  };
  const press = () =>
    actsAtOnce ? toggle() : bump([glide(opacity, isShown ? 0 : 1, 100)], toggle);

  const label = (
    <View
      style={{
        flex: 1,
        marginLeft: scaled(15),
        ...(contentOnLeft && { alignItems: 'flex-end', marginRight: scaled(5) }),
      }}
    >
      {children}
    </View>
  );
  return (
    <View
      {...rest}
      style={[
        { flexDirection: 'row', alignItems: 'center', minHeight: scaled(adjustedHeight) },
        style,
      ]}
    >
      <Touchable
        role="radio"
        hitSlop={2}
        aria-checked={isShown}
        disabled={disabled}
        onPress={press}
        style={{ flex: 1, flexDirection: 'row', alignItems: 'center', zIndex: 1000 }}
      >
        {contentOnLeft && label}
        <Tick
          icon={iconNoBorder ? 'checkpink' : isGreen ? 'checkgreen' : 'checkround'}
          width={scaled(iconSize.width ?? 35)}
          height={scaled(iconSize.height ?? 35)}
          radius={scaled(isTablet ? 100 : 17)}
          border={{ width: 1, color: LegacyColors.greyXlight }}
          shown={noLocalState ? Number(isChecked) : opacity}
          scale={noLocalState ? undefined : scale}
          style={shadow(4, 0.1, scaled(6))}
        />
        {!contentOnLeft && label}
      </Touchable>
    </View>
  );
};
