import { createContext, use } from 'react';
import { Text, type TextStyle } from 'react-native';
import { AppText, type AppTextProps } from '@/presentation/components/basics/AppText';
import { BulletText } from '@/presentation/components/basics/BulletText';
import { useProviderDocument } from '@/presentation/components/overlays/DocumentPopup';
import { colors, fonts } from '@/presentation/theme';
import { isIOS } from '@/presentation/theme/device';
import { parseBlocks, type MarkupElement, type MarkupNode } from '@/domain/markup';
import type { I18nText } from '@/domain/texts';
import { openLink } from '@/services/openLink';
import { getPdfUrlByProviderIdAndPdfName } from '@/state/rules/policyDocuments';
import { useTexts } from '@/state/translation';

type ByTag<Value> = Partial<Record<string, Value>>;

const medium: TextStyle = { fontFamily: fonts.familyMedium };
const underlined: TextStyle = { textDecorationLine: 'underline' };
// Our typeface has no italic, and iOS doesn't slant a font by itself.
const italic: TextStyle = { fontStyle: 'italic', ...(isIOS && { fontFamily: 'System' }) };

const defaultStyles: ByTag<TextStyle> = {
  b: medium,
  bold: medium,
  em: italic,
  u: underlined,
  underline: underlined,
  pink: { color: colors.persianRose },
  black: { color: colors.black },
};

/** The id of the provider whose texts are inside. Without it, it is the one whose product is being bought. */
export const TextProvider = createContext<string | undefined>(undefined);

/** "{extra.fraud_warnings}" is a document of the provider. */
const addressOf = (source = '', providerId?: string) => {
  const [place, name = ''] = source.replace(/[{}]/g, '').split('.');
  if (source.includes('{') && place === 'extra') {
    return getPdfUrlByProviderIdAndPdfName(name, providerId);
  }
  return source.startsWith('http') ? source : undefined;
};

const textOf = (node: MarkupNode): string =>
  typeof node === 'string' ? node : node.content.map(textOf).join('');

export type HtmlProps = Omit<AppTextProps, 'children'> & {
  text: I18nText;
  /** Makes the words in these tags pressable and underlined: `{ u: openWording }`. The callback gets the words. */
  links?: ByTag<(words: string) => void>;
  /** Added to a tag's default style: `{ u: { color: colors.pink } }`. */
  tagStyles?: ByTag<TextStyle>;
};

/**
 * Renders a text with markup: bold, italic, pink and underlined words, footnote digits, lists and links. `<pdf>` and
 * `<mailto>` open by themselves. Values filled in by `strings` are never read as markup. For a plain `Text`, use
 * `toPlainText` from `domain/markup`.
 */
export const Html = ({
  text,
  links,
  tagStyles,
  fontSize = 11,
  lineHeight = 15,
  color = colors.greyDark,
  ...rest
}: HtmlProps) => {
  const { i18n } = useTexts();
  const openDocument = useProviderDocument();
  const providerId = use(TextProvider);

  const pressHandlerOf = ({ tag, attributes }: MarkupElement) => {
    if (tag === 'pdf') {
      const find = () => addressOf(attributes.source, providerId);
      return (words: string) => openDocument(providerId, find, words);
    }
    if (tag === 'mailto') return () => openLink.mail(attributes.email ?? '');
    return links?.[tag];
  };

  // A bare `Text`, so that nested tags inherit from each other.
  const renderInline = (nodes: readonly MarkupNode[]) =>
    nodes.map((node, index) => {
      if (typeof node === 'string') return node;
      const onPress = pressHandlerOf(node);
      return (
        <Text
          key={index}
          style={[defaultStyles[node.tag], onPress && underlined, tagStyles?.[node.tag]]}
          {...(onPress && { role: 'link', onPress: () => onPress(textOf(node)) })}
        >
          {renderInline(node.content)}
        </Text>
      );
    });

  return parseBlocks(i18n(text)).map(({ kind, nodes }, index) => {
    const words = (
      <AppText key={index} fontSize={fontSize} lineHeight={lineHeight} color={color} {...rest}>
        {renderInline(nodes)}
      </AppText>
    );
    if (kind !== 'tick' && kind !== 'bullet') return words;
    return (
      <BulletText
        key={index}
        mark={kind === 'tick' ? 'checkgreen' : undefined}
        fontSize={fontSize}
        lineHeight={lineHeight}
      >
        {words}
      </BulletText>
    );
  });
};
