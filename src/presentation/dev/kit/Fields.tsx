import { Example, Frame, Remembering, Section } from './Example';
import { long, nothing } from './samples';
import { DateOfBirthFields } from '@/presentation/components/inputs/DateOfBirthFields';
import { ExpandableSection } from '@/presentation/components/basics/ExpandableSection';
import { InputClickable } from '@/presentation/components/inputs/InputClickable';
import {
  LabeledTextInput,
  type LabeledTextInputProps,
} from '@/presentation/components/inputs/LabeledTextInput';
import {
  OutlinedInput,
  type OutlinedInputProps,
} from '@/presentation/components/inputs/OutlinedInput';
import { MonthGridCalendar } from '@/presentation/components/inputs/MonthGridCalendar';
import { PeriodCalendar } from '@/presentation/components/inputs/PeriodCalendar';
import { TypeToSearchList } from '@/presentation/components/inputs/TypeToSearchList';
import { ValuePicker } from '@/presentation/components/inputs/ValuePicker';
import { IconRegistry } from '@/presentation/assets/icons';
import { dayjs } from '@/domain/dates';
import { validateEmail } from '@/domain/emails';

const labeled: (LabeledTextInputProps & { text: string })[] = [
  { label: 'Empty', placeholder: 'A name', text: '' },
  {
    label: 'With a mark once it is left',
    text: 'hello@velko.example',
    hasValidation: true,
    validationTest: validateEmail,
  },
  { label: 'Says what is wrong', text: 'O1', isInvalid: true, errorMessage: 'No such province' },
  { label: 'Password', text: 'secret password', secureText: true },
  { label: 'Amount', text: '1500', inputPrefix: '$' },
  { label: 'Read only, its picker open', text: long, editable: false, hasNoEditableFocus: true },
  { label: 'Several lines', text: long, multiline: true },
];

const outlined: (Omit<OutlinedInputProps, 'onUpdate'> & { text: string })[] = [
  { label: 'Empty', placeholder: 'MM', text: '' },
  { label: 'Filled', text: '12', textAlign: 'center' },
  { label: 'Valid', text: '12', isValid: true },
  { label: 'Wrong', text: '13', isInvalid: true, errorMessage: long },
  { label: 'With an icon', text: '1991', icon: IconRegistry.calendar },
];

const breeds = ['Beagle', 'Border Collie', 'Boxer', 'Bulldog (French)'];

const inDays = (days: number) => dayjs().add(days, 'day').format('YYYY-MM-DD');

export const Fields = () => (
  <>
    <Section title="LabeledTextInput">
      {labeled.map((field) => (
        <Remembering key={field.label} initial={field.text}>
          {(text, setText) => <LabeledTextInput {...field} text={text} onUpdate={setText} />}
        </Remembering>
      ))}
    </Section>
    <Section title="OutlinedInput">
      {outlined.map((field) => (
        <Remembering key={field.label} initial={field.text}>
          {(text, setText) => <OutlinedInput {...field} text={text} onUpdate={setText} />}
        </Remembering>
      ))}
    </Section>
    <Section title="InputClickable">
      <InputClickable label="A value with a picker" text={long} onPress={nothing} />
      <InputClickable label="Wrong" text="13" hasValidation errorMessage={long} onPress={nothing} />
    </Section>
    <Section title="ValuePicker">
      <Frame height={280}>
        <Remembering initial={2500}>
          {(value, setValue) => (
            <ValuePicker
              label="Amount"
              values={[1000, 2500, 5000]}
              labelOf={(amount) => `$${amount}`}
              value={value}
              onChange={setValue}
              onConfirm={nothing}
            />
          )}
        </Remembering>
      </Frame>
    </Section>
    <Section title="DateOfBirthFields">
      <Remembering initial={{ month: '02', day: '30', year: '1991' }}>
        {(value, setValue) => <DateOfBirthFields value={value} onChange={setValue} />}
      </Remembering>
    </Section>
    <Section title="TypeToSearchList">
      {[breeds, []].map((dataSource) => (
        <Frame key={dataSource.length} height={230}>
          <Remembering initial="">
            {(text, setText) => (
              <TypeToSearchList inputData={text} dataSource={dataSource} onUpdate={setText} />
            )}
          </Remembering>
        </Frame>
      ))}
    </Section>
    <Section title="ExpandableSection with an amount">
      <Example title="Its title opens an explanation">
        <Remembering initial="80000">
          {(text, setText) => (
            <ExpandableSection
              collapsedTitle="Revenu annuel du ménage"
              expandedTitle="Revenu annuel du ménage"
              isPinkArrow
              withInput
              inputWidth={112}
              inputPrefix="$"
              inputType="number-pad"
              inputData={text}
              inputOnUpdate={setText}
            />
          )}
        </Remembering>
      </Example>
    </Section>
    <Section title="Calendars">
      <Example title="MonthGridCalendar">
        <MonthGridCalendar startDate={inDays(-1)} endDate={inDays(14)} onStartChanged={nothing} />
      </Example>
      <Example title="PeriodCalendar">
        <Frame height={400}>
          <PeriodCalendar start={inDays(1)} end={inDays(5)} onDayPress={nothing} />
        </Frame>
      </Example>
    </Section>
  </>
);
