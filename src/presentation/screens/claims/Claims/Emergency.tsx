import { StyleSheet, View } from 'react-native';
import { AppText } from '@/presentation/components/basics/AppText';
import { Icon } from '@/presentation/components/basics/Icon';
import { Touchable } from '@/presentation/components/buttons/Touchable';
import { dial } from '@/presentation/shared/contacts/dial';
import { colors, moderateScale, spaces } from '@/presentation/theme';
import type { IconName } from '@/presentation/assets/icons';
import { haptics } from '@/platform/haptics';
import { useTexts } from '@/state/translation';

const emergencyNumber = '911';
const services = ['ambulance', 'fire', 'police'] as const;

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: moderateScale(8),
    borderRadius: moderateScale(6),
  },
  row: {
    height: moderateScale(80),
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: spaces.margin,
    borderBottomWidth: 1,
    borderColor: colors.mystic,
  },
  call: { padding: moderateScale(16), marginRight: moderateScale(-16) },
});

type EmergencyButtonProps = {
  text: string;
  icon: IconName;
  /** Puts the icon after the text. */
  rightIcon?: boolean;
  backgroundColor?: string;
  customHeight?: number;
  disabled?: boolean;
  /** Gives a haptic tap when pressed. */
  vibration?: boolean;
  onClick: () => void;
};

/** A full-width button with an icon. It has no press guard, so it always responds. */
export const EmergencyButton = ({
  text,
  icon,
  rightIcon,
  backgroundColor = colors.persianRose,
  customHeight = 50,
  disabled,
  vibration,
  onClick,
}: EmergencyButtonProps) => (
  <Touchable
    pressedOpacity={0.7}
    disabled={disabled}
    onPressIn={vibration ? () => haptics.tap() : undefined}
    onPress={onClick}
    style={[
      styles.button,
      {
        height: moderateScale(customHeight),
        flexDirection: rightIcon ? 'row-reverse' : 'row',
        backgroundColor,
        opacity: disabled ? 0.25 : 1,
      },
    ]}
  >
    <Icon name={icon} width={18} height={18} resizeMode="contain" />
    <AppText fontSize={14} mediumWeight color={colors.white}>
      {text}
    </AppText>
  </Touchable>
);

/** Ambulance, fire and police. Only the call icons dial, so that a stray touch doesn't. */
export const EmergencyNumbersList = () => {
  const { strings } = useTexts();
  return services.map((service) => {
    const name = strings(`911_equivalent:button:${service}`);
    return (
      <View key={service} style={styles.row}>
        <View style={{ width: moderateScale(55) }}>
          <Icon name={service} width={36} height={36} resizeMode="contain" />
        </View>
        <AppText fontSize={16} mediumWeight style={{ flex: 1 }}>
          {name}
        </AppText>
        <Touchable
          aria-label={`${strings('contact:call')} ${emergencyNumber}, ${name}`}
          onPress={() => dial(emergencyNumber, 'unchanged')}
          style={styles.call}
        >
          <Icon name="callclaim" width={24} height={24} resizeMode="contain" />
        </Touchable>
      </View>
    );
  });
};
