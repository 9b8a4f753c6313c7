import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewProps, type ViewStyle } from 'react-native';
import { FauxShadow } from '@/presentation/components/basics/FauxShadow';
import { colors, moderateScale, moderateScaleUnrounded, spaces } from '@/presentation/theme';
import { baseMargin } from '@/presentation/theme/device';

type ChoiceSelectorProps = {
  children?: ReactNode;
  contentStyle?: StyleProp<ViewStyle>;
  noMargin?: boolean;
  /** Lays the children out below each other. */
  columnFlex?: boolean;
};

type ShadowCardProps = ViewProps & ChoiceSelectorProps & { atTopOfParent?: boolean };

const DockedPanel = ({
  children,
  contentStyle,
  contentMargin,
  atTopOfParent,
  noMargin,
  columnFlex,
  style,
  ...rest
}: ShadowCardProps & { contentMargin: number }) => (
  <View
    {...rest}
    style={[
      { position: 'absolute', left: 0, width: '100%' },
      atTopOfParent ? { top: 0 } : { bottom: 0 },
      style,
    ]}
  >
    <FauxShadow />
    <View style={{ flexGrow: 1, backgroundColor: colors.white }}>
      <View
        style={[
          {
            margin: noMargin ? 0 : contentMargin,
            flexDirection: columnFlex ? 'column' : 'row',
            justifyContent: 'space-around',
          },
          contentStyle,
        ]}
      >
        {children}
      </View>
    </View>
  </View>
);

/** A white panel at an edge of its parent, where question screens put their answers. */
export const ShadowCard = (props: ShadowCardProps) => (
  <DockedPanel {...props} contentMargin={moderateScaleUnrounded(baseMargin)} />
);

/** The same, always at the bottom and with the margin of a `ScreenLayout`. */
export const ChoiceSelector = (props: ChoiceSelectorProps) => (
  <DockedPanel {...props} contentMargin={moderateScale(spaces.margin)} />
);
