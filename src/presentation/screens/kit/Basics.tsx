import { View } from 'react-native';
import { Example, Section } from './Example';
import { long, nothing } from './samples';
import { AnimatedButton } from '../../components/AnimatedButton';
import { AppButton } from '../../components/AppButton';
import { AppText } from '../../components/AppText';
import { BtnContent, Icon as ArrowIcon } from '../../components/BindingStopStyles';
import { BulletText } from '../../components/BulletText';
import { Expander } from '../../components/Expander';
import { ExpandableSection } from '../../components/ExpandableSection';
import { Html } from '../../components/Html';
import { IconCardList } from '../../components/IconCardList';
import { IconLinkButton } from '../../components/IconLinkButton';
import { IconTextButton } from '../../components/IconTextButton';
import { LineHorizontal } from '../../components/LineHorizontal';
import { NoThanksLink } from '../../components/NoThanksLink';
import { ProgressIndicator } from '../../components/ProgressIndicator';
import { RecommendedBadge } from '../../components/RecommendedBadge';
import { ScreenTitle } from '../../components/ScreenTitle';
import { SubtitleText } from '../../components/SubtitleText';
import { TextBody } from '../../components/TextBody';
import { TextPrice } from '../../components/TextPrice';
import { IconRegistry } from '../../assets/icons';
import { colors } from '../../theme';

export const Basics = () => (
  <>
    <Section title="Texts">
      <Example title="ScreenTitle">
        <ScreenTitle aria-level={3}>{long}</ScreenTitle>
      </Example>
      <Example title="SubtitleText">
        <SubtitleText>{long}</SubtitleText>
      </Example>
      <Example title="AppText: light, regular, medium, bold">
        <AppText fontSize={14} lightWeight>
          {long}
        </AppText>
        <AppText fontSize={14}>{long}</AppText>
        <AppText fontSize={14} mediumWeight>
          {long}
        </AppText>
        <AppText fontSize={14} boldWeight>
          {long}
        </AppText>
      </Example>
      <Example title="TextBody">
        <TextBody>{long}</TextBody>
        <TextBody red>{long}</TextBody>
      </Example>
      <Example title="BulletText">
        <BulletText fontSize={14}>{long}</BulletText>
        <BulletText fontSize={14} mark="greentick">
          {long}
        </BulletText>
      </Example>
      <Example title="Html">
        <Html text="A text with <bold>heavier</bold> and <pink>pink</pink> words" />
      </Example>
      <Example title="TextPrice">
        <TextPrice
          currency={{ value: 1234.5, suffix: '/ mo' }}
          font={{ color: colors.greyXDark }}
        />
      </Example>
      <Example title="RecommendedBadge">
        <View style={{ flexDirection: 'row' }}>
          <RecommendedBadge text="Recommandé" />
        </View>
      </Example>
      <Example title="LineHorizontal">
        <LineHorizontal />
      </Example>
    </Section>
    <Section title="AppButton">
      <AppButton text="Continue" />
      <AppButton text="Disabled" disabled />
      <AppButton text={long} />
      <AppButton text="Light" variant="light" />
      <AppButton text={long} variant="light" textSize="small" />
    </Section>
    <Section title="AnimatedButton">
      <AnimatedButton text="Continue" />
      <AnimatedButton text="Disabled, loading" disabled withLoading />
      <AnimatedButton text={long} variant />
    </Section>
    <Section title="Links">
      <Example title="NoThanksLink">
        <NoThanksLink text="Non merci" style={{ alignSelf: 'flex-end' }} />
        <NoThanksLink
          text="Non merci"
          disabled
          color={colors.greyLight}
          style={{ alignSelf: 'flex-end' }}
        />
      </Example>
      <Example title="IconTextButton">
        <IconTextButton text="Reset Dates" icon={IconRegistry.reverse} />
        <IconTextButton text={long} icon={IconRegistry.edit} rightIcon />
      </Example>
      <Example title="IconLinkButton">
        <IconLinkButton text="Reset Dates" icon={IconRegistry.reverse} />
      </Example>
      <Example title="BtnContent of a declined product">
        <BtnContent>
          <AppText fontSize={14}>Buy Now</AppText>
          <ArrowIcon source={IconRegistry.pinkrightarrow} />
        </BtnContent>
      </Example>
    </Section>
    <Section title="Sections that open">
      <Example title="Expander">
        <Expander header={<AppText fontSize={14}> Terms and conditions</AppText>}>
          <AppText fontSize={14}>{long}</AppText>
        </Expander>
      </Example>
      <Example title="ExpandableSection">
        <ExpandableSection
          collapsedTitle="See Reference Notes"
          expandedTitle="Hide Reference Notes"
          fontSize={12}
          isTitleUnBold
        >
          <AppText fontSize={12}>{long}</AppText>
        </ExpandableSection>
        <ExpandableSection
          collapsedTitle={long}
          expandedTitle={long}
          fontSize={18}
          isTitleUnBold
          isPinkArrow
          isRight
          hasHeaderPadding
          subTitle="Subtitle"
        >
          <AppText fontSize={14}>{long}</AppText>
        </ExpandableSection>
      </Example>
    </Section>
    <Section title="IconCardList">
      <IconCardList
        onPress={nothing}
        arrayContent={[
          { icon: IconRegistry.baggage, title: 'Bagages' },
          { newIcon: 'ambulance', title: 'Soins médicaux d’urgence', subTitle: 'À l’étranger' },
          { icon: IconRegistry.tripcancel, title: 'Annulation de voyage' },
        ]}
      />
    </Section>
    <Section title="ProgressIndicator">
      {(['dot', 'bar', 'slider'] as const).map((type) => (
        <ProgressIndicator key={type} type={type} length={5} activeItem={3} />
      ))}
    </Section>
  </>
);
