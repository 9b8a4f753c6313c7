import { useState } from 'react';
import { View } from 'react-native';
import { TravellerName } from './TravellerName';
import { useMedicalTraveller } from './useMedicalTraveller';
import { Html } from '@/presentation/components/basics/Html';
import { ScreenTitle } from '@/presentation/components/basics/ScreenTitle';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { AnswerButtons } from '@/presentation/components/flowPages/AnswerButtons';
import { ScreenLayout } from '@/presentation/components/layouts/ScreenLayout';
import { useBackAction } from '@/presentation/hooks/useBackAction';
import { moderateScale } from '@/presentation/theme';
import { LegacyColors } from '@/presentation/theme/legacyColors';
import { loadMedicalQuestions } from '@/services/travellers/tripQuestions';
import { useTexts } from '@/state/translation';

/** Introduces the medical questionnaire, once for each traveller without saved answers. */
export const ModalOveragePrompt = () => {
  const { strings } = useTexts();
  const { traveller: current, startQuestions, cancel } = useMedicalTraveller();
  const [traveller] = useState(current);
  const leave = useBackAction(cancel);
  const getStarted = async () => {
    // If this fails, the questions that were loaded with the travellers serve.
    await loadMedicalQuestions();
    startQuestions('replace');
  };
  return (
    <ScreenLayout
      hasLogo
      contentScrolls
      onPressBackButton={leave}
      onPressCloseButton={leave}
      footer={
        <View style={{ paddingVertical: moderateScale(15) }}>
          <AnswerButtons
            plainButtons
            answers={[{ label: strings('button:get_started'), onPress: getStarted }]}
          />
        </View>
      }
    >
      <TravellerName traveller={traveller} />
      <Spacer height={20} />
      <ScreenTitle>{strings('traveller_mhq:p:over59_subtitle')}</ScreenTitle>
      <Spacer height={20} />
      <Html
        text={strings('traveller_mhq:p:over59_text_1')}
        fontSize={14}
        lineHeight={22}
        color={LegacyColors.greyMedium}
      />
    </ScreenLayout>
  );
};
