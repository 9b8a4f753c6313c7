import type { ReactNode } from 'react';
import { Centre } from './Centre';
import { Buttons, CloseButton, Content, PlainCloseButton, Sheet } from './styles';
import { AppButton, type AppButtonProps } from '@/presentation/components/buttons/AppButton';
import { AppText } from '@/presentation/components/basics/AppText';
import { Icon, type IconProps } from '@/presentation/components/basics/Icon';
import type { IconName } from '@/presentation/assets/icons';
import { PopOutCard } from '@/presentation/components/overlays/PopOutCard';
import { ScreenTitle } from '@/presentation/components/basics/ScreenTitle';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { colors } from '@/presentation/theme';
import { LegacyColors } from '@/presentation/theme/legacyColors';

export type PopupButton = Pick<
  AppButtonProps,
  'text' | 'onClick' | 'variant' | 'disabled' | 'vibration'
>;

export type PopupCardProps = {
  /** Shown above the title. */
  icon?: IconName;
  /** For an icon of another size or place. */
  iconProps?: Pick<IconProps, 'width' | 'height' | 'style'>;
  title?: string;
  body?: string;
  /** The dialog's name for screen readers, when its title is among the children. */
  label?: string;
  /** A pink band above everything, for a popup that shows a document or a table. */
  band?: { title?: string; subTitle?: string };
  /** Shows the mark that closes the popup. */
  onClose?: () => void;
  /** Makes that mark a grey cross inside the card, instead of a round button on its edge. */
  hasPlainClose?: boolean;
  buttons?: readonly PopupButton[];
  /** Buttons of another kind, in the same place. */
  footer?: ReactNode;
  children?: ReactNode;
};

/**
 * The usual popup, for `usePopup().open(<PopupCard />)`. A long popup scrolls; its buttons stay in sight.
 */
export const PopupCard = ({
  icon,
  iconProps,
  title,
  body,
  label,
  band,
  onClose,
  hasPlainClose,
  buttons = [],
  footer,
  children,
}: PopupCardProps) => (
  <Centre>
    <Sheet role="dialog" aria-modal aria-label={label || title || band?.title || body}>
      <PopOutCard {...band}>
        {onClose && hasPlainClose && (
          <PlainCloseButton
            name="close"
            label="button:close"
            width={20}
            height={20}
            color={LegacyColors.greyMidDark}
            onPress={onClose}
          />
        )}
        <Content>
          {icon && (
            <>
              <Icon name={icon} width={50} height={50} resizeMode="contain" {...iconProps} />
              <Spacer height={10} />
            </>
          )}
          {title && (
            <>
              <ScreenTitle>{title}</ScreenTitle>
              <Spacer height={10} />
            </>
          )}
          {body && (
            <AppText fontSize={14} lineHeight={20} color={colors.greyMidDarkMedium}>
              {body}
            </AppText>
          )}
          {children}
        </Content>
        {buttons.length > 0 && (
          <Buttons>
            {buttons.map((button) => (
              <AppButton key={button.text} {...button} />
            ))}
          </Buttons>
        )}
        {footer && <Buttons>{footer}</Buttons>}
        {onClose && !hasPlainClose && <CloseButton onPress={onClose} />}
      </PopOutCard>
    </Sheet>
  </Centre>
);
