import { Card, hardShadow, Shadow, Title } from './ProductTile.styles';
import { AppText } from '@/presentation/components/basics/AppText';
import { Icon } from '@/presentation/components/basics/Icon';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { Touchable } from '@/presentation/components/buttons/Touchable';
import type { IconName } from '@/presentation/assets/icons';
import { colors } from '@/presentation/theme';
import type { I18nText } from '@/domain/texts';
import { useTexts } from '@/state/translation';

type ProductTileProps = {
  title: I18nText;
  imageName: string;
  onPress: () => void;
  disable?: boolean;
};

export const ProductTile = ({ title, imageName, onPress, disable = false }: ProductTileProps) => {
  const { i18n, strings } = useTexts();
  return (
    <Touchable pressedOpacity={1} disabled={disable} onPress={onPress}>
      <Shadow style={!disable && hardShadow}>
        <Card>
          <Icon name={imageName as IconName} width={57} height={57} />
          <Spacer height={4} />
          <Title fontSize={12} lineHeight={14} textAlign="center">
            {i18n(title)}
          </Title>
          {disable && (
            <AppText
              fontSize={7}
              lineHeight={20}
              textAlign="center"
              color={colors.greyMidDarkMedium}
              style={{ letterSpacing: 1 }}
            >
              {strings('p:coming_soon', true)}
            </AppText>
          )}
        </Card>
      </Shadow>
    </Touchable>
  );
};
