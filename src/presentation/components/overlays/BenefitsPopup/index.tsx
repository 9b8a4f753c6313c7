import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { Band, CloseButton, Columns, Row, Section } from './styles';
import { AppText } from '@/presentation/components/basics/AppText';
import { Html } from '@/presentation/components/basics/Html';
import { Icon } from '@/presentation/components/basics/Icon';
import { PopupFrame } from '@/presentation/components/overlays/PopupFrame';
import { colors, moderateScale } from '@/presentation/theme';
import { toPlainText } from '@/domain/markup';

export type BenefitRow = {
  benefit: string;
  limit: string;
  /** Smaller print under the two columns. */
  benefitDetail?: string;
  limitDetail?: string;
  /** True unless given. */
  hasTick?: boolean;
};

export type BenefitSection = {
  heading: string;
  limitHeading?: string;
  rows: readonly BenefitRow[];
  /** Under the rows: footnotes and links, such as `<Html text={note} links={{ u: openWording }} />`. */
  notes?: ReactNode;
};

type BenefitsPopupProps = {
  title: string;
  subTitle?: string;
  sections: readonly BenefitSection[];
  onClose: () => void;
};

const Line = ({
  benefit = '',
  limit = '',
  color,
}: {
  benefit?: string;
  limit?: string;
  color: string;
}) => (
  <View style={{ flexDirection: 'row', gap: moderateScale(8) }}>
    <View style={{ flex: 3 }}>
      <Html text={benefit} fontSize={11} lineHeight={16} color={color} />
    </View>
    <AppText
      fontSize={11}
      lineHeight={16}
      color={colors.purpleGrey}
      textAlign="right"
      style={{ flex: 2 }}
    >
      {toPlainText(limit)}
    </AppText>
  </View>
);

/** Details are paired line by line, so that one that wraps stays beside its limit. */
const Texts = ({ benefit, limit, benefitDetail, limitDetail }: BenefitRow) => {
  const benefits = benefitDetail?.split(/\r?\n/) ?? [];
  const limits = limitDetail?.split(/\r?\n/) ?? [];
  const count = Math.max(benefits.length, limits.length);
  return (
    <View style={{ flex: 1, gap: moderateScale(8) }}>
      <Line benefit={benefit} limit={limit} color={colors.black} />
      {count > 0 && (
        <View>
          {Array.from({ length: count }, (_, line) => (
            <Line
              key={line}
              benefit={benefits[line]}
              limit={limits[line]}
              color={colors.purpleGrey}
            />
          ))}
        </View>
      )}
    </View>
  );
};

/**
 * A product's benefits and their limits, for `usePopup`. Texts come translated; line breaks are kept and `<sup>1</sup>`
 * becomes a footnote digit. A document opened with `useDocument` shows above the table.
 */
export const BenefitsPopup = ({ title, subTitle, sections, onClose }: BenefitsPopupProps) => (
  <PopupFrame>
    <View role="dialog" aria-modal aria-label={title} style={{ flex: 1 }}>
      <Band>
        <AppText role="heading" fontSize={20} mediumWeight color={colors.white}>
          {title}
        </AppText>
        {subTitle ? (
          <AppText fontSize={14} lineHeight={20} color={colors.black}>
            {subTitle}
          </AppText>
        ) : null}
        <CloseButton
          name="whiteclose"
          label="button:close"
          width={15}
          height={15}
          onPress={onClose}
        />
      </Band>
      <ScrollView tabIndex={0} contentContainerStyle={{ paddingBottom: moderateScale(80) }}>
        {sections.map(({ heading, limitHeading = '', rows, notes }, section) => (
          <Section key={section}>
            <Columns>
              <AppText role="heading" fontSize={16} mediumWeight style={{ flex: 1 }}>
                {toPlainText(heading)}
              </AppText>
              <AppText fontSize={10} mediumWeight textAlign="right">
                {toPlainText(limitHeading).toUpperCase()}
              </AppText>
            </Columns>
            {rows.map(({ hasTick = true, ...row }, index) => (
              <Row key={index} accessible>
                {hasTick && <Icon name="greentick" width={12} height={16} resizeMode="contain" />}
                <Texts {...row} />
              </Row>
            ))}
            {notes && <View style={{ marginTop: moderateScale(15) }}>{notes}</View>}
          </Section>
        ))}
      </ScrollView>
    </View>
  </PopupFrame>
);
