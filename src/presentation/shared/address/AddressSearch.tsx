import { Keyboard } from 'react-native';
import { SavedAddressOption } from './SavedAddress';
import { Suggestion } from './styles';
import type { AddressEntry } from './useAddressEntry';
import { AppText } from '@/presentation/components/basics/AppText';
import { IconTextButton } from '@/presentation/components/buttons/IconTextButton';
import { LabeledTextInput } from '@/presentation/components/inputs/LabeledTextInput';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { IconRegistry } from '@/presentation/assets/icons';
import { colors } from '@/presentation/theme';
import { formatPostal } from '@/domain/addresses';
import { useAppSelector } from '@/state/hooks';
import { useTexts } from '@/state/translation';

const longestWhole = 30;
const longestShown = 35;

type AddressSearchProps = { entry: AddressEntry; country: string; offersOwnAddress: boolean };

/** The search side of the form: suggests addresses while the customer types. */
export const AddressSearch = ({ entry, country, offersOwnAddress }: AddressSearchProps) => {
  const { strings } = useTexts();
  const user = useAppSelector((state) => state.user);
  const { text, draft, found, search, clear, choose, take, turnTo } = entry;
  // Tapping a found address empties the field, so nobody goes on typing in a shortened one.
  const shown = draft && text.length > longestWhole ? `${text.slice(0, longestShown)}...` : text;

  const manualLink = (
    <IconTextButton
      icon={IconRegistry.edit}
      text={strings('address:link:label_manual_input')}
      onClick={() => turnTo('back')}
    />
  );
  return (
    <>
      <LabeledTextInput
        aria-label={strings('address:p:label_home_address')}
        placeholder={strings('address:p:placeholder')}
        text={shown}
        onFocus={clear}
        onUpdate={search}
      />
      {manualLink}
      <Spacer height={20} />
      {text.length >= 4 && found?.suggestions.length === 0 && (
        <AppText role="alert" fontSize={16} color={colors.monza} textAlign="center">
          {strings('address:p:error_review_address')}
        </AppText>
      )}
      {text.length >= 4 && found && found.suggestions.length > 0 && (
        <>
          {found.suggestions.map((suggestion, index) => (
            <Suggestion key={index} onPress={() => choose(suggestion)}>
              <AppText fontSize={14} lineHeight={20}>
                {suggestion}
              </AppText>
            </Suggestion>
          ))}
          <Spacer height={20} />
          {manualLink}
        </>
      )}
      {offersOwnAddress && user.id !== '' && text === '' && (
        <SavedAddressOption
          isChecked={text === user.address}
          onClickCheck={() =>
            take({
              aptNumber: user.address2,
              address: user.address,
              city: user.city,
              province: user.province,
              postal: formatPostal(country, user.postal),
            })
          }
          onClickUncheck={() => {
            clear();
            Keyboard.dismiss();
          }}
        />
      )}
    </>
  );
};
