import { useState, type ReactNode } from 'react';
import { View, type FlexAlignType } from 'react-native';
import {
  CardContainer,
  type CardContainerProps,
} from '@/presentation/components/basics/CardContainer';
import { glide, useAnimatedValue, useBump } from '@/presentation/components/basics/motion';
import { shadow } from '@/presentation/components/basics/shadow';
import { Tick } from '@/presentation/components/basics/Tick';
import { withSpringClick } from '@/presentation/components/buttons/withSpringClick';
import { moderateScaleUnrounded as scaled } from '@/presentation/theme';
import { LegacyColors } from '@/presentation/theme/legacyColors';

const PressableCard = withSpringClick(CardContainer);

type CheckItemProps = CardContainerProps & {
  isChecked?: boolean;
  /** Included already. */
  isDefaultChecked?: boolean;
  /** The item shows `isChecked` and `isDefaultChecked` and keeps nothing of its own. */
  noLocalState?: boolean;
  onClickCheck: () => void;
  onClickUncheck: () => void;
  disabled?: boolean;
  isSquare?: boolean;
  noIcon?: boolean;
  /** A plain row that can't be pressed. */
  noButton?: boolean;
  vibration?: boolean;
  iconSize?: { height: number; width: number };
  alignInputContent?: FlexAlignType;
  children?: ReactNode;
};

export const CheckItem = ({
  isChecked = false,
  isDefaultChecked = false,
  noLocalState = false,
  onClickCheck,
  onClickUncheck,
  disabled = false,
  isSquare = false,
  noIcon,
  noButton = false,
  vibration,
  iconSize = { height: 27, width: 27 },
  alignInputContent = 'center',
  children,
  ...card
}: CheckItemProps) => {
  const { scale, bump } = useBump(20);
  const opacity = useAnimatedValue(isChecked ? 1 : 0);
  const [own, setOwn] = useState({ isChecked, isDefaultChecked });
  const shown = noLocalState ? { isChecked, isDefaultChecked } : own;
  const isControlled = noLocalState && !noButton;

  // A check is reported at once; taking it away only when the check has faded.
  const press = () => {
    const settle = () => {
      setOwn({ isChecked: !shown.isChecked, isDefaultChecked: false });
      (shown.isChecked ? onClickUncheck : onClickCheck)();
    };
    if (shown.isChecked) {
      bump([glide(opacity, 0, 150)], settle);
    } else {
      settle();
      bump([glide(opacity, 1, 150)]);
    }
  };

  const isTicked = shown.isChecked || (isControlled && shown.isDefaultChecked);
  const borderColor = isTicked && !noButton ? (isControlled ? 'white' : 'pinkXLight') : 'pink';
  const isDimmed = !noButton && (disabled || (isControlled && shown.isDefaultChecked));
  const row = (
    <View
      style={{
        flexDirection: 'row',
        alignItems: alignInputContent,
        margin: scaled(10),
        paddingLeft: scaled(5),
        opacity: isDimmed ? 0.2 : 1,
      }}
    >
      {!(isControlled && noIcon) && (
        <Tick
          icon={
            isSquare ? 'checksquare' : shown.isDefaultChecked ? 'checkdisabledgreen' : 'checkround'
          }
          width={scaled(iconSize.width)}
          height={scaled(iconSize.height)}
          radius={isSquare ? 3 : scaled(17.5)}
          border={{ width: 2, color: LegacyColors[borderColor] }}
          shown={isControlled ? Number(isTicked) : opacity}
          scale={isControlled ? undefined : scale}
          style={[{ left: scaled(5), marginRight: scaled(15) }, shadow(4, 0.1, scaled(6))]}
        />
      )}
      <View style={{ flex: 1 }}>{children}</View>
    </View>
  );
  return noButton ? (
    row
  ) : (
    <PressableCard
      {...card}
      role="checkbox"
      aria-checked={isTicked}
      vibration={vibration}
      disabled={disabled}
      onPress={press}
    >
      {row}
    </PressableCard>
  );
};
