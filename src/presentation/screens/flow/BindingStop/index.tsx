import { ReadFirst } from '../ReadFirst';
import { useSelectedGroup } from '../useConfiguredScreen';
import { useAnyNavigation } from '../useFlowNavigator';
import { AppText } from '../../../components/AppText';
import { NoThanksLink } from '../../../components/NoThanksLink';
import { ScreenLayout } from '../../../components/ScreenLayout';
import { ScreenTitle } from '../../../components/ScreenTitle';
import { Spacer } from '../../../components/Spacer';
import { colors } from '../../../theme';
import type { FlowScreenProps } from '../../../navigation/routes';
import { useTexts } from '@/state/translation';

/** The insurer's answers rule this product out. The only ways on are out and to an agent. */
export const BindingStopScreen = ({ route }: FlowScreenProps<'binding_stop'>) => {
  const { strings, i18n } = useTexts();
  const navigation = useAnyNavigation();
  const { title, description } = useSelectedGroup()?.screen?.binding_stop ?? {};
  const { closeModalHandler } = route.params;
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
