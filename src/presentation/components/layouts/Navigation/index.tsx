import type { ReactElement } from 'react';
import { View } from 'react-native';
import {
  CentreBlock,
  HeaderShadow,
  LeftBlock,
  LeftColumn,
  RightColumn,
  Row,
  Title,
} from './styles';
import { AppText } from '@/presentation/components/basics/AppText';
import { FauxShadow } from '@/presentation/components/basics/FauxShadow';
import { Icon } from '@/presentation/components/basics/Icon';
import { BackArrow } from '@/presentation/components/buttons/BackArrow';
import { IconButton } from '@/presentation/components/buttons/IconButton';
import { Image } from '@/presentation/components/basics/Image';
import {
  ProgressIndicator,
  type ProgressIndicatorConfig,
} from '@/presentation/components/basics/ProgressIndicator';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { colors } from '@/presentation/theme';
import type { IconName } from '@/presentation/assets/icons';
import type { TranslationKey } from '@/config/texts';

export const BUTTON_BACK_SIZE = { width: 24, height: 23 };
export const BUTTON_CLOSE_SIZE = { width: 20, height: 20 };

/** Icons that a screen may put into its header, and what they do there. */
const customButtons = {
  trash: 'button:delete',
  rewards: 'rewards:title',
} satisfies Partial<Record<IconName, TranslationKey>>;
type CustomButton = keyof typeof customButtons;

export type NavigationProps = {
  title?: string;
  titlePosition?: 'left';
  hasLogo?: boolean;
  hasCustomLogo?: boolean;
  customLogoName?: IconName;
  logoPosition?: 'left';
  backgroundColor?: string;
  onPressBackButton?: () => void;
  onPressCloseButton?: () => void;
  navigationIconNameLeft?: CustomButton;
  navigationOnPressIconLeft?: () => void;
  navigationIconNameRight?: CustomButton;
  navigationOnPressIconRight?: () => void;
  progressIndicator?: ProgressIndicatorConfig;
  header?: ReactElement;
};

const HeaderButton = ({
  name,
  label,
  size,
  onPress,
}: {
  name: IconName;
  label: TranslationKey;
  size: { width: number; height: number };
  onPress: () => void;
}) => <IconButton {...size} name={name} label={label} color={colors.waterloo} onPress={onPress} />;

export const Navigation = ({
  title,
  titlePosition,
  hasLogo,
  hasCustomLogo,
  customLogoName,
  logoPosition,
  backgroundColor = colors.background,
  onPressBackButton,
  onPressCloseButton,
  navigationIconNameLeft,
  navigationOnPressIconLeft,
  navigationIconNameRight,
  navigationOnPressIconRight,
  progressIndicator,
  header,
}: NavigationProps) => {
  const isTitleLeft = titlePosition === 'left';
  const isLogoLeft = logoPosition === 'left';
  const isCentred = !isTitleLeft && !isLogoLeft;
  return (
    <View>
      <Row $color={backgroundColor}>
        {isLogoLeft && !isTitleLeft && (
          <LeftBlock>
            <Image name="velkologo" width={114} height={40} resizeMode="contain" />
          </LeftBlock>
        )}
        {isTitleLeft && !isLogoLeft && (
          <LeftBlock>
            <Spacer height={10} />
            <AppText role="heading" fontSize={24} mediumWeight color={colors.greyXDark}>
              {title}
            </AppText>
          </LeftBlock>
        )}
        {isCentred && (
          <LeftColumn>
            {onPressBackButton && (
              <BackArrow
                {...BUTTON_BACK_SIZE}
                color={colors.waterloo}
                onPress={onPressBackButton}
              />
            )}
            {navigationIconNameLeft && navigationOnPressIconLeft && (
              <HeaderButton
                name={navigationIconNameLeft}
                label={customButtons[navigationIconNameLeft]}
                size={BUTTON_BACK_SIZE}
                onPress={navigationOnPressIconLeft}
              />
            )}
          </LeftColumn>
        )}
        {hasCustomLogo && customLogoName && (
          <CentreBlock>
            <Icon name={customLogoName} width={42} height={45} resizeMode="contain" />
          </CentreBlock>
        )}
        {isCentred && !hasCustomLogo && (
          <CentreBlock>
            {hasLogo && <Image name="velkologonotext" width={40} height={40} />}
            {progressIndicator && <ProgressIndicator {...progressIndicator} />}
            {title && <Title>{title}</Title>}
          </CentreBlock>
        )}
        <RightColumn>
          {onPressCloseButton ? (
            <HeaderButton
              name="close"
              label="button:close"
              size={BUTTON_CLOSE_SIZE}
              onPress={onPressCloseButton}
            />
          ) : (
            navigationIconNameRight &&
            navigationOnPressIconRight && (
              <HeaderButton
                name={navigationIconNameRight}
                label={customButtons[navigationIconNameRight]}
                size={BUTTON_CLOSE_SIZE}
                onPress={navigationOnPressIconRight}
              />
            )
          )}
        </RightColumn>
      </Row>
      {header && (
        <View>
          {header}
          <HeaderShadow>
            <FauxShadow />
          </HeaderShadow>
        </View>
      )}
    </View>
  );
};
