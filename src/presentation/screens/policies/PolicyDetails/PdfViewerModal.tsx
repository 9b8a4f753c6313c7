import { useEffect, type ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Icon } from '@/presentation/components/basics/Icon';
import { spring, useAnimatedValue } from '@/presentation/components/basics/motion';
import { CircleButton } from '@/presentation/components/buttons/CircleButton';
import { colors } from '@/presentation/theme';
import { links } from '@/platform/links';
import { pdf } from '@/platform/pdf';
import { showUnreachable } from '@/services/http/httpClient';
import { useTexts } from '@/state/translation';

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  buttons: { position: 'absolute', right: 15, flexDirection: 'row', gap: 10 },
});

const SpringIn = ({ delay, children }: { delay: number; children: ReactNode }) => {
  const scale = useAnimatedValue(0);
  useEffect(() => {
    spring(scale, 1, { toValue: 1, velocity: 6, delay }).start();
  }, [scale, delay]);
  return <Animated.View style={{ transform: [{ scale }] }}>{children}</Animated.View>;
};

/** A policy's document over the whole screen. Download hands it to the phone's browser. */
export const PdfViewerModal = ({ pdfUrl, onClose }: { pdfUrl: string; onClose: () => void }) => {
  const { strings } = useTexts();
  const { top, bottom } = useSafeAreaInsets();
  const title = strings('policy:p:policy');
  return (
    <View
      role="dialog"
      aria-modal
      aria-label={title}
      style={[styles.page, { paddingTop: top, paddingBottom: bottom }]}
    >
      <pdf.Viewer source={{ uri: pdfUrl, cache: true }} title={title} onError={showUnreachable} />
      <View style={[styles.buttons, { top: Math.max(45, top) }]}>
        <SpringIn delay={200}>
          <CircleButton
            label={strings('policy:button:download')}
            onClick={() => void links.openPage(pdfUrl)}
          >
            <Icon name="download" width={20} height={20} resizeMode="contain" />
          </CircleButton>
        </SpringIn>
        <SpringIn delay={400}>
          <CircleButton label={strings('button:close')} onClick={onClose}>
            <Icon name="close" width={16} height={16} resizeMode="contain" />
          </CircleButton>
        </SpringIn>
      </View>
    </View>
  );
};
