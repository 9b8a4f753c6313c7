import { useState } from 'react';
import { AppText } from '@/presentation/components/basics/AppText';
import { CheckButton } from '@/presentation/components/choices/CheckButton';
import { PopupCard } from '@/presentation/components/overlays/PopupCard';
import type { TranslationKey } from '@/config/texts';
import { useTexts } from '@/state/translation';

type ChoiceModalProps = {
  title: TranslationKey;
  options: readonly { value: string | boolean; text: TranslationKey }[];
  initial: string | boolean;
  /** Called at once: Confirm and the close button only hide the popup. */
  onChoose: (value: string | boolean) => void;
  onClose: () => void;
};

/** Changes a detail of a pet that has two possible values. */
export const ChoiceModal = ({ title, options, initial, onChoose, onClose }: ChoiceModalProps) => {
  const { strings } = useTexts();
  const [chosen, setChosen] = useState(initial);
  return (
    <PopupCard
      title={strings(title)}
      buttons={[{ text: strings('button:confirm'), onClick: onClose }]}
      onClose={onClose}
    >
      {options.map(({ value, text }) => (
        <CheckButton
          key={text}
          isNoBorder
          isDisabledCheckedRadio
          isChecked={value === chosen}
          onClickCheck={() => {
            setChosen(value);
            onChoose(value);
          }}
        >
          <AppText fontSize={16} mediumWeight>
            {strings(text)}
          </AppText>
        </CheckButton>
      ))}
    </PopupCard>
  );
};
