import type { ReactNode } from 'react';
import { Animated, View, type TextInputProps } from 'react-native';
import { AppText } from './AppText';
import { Icon } from './Icon';
import { LabeledTextInput } from '@/presentation/components/inputs/LabeledTextInput';
import { Touchable } from '@/presentation/components/buttons/Touchable';
import { useCollapsible } from '@/presentation/hooks/useCollapsible';
import { colors, moderateScale } from '@/presentation/theme';
import { isTablet } from '@/presentation/theme/device';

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

/** In points. The title stands low in its header, close to what it opens; a long one makes the header higher. */
const layouts = {
  usual: { header: 52, aboveTitle: 28, belowContent: 8 },
  short: { header: 40, aboveTitle: 20, belowContent: 0 },
  withInput: { header: 52, aboveTitle: 0, belowContent: 0 },
};

/** A title that opens what is written below it, such as the reference notes of a price. */
export const ExpandableSection = ({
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
}: ExpandableSectionProps) => {
  const layout = shortHeight ? 'short' : withInput ? 'withInput' : 'usual';
  const { header, aboveTitle, belowContent } = layouts[layout];
  const { isOpen, isDrawn, height, rotate, toggle, onContentLayout } = useCollapsible({
    closedHeight: shortHeight ? 0 : belowContent + (isRight ? 10 : 0) + (isTablet ? 20 : 0),
    headerHeight: belowContent,
  });

  const arrow = (
    <Animated.View style={{ transform: [{ rotate }] }}>
      <Icon name={isPinkArrow ? 'arrowdownpink' : 'downarrow'} width={16} height={8} />
    </Animated.View>
  );
  return (
    <View style={{ zIndex: 10 }}>
      <View
        style={
          withInput && {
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
            flexShrink: 1,
            minHeight: header,
            justifyContent: 'center',
            paddingTop: aboveTitle,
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
          <View
            style={{
              flexDirection: 'row',
              marginLeft: moderateScale(20),
              marginBottom: moderateScale(-25), // the field's own room below it
            }}
          >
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
      <Animated.View style={{ height, overflow: 'hidden' }}>
        {isDrawn && (
          <View
            onLayout={onContentLayout}
            style={[
              { position: 'absolute', top: 0, width: '100%' },
              withInput && { paddingVertical: moderateScale(10) },
            ]}
          >
            {children}
          </View>
        )}
      </Animated.View>
    </View>
  );
};
