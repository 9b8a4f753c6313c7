import { IconTextButton, type IconTextButtonProps } from './IconTextButton';
import { LegacyColors } from '@/presentation/theme/legacyColors';

type IconLinkButtonProps = Omit<IconTextButtonProps, 'textColor' | 'rightIcon' | 'isProminent'> & {
  iconRight?: boolean;
};

/** A link that stands alone, in the colour of its icon. */
export const IconLinkButton = ({
  color = LegacyColors.pink,
  iconRight,
  ...rest
}: IconLinkButtonProps) => (
  <IconTextButton {...rest} isProminent color={color} textColor={color} rightIcon={iconRight} />
);
