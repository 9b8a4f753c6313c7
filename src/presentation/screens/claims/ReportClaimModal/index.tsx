import { Fragment } from 'react';
import { ScrollView } from 'react-native';
import { SectionRow } from './SectionRow';
import { sectionsOf } from './sections';
import { ExpandableSection } from '@/presentation/components/basics/ExpandableSection';
import { LineHorizontal } from '@/presentation/components/basics/LineHorizontal';
import { ScreenTitle } from '@/presentation/components/basics/ScreenTitle';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { IconButton } from '@/presentation/components/buttons/IconButton';
import { SafeAreaWrapper } from '@/presentation/components/layouts/SafeAreaWrapper';
import { ClaimHeading } from '@/presentation/screens/claims/ClaimHeading';
import { colors, moderateScale } from '@/presentation/theme';
import { useAppSelector } from '@/state/hooks';
import { useTexts } from '@/state/translation';

/** Whom to call or write to for a type of claim: one collapsible section for each insurer. */
export const ReportClaimModal = ({
  claimType,
  close,
}: {
  claimType: string;
  close: () => void;
}) => {
  const { strings } = useTexts();
  const residence = useAppSelector((state) => state.settings.countryResidence);
  return (
    <SafeAreaWrapper
      backgroundColor={colors.white}
      backgroundBottomColor={colors.white}
      enableSafeAreaViewBottom
    >
      <ScrollView
        contentContainerStyle={{
          paddingHorizontal: moderateScale(25),
          paddingVertical: moderateScale(15),
        }}
      >
        <ClaimHeading claimType={claimType} pictureHeight={70}>
          <IconButton name="close" label="button:close" width={20} height={20} onPress={close} />
        </ClaimHeading>
        <Spacer height={30} />
        <ScreenTitle>{strings('report_claim:p:sub_title')}</ScreenTitle>
        <Spacer height={20} />
        <LineHorizontal />
        {sectionsOf(claimType, residence).map(({ title, subtitle, rows }) => (
          <Fragment key={title}>
            <ExpandableSection
              collapsedTitle={strings(title)}
              expandedTitle={strings(title)}
              subTitle={subtitle && strings(subtitle)}
              fontSize={18}
              color={colors.bunting}
              isTitleUnBold
              isPinkArrow
              isRight
            >
              {rows.map((row, index) => (
                <SectionRow key={index} row={row} isFirst={index === 0} />
              ))}
            </ExpandableSection>
            <Spacer height={20} />
            <LineHorizontal />
          </Fragment>
        ))}
      </ScrollView>
    </SafeAreaWrapper>
  );
};
