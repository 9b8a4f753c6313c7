import type { ImageProps, ImageSourcePropType } from 'react-native';
import { Image, View } from 'react-native';
import styled from 'styled-components/native';
import { FieldLabel } from './FieldLabel';
import { AppText } from '@/presentation/components/basics/AppText';
import { Icon } from '@/presentation/components/basics/Icon';
import { Touchable } from '@/presentation/components/buttons/Touchable';
import { colors, moderateScale } from '@/presentation/theme';
import { isIOS } from '@/presentation/theme/device';

const lineOfValue = moderateScale(isIOS ? 40 : 45);

const Row = styled(Touchable)`
  margin-bottom: ${moderateScale(25)}px;
  border-bottom-width: 1px;
  border-bottom-color: ${({ theme }) => theme.colors.mystic};
`;

const Value = styled(AppText)`
  height: ${lineOfValue}px;
`;

const Mark = styled.View`
  position: absolute;
  right: 0;
  bottom: ${moderateScale(20)}px;
`;

type InputClickableProps = {
  label: string;
  text: string;
  /** Without it the row only shows its value. */
  onPress?: () => void;
  /** In place of the arrow. */
  icon?: ImageSourcePropType;
  iconStyle?: ImageProps['style'];
  hiddenIcon?: boolean;
  hasValidation?: boolean;
  errorMessage?: string;
};

/** A value of a form that is changed somewhere else. */
export const InputClickable = ({
  label,
  text,
  onPress,
  icon,
  iconStyle,
  hiddenIcon = false,
  hasValidation = false,
  errorMessage,
}: InputClickableProps) => (
  <View>
    <Row disabled={!onPress} onPress={onPress}>
      <FieldLabel style={{ marginBottom: moderateScale(20) }}>{label}</FieldLabel>
      <Value
        fontSize={18}
        lineHeight={38}
        mediumWeight
        numberOfLines={1}
        color={onPress ? colors.greyXDarkMedium : colors.silver}
        style={{ paddingRight: moderateScale(hiddenIcon ? 0 : 25) }}
      >
        {text}
      </Value>
      {!hiddenIcon && (
        <Mark>
          {icon ? (
            <Image source={icon} style={iconStyle} />
          ) : (
            <Icon name="arrowdownpink" width={16} height={8} resizeMode="contain" />
          )}
        </Mark>
      )}
    </Row>
    {hasValidation && (
      <Value role="alert" fontSize={12} color={colors.torchRed}>
        {errorMessage}
      </Value>
    )}
  </View>
);
