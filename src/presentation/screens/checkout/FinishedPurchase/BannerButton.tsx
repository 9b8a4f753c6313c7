import { Dimensions } from 'react-native';
import { AppText } from '@/presentation/components/basics/AppText';
import { Icon } from '@/presentation/components/basics/Icon';
import { Touchable } from '@/presentation/components/buttons/Touchable';
import { moderateScale, spaces } from '@/presentation/theme';
import { LegacyColors } from '@/presentation/theme/legacyColors';
import type { IconName } from '@/presentation/assets/icons';

type BannerButtonProps = {
  text: string;
  icon: IconName;
  /** The picture follows the text. */
  rightIcon?: boolean;
  onClick: () => void;
};

export const BannerButton = ({ text, icon, rightIcon, onClick }: BannerButtonProps) => (
  <Touchable
    onPress={onClick}
    style={{
      flexDirection: rightIcon ? 'row-reverse' : 'row',
      alignItems: 'center',
      justifyContent: 'center',
      width: Dimensions.get('window').width - 3 * spaces.margin,
      minHeight: moderateScale(50),
      marginBottom: moderateScale(20),
      borderRadius: 6,
      borderWidth: 1,
      borderColor: LegacyColors.pink,
      backgroundColor: LegacyColors.white,
    }}
  >
    <Icon
      name={icon}
      width={22}
      height={22}
      resizeMode="contain"
      style={{ marginHorizontal: 10 }}
    />
    <AppText fontSize={16} color={LegacyColors.pink} style={{ flexShrink: 1 }}>
      {text}
    </AppText>
  </Touchable>
);
