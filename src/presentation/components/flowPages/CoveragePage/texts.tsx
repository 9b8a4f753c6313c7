import { View } from 'react-native';
import { Inset, Separator } from './styles';
import type { TranslationKey } from '@/config/texts';
import type { TextParams } from '@/domain/texts';
import { ExpandableSection } from '@/presentation/components/basics/ExpandableSection';
import { Html, type HtmlProps } from '@/presentation/components/basics/Html';
import { colors, moderateScale } from '@/presentation/theme';
import { useTexts } from '@/state/translation';

type LeadTextProps = Omit<HtmlProps, 'text'> & {
  text: TranslationKey;
  params?: TextParams;
  /** Ends the text with a pink "Learn more" link. */
  onLearnMore?: () => void;
};

/** The paragraph under a page's title. The text may hold markup. */
export const LeadText = ({ text, params, onLearnMore, links, ...html }: LeadTextProps) => {
  const { strings } = useTexts();
  const learnMore = onLearnMore ? ` <pink>${strings('link:learn_more')}</pink>` : '';
  return (
    <Html
      text={strings(text, false, params) + learnMore}
      links={{ pink: onLearnMore, ...links }}
      fontSize={16}
      lineHeight={22}
      color={colors.greyXDark}
      {...html}
    />
  );
};

/** Small print. Takes a translated text, which may hold markup. */
export const Note = (props: HtmlProps) => (
  <Html fontSize={12} lineHeight={18} color={colors.greyDark} {...props} />
);

type NoteWithLinkProps = { text: TranslationKey; link: TranslationKey; onPress: () => void };

/** Small print that ends in a link and a full stop: "For the full list, please see the Policy Wording." */
export const NoteWithLink = ({ text, link, onPress }: NoteWithLinkProps) => {
  const { strings } = useTexts();
  return <Note text={`${strings(text)} <u>${strings(link)}</u>.`} links={{ u: onPress }} />;
};

type ReferenceNotesProps = Pick<HtmlProps, 'links'> & {
  /** One paragraph for each; they may hold markup. */
  notes: readonly TranslationKey[];
  /** The product whose "See Reference Notes" and "Hide Reference Notes" texts are used. */
  titlesOf?: 'life_coverage' | 'ca:emergency_medical' | 'travel_medical' | 'covid_coverage';
  params?: TextParams;
};

/** A section with the page's footnotes, collapsed under "See Reference Notes". */
export const ReferenceNotes = ({
  notes,
  titlesOf = 'life_coverage',
  params,
  links,
}: ReferenceNotesProps) => {
  const { strings } = useTexts();
  return (
    <>
      <Separator />
      <Inset style={{ paddingTop: 0 }}>
        <ExpandableSection
          collapsedTitle={strings(`${titlesOf}:link:see_notes`)}
          expandedTitle={strings(`${titlesOf}:link:hide_notes`)}
          fontSize={12}
          color={colors.greyDark}
          isTitleUnBold
        >
          <View style={{ gap: moderateScale(8), paddingTop: moderateScale(8) }}>
            {notes.map((note) => (
              <Note key={note} text={strings(note, false, params)} links={links} />
            ))}
          </View>
        </ExpandableSection>
      </Inset>
    </>
  );
};
