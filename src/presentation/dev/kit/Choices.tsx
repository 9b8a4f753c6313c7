import { Example, Frame, Remembering, Section } from './Example';
import { long, nothing } from './samples';
import { AppText } from '@/presentation/components/basics/AppText';
import { CheckButton } from '@/presentation/components/choices/CheckButton';
import { CheckItem } from '@/presentation/components/choices/CheckItem';
import { ChoiceSelector, ShadowCard } from '@/presentation/components/layouts/DockedPanel';
import { Icon } from '@/presentation/components/basics/Icon';
import { ImageChoiceButton } from '@/presentation/components/buttons/ImageChoiceButton';
import { PersonCheckRow } from '@/presentation/components/choices/PersonCheckRow';
import { RadioCheckItem } from '@/presentation/components/choices/RadioCheckItem';
import { TabSwitcher } from '@/presentation/components/choices/TabSwitcher';
import { ToggleSwitch } from '@/presentation/components/choices/ToggleSwitch';
import { IconRegistry } from '@/presentation/assets/icons';
import { colors } from '@/presentation/theme';

const label = (text: string) => <AppText fontSize={14}>{text}</AppText>;
const handlers = { onClickCheck: nothing, onClickUncheck: nothing };

export const Choices = () => (
  <>
    <Section title="CheckButton">
      <CheckButton {...handlers}>{label('Unticked')}</CheckButton>
      <CheckButton {...handlers} isChecked>
        {label(long)}
      </CheckButton>
      <CheckButton {...handlers} isChecked isSquare>
        {label('Square')}
      </CheckButton>
      <CheckButton {...handlers} isChecked isRadioColorGreen isNoBorder>
        {label('Green, without a border')}
      </CheckButton>
      <CheckButton {...handlers} disabled>
        {label('Disabled')}
      </CheckButton>
    </Section>
    <Section title="CheckItem">
      <CheckItem {...handlers}>{label('Unticked')}</CheckItem>
      <CheckItem {...handlers} isChecked isSquare>
        {label(long)}
      </CheckItem>
      <CheckItem {...handlers} noLocalState isDefaultChecked>
        {label('Included already')}
      </CheckItem>
      <CheckItem {...handlers} disabled>
        {label('Disabled')}
      </CheckItem>
      <CheckItem {...handlers} noButton isChecked>
        {label('A plain row')}
      </CheckItem>
    </Section>
    <Section title="PersonCheckRow">
      <PersonCheckRow name="Marie-Ève Tremblay-Desrosiers" age={41} isChecked onPress={nothing} />
      <PersonCheckRow name="John Doe" age={8} isChecked={false} isMultiple onPress={nothing} />
    </Section>
    <Section title="RadioCheckItem">
      <Remembering initial="one">
        {(chosen, choose) =>
          ['one', long].map((answer) => (
            <RadioCheckItem
              key={answer}
              noLocalState
              iconSize={{ height: 27, width: 27 }}
              isChecked={chosen === answer}
              onClickCheck={() => choose(answer)}
              onClickUncheck={nothing}
            >
              {label(answer)}
            </RadioCheckItem>
          ))
        }
      </Remembering>
      <RadioCheckItem {...handlers} isChecked isGreen disabled iconSize={{ height: 20, width: 20 }}>
        {label('Insured')}
      </RadioCheckItem>
      <RadioCheckItem {...handlers} isChecked iconNoBorder contentOnLeft iconSize={{}}>
        {label('Content on the left')}
      </RadioCheckItem>
    </Section>
    <Section title="ToggleSwitch">
      {['small', 'medium', 'large', ''].map((size) => (
        <Remembering key={size} initial={size !== 'small'}>
          {(isOn, setOn) => (
            <ToggleSwitch
              aria-label={`Switch ${size}`}
              size={size}
              isOn={isOn}
              onToggle={setOn}
              onColor={colors.classicRose}
              offColor={colors.white}
              icon={<Icon name="checkround" width={22} height={22} />}
            />
          )}
        </Remembering>
      ))}
    </Section>
    <Section title="TabSwitcher">
      <TabSwitcher
        leftTitle="Ce qui est couvert"
        rightTitle="Ce qui n’est pas couvert"
        leftContent={label('Left')}
        rightContent={label('Right')}
      />
    </Section>
    <Section title="Docked panels">
      <Example title="ShadowCard with ImageChoiceButton">
        <Frame height={230}>
          <ShadowCard>
            <ImageChoiceButton
              text="Femme"
              icon={IconRegistry.femalebutton}
              buttonSize={{ width: 123, height: 123 }}
              variant
            />
            <ImageChoiceButton
              text="Homme"
              icon={IconRegistry.malebutton}
              buttonSize={{ width: 123, height: 123 }}
            />
          </ShadowCard>
        </Frame>
      </Example>
      <Example title="ChoiceSelector">
        <Frame height={130}>
          <ChoiceSelector columnFlex>{label(long)}</ChoiceSelector>
        </Frame>
      </Example>
    </Section>
  </>
);
