import { AsScreen } from './AsScreen';
import { Example, Frame, Remembering, Section } from './Example';
import { nothing } from './samples';
import { ChecklistPage } from '@/presentation/components/flowPages/ChecklistPage';
import { ConfirmPage } from '@/presentation/components/flowPages/ConfirmPage';
import { QuestionText } from '@/presentation/components/flowPages/QuestionText';
import { RoundAnswers } from '@/presentation/components/flowPages/RoundAnswers';
import { SearchAnswerPage } from '@/presentation/components/flowPages/SearchAnswerPage';
import { StopPage } from '@/presentation/components/flowPages/StopPage';
import { TwoAnswerPage } from '@/presentation/components/flowPages/TwoAnswerPage';
import { TypedAnswerPage } from '@/presentation/components/flowPages/TypedAnswerPage';
import { AnswerButtons } from '@/presentation/components/flowPages/AnswerButtons';

const bar = { onBack: nothing, onClose: nothing };
const link = (label: string) => ({ label, onPress: nothing });

const pages = {
  'TwoAnswerPage with buttons': (
    <TwoAnswerPage
      {...bar}
      title="Will you be travelling to the US?"
      text="Answer <bold>No</bold> for a stopover."
      picture={{ name: 'travelusa', gap: 20 }}
      answers={[link('Yes'), { ...link('No'), outlined: true }]}
    />
  ),
  'TwoAnswerPage with pictures and a QuestionText': (
    <TwoAnswerPage
      {...bar}
      progress={{ step: 2, of: 2, look: 'bars' }}
      caption="John Doe"
      title="Do you smoke?"
      answers={[
        { ...link('Yes'), picture: 'smokerbutton' },
        { ...link('No'), picture: 'nonsmokerbutton' },
      ]}
    >
      <QuestionText text="#Cigarettes or cigars #Any other form of tobacco" />
    </TwoAnswerPage>
  ),
  ChecklistPage: (
    <Remembering<string[]> initial={['q1a1']}>
      {(ticked, setTicked) => (
        <ChecklistPage
          {...bar}
          progress={{ step: 4, of: 23, look: 'slider' }}
          caption="John Doe"
          title="Have you ever had:"
          sections={[
            {
              badge: 1,
              text: 'A lung condition',
              choices: [
                { code: 'q1a1', label: 'Asthma' },
                { code: 'q1a2', label: 'Pneumonia' },
                { code: 'q1a3', label: 'None of the above' },
              ],
            },
          ]}
          noneCodes={['q1a3']}
          ticked={ticked}
          onChange={setTicked}
          onContinue={nothing}
        />
      )}
    </Remembering>
  ),
  TypedAnswerPage: (
    <TypedAnswerPage
      {...bar}
      title="Who is your doctor?"
      fields={[{ code: 'q1a1', label: 'Name' }]}
      note="We only ask them if you agree."
      onContinue={nothing}
    />
  ),
  SearchAnswerPage: (
    <SearchAnswerPage
      {...bar}
      title="Where were you born?"
      label="State"
      choices={[
        { code: 'q1a1', label: 'Ohio' },
        { code: 'q1a2', label: 'Oregon' },
      ]}
      onContinue={nothing}
    />
  ),
  ConfirmPage: (
    <AsScreen>
      <ConfirmPage onConfirm={nothing}>
        <QuestionText text="Is your name John Doe?" />
      </ConfirmPage>
    </AsScreen>
  ),
  StopPage: (
    <StopPage
      blocks={[
        { title: 'Unfortunately…', text: 'We can’t offer you this coverage.' },
        { title: 'However,', text: 'You can buy another.', link: link('Buy Now') },
      ]}
      button={link('Got It')}
      onClose={nothing}
    />
  ),
};

/** The pages that ask or decline. */
export const QuestionPages = () => (
  <Section title="Question and stop pages">
    {Object.entries(pages).map(([title, page]) => (
      <Example key={title} title={title}>
        <Frame height={560}>{page}</Frame>
      </Example>
    ))}
    <Example title="AnswerButtons">
      <AnswerButtons answers={[link('Yes'), { ...link('No'), outlined: true }]} />
    </Example>
    <Example title="RoundAnswers">
      <RoundAnswers answers={['1', '2', '3'].map(link)} />
    </Example>
  </Section>
);
