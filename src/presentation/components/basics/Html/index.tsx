import { Linking, type TextStyle } from 'react-native';
import { parseMarks, type MarkedNode } from './parse';
import { AppText, type AppTextProps } from '@/presentation/components/basics/AppText';
import { BulletText } from '@/presentation/components/basics/BulletText';
import { useDocument } from '@/presentation/components/overlays/DocumentPopup';
import { colors, fonts } from '@/presentation/theme';
import type { I18nText } from '@/domain/texts';
import { getPdfUrlByProviderIdAndPdfName } from '@/state/rules/policyDocuments';
import { useTexts } from '@/state/translation';

const medium: TextStyle = { fontFamily: fonts.familyMedium };
const underlined: TextStyle = { textDecorationLine: 'underline' };

const looks: Partial<Record<string, TextStyle>> = {
  b: medium,
  bold: medium,
  u: underlined,
  underline: underlined,
  pink: { color: colors.persianRose },
};

/** "{extra.fraud_warnings}" is a document of the provider whose product is being bought. */
const addressOf = (source = '') => {
  const [place, name] = source.replace(/[{}]/g, '').split('.');
  if (source.includes('{') && place === 'extra') return getPdfUrlByProviderIdAndPdfName(name ?? '');
  return source.startsWith('http') ? source : undefined;
};

type HtmlProps = Omit<AppTextProps, 'children'> & { text: I18nText };

/** A text with marks: heavier words, ticked points, links to documents and to the mail. */
export const Html = ({
  text,
  fontSize = 11,
  lineHeight = 15,
  color = colors.greyDark,
  ...rest
}: HtmlProps) => {
  const { i18n } = useTexts();
  const openDocument = useDocument();

  const follow: Partial<Record<string, (node: Exclude<MarkedNode, string>) => void>> = {
    pdf: ({ attributes, content }) =>
      openDocument(addressOf(attributes.source), content.filter(isText).join('')),
    mailto: ({ attributes }) => void Linking.openURL(`mailto:${attributes.email}`),
  };

  const drawWords = (nodes: readonly MarkedNode[]) =>
    nodes.map((node, index) => {
      if (isText(node)) return node;
      const press = follow[node.tag];
      return (
        <AppText
          key={index}
          fontSize={node.tag === 'sup' ? fontSize * 0.7 : fontSize}
          lineHeight={lineHeight}
          color={color}
          style={press ? underlined : looks[node.tag]}
          {...(press && { role: 'link', onPress: () => press(node) })}
        >
          {drawWords(node.content)}
        </AppText>
      );
    });

  return paragraphsOf(parseMarks(i18n(text).replace(/\r/g, ''))).map(
    ({ isPoint, nodes }, index) => {
      const words = (
        <AppText key={index} fontSize={fontSize} lineHeight={lineHeight} color={color} {...rest}>
          {drawWords(nodes)}
        </AppText>
      );
      return isPoint ? (
        <BulletText key={index} mark="checkgreen">
          {words}
        </BulletText>
      ) : (
        words
      );
    },
  );
};

const isText = (node: MarkedNode) => typeof node === 'string';

type Paragraph = { isPoint: boolean; nodes: MarkedNode[] };

/** Ticked points stand on rows of their own; everything between them runs on. */
const paragraphsOf = (nodes: readonly MarkedNode[]) => {
  const paragraphs: Paragraph[] = [];
  for (const node of nodes) {
    const last = paragraphs.at(-1);
    if (!isText(node) && node.tag === 'checkicon') {
      paragraphs.push({ isPoint: true, nodes: node.content });
    } else if (last && !last.isPoint) {
      last.nodes.push(node);
    } else if (!isText(node) || node.trim()) {
      paragraphs.push({ isPoint: false, nodes: [node] });
    }
  }
  return paragraphs;
};
