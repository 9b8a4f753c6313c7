import { Touchable, type TouchableProps } from './Touchable';
import { Icon, type IconProps } from '@/presentation/components/basics/Icon';
import { moderateScale } from '@/presentation/theme';
import { useTexts } from '@/state/translation';
import type { TranslationKey } from '@/config/texts';

type IconButtonProps = Pick<IconProps, 'name' | 'width' | 'height' | 'color'> &
  Pick<TouchableProps, 'onPress' | 'style'> & {
    /** The name for screen readers. */
    label: TranslationKey;
  };

/** The `hitSlop` that keeps a 44-point touch target around a small icon. */
const reach = (size = 0) => Math.max(0, Math.ceil((44 - moderateScale(size)) / 2));

export const IconButton = ({ label, onPress, style, ...icon }: IconButtonProps) => {
  const { strings } = useTexts();
  const across = reach(icon.width);
  const down = reach(icon.height);
  return (
    <Touchable
      aria-label={strings(label)}
      hitSlop={{ left: across, right: across, top: down, bottom: down }}
      onPress={onPress}
      style={style}
    >
      <Icon {...icon} resizeMode="contain" />
    </Touchable>
  );
};

/** The round "i" that opens an explanation. */
export const InfoButton = ({ onPress }: Pick<IconButtonProps, 'onPress'>) => (
  <IconButton name="info" label="link:learn_more" width={20} height={20} onPress={onPress} />
);
