import { useState } from 'react';
import { Keyboard } from 'react-native';
import type { Choice } from './Checklist';
import { questionFrame, type QuestionFrame } from './questionFrame';
import { useFirstPress } from './useFirstPress';
import { ScreenTitle } from '@/presentation/components/basics/ScreenTitle';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { TypeToSearchList } from '@/presentation/components/inputs/TypeToSearchList';
import { PricedFlowLayout } from '@/presentation/components/layouts/classic/PricedFlowLayout';
import { useTexts } from '@/state/translation';
import { FieldLabel } from '@/presentation/components/inputs/FieldLabel';

type SearchAnswerPageProps = QuestionFrame & {
  title?: string;
  /** The caption of the search field. */
  label: string;
  choices: readonly Choice[];
  onContinue: (code: string) => unknown;
};

/** A question with many answers, one of which is tapped or typed in full. Products list theirs with `questionScreens`. */
export const SearchAnswerPage = ({
  title,
  label,
  choices,
  onContinue,
  ...frame
}: SearchAnswerPageProps) => {
  const { strings } = useTexts();
  const { press } = useFirstPress();
  const [text, setText] = useState('');
  const [hasKeyboard, setHasKeyboard] = useState(false);
  const chosen = choices.find((choice) => choice.label === text);
  const goOn = () => {
    Keyboard.dismiss();
    return chosen && onContinue(chosen.code);
  };
  const {
    navNoLogo,
    isBar: _isBar,
    navStyle: _style,
    headerType: _type,
    ...bar
  } = questionFrame(frame);
  return (
    <PricedFlowLayout
      {...bar}
      navHasLogo={!navNoLogo}
      fixedButtonText={strings('button:continue')}
      fixedButtonDisabled={!chosen}
      fixedButtonAction={() => press(goOn)}
    >
      {/* The list needs the heading's room while the keyboard is up. */}
      {!hasKeyboard && Boolean(title) && (
        <>
          <ScreenTitle>{title}</ScreenTitle>
          <Spacer height={30} />
        </>
      )}
      <FieldLabel>{label.toUpperCase()}</FieldLabel>
      <TypeToSearchList
        hideTextCantFind
        inputData={text}
        dataSource={choices.map((choice) => choice.label)}
        onUpdate={setText}
        showKeyboard={setHasKeyboard}
      />
    </PricedFlowLayout>
  );
};
