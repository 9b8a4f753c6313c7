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
import { updateInsuredHealth } from '@/state/rules/lifePurchase';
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
  /** Runs inside `useSubmit`, once the shown height and weight are stored for the insured person. */
  onContinue: () => Promise<void>;
};

/** Asks for the insured person's height and weight, each in a picker. */
export const HeightAndWeightPage = ({ steps, onBack, onContinue }: HeightAndWeightPageProps) => {
  const { strings } = useTexts();
  const dispatch = useAppDispatch();
  const caption = useAppSelector((state) => insuredName({ state }));
  const update = useAppSelector(updateInsuredHealth);
  const [chosen, setChosen] = useState<Partial<Record<BodyMeasure, number>>>({});
  const [picking, setPicking] = useState<BodyMeasure>();
  const closePicker = () => setPicking(undefined);
  const goBack = useBackAction(picking ? closePicker : onBack);
  const onClose = useLeaveFlow();

  const labelOf = {
    height: (inches: number) =>
      `${Math.floor(inches / 12)} ${strings('p:ft')}  ${inches % 12} ${strings('p:in')}`,
    weight: (pounds: number) => `${pounds} ${strings('p:lbs')}`,
  };
  const choose = (measure: BodyMeasure, value: number) =>
    setChosen({ ...chosen, [measure]: value });
  const openPicker = (measure: BodyMeasure) => {
    choose(measure, bodyMeasures[measure].initial);
    setPicking(measure);
  };

  const { height = 0, weight = 0 } = chosen;
  const submit = useSubmit(() => {
    dispatch(update.height(height));
    dispatch(update.weight(weight));
    return onContinue();
  });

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
        fixedButtonDisabled={!height || !weight || picking !== undefined}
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
                {chosen[measure] && labelOf[measure](chosen[measure])}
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
          value={chosen[picking] ?? bodyMeasures[picking].initial}
          onChange={(value) => choose(picking, value)}
          onConfirm={closePicker}
        />
      )}
    </View>
  );
};
