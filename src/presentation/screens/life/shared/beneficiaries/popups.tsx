import { useState } from 'react';
import { View } from 'react-native';
import { relationships } from '@/domain/life/beneficiaries';
import { AppText } from '@/presentation/components/basics/AppText';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { CheckButton } from '@/presentation/components/choices/CheckButton';
import { AnswerButtons } from '@/presentation/components/flowPages/AnswerButtons';
import { PopupCard } from '@/presentation/components/overlays/PopupCard';
import type { Country } from '@/presentation/screens/life/shared/termLife';
import { useTexts } from '@/state/translation';

type RelationshipPickerProps = {
  country: Country;
  /** The text of the row that is selected at first. */
  selectedRelationship: string;
  closeAction: () => void;
  confirmAction: (relationship: string) => void;
};

/** Chooses how a beneficiary is related to the insured person. A row counts only once it is confirmed. */
export const RelationshipPickerModal = ({
  country,
  selectedRelationship,
  closeAction,
  confirmAction,
}: RelationshipPickerProps) => {
  const { strings } = useTexts();
  const [selected, select] = useState(selectedRelationship);
  const texts = relationships[country].map((key) =>
    strings(`beneficiaries_relationship:modal:p:${key}`),
  );
  return (
    <PopupCard
      title={strings('beneficiaries_relationship:modal:p:title')}
      onClose={closeAction}
      buttons={[
        {
          text: strings('beneficiaries:edit:button:confirm'),
          disabled: country === 'US' && !selected,
          onClick: () => confirmAction(selected),
        },
      ]}
    >
      <View role="radiogroup">
        {texts.map((text) => (
          <CheckButton
            key={text}
            isDisabledCheckedRadio
            isNoBorder
            isSelectedHighlight={false}
            iconSize={{ width: 25, height: 25 }}
            style={{ marginVertical: 0, marginLeft: -15 }}
            isChecked={text === selected}
            onClickCheck={() => select(text)}
          >
            <AppText fontSize={18}>{text}</AppText>
          </CheckButton>
        ))}
      </View>
    </PopupCard>
  );
};

type DeleteBeneficiaryProps = { closeAction: () => void; confirmAction: () => void };

export const DeleteBeneficiaryModal = ({ closeAction, confirmAction }: DeleteBeneficiaryProps) => {
  const { strings } = useTexts();
  return (
    <PopupCard title={strings('beneficiaries:modal:p:delete_title')} onClose={closeAction}>
      <Spacer height={10} />
      <AnswerButtons
        answers={[
          { label: strings('beneficiaries:button:yes'), onPress: confirmAction },
          { label: strings('beneficiaries:button:no'), isLink: true, onPress: closeAction },
        ]}
      />
    </PopupCard>
  );
};
