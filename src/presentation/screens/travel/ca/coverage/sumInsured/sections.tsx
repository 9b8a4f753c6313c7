import { useEffect, useState, type ReactNode } from 'react';
import styled from 'styled-components/native';
import { INCLUDED_INTERRUPTION, type SumInsuredCover } from './covers';
import { StepLabel } from '@/presentation/screens/travel/ca/coverage/headings';
import {
  CancelForAnyReasonModal,
  TripCanIntNotesModal,
} from '@/presentation/screens/travel/ca/coverage/popups';
import { isSoldToAll } from '@/domain/travel/addOns';
import { canPayForAnyReason } from '@/domain/travel/coverageSteps';
import { AppText } from '@/presentation/components/basics/AppText';
import { Icon } from '@/presentation/components/basics/Icon';
import { Touchable } from '@/presentation/components/buttons/Touchable';
import { ToggleSwitch } from '@/presentation/components/choices/ToggleSwitch';
import {
  LeadText,
  Note,
  Row,
  Section,
  SectionTitle,
} from '@/presentation/components/flowPages/CoveragePage';
import { ValuePicker } from '@/presentation/components/inputs/ValuePicker';
import { useNow } from '@/presentation/hooks/useNow';
import { usePopup } from '@/presentation/hooks/usePopup';
import { colors, moderateScale } from '@/presentation/theme';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { useMoney } from '@/state/rules/money';
import { updateCFARActive } from '@/state/slices/newPolicy';
import { useTexts } from '@/state/translation';

const AmountBox = styled(Touchable)`
  flex-direction: row;
  align-items: center;
  gap: ${moderateScale(10)}px;
  min-height: 44px;
  padding: 0 ${moderateScale(12)}px;
  border: 1px solid ${colors.greyLight};
  border-radius: ${moderateScale(6)}px;
`;

const useWholeDollars = () => {
  const { convertToCurrency } = useMoney();
  return (amount: number) => convertToCurrency(amount, { maximumFractionDigits: 0 });
};

/** The picker of a sum insured. Turning it only changes `shownAmount`; Confirm hands the amount to `onConfirm`. */
export const useAmountPicker = (
  cover: Pick<SumInsuredCover, 'amountLabel'> & { amounts: readonly number[] },
  amount: number,
  onConfirm: (amount: number) => void,
  { showsDigitsOnly = false } = {},
) => {
  const { strings } = useTexts();
  const wholeDollars = useWholeDollars();
  const [picked, pick] = useState<number>();
  return {
    shownAmount: picked ?? amount,
    openPicker: () => pick(picked ?? amount),
    /** Nothing while it is closed. */
    picker:
      picked === undefined ? undefined : (
        <ValuePicker
          label={strings(cover.amountLabel)}
          mode="dropdown"
          values={cover.amounts}
          labelOf={showsDigitsOnly ? String : wholeDollars}
          value={picked}
          onChange={pick}
          onConfirm={() => {
            pick(undefined);
            onConfirm(picked);
          }}
        />
      ),
  };
};

type CoverLeadProps = { cover: SumInsuredCover; fontSize?: number; lineHeight?: number };

export const CoverLead = ({ cover, ...size }: CoverLeadProps) => {
  const popup = usePopup();
  return (
    <LeadText
      {...size}
      text={cover.text}
      onLearnMore={() => popup.open(<TripCanIntNotesModal onClose={popup.close} />)}
    />
  );
};

type AmountRowProps = {
  cover: SumInsuredCover;
  amount: number;
  onPress: () => void;
  /** Stands before the label. */
  badge?: ReactNode;
};

/** A label and the box that shows the sum insured and opens its picker. */
export const AmountRow = ({ cover, amount, onPress, badge }: AmountRowProps) => {
  const { strings } = useTexts();
  const wholeDollars = useWholeDollars();
  const label = strings(cover.amountLabel);
  return (
    <Row>
      {badge}
      <SectionTitle text={label} />
      <AmountBox aria-label={`${label} ${wholeDollars(amount)}`} onPress={onPress}>
        <AppText fontSize={16} mediumWeight>
          {wholeDollars(amount)}
        </AppText>
        <Icon name="arrowdownpink" width={14} height={8} />
      </AmountBox>
    </Row>
  );
};

/** Whether cancel for any reason is sold for this trip, with this amount. */
export const useAnyReason = ({ kind }: Pick<SumInsuredCover, 'kind'>, amount: number) => {
  const dispatch = useAppDispatch();
  const { flowType, travel } = useAppSelector((state) => state.newPolicy);
  const { cfarActive, travellers, departureStartDate } = travel;
  const canPay = canPayForAnyReason({ flowType, departureStartDate }, useNow());
  // It may have been chosen for a later departure, or some days ago.
  useEffect(() => {
    if (!canPay) dispatch(updateCFARActive(false));
  }, [canPay, dispatch]);
  return canPay && (cfarActive || isSoldToAll(travellers, { kind, amount }, true));
};

type CancellationStepsProps = Omit<AmountRowProps, 'badge'> & {
  /** See `useAnyReason`. */
  hasAnyReason: boolean;
  /** Called after cancel for any reason was switched, since that changes every price. */
  onSwitch: () => void;
};

/** The two choices of trip cancellation: the sum insured, and cancel for any reason where it is sold with that. */
export const CancellationSteps = ({
  hasAnyReason,
  onSwitch,
  ...amountRow
}: CancellationStepsProps) => {
  const { strings } = useTexts();
  const wholeDollars = useWholeDollars();
  const popup = usePopup();
  const dispatch = useAppDispatch();
  const cfarActive = useAppSelector((state) => state.newPolicy.travel.cfarActive);
  const included = strings('ca:travel_trip_can_int:p:int_coverage_text');
  const cfarLabel = strings('ca:travel_trip_can_int:p:enable_cfar');
  return (
    <>
      <Section heading={<StepLabel number={1} />}>
        <AmountRow {...amountRow} />
        <Note text={`${included} <bold>${wholeDollars(INCLUDED_INTERRUPTION)}</bold>)`} />
      </Section>
      {hasAnyReason && (
        <Section heading={<StepLabel number={2} />}>
          <Row>
            <SectionTitle text={cfarLabel} />
            <ToggleSwitch
              aria-label={cfarLabel}
              size="medium"
              withLabel
              isOn={cfarActive}
              onColor={colors.classicRose}
              offColor={colors.white}
              icon={<Icon name={cfarActive ? 'checkround' : 'round'} width={22} height={22} />}
              onToggle={(isOn) => {
                dispatch(updateCFARActive(isOn));
                onSwitch();
              }}
            />
          </Row>
          <LeadText
            text="ca:travel_trip_can_int:p:enable_cfar_note"
            fontSize={12}
            lineHeight={18}
            color={colors.greyDark}
            onLearnMore={() => popup.open(<CancelForAnyReasonModal onClose={popup.close} />)}
          />
        </Section>
      )}
    </>
  );
};
