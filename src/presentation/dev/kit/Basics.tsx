import { View } from 'react-native';
import { Example, Section } from './Example';
import { long, nothing } from './samples';
import { AnimatedButton } from '@/presentation/components/buttons/AnimatedButton';
import { AppButton } from '@/presentation/components/buttons/AppButton';
import { AppText } from '@/presentation/components/basics/AppText';
import { BulletText } from '@/presentation/components/basics/BulletText';
import { Expander } from '@/presentation/components/basics/Expander';
import { ExpandableSection } from '@/presentation/components/basics/ExpandableSection';
import { Html } from '@/presentation/components/basics/Html';
import { IconCardList } from '@/presentation/components/basics/IconCardList';
import { IconLinkButton } from '@/presentation/components/buttons/IconLinkButton';
import { IconTextButton } from '@/presentation/components/buttons/IconTextButton';
import { LineHorizontal } from '@/presentation/components/basics/LineHorizontal';
import { NoThanksLink } from '@/presentation/components/buttons/NoThanksLink';
import { ProgressIndicator } from '@/presentation/components/basics/ProgressIndicator';
import { RecommendedBadge } from '@/presentation/components/basics/RecommendedBadge';
import { ScreenTitle } from '@/presentation/components/basics/ScreenTitle';
import { SubtitleText } from '@/presentation/components/basics/SubtitleText';
import { TextBody } from '@/presentation/components/basics/TextBody';
import { TextPrice } from '@/presentation/components/basics/TextPrice';
import { IconRegistry } from '@/presentation/assets/icons';
import { colors } from '@/presentation/theme';
import { openLink } from '@/services/openLink';
import { CardContainer } from '@/presentation/components/basics/CardContainer';
import { Icon } from '@/presentation/components/basics/Icon';
import { ViewZoom } from '@/presentation/components/basics/ViewZoom';
import { WideIconButton } from '@/presentation/components/buttons/WideIconButton';
import { CircleButton } from '@/presentation/components/buttons/CircleButton';
import { IconButton, InfoButton } from '@/presentation/components/buttons/IconButton';
import { RoundCloseButton } from '@/presentation/components/buttons/RoundCloseButton';
import { FieldLabel } from '@/presentation/components/inputs/FieldLabel';
import {
  HeaderSubtitle,
  HeaderTitle,
  TextHeadingMd,
} from '@/presentation/components/layouts/classic/headings';
import { SquareButton } from '@/presentation/components/layouts/classic/SquareButton';

export const Basics = () => (
  <>
    <Section title="Texts">
      <Example title="ScreenTitle">
        <ScreenTitle aria-level={3}>{long}</ScreenTitle>
      </Example>
      <Example title="SubtitleText">
        <SubtitleText>{long}</SubtitleText>
      </Example>
      <Example title="HeaderTitle, HeaderSubtitle and TextHeadingMd">
        <HeaderTitle>{long}</HeaderTitle>
        <HeaderSubtitle>{long}</HeaderSubtitle>
        <TextHeadingMd>{long}</TextHeadingMd>
      </Example>
      <Example title="FieldLabel">
        <FieldLabel>FIRST NAME</FieldLabel>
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
        <Html
          text="Up to $500<sup>1</sup> if <em>stable</em>: see the <u>policy wording</u>.<ul><li>A list item</li><li><bull>&bull;</bull><bulltext>One with a <black>black</black> word</bulltext></li></ul><checkicon>A ticked item</checkicon>"
          fontSize={14}
          lineHeight={20}
          links={{ u: () => openLink.page('https://www.velko.example') }}
        />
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
    <Section title="WideIconButton">
      <WideIconButton text="911 Equivalent" icon="emergencyphone911" onClick={nothing} />
      <WideIconButton text={long} icon="giftpink" variant="light" onClick={nothing} />
    </Section>
    <Section title="Small buttons">
      <Example title="IconButton, InfoButton, CircleButton, SquareButton and RoundCloseButton">
        <View
          style={{ flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' }}
        >
          <IconButton name="trash" label="button:delete" width={24} height={24} onPress={nothing} />
          <InfoButton onPress={nothing} />
          <CircleButton label="Next" onClick={nothing}>
            <Icon name="wedgeright" width={6} height={12} />
          </CircleButton>
          <SquareButton aria-label="Menu">
            <Icon name="hamburger" width={20} height={22} resizeMode="contain" />
          </SquareButton>
          <RoundCloseButton style={{ position: 'relative', top: 0, right: 0 }} />
        </View>
      </Example>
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
    </Section>
    <Section title="Sections that open">
      <Example title="Expander">
        <Expander header={<AppText fontSize={14}>Terms and conditions</AppText>}>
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
    <Section title="CardContainer">
      <CardContainer>
        <AppText fontSize={14} textAlign="center">
          Plain
        </AppText>
      </CardContainer>
      <ViewZoom>
        <CardContainer isSelectedHighlight>
          <AppText fontSize={14} textAlign="center">
            Selected, in a ViewZoom
          </AppText>
        </CardContainer>
      </ViewZoom>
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
