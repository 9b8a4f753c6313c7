import { Card, Column, Columns, FirstRow } from './styles';
import { AppText } from '@/presentation/components/basics/AppText';
import { Icon } from '@/presentation/components/basics/Icon';
import { LineHorizontal } from '@/presentation/components/basics/LineHorizontal';
import { RecommendedBadge } from '@/presentation/components/basics/RecommendedBadge';
import { shadow } from '@/presentation/components/basics/shadow';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { colors, moderateScale } from '@/presentation/theme';
import type { MultiProductGroupCard } from '@/domain/productLines';
import { useTexts } from '@/state/translation';

type ProviderChoiceCardProps = Pick<
  MultiProductGroupCard,
  'title' | 'description' | 'footer' | 'isRecommened'
> & { onPress: () => void };

/** One of the products to choose from; all of it can be pressed. */
export const ProviderChoiceCard = ({
  title,
  description,
  footer = {},
  isRecommened = false,
  onPress,
}: ProviderChoiceCardProps) => {
  const { strings, i18n } = useTexts();
  const columns = [footer.left, footer.right].filter((part) => part?.title || part?.description);
  return (
    <Card onPress={onPress} style={shadow(4, 0.1, moderateScale(8))}>
      <FirstRow>
        <AppText fontSize={16} lineHeight={20} mediumWeight style={{ flexShrink: 1 }}>
          {i18n(title)}
        </AppText>
        {isRecommened && (
          <RecommendedBadge text={strings('us:pet_insurance:coverage:p:recommended')} />
        )}
        <Icon
          name="nothanksarrow"
          width={14}
          height={14}
          resizeMode="contain"
          style={{ marginLeft: 'auto' }}
        />
      </FirstRow>
      <Spacer height={8} />
      <AppText fontSize={14} lineHeight={20} color={colors.greyMidDarkMedium}>
        {i18n(description)}
      </AppText>
      {columns.length > 0 && (
        <>
          <Spacer height={12} />
          <LineHorizontal />
          <Spacer height={12} />
          <Columns>
            {columns.map((part, index) => (
              <Column key={index}>
                <AppText fontSize={12} lineHeight={16} color={colors.greyMidDarkMedium}>
                  {i18n(part?.title)}
                </AppText>
                <AppText fontSize={14} lineHeight={18} mediumWeight>
                  {i18n(part?.description)}
                </AppText>
              </Column>
            ))}
          </Columns>
        </>
      )}
    </Card>
  );
};
