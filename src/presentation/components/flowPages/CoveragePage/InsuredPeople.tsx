import { Section, type SectionProps } from './Section';
import { Row } from './styles';
import { usePeriodSuffix, type PricePeriod } from './usePeriodSuffix';
import { AppText } from '@/presentation/components/basics/AppText';
import { Icon } from '@/presentation/components/basics/Icon';
import { isTablet } from '@/presentation/theme/device';
import { useMoney } from '@/state/rules/money';

type InsuredPerson = {
  id: string | number;
  name: string;
  /** An amount, or a text to show as it is, such as "Included". Nothing is shown for a missing price. */
  price: number | string | undefined;
};

type InsuredPeopleProps = Omit<SectionProps, 'children'> & {
  people: readonly InsuredPerson[];
  period?: PricePeriod;
};

const tickSize = isTablet ? 20 : 25;

/** A section with one row for each insured person: a green tick, the name and the price. Nothing can be pressed. */
export const InsuredPeople = ({ people, period, ...section }: InsuredPeopleProps) => {
  const { convertToCurrency } = useMoney();
  const suffix = usePeriodSuffix(period);
  return (
    <Section {...section}>
      {people.map(({ id, name, price }) => (
        <Row key={id} accessible>
          <Icon name="checkgreen" width={tickSize} height={tickSize} resizeMode="contain" />
          <AppText fontSize={16} lineHeight={20} style={{ flex: 1 }}>
            {name}
          </AppText>
          <AppText fontSize={16} lineHeight={20}>
            {typeof price === 'number' ? convertToCurrency(price) + suffix : price}
          </AppText>
        </Row>
      ))}
    </Section>
  );
};
