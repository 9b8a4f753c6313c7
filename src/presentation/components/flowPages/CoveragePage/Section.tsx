import type { ReactNode } from 'react';
import { Inset, Row, Separator } from './styles';
import type { TranslationKey } from '@/config/texts';
import type { TextParams } from '@/domain/texts';
import { Html } from '@/presentation/components/basics/Html';
import { InfoButton } from '@/presentation/components/buttons/IconButton';
import { colors } from '@/presentation/theme';
import { useTexts } from '@/state/translation';

export type SectionProps = {
  title?: TranslationKey;
  titleParams?: TextParams;
  /** Puts an info icon beside the title. */
  onInfo?: () => void;
  /** Stands in place of a plain title, usually around a `SectionTitle`. */
  heading?: ReactNode;
  children?: ReactNode;
};

/** Takes a translated text, which may hold markup. */
export const SectionTitle = ({ text }: { text: string }) => (
  <Html
    text={text}
    role="heading"
    aria-level={2}
    fontSize={16}
    lineHeight={22}
    color={colors.greyXDark}
    mediumWeight
    style={{ flexGrow: 1, flexShrink: 1 }}
  />
);

/** One block of a coverage or offer page: a grey separator, an optional title, then any content. */
export const Section = ({ title, titleParams, onInfo, heading, children }: SectionProps) => {
  const { strings } = useTexts();
  return (
    <>
      <Separator />
      <Inset>
        {heading}
        {title && (
          <Row>
            <SectionTitle text={strings(title, false, titleParams)} />
            {onInfo && <InfoButton onPress={onInfo} />}
          </Row>
        )}
        {children}
      </Inset>
    </>
  );
};
