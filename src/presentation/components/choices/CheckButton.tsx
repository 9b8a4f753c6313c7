import { useState, type ReactNode } from 'react';
import { View, type FlexAlignType } from 'react-native';
import {
  CardContainer,
  type CardContainerProps,
} from '@/presentation/components/basics/CardContainer';
import { Tick } from '@/presentation/components/basics/Tick';
import { withSpringClick } from '@/presentation/components/buttons/withSpringClick';
import { colors, moderateScale } from '@/presentation/theme';

const PressableCard = withSpringClick(CardContainer);

const icons = {
  round: { pink: 'checkround', green: 'checkgreen' },
  square: { pink: 'checksquare', green: 'checksquaregreen' },
} as const;

const rowPadding = 15;
const tickShift = moderateScale(5);

/** From the row's left end to its tick box: a page that moves the row left by it has the box in line with its texts. */
export const tickInset = rowPadding + tickShift;

type CheckButtonProps = Pick<CardContainerProps, 'isNoBorder' | 'isFlat' | 'style'> & {
  isChecked?: boolean;
  onClickCheck?: () => void;
  /** Without it, a ticked row stays ticked. */
  onClickUncheck?: () => void;
  disableOnClickUncheck?: boolean;
  /** The row shows `isChecked` and nothing else; a press only calls the handler. */
  isDisabledCheckedRadio?: boolean;
  isSquare?: boolean;
  isRadioColorGreen?: boolean;
  iconSize?: { height: number; width: number };
  alignInputContent?: FlexAlignType;
  isSelectedHighlight?: boolean;
  vibration?: boolean;
  disabled?: boolean;
  /** Of a disabled row's content. A row that says why it is disabled dims its own parts. */
  disabledOpacity?: number;
  children?: ReactNode;
};

/** A card with a tick box before free content, for single and multiple choices. */
export const CheckButton = ({
  isChecked = false,
  onClickCheck,
  onClickUncheck,
  disableOnClickUncheck = false,
  isDisabledCheckedRadio = false,
  isSquare = false,
  isRadioColorGreen = false,
  iconSize = { height: 27, width: 27 },
  alignInputContent = 'center',
  isSelectedHighlight = true,
  disabled = false,
  disabledOpacity = 0.4,
  children,
  ...card
}: CheckButtonProps) => {
  const [ticked, setTicked] = useState({ given: isChecked, isTicked: isChecked });
  // A change of `isChecked` overrides earlier presses.
  if (ticked.given !== isChecked) setTicked({ given: isChecked, isTicked: isChecked });
  const { isTicked } = ticked;
  const canUntick = Boolean(onClickUncheck) && !disableOnClickUncheck;

  const press = () => {
    if (isTicked && !canUntick) return;
    (isTicked ? onClickUncheck : onClickCheck)?.();
    if (!isDisabledCheckedRadio) setTicked({ given: isChecked, isTicked: !isTicked });
  };

  return (
    <PressableCard
      {...card}
      role={canUntick ? 'checkbox' : 'radio'}
      aria-checked={isTicked}
      disabled={disabled}
      onPress={press}
      isSelectedHighlight={isTicked && isSelectedHighlight}
    >
      <View
        style={{ flexDirection: 'row', alignItems: alignInputContent, paddingLeft: rowPadding }}
      >
        <Tick
          icon={icons[isSquare ? 'square' : 'round'][isRadioColorGreen ? 'green' : 'pink']}
          width={moderateScale(iconSize.width)}
          height={moderateScale(iconSize.height)}
          radius={isSquare ? 3 : moderateScale(17.5)}
          border={{
            width: moderateScale(2),
            color: isTicked ? colors.illusion : colors.persianRose,
          }}
          shown={isTicked ? 1 : 0}
          style={{
            left: tickShift,
            marginRight: moderateScale(15),
            opacity: disabled ? 0.3 : 1,
          }}
        />
        <View style={{ flex: 1, opacity: disabled ? disabledOpacity : 1 }}>{children}</View>
      </View>
    </PressableCard>
  );
};
