import { ScrollView, type ImageSourcePropType } from 'react-native';
import { Card, Picture, Titles } from './styles';
import { AppText, type AppTextProps } from '@/presentation/components/basics/AppText';
import { Icon } from '@/presentation/components/basics/Icon';
import { Touchable } from '@/presentation/components/buttons/Touchable';
import { moderateScale } from '@/presentation/theme';
import { LegacyColors } from '@/presentation/theme/legacyColors';
import type { IconName } from '@/presentation/assets/icons';
import { useTexts } from '@/state/translation';
import type { I18nText } from '@/domain/texts';

export type IconCard = {
  icon?: ImageSourcePropType;
  newIcon?: IconName;
  title: I18nText;
  subTitle?: I18nText;
};

const CardText = (props: AppTextProps) => (
  <AppText fontSize={9} mediumWeight textAlign="center" color={LegacyColors.black} {...props} />
);

/** What a plan covers, side by side. */
export const IconCardList = ({
  arrayContent = [],
  onPress,
}: {
  arrayContent?: readonly IconCard[];
  onPress?: () => void;
}) => {
  const { i18n } = useTexts();
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      tabIndex={onPress ? undefined : 0} // lets a keyboard reach cards that are no buttons
    >
      {arrayContent.map(({ icon, newIcon, title, subTitle }, index) => {
        const card = (
          <Card key={index}>
            {icon && <Picture source={icon} />}
            {newIcon && (
              <Icon name={newIcon} width={moderateScale(30)} height={moderateScale(30)} />
            )}
            <Titles>
              <CardText lineHeight={13} style={{ width: moderateScale(85) }}>
                {i18n(title, true)}
              </CardText>
              {subTitle && <CardText>{i18n(subTitle, true)}</CardText>}
            </Titles>
          </Card>
        );
        return onPress ? (
          <Touchable key={index} onPress={onPress}>
            {card}
          </Touchable>
        ) : (
          card
        );
      })}
    </ScrollView>
  );
};
