import { ReadFirst } from '@/presentation/components/flowPages/ReadFirst';
import { useSelectedGroup } from '@/presentation/screens/flow/useConfiguredScreen';
import { useAnyNavigation } from '@/presentation/screens/flow/useFlowNavigator';
import { AppText } from '@/presentation/components/basics/AppText';
import { NoThanksLink } from '@/presentation/components/buttons/NoThanksLink';
import { ScreenLayout } from '@/presentation/components/layouts/ScreenLayout';
import { ScreenTitle } from '@/presentation/components/basics/ScreenTitle';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { colors } from '@/presentation/theme';
import { useCloseFlow } from '@/presentation/hooks/useCloseFlow';
import { useTexts } from '@/state/translation';

/** The insurer's answers rule this product out. The only ways on are out and to an agent. */
export const BindingStopScreen = () => {
  const { strings, i18n } = useTexts();
  const navigation = useAnyNavigation();
  const { title, description } = useSelectedGroup()?.screen?.binding_stop ?? {};
  const closeModalHandler = useCloseFlow();
  const contact = () => {
    closeModalHandler();
    navigation.navigate('tab-contact');
  };
  return (
    <ReadFirst>
      <ScreenLayout
        hasLogo
        contentScrolls
        hasContentAnimated
        onPressCloseButton={closeModalHandler}
        fixedButtonText={strings('button:got_it')}
        fixedButtonAction={closeModalHandler}
      >
        <Spacer height={10} />
        {title && (
          <>
            <ScreenTitle>{i18n(title)}</ScreenTitle>
            <Spacer height={10} />
          </>
        )}
        {description && (
          <AppText fontSize={14} lineHeight={22} color={colors.greyMidDarkMedium}>
            {i18n(description)}
          </AppText>
        )}
        <Spacer height={40} />
        <ScreenTitle>{strings('life:bind_stop:p:title_3')}</ScreenTitle>
        <Spacer height={10} />
        <AppText fontSize={14} lineHeight={22} color={colors.greyMidDarkMedium}>
          {strings('life:bind_stop:p:text_3')}
        </AppText>
        <Spacer height={6} />
        <NoThanksLink
          text={strings('button:contact_now')}
          onClick={contact}
          style={{ alignSelf: 'flex-end', minHeight: 44, paddingHorizontal: 15 }}
        />
        <Spacer height={6} />
      </ScreenLayout>
    </ReadFirst>
  );
};
