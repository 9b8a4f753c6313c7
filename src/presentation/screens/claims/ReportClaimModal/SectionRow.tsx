import { StyleSheet, View } from 'react-native';
import type { ClaimContactRow } from './sections';
import { AppText } from '@/presentation/components/basics/AppText';
import { Image } from '@/presentation/components/basics/Image';
import { LineHorizontal } from '@/presentation/components/basics/LineHorizontal';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { Touchable } from '@/presentation/components/buttons/Touchable';
import { ContactRow } from '@/presentation/shared/contacts/ContactRow';
import { dial } from '@/presentation/shared/contacts/dial';
import { colors, moderateScale } from '@/presentation/theme';
import type { TranslationKey } from '@/config/texts';
import type { DialRule } from '@/domain/policies/dialling';
import { openLink } from '@/services/openLink';
import { useTexts } from '@/state/translation';

const styles = StyleSheet.create({
  spaced: { marginTop: moderateScale(10) },
  logo: { alignSelf: 'flex-end', marginTop: moderateScale(10) },
  inlineEmail: { minHeight: 44, justifyContent: 'center' },
});

/** One row of an insurer's section. */
export const SectionRow = ({ row, isFirst }: { row: ClaimContactRow; isFirst: boolean }) => {
  const { strings } = useTexts();

  const renderPhone = (
    line: Record<'label' | 'number', TranslationKey>,
    rule: DialRule,
    iconSide?: 'right',
  ) => (
    <ContactRow
      key={line.label}
      icon="callclaim"
      iconSide={iconSide}
      label={strings(line.label)}
      value={strings(line.number)}
      onPress={() => dial(strings(line.number), rule)}
    />
  );

  const renderSubheading = (title: TranslationKey) => (
    <>
      {!isFirst && (
        <>
          <Spacer height={20} />
          <LineHorizontal />
        </>
      )}
      <Spacer height={isFirst ? 20 : 30} />
      <AppText role="heading" aria-level={2} fontSize={16} color={colors.bunting}>
        {strings(title)}
      </AppText>
    </>
  );

  switch (row.kind) {
    case 'phone':
      return renderPhone(row, row.rule);
    case 'email':
      return (
        <ContactRow
          icon="email"
          label={strings(row.label)}
          value={strings(row.address)}
          onPress={() => openLink.mail(strings(row.address))}
        />
      );
    case 'inlineEmail':
      return (
        <Touchable onPress={() => openLink.mail(strings(row.address))} style={styles.inlineEmail}>
          <AppText fontSize={14} lineHeight={20}>
            {strings(row.label)}{' '}
            <AppText fontSize={14} mediumWeight color={colors.persianRose}>
              {strings(row.address)}
            </AppText>
          </AppText>
        </Touchable>
      );
    case 'reminder':
      return (
        <AppText fontSize={12} color={colors.greyDark} style={styles.spaced}>
          {strings(row.label)}
        </AppText>
      );
    case 'note':
      return (
        <AppText fontSize={11} lineHeight={17} color={colors.greyDark} style={styles.spaced}>
          {strings(row.label)}
        </AppText>
      );
    case 'logo':
      return (
        <Image
          name={row.name}
          width={row.width}
          height={40}
          resizeMode="contain"
          style={styles.logo}
        />
      );
    case 'plan':
      return (
        <View>
          {renderSubheading(row.label)}
          {row.lines.map((line) => renderPhone(line, 'unchanged', 'right'))}
        </View>
      );
    case 'funeral':
      return (
        <View>
          {renderSubheading('report_claim:p:life_add_usa_title_funeral')}
          <AppText fontSize={14} lineHeight={20} style={styles.spaced}>
            {strings('report_claim:p:life_add_usa_text_funeral')}{' '}
            <AppText fontSize={14} mediumWeight>
              {strings('report_claim:p:life_add_usa_funeral_phone')}
            </AppText>
          </AppText>
        </View>
      );
  }
};
