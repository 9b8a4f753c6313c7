import type { ReactNode } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Card, CloseButton, Dim, Footer, Heading, IconBand, Paper, TopContent } from './styles';
import { AppButton } from '@/presentation/components/buttons/AppButton';
import { AppText } from '@/presentation/components/basics/AppText';
import { AnswerButtons } from '@/presentation/components/flowPages/AnswerButtons';
import { Window } from '@/presentation/components/overlays/FullScreenModal/Window';
import { Icon } from '@/presentation/components/basics/Icon';
import { useEntrySpring } from '@/presentation/components/basics/motion';
import { shadow } from '@/presentation/components/basics/shadow';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { colors, moderateScale, spaces } from '@/presentation/theme';
import { isLatestIphoneModel } from '@/presentation/theme/device';
import type { IconName } from '@/presentation/assets/icons';

type LegalDocumentModalProps = {
  title?: string;
  /** Stays above the scrolling text. */
  topContent?: ReactNode;
  bottomContent: ReactNode;
  termIcon?: IconName;
  buttonText: string;
  /** Makes the button accept the text; without it the button closes, like the close icon. */
  buttonAction?: () => void;
  onClose: () => void;
};

const besides = moderateScale(spaces.margin);
const above = isLatestIphoneModel ? moderateScale(2 * spaces.margin) : besides;

/** A long text to read and close again. Whoever shows it hides it in `onClose`. */
export const LegalDocumentModal = ({
  title,
  topContent,
  bottomContent,
  termIcon = 'shadowdoc',
  buttonText,
  buttonAction,
  onClose,
}: LegalDocumentModalProps) => {
  const insets = useSafeAreaInsets();
  const scale = useEntrySpring();
  return (
    <Window visible onRequestClose={onClose}>
      <Dim
        style={{
          paddingHorizontal: besides,
          paddingTop: Math.max(above, insets.top),
          paddingBottom: Math.max(above, insets.bottom),
        }}
      >
        <Card style={[{ transform: [{ scale }] }, shadow(4, 0.1, 6)]}>
          <CloseButton
            name="whiteclose"
            label="button:close"
            color={colors.grey}
            width={16}
            height={16}
            onPress={onClose}
          />
          <IconBand>
            <Icon name={termIcon} width={40} height={40} />
          </IconBand>
          <Spacer height={15} />
          {title ? (
            <Heading>
              <AppText role="heading" fontSize={18} mediumWeight textAlign="center">
                {title}
              </AppText>
            </Heading>
          ) : null}
          <Spacer height={15} />
          {topContent ? (
            <>
              <TopContent>{topContent}</TopContent>
              <Spacer height={26} />
            </>
          ) : null}
          <Paper tabIndex={0}>{bottomContent}</Paper>
          <Footer>
            {buttonAction ? (
              <AnswerButtons
                plainButtons
                answers={[{ label: buttonText, onPress: buttonAction }]}
              />
            ) : (
              <AppButton text={buttonText} onClick={onClose} />
            )}
          </Footer>
        </Card>
      </Dim>
    </Window>
  );
};
