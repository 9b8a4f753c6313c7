import { View, type ViewStyle } from 'react-native';
import { AppText } from '@/presentation/components/basics/AppText';
import { Icon } from '@/presentation/components/basics/Icon';
import { Touchable } from '@/presentation/components/buttons/Touchable';
import { moderateScale } from '@/presentation/theme';

type ContactRowProps = {
  label: string;
  /** The number or address. */
  value: string;
  icon: 'callclaim' | 'email';
  iconSide?: 'left' | 'right';
  onPress: () => void;
};

const row: ViewStyle = {
  minHeight: moderateScale(70),
  paddingVertical: moderateScale(8),
  alignItems: 'center',
  gap: moderateScale(15),
};

/** A labelled phone number or e-mail address; the whole row is pressable. */
export const ContactRow = ({ label, value, icon, iconSide = 'left', onPress }: ContactRowProps) => (
  <Touchable
    onPress={onPress}
    style={[row, { flexDirection: iconSide === 'left' ? 'row' : 'row-reverse' }]}
  >
    <Icon name={icon} width={24} height={24} resizeMode="contain" />
    <View style={{ flex: 1, gap: moderateScale(4) }}>
      <AppText fontSize={16} mediumWeight>
        {label}
      </AppText>
      <AppText fontSize={16}>{value}</AppText>
    </View>
  </Touchable>
);
