import type { ReactNode } from 'react';
import { AppText } from '@/presentation/components/basics/AppText';
import { Icon } from '@/presentation/components/basics/Icon';
import { Spacer } from '@/presentation/components/basics/Spacer';
import type { IconName } from '@/presentation/assets/icons';
import { PopupCard, type PopupButton } from '@/presentation/components/overlays/PopupCard';

type NoticeCardProps = {
  icon?: IconName;
  title: string;
  titleSize?: number;
  buttons: readonly PopupButton[];
  closeModal: () => void;
  children?: ReactNode;
};

/** The checkout's popups: a picture, a short title and what there is to know, all centred. */
export const NoticeCard = ({
  icon,
  title,
  titleSize = 18,
  buttons,
  closeModal,
  children,
}: NoticeCardProps) => (
  <PopupCard label={title} buttons={buttons} onClose={closeModal}>
    <Spacer height={10} />
    {icon && (
      <>
        <Icon
          name={icon}
          width={60}
          height={60}
          resizeMode="contain"
          style={{ alignSelf: 'center' }}
        />
        <Spacer height={15} />
      </>
    )}
    <AppText role="heading" fontSize={titleSize} mediumWeight textAlign="center">
      {title}
    </AppText>
    {children && <Spacer height={15} />}
    {children}
  </PopupCard>
);
