import { Touchable, type TouchableProps } from './Touchable';
import { AppText } from '@/presentation/components/basics/AppText';
import { Icon } from '@/presentation/components/basics/Icon';
import { LegacyColors } from '@/presentation/theme/legacyColors';

type NoThanksLinkProps = Omit<TouchableProps, 'onPress' | 'children'> & {
  text?: string;
  onClick?: () => void;
  color?: string;
};

/** Declines an offer and goes on. */
export const NoThanksLink = ({
  text,
  onClick,
  color = LegacyColors.pink,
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
    <AppText fontSize={14} mediumWeight color={color}>
      {text}
    </AppText>
    <Icon
      name="nothanksarrow"
      color={color}
      resizeMode="contain"
      style={{ width: 18, height: 18, marginLeft: 10, marginBottom: 2 }}
    />
  </Touchable>
);
