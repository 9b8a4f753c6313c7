import { useState } from 'react';
import { View } from 'react-native';
import { firstPage } from './medicalQuestions';
import { questionOf, withPageAnswers } from '@/domain/checklist';
import { firstPageNoneCodes } from '@/domain/travel/medicalQuestionnaire';
import { AppText } from '@/presentation/components/basics/AppText';
import { RadioCheckItem } from '@/presentation/components/choices/RadioCheckItem';
import { ChecklistPage } from '@/presentation/components/flowPages/ChecklistPage';
import { useQuestionRow } from '@/presentation/components/flowPages/useQuestionRow';
import { moderateScale } from '@/presentation/theme';

const isNone = (code: string) => firstPageNoneCodes.includes(code);
const markSize = { width: 26, height: 26 };

/** Two questions as check boxes. A ticked box opens its answers, and one of them must be chosen. */
export const FirstMedicalPage = () => {
  const {
    frame,
    content: questions,
    take,
  } = useQuestionRow(firstPage, ({ strings }, asked) =>
    asked.map(({ content, answers: choices }) => ({
      code: questionOf(choices[0]?.code ?? ''),
      label: strings(content ?? {}),
      choices: choices.map(({ code, text }) => ({ code, label: strings(text) })),
    })),
  );
  const [ticked, setTicked] = useState<string[]>([]);
  const [chosen, setChosen] = useState<string[]>([]);
  const chosenIn = (boxes: string[]) => chosen.filter((code) => boxes.includes(questionOf(code)));
  const answers = ticked.some(isNone) ? ticked : chosenIn(ticked);

  const tick = (boxes: string[]) => {
    setTicked(boxes);
    setChosen(chosenIn(boxes));
  };

  const renderAnswers = (box: string) => {
    const question = questions.find(({ code }) => code === box);
    return (
      question && (
        <View
          role="radiogroup"
          aria-label={question.label}
          style={{ marginLeft: moderateScale(50) }}
        >
          {question.choices
            .filter(({ code }) => !isNone(code))
            .map(({ code, label }) => (
              <RadioCheckItem
                key={code}
                noLocalState
                actsAtOnce
                isGreen
                iconSize={markSize}
                isChecked={chosen.includes(code)}
                onClickCheck={() => setChosen(withPageAnswers(chosen, [code]))}
                onClickUncheck={() => {}}
              >
                <AppText fontSize={14} lineHeight={20}>
                  {label}
                </AppText>
              </RadioCheckItem>
            ))}
        </View>
      )
    );
  };

  const noneRow = questions[0]?.choices.filter(({ code }) => isNone(code)) ?? [];
  return (
    <ChecklistPage
      {...frame}
      sections={[{ choices: [...questions, ...noneRow] }]}
      noneCodes={firstPageNoneCodes}
      noneDisables
      ticked={ticked}
      onChange={tick}
      renderDetail={renderAnswers}
      canContinue={answers.length > 0 && answers.length === ticked.length}
      onContinue={() => take(firstPage, answers)}
    />
  );
};
