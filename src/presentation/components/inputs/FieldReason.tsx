import { View } from 'react-native';
import { AppText } from '@/presentation/components/basics/AppText';
import { Icon } from '@/presentation/components/basics/Icon';
import { colors } from '@/presentation/theme';

/** Says what is wrong with a field. It is as high as the field's label, so that it can stand beside it. */
export const FieldReason = ({ children }: { children: string }) => (
  <View style={{ flexDirection: 'row', alignItems: 'center', gap: 6 }}>
    <Icon name="trianglewarning" width={13} height={13} color={colors.torchRed} />
    <AppText role="alert" fontSize={12} lineHeight={13} mediumWeight color={colors.blackXDark}>
      {children}
    </AppText>
  </View>
);
