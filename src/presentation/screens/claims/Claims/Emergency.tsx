import { StyleSheet, View } from 'react-native';
import { AppText } from '@/presentation/components/basics/AppText';
import { Icon } from '@/presentation/components/basics/Icon';
import { Touchable } from '@/presentation/components/buttons/Touchable';
import {
  WideIconButton,
  type WideIconButtonProps,
} from '@/presentation/components/buttons/WideIconButton';
import { dial } from '@/presentation/shared/contacts/dial';
import { colors, moderateScale, spaces } from '@/presentation/theme';
import { useTexts } from '@/state/translation';

const emergencyNumber = '911';
const services = ['ambulance', 'fire', 'police'] as const;

const styles = StyleSheet.create({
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

export const EmergencyButton = (button: WideIconButtonProps) => (
  <WideIconButton
    fontSize={14}
    mediumWeight
    iconSize={18}
    customHeight={50}
    pressedOpacity={0.7}
    {...button}
  />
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
