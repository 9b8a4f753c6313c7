import type { ReactNode } from 'react';
import { Animated, View, type TextInputProps } from 'react-native';
import { AppText } from './AppText';
import { Icon } from './Icon';
import { LabeledTextInput } from './LabeledTextInput';
import { Touchable } from './Touchable';
import { useCollapsible } from './useCollapsible';
import { colors, moderateScale } from '../theme';
import { isTablet } from '../theme/device';

export type ExpandableSectionProps = {
  collapsedTitle?: string;
  expandedTitle?: string;
  subTitle?: string;
  children?: ReactNode;
  fontSize?: number;
  isTitleUnBold?: boolean;
  color?: string;
  isPinkArrow?: boolean;
  /** The arrow stands at the right end. */
  isRight?: boolean;
  centerHeading?: boolean;
  shortHeight?: boolean;
  /** An amount to fill in beside the title. */
  withInput?: boolean;
  inputWidth?: number;
  inputData?: string;
  inputOnUpdate?: (text: string) => void;
  inputPrefix?: string;
  inputType?: TextInputProps['keyboardType'];
  /** Room below the title, for sections that stand among others. */
  hasHeaderPadding?: boolean;
};

const heights = ({ shortHeight, isRight }: ExpandableSectionProps) => {
  if (shortHeight) return { closedHeight: 40, headerHeight: 40 };
  return { closedHeight: (isRight ? 70 : 60) + (isTablet ? 20 : 0), headerHeight: 60 };
};

/** A title that opens what is written below it, such as the reference notes of a price. */
export const ExpandableSection = (props: ExpandableSectionProps) => {
  const {
    collapsedTitle,
    expandedTitle,
    subTitle,
    children,
    fontSize = 14,
    isTitleUnBold,
    color = colors.greyDarkFade,
    isPinkArrow,
    isRight,
    centerHeading,
    shortHeight,
    withInput,
    inputWidth,
    inputData,
    inputOnUpdate,
    inputPrefix,
    inputType,
    hasHeaderPadding,
  } = props;
  const { isOpen, isDrawn, height, rotate, toggle, onContentLayout } = useCollapsible(
    heights(props),
  );

  const arrow = (
    <Animated.View style={{ transform: [{ rotate }] }}>
      <Icon name={isPinkArrow ? 'arrowdownpink' : 'downarrow'} width={16} height={8} />
    </Animated.View>
  );
  return (
    <Animated.View style={{ height, overflow: 'hidden', zIndex: 10 }}>
      <View
        style={
          withInput && {
            height: 40,
            flexDirection: 'row',
            alignItems: 'center',
            justifyContent: 'space-between',
          }
        }
      >
        <Touchable
          pressedOpacity={0.7}
          aria-expanded={isOpen}
          onPress={toggle}
          style={{
            width: withInput ? '60%' : 'auto',
            minHeight: shortHeight ? 40 : 60,
            justifyContent: 'center',
            paddingBottom: hasHeaderPadding ? moderateScale(isTablet ? 20 : 5) : 0,
          }}
        >
          <View
            style={{
              flexDirection: 'row',
              alignItems: 'center',
              justifyContent: centerHeading ? 'center' : 'flex-start',
            }}
          >
            {!isRight && arrow}
            <AppText
              fontSize={fontSize}
              mediumWeight={!isTitleUnBold}
              color={color}
              style={{ flexShrink: 1, marginLeft: isRight ? 0 : moderateScale(15) }}
            >
              {isOpen ? expandedTitle : collapsedTitle}
            </AppText>
            {isRight && <View style={{ flexGrow: 1, alignItems: 'flex-end' }}>{arrow}</View>}
          </View>
          {subTitle && (
            <AppText
              fontSize={12}
              lineHeight={16}
              color={colors.greyDarkFade}
              style={{ marginTop: moderateScale(5) }}
            >
              {subTitle}
            </AppText>
          )}
        </Touchable>
        {withInput && (
          <View style={{ flexDirection: 'row', marginLeft: moderateScale(20) }}>
            <LabeledTextInput
              aria-label={collapsedTitle}
              width={inputWidth && moderateScale(inputWidth)}
              fontSize={fontSize}
              text={inputData}
              onUpdate={inputOnUpdate}
              inputPrefix={inputPrefix}
              keyboardType={inputType}
            />
          </View>
        )}
      </View>
      {isDrawn && (
        <View
          onLayout={onContentLayout}
          style={[
            { position: 'absolute', top: shortHeight ? 40 : 52, width: '100%' },
            withInput && { height: moderateScale(isTablet ? 65 : 95) },
          ]}
        >
          {children}
        </View>
      )}
    </Animated.View>
  );
};
