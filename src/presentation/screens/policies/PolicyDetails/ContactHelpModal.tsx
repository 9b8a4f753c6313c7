import { StyleSheet, View } from 'react-native';
import type { TranslationKey } from '@/config/texts';
import { AppText } from '@/presentation/components/basics/AppText';
import { Image } from '@/presentation/components/basics/Image';
import { ScreenTitle } from '@/presentation/components/basics/ScreenTitle';
import { AppButton } from '@/presentation/components/buttons/AppButton';
import { Centre } from '@/presentation/components/overlays/PopupCard/Centre';
import { Panel, panelMargin } from '@/presentation/screens/policies/Panel';
import { moderateScale } from '@/presentation/theme';
import { useTexts } from '@/state/translation';

const styles = StyleSheet.create({
  content: { gap: moderateScale(16), padding: panelMargin, paddingTop: moderateScale(40) },
});

/** Sends the customer to an agent, for changes that the app can't make. */
export const ContactHelpModal = ({
  text = 'ca:my_policies:life:modal:help_text',
  onAction,
  onClose,
}: {
  text?: TranslationKey;
  onAction: () => void;
  onClose: () => void;
}) => {
  const { strings } = useTexts();
  const title = strings('ca:my_policies:life:modal:help_title');
  return (
    <Centre>
      <Panel name={title} onClose={onClose}>
        <View style={styles.content}>
          <Image
            name="contactimmediate"
            width={120}
            height={110}
            resizeMode="contain"
            style={{ alignSelf: 'center' }}
          />
          <ScreenTitle style={{ textAlign: 'center' }}>{title}</ScreenTitle>
          <AppText fontSize={14} lineHeight={20} textAlign="center">
            {strings(text)}
          </AppText>
          <AppButton text={strings('button:contact_now')} onClick={onAction} />
        </View>
      </Panel>
    </Centre>
  );
};
