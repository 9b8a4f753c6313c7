import { Touchable, type TouchableProps } from './Touchable';
import { AppText } from '@/presentation/components/basics/AppText';
import { Icon } from '@/presentation/components/basics/Icon';
import { LegacyColors } from '@/presentation/theme/legacyColors';

type NoThanksLinkProps = Omit<TouchableProps, 'onPress' | 'children'> & {
  text?: string;
  onClick?: () => void;
  color?: string;
  fontSize?: number;
  iconSize?: number;
};

/** A link with an arrow after it, such as the one that declines an offer. */
export const NoThanksLink = ({
  text,
  onClick,
  color = LegacyColors.pink,
  fontSize = 14,
  iconSize = 18,
  style,
  ...rest
}: NoThanksLinkProps) => (
  <Touchable
    hitSlop={4}
    {...rest}
    onPress={onClick}
    style={[
      {
        flexDirection: 'row',
        alignItems: 'center',
        justifyContent: 'center',
        padding: 10,
        paddingRight: 0,
      },
      style,
    ]}
  >
    <AppText fontSize={fontSize} mediumWeight color={color}>
      {text}
    </AppText>
    <Icon
      name="nothanksarrow"
      color={color}
      resizeMode="contain"
      style={{ width: iconSize, height: iconSize, marginLeft: 10, marginBottom: 2 }}
    />
  </Touchable>
);
