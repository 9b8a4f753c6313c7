import { useState } from 'react';
import { View } from 'react-native';
import styled from 'styled-components/native';
import { bodyMeasures, type BodyMeasure } from '@/domain/fitness';
import { AppText } from '@/presentation/components/basics/AppText';
import { Icon } from '@/presentation/components/basics/Icon';
import { ScreenTitle } from '@/presentation/components/basics/ScreenTitle';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { Touchable } from '@/presentation/components/buttons/Touchable';
import { questionFrame } from '@/presentation/components/flowPages/questionFrame';
import { ValuePicker } from '@/presentation/components/inputs/ValuePicker';
import { ClassicScreenLayout } from '@/presentation/components/layouts/classic/ClassicScreenLayout';
import { useBackAction } from '@/presentation/hooks/useBackAction';
import { useLeaveFlow } from '@/presentation/hooks/useLeaveFlow';
import { useSubmit } from '@/presentation/hooks/useSubmit';
import { insuredName } from '@/presentation/screens/life/shared/insuredName';
import { colors, moderateScale } from '@/presentation/theme';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { selectInsuredHealth, updateInsuredHealth } from '@/state/rules/lifePurchase';
import { useTexts } from '@/state/translation';

const Row = styled(Touchable)`
  flex-direction: row;
  align-items: center;
  gap: ${moderateScale(12)}px;
  min-height: ${moderateScale(64)}px;
`;

const Field = styled.View<{ $isOpen: boolean }>`
  min-width: ${moderateScale(100)}px;
  min-height: ${moderateScale(40)}px;
  justify-content: center;
  border-bottom-width: 1px;
  border-bottom-color: ${({ $isOpen }) => ($isOpen ? colors.pink : colors.greyXXXlight)};
`;

type HeightAndWeightPageProps = {
  /** The number of progress dots. This page is the last. */
  steps: number;
  /** In place of going back one page. */
  onBack?: () => void;
  /** Runs inside `useSubmit`. */
  onContinue: () => Promise<void>;
};

/** Asks for the insured person's height and weight, each in a picker, and stores every change. */
export const HeightAndWeightPage = ({ steps, onBack, onContinue }: HeightAndWeightPageProps) => {
  const { strings } = useTexts();
  const dispatch = useAppDispatch();
  const caption = useAppSelector((state) => insuredName({ state, strings }));
  const update = useAppSelector(updateInsuredHealth);
  const chosen = useAppSelector((state) => selectInsuredHealth(state).healthInfo);
  const [picking, setPicking] = useState<BodyMeasure>();
  const closePicker = () => setPicking(undefined);
  const goBack = useBackAction(picking ? closePicker : onBack);
  const onClose = useLeaveFlow();

  const labelOf = {
    height: (inches: number) =>
      `${Math.floor(inches / 12)} ${strings('p:ft')}  ${inches % 12} ${strings('p:in')}`,
    weight: (pounds: number) => `${pounds} ${strings('p:lbs')}`,
  };
  const openPicker = (measure: BodyMeasure) => {
    if (!chosen[measure]) dispatch(update[measure](bodyMeasures[measure].initial));
    setPicking(measure);
  };
  const submit = useSubmit(onContinue);

  return (
    <View style={{ flex: 1 }}>
      <ClassicScreenLayout
        {...questionFrame({
          onBack: goBack,
          onClose,
          caption,
          progress: { step: steps, of: steps },
        })}
        isWhiteBackground
        background={colors.white}
        noHeaderShadow
        contentScrolls
        fixedButtonText={strings('button:continue')}
        fixedButtonDisabled={!chosen.height || !chosen.weight || picking !== undefined}
        fixedButtonAction={submit}
      >
        <ScreenTitle>{strings('life:questionnaires:p:fitness_title')}</ScreenTitle>
        <Spacer height={20} />
        {(['height', 'weight'] as const).map((measure) => (
          <Row
            key={measure}
            aria-expanded={picking === measure}
            onPress={() => openPicker(measure)}
          >
            <Icon name={measure} width={22} height={22} resizeMode="contain" />
            <AppText fontSize={16} style={{ flex: 1 }}>
              {strings(`p:${measure}`)}
            </AppText>
            <Field $isOpen={picking === measure}>
              <AppText fontSize={18} mediumWeight textAlign="center">
                {chosen[measure] > 0 && labelOf[measure](chosen[measure])}
              </AppText>
            </Field>
          </Row>
        ))}
      </ClassicScreenLayout>
      {picking && (
        <ValuePicker
          key={picking}
          label={strings(`p:${picking}`)}
          values={bodyMeasures[picking].values}
          labelOf={labelOf[picking]}
          value={chosen[picking]}
          onChange={(value) => dispatch(update[picking](value))}
          onConfirm={closePicker}
        />
      )}
    </View>
  );
};
