import type { ReactNode } from 'react';
import { View } from 'react-native';
import { AppButton } from '@/presentation/components/buttons/AppButton';
import { AppText } from '@/presentation/components/basics/AppText';
import { Icon } from '@/presentation/components/basics/Icon';
import { PopOutCard } from '@/presentation/components/overlays/PopOutCard';
import {
  Buttons,
  Centre,
  CloseButton,
  Content,
} from '@/presentation/components/overlays/PopupCard/styles';
import { Spacer } from '@/presentation/components/basics/Spacer';
import type { IconName } from '@/presentation/assets/icons';
import type { PopupButton } from '@/presentation/components/overlays/PopupCard';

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
  <Centre>
    <View role="dialog" aria-modal aria-label={title}>
      <PopOutCard>
        <Content>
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
        </Content>
        <Buttons>
          {buttons.map((button) => (
            <AppButton key={button.text} {...button} />
          ))}
        </Buttons>
        <CloseButton onPress={closeModal} />
      </PopOutCard>
    </View>
  </Centre>
);
