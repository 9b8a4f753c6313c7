import { ScrollView, View } from 'react-native';
import styled from 'styled-components/native';
import { NeedsAnalysisModal } from './NeedsAnalysis';
import { termTexts, type Country, type TermPopupProps } from './termLife';
import { yearsOf } from '@/domain/life/termEstimate';
import { insuredAmount, type PricedPlan } from '@/domain/pricing';
import { AppText } from '@/presentation/components/basics/AppText';
import { Icon } from '@/presentation/components/basics/Icon';
import { InfoButton } from '@/presentation/components/buttons/IconButton';
import { Touchable } from '@/presentation/components/buttons/Touchable';
import { InfoPopup } from '@/presentation/components/overlays/InfoPopup';
import { usePopup } from '@/presentation/hooks/usePopup';
import { colors, moderateScale } from '@/presentation/theme';
import { LegacyColors } from '@/presentation/theme/legacyColors';
import { useMoney } from '@/state/rules/money';
import { useTexts } from '@/state/translation';

// The controls with which the estimate and the coverage screens of term life choose an amount and a term.

const gap = moderateScale(10);

const Row = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  gap: ${gap}px;
`;

const ChipBox = styled(Touchable)<{ $isSelected: boolean }>`
  flex-grow: 1;
  min-height: ${Math.max(44, moderateScale(48))}px;
  align-items: center;
  justify-content: center;
  padding: 0 ${gap}px;
  border-radius: ${moderateScale(8)}px;
  border: 2px solid ${({ $isSelected }) => ($isSelected ? colors.pink : colors.greyXXXlight)};
`;

type ChipProps = { label: string; isSelected: boolean; onPress: () => void };

const Chip = ({ label, isSelected, onPress }: ChipProps) => (
  <ChipBox role="radio" aria-checked={isSelected} $isSelected={isSelected} onPress={onPress}>
    <AppText fontSize={14} mediumWeight={isSelected}>
      {label}
    </AppText>
  </ChipBox>
);

const Chevron = ({ pointsLeft = false }) => (
  <Icon
    name="wedgeright"
    width={8}
    height={14}
    resizeMode="contain"
    style={pointsLeft && { transform: [{ scaleX: -1 }] }}
  />
);

const heading = { fontSize: 16, lineHeight: 22, style: { flexShrink: 1 } };

export const StepLabel = ({ step }: { step: number }) => {
  const { strings } = useTexts();
  return (
    <AppText fontSize={14} mediumWeight color={LegacyColors.blueLight}>
      {`${strings('p:step', true)} ${step}`}
    </AppText>
  );
};

type AmountChooserProps = {
  /** Shown beside the link; the heading then gets a line of its own. */
  step?: number;
  country: Country;
  /** The items of the selected term. */
  items?: readonly PricedPlan[];
  selected?: PricedPlan;
  onSelect: (item: PricedPlan) => void;
};

/** A term's amounts as a scrolling row of chips, under a heading with the link to the needs calculator. */
export const AmountChooser = ({
  step,
  country,
  items = [],
  selected,
  onSelect,
}: AmountChooserProps) => {
  const { strings } = useTexts();
  const { convertToCurrency } = useMoney();
  const popup = usePopup();
  const texts = termTexts[country];
  const title = strings(`${texts}:coverage:p:pick_coverage_amount_text`);
  const titleText = (
    <AppText {...heading} role="heading" mediumWeight>
      {title}
    </AppText>
  );
  return (
    <View style={{ gap }}>
      <Row>
        {step ? <StepLabel step={step} /> : titleText}
        <Touchable
          style={{ flexShrink: 1, minHeight: 44, justifyContent: 'center' }}
          onPress={() => popup.open(<NeedsAnalysisModal country={country} onClose={popup.close} />)}
        >
          <AppText
            fontSize={12}
            mediumWeight
            color={colors.darkPink}
            textAlign="right"
            textDecorationLine="underline"
          >
            {strings(`${texts}:coverage:p:how_much_need_text`)}
          </AppText>
        </Touchable>
      </Row>
      {step ? titleText : null}
      <Row>
        <Chevron pointsLeft />
        <ScrollView
          horizontal
          role="radiogroup"
          aria-label={title}
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={{ gap }}
        >
          {items.map((item, place) => (
            <Chip
              key={place}
              label={convertToCurrency(insuredAmount(item) ?? 0, { maximumFractionDigits: 0 })}
              isSelected={insuredAmount(item) === insuredAmount(selected)}
              onPress={() => onSelect(item)}
            />
          ))}
        </ScrollView>
        <Chevron />
      </Row>
    </View>
  );
};

/** Explains term lengths. For `usePopup`. */
export const TermLengthInfoModal = ({ country, onClose }: TermPopupProps) => {
  const { strings } = useTexts();
  const texts = termTexts[country];
  return (
    <InfoPopup
      title={strings(`${texts}:term_length_modal:p:title`)}
      body={strings(`${texts}:term_length_modal:p:text`)}
      onClose={onClose}
    />
  );
};

/** The heading above the terms, with the icon that explains them. With `onlyPlan` it names the one Canadian term. */
export const TermHeading = ({ country, onlyPlan }: { country: Country; onlyPlan?: string }) => {
  const { strings } = useTexts();
  const popup = usePopup();
  const texts = termTexts[country];
  return (
    <Row>
      <AppText {...heading} role="heading" mediumWeight>
        {strings(
          onlyPlan
            ? 'ca:termlife_insurance:coverage:p:term_length_text'
            : `${texts}:coverage:p:choose_term_length_text`,
        )}
        {onlyPlan && (
          <AppText {...heading}>{` ${yearsOf(onlyPlan)} ${strings('p:years')}`}</AppText>
        )}
      </AppText>
      <InfoButton
        onPress={() => popup.open(<TermLengthInfoModal country={country} onClose={popup.close} />)}
      />
    </Row>
  );
};

type TermChipsProps = {
  plans: readonly string[];
  selected: string;
  onSelect: (plan: string) => void;
};

/** One chip for each plan code, sharing the row. */
export const TermChips = ({ plans, selected, onSelect }: TermChipsProps) => {
  const { strings } = useTexts();
  return (
    <Row role="radiogroup" style={{ gap: gap / 2 }}>
      {plans.map((plan) => (
        <Chip
          key={plan}
          label={`${yearsOf(plan)} ${strings('yrs')}.`}
          isSelected={plan === selected}
          onPress={() => onSelect(plan)}
        />
      ))}
    </Row>
  );
};
