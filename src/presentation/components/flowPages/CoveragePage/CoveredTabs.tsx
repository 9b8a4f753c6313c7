import type { ReactNode } from 'react';
import { View } from 'react-native';
import styled from 'styled-components/native';
import { Section } from './Section';
import { CenteredLink } from './styles';
import type { TranslationKey } from '@/config/texts';
import { toPlainText } from '@/domain/markup';
import { IconRegistry, type IconName } from '@/presentation/assets/icons';
import { AppText } from '@/presentation/components/basics/AppText';
import { BulletText } from '@/presentation/components/basics/BulletText';
import { Html, type HtmlProps } from '@/presentation/components/basics/Html';
import { Icon } from '@/presentation/components/basics/Icon';
import { IconCardList } from '@/presentation/components/basics/IconCardList';
import { TabSwitcher } from '@/presentation/components/choices/TabSwitcher';
import { colors, moderateScale } from '@/presentation/theme';
import { useTexts } from '@/state/translation';

const Panel = styled.View`
  gap: ${moderateScale(10)}px;
  padding-top: ${moderateScale(8)}px;
`;

type CoveredTabsProps = {
  coveredTitle: TranslationKey;
  /** Usually `Benefits`. */
  covered: ReactNode;
  notCoveredTitle: TranslationKey;
  /** Usually `Exclusions` and a `NoteWithLink`. */
  notCovered: ReactNode;
};

/** A section with two tabs: what a plan covers and what it doesn't. */
export const CoveredTabs = (props: CoveredTabsProps) => {
  const { strings } = useTexts();
  return (
    <Section>
      <TabSwitcher
        isCenterTitle
        leftTitle={strings(props.coveredTitle)}
        leftContent={<Panel>{props.covered}</Panel>}
        rightTitle={strings(props.notCoveredTitle)}
        rightContent={<Panel>{props.notCovered}</Panel>}
      />
    </Section>
  );
};

/** A link with a pink plus, such as "See full list of benefits". */
export const SeeAllLink = ({ text, onPress }: { text: TranslationKey; onPress: () => void }) => {
  const { strings } = useTexts();
  return (
    <CenteredLink onPress={onPress}>
      <Icon name="pluspink" width={13} height={13} />
      <AppText fontSize={12} style={{ flexShrink: 1 }}>
        {strings(text)}
      </AppText>
    </CenteredLink>
  );
};

export type BenefitCard = {
  icon: IconName;
  title: TranslationKey;
  subtitle?: TranslationKey;
  /** An amount in place of a subtitle, such as "150%". */
  limit?: string;
};

type BenefitsProps = {
  cards: readonly BenefitCard[];
  /** The link under the cards. */
  seeAllText: TranslationKey;
  /** Called on a press of the link or of any card. */
  onSeeAll: () => void;
};

/** A row of benefit cards that scrolls sideways, and the link to the full list. */
export const Benefits = ({ cards, seeAllText, onSeeAll }: BenefitsProps) => {
  const { strings } = useTexts();
  return (
    <View>
      <IconCardList
        onPress={onSeeAll}
        arrayContent={cards.map(({ icon, title, subtitle, limit }) => ({
          icon: IconRegistry[icon],
          title: toPlainText(strings(title)),
          subTitle: subtitle ? toPlainText(strings(subtitle)) : limit,
        }))}
      />
      <SeeAllLink text={seeAllText} onPress={onSeeAll} />
    </View>
  );
};

type ExclusionsProps = Pick<HtmlProps, 'links' | 'fontSize' | 'mediumWeight'> & {
  items: readonly TranslationKey[];
  isNumbered?: boolean;
};

/** A bulleted or numbered list. Its texts may hold markup. */
export const Exclusions = ({ items, isNumbered, fontSize = 14, ...html }: ExclusionsProps) => {
  const { strings } = useTexts();
  const bullets = items.flatMap((item) => strings(item).split(/\r?\n\r?\n/));
  return (
    <View>
      {bullets.map((item, place) => (
        <BulletText key={item} number={isNumbered ? place + 1 : undefined} fontSize={fontSize}>
          <Html
            text={item}
            {...html}
            fontSize={fontSize}
            lineHeight={20}
            color={colors.greyXDark}
          />
        </BulletText>
      ))}
    </View>
  );
};
