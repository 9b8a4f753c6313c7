import { View } from 'react-native';
import { AppText } from '@/presentation/components/basics/AppText';
import { Icon } from '@/presentation/components/basics/Icon';
import { colors, moderateScale } from '@/presentation/theme';

/** Says below a field what is wrong with it. One line fits into the room that fields leave there. */
export const FieldReason = ({ children }: { children: string }) => (
  <View
    style={{
      flexDirection: 'row',
      alignItems: 'center',
      gap: 8,
      marginTop: moderateScale(4),
      marginBottom: moderateScale(-14),
    }}
  >
    <Icon name="trianglewarning" width={13} height={13} color={colors.torchRed} />
    <AppText
      role="alert"
      fontSize={15}
      lineHeight={20}
      color={colors.blackXDark}
      style={{ flex: 1 }}
    >
      {children}
    </AppText>
  </View>
);
