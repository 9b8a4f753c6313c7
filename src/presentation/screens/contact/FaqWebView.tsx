import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/presentation/components/basics/AppText';
import { IconButton } from '@/presentation/components/buttons/IconButton';
import { BUTTON_BACK_SIZE, BUTTON_CLOSE_SIZE } from '@/presentation/components/layouts/Navigation';
import { SafeAreaWrapper } from '@/presentation/components/layouts/SafeAreaWrapper';
import { colors, moderateScale } from '@/presentation/theme';
import { settings } from '@/config/settings';
import { cleanUpScript, helpCentreStartPage } from '@/domain/policies/helpCentre';
import { webView } from '@/platform/webView';
import type { WebPageHandle } from '@/platform/webView/types';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { updateIsLoading } from '@/state/slices/ui';
import { getCurrentLocaleAbbr, useTexts } from '@/state/translation';

const hosts = { CA: settings.helpCentreCa, US: settings.helpCentreUs };

/** Gives the clean-up script time to run before the page shows. */
const overlayDelay = 500;

const styles = StyleSheet.create({
  header: {
    minHeight: moderateScale(60),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: moderateScale(20),
    marginBottom: moderateScale(10),
  },
});

/** Keeps the loading overlay on while a page loads, and never longer than the view exists. */
const usePageOverlay = () => {
  const dispatch = useAppDispatch();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(
    () => () => {
      clearTimeout(timer.current);
      dispatch(updateIsLoading(false));
    },
    [dispatch],
  );
  return {
    onLoadStart: () => {
      clearTimeout(timer.current);
      dispatch(updateIsLoading(true));
    },
    onLoadEnd: () => {
      clearTimeout(timer.current);
      timer.current = setTimeout(() => dispatch(updateIsLoading(false)), overlayDelay);
    },
  };
};

/** The agency's online help centre, without the site's own header and footer. */
export const FaqWebView = ({ onCloseButton }: { onCloseButton: () => void }) => {
  const { strings } = useTexts();
  const startPage = useAppSelector(({ settings: { countryResidence }, internationalization }) =>
    helpCentreStartPage(
      hosts,
      countryResidence,
      getCurrentLocaleAbbr(internationalization.languages.activeLanguage),
    ),
  );
  const [currentPage, setCurrentPage] = useState('');
  const page = useRef<WebPageHandle>(null);
  const overlay = usePageOverlay();

  return (
    <SafeAreaWrapper enableSafeAreaViewBottom>
      <View style={styles.header}>
        {currentPage === startPage ? (
          <AppText role="heading" fontSize={24} mediumWeight color={colors.blackLight}>
            {strings('faq:short_title')}
          </AppText>
        ) : (
          <IconButton
            {...BUTTON_BACK_SIZE}
            name="arrowleft"
            label="button:go_back"
            color={colors.waterloo}
            onPress={() => page.current?.goBack()}
          />
        )}
        <IconButton
          {...BUTTON_CLOSE_SIZE}
          name="close"
          label="button:close"
          color={colors.waterloo}
          onPress={onCloseButton}
        />
      </View>
      <webView.Page
        {...overlay}
        ref={page}
        address={startPage}
        script={cleanUpScript(startPage, strings('faq:short_title'))}
        onNavigate={setCurrentPage}
      />
    </SafeAreaWrapper>
  );
};
