import { View } from 'react-native';
import type { IconName } from '@/presentation/assets/icons';
import { AppText } from '@/presentation/components/basics/AppText';
import { Icon } from '@/presentation/components/basics/Icon';
import { ToggleSwitch } from '@/presentation/components/choices/ToggleSwitch';
import {
  LeadText,
  Row,
  Section,
  SectionTitle,
} from '@/presentation/components/flowPages/CoveragePage';
import { usePeriodSuffix } from '@/presentation/components/flowPages/CoveragePage/usePeriodSuffix';
import { InfoPopup } from '@/presentation/components/overlays/InfoPopup';
import { usePopup } from '@/presentation/hooks/usePopup';
import { colors, moderateScale } from '@/presentation/theme';
import { useMoney } from '@/state/rules/money';
import { useTexts } from '@/state/translation';

const cardOf = (subject: 'water' | 'bedbug' | 'pet' | 'earthquake', icon: IconName) =>
  ({
    icon,
    title: `renters_optional_coverages:p:card_${subject}_title`,
    description: `renters_optional_coverages:p:card_${subject}_description`,
    explanation: `renters_optional_coverages:p:card_${subject}_modal`,
  }) as const;

/** By the option's name in a priced plan. */
const cards: Partial<Record<string, ReturnType<typeof cardOf>>> = {
  water_backup: cardOf('water', 'optionalwater'),
  bed_bugs: cardOf('bedbug', 'optionalbedbug'),
  pet_damage: cardOf('pet', 'optionalpet'),
  earthquake: cardOf('earthquake', 'optionalearthquake'),
};

type OptionalCoverageCardProps = {
  coverageOptinalName: string;
  /** What it adds each month. */
  price: number;
  isOn: boolean;
  onToggle: (isOn: boolean) => void;
};

/** One optional coverage with its switch. An option that the app doesn't know has no icon and no texts. */
export const OptionalCoverageCard = ({
  coverageOptinalName,
  price,
  ...toggle
}: OptionalCoverageCardProps) => {
  const { strings } = useTexts();
  const { convertToCurrency } = useMoney();
  const perMonth = usePeriodSuffix('month');
  const popup = usePopup();
  const card = cards[coverageOptinalName];
  const title = card ? strings(card.title) : '';
  return (
    <Section>
      <Row>
        <View style={{ flex: 1, gap: moderateScale(6) }}>
          {card && (
            <Row>
              <Icon name={card.icon} width={22} height={22} resizeMode="contain" />
              <SectionTitle text={title} />
            </Row>
          )}
          <AppText fontSize={16} lineHeight={20}>
            {convertToCurrency(price) + perMonth}
          </AppText>
        </View>
        <ToggleSwitch
          {...toggle}
          aria-label={title || coverageOptinalName}
          size="medium"
          onColor={colors.jungleGreen}
          offColor={colors.silver}
          borderColor="transparent"
        />
      </Row>
      {card && (
        <LeadText
          text={card.description}
          fontSize={12}
          lineHeight={18}
          onLearnMore={() =>
            popup.open(
              <InfoPopup title={title} body={strings(card.explanation)} onClose={popup.close} />,
            )
          }
        />
      )}
    </Section>
  );
};
