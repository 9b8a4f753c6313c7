import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import { View } from 'react-native';
import { questionIn } from './questionParts';
import { pdf } from '@/platform/pdf';
import { AppText } from '@/presentation/components/basics/AppText';
import { ScreenTitle } from '@/presentation/components/basics/ScreenTitle';
import { AnimatedButton } from '@/presentation/components/buttons/AnimatedButton';
import { InfoButton } from '@/presentation/components/buttons/IconButton';
import { CheckButton } from '@/presentation/components/choices/CheckButton';
import { Row } from '@/presentation/components/flowPages/CoveragePage';
import { MissingQuestion } from '@/presentation/components/flowPages/MissingQuestion';
import { questionFrame } from '@/presentation/components/flowPages/questionFrame';
import { ClassicScreenLayout } from '@/presentation/components/layouts/classic/ClassicScreenLayout';
import { InfoPopup } from '@/presentation/components/overlays/InfoPopup';
import { useBackAction } from '@/presentation/hooks/useBackAction';
import { useFlowNavigation } from '@/presentation/hooks/useFlowNavigation';
import { useOnDisplay } from '@/presentation/hooks/useOnDisplay';
import { usePopup } from '@/presentation/hooks/usePopup';
import { useSubmit } from '@/presentation/hooks/useSubmit';
import type { LifeUSDestinations, LifeUSRoutes } from '@/presentation/navigation/lifeUSRoutes';
import { colors, moderateScale } from '@/presentation/theme';
import { loadApplicationUrl, passesRecordsCheck, signApplication } from '@/services/life/usQuotes';
import { showUnreachable } from '@/services/http/httpClient';
import { useAppSelector } from '@/state/hooks';
import { selectInsuredPerson } from '@/state/rules/lifePurchase';
import { useTexts } from '@/state/translation';

const selectQuestion = questionIn('signature1', 'OCCIDENTAL-SIGNATURE-1-Q1');

/** Shows the term-life application and takes the customer's electronic signature. Going back with the box ticked signs too. */
export const ConfirmApplication = ({
  route,
}: Pick<NativeStackScreenProps<LifeUSDestinations, 'ConfirmApplication'>, 'route'>) => {
  const { strings } = useTexts();
  const popup = usePopup();
  const flow = useFlowNavigation<LifeUSRoutes>();
  const question = useAppSelector(selectQuestion);
  const person = useAppSelector(selectInsuredPerson);
  const [isTicked, setTicked] = useState(false);
  const [uri, setUri] = useState<string>();

  useOnDisplay(
    useSubmit(async () => {
      if (await passesRecordsCheck(flow)) setUri(await loadApplicationUrl());
    }),
  );
  const leave = () => {
    flow.goBack();
    route.params?.handleConfirmApplicationActive?.(isTicked);
  };
  const sign = useSubmit(async () => {
    if ((await passesRecordsCheck(flow)) && (await signApplication())) leave();
  });
  const goBack = useBackAction(isTicked ? sign : leave);
  const explain = () =>
    popup.open(
      <InfoPopup title={strings('life:confirmation_agreement_title')} onClose={popup.close}>
        <AppText fontSize={10} lineHeight={13} color={colors.greyMidDarkLight}>
          {strings('life:modal_confirmation_agreement_details')}
        </AppText>
      </InfoPopup>,
    );

  const title = strings(question?.headerContent ?? {});
  const statement = strings(question?.answers[0]?.text ?? {})
    .replace('{{person.first_name}}', () => person?.firstName ?? '')
    .replace('{{person.last_name}}', () => person?.lastName ?? '');
  return (
    <ClassicScreenLayout
      {...questionFrame({ onBack: goBack, hasLogo: true })}
      isWhiteBackground
      background={colors.white}
      noHeaderShadow
    >
      <View style={{ flex: 1, gap: moderateScale(10) }}>
        <ScreenTitle>{title}</ScreenTitle>
        <Row>
          <AppText
            fontSize={12}
            lineHeight={13}
            mediumWeight
            color={colors.blackXDark}
            style={{ flexShrink: 1 }}
          >
            {strings(question?.content ?? {})}
          </AppText>
          <InfoButton onPress={explain} />
        </Row>
        <View style={{ flex: 1, borderRadius: moderateScale(6), overflow: 'hidden' }}>
          {/* Not cached: the application holds identity numbers and health answers. */}
          {uri ? (
            <pdf.Viewer source={{ uri, cache: false }} title={title} onError={showUnreachable} />
          ) : null}
        </View>
        {statement ? (
          <CheckButton
            isSquare
            isNoBorder
            vibration
            isSelectedHighlight={false}
            iconSize={{ width: 22, height: 22 }}
            isChecked={isTicked}
            onClickCheck={() => setTicked(true)}
            onClickUncheck={() => setTicked(false)}
          >
            <AppText fontSize={12} lineHeight={16} mediumWeight color={colors.greyMidDarkLight}>
              {statement}
            </AppText>
          </CheckButton>
        ) : (
          <MissingQuestion />
        )}
        <AnimatedButton
          vibration
          text={strings('button:confirm')}
          disabled={!isTicked}
          onClick={sign}
        />
      </View>
    </ClassicScreenLayout>
  );
};
