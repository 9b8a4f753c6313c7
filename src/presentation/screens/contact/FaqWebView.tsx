import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/presentation/components/basics/AppText';
import { BackArrow } from '@/presentation/components/buttons/BackArrow';
import { IconButton } from '@/presentation/components/buttons/IconButton';
import { BUTTON_BACK_SIZE, BUTTON_CLOSE_SIZE } from '@/presentation/components/layouts/Navigation';
import { SafeAreaWrapper } from '@/presentation/components/layouts/SafeAreaWrapper';
import { LoadingIndicator } from '@/presentation/components/overlays/LoadingIndicator';
import { colors, moderateScale } from '@/presentation/theme';
import { settings } from '@/config/settings';
import { cleanUpScript, helpCentreStartPage } from '@/domain/policies/helpCentre';
import { webView } from '@/platform/webView';
import type { WebPageHandle } from '@/platform/webView/types';
import { useAppSelector } from '@/state/hooks';
import { getCurrentLocaleAbbr, useTexts } from '@/state/translation';

const hosts = { CA: settings.helpCentreCa, US: settings.helpCentreUs };

/** Gives the clean-up script time to run before the page shows. */
const coverDelay = 500;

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

/** Covers the page while it loads, and nothing else: the header must go on working. */
const usePageCover = () => {
  const [isLoading, setLoading] = useState(true);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  return {
    cover: isLoading && <LoadingIndicator />,
    onLoadStart: () => {
      clearTimeout(timer.current);
      setLoading(true);
    },
    onLoadEnd: () => {
      clearTimeout(timer.current);
      timer.current = setTimeout(() => setLoading(false), coverDelay);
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
  const [currentPage, setCurrentPage] = useState<string>();
  const page = useRef<WebPageHandle>(null);
  const { cover, ...loading } = usePageCover();

  return (
    <SafeAreaWrapper enableSafeAreaViewBottom>
      <View style={styles.header}>
        {currentPage === startPage ? (
          <AppText role="heading" fontSize={24} mediumWeight color={colors.blackLight}>
            {strings('faq:short_title')}
          </AppText>
        ) : (
          <BackArrow
            {...BUTTON_BACK_SIZE}
            color={colors.waterloo}
            // Before the first page has come there is none to go back to.
            onPress={() => (currentPage === undefined ? onCloseButton() : page.current?.goBack())}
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
      <View style={{ flex: 1 }}>
        <webView.Page
          {...loading}
          ref={page}
          address={startPage}
          script={cleanUpScript(startPage, strings('faq:short_title'))}
          onNavigate={setCurrentPage}
        />
        {cover}
      </View>
    </SafeAreaWrapper>
  );
};
