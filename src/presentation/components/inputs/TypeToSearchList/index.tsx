import { useEffect, useState } from 'react';
import { FlatList, Keyboard } from 'react-native';
import { Choice, Link, NoChoices, Row, SearchIcon, SearchMark, SearchRow, Select } from './styles';
import { AppText, type AppTextProps } from '@/presentation/components/basics/AppText';
import { LabeledTextInput } from '@/presentation/components/inputs/LabeledTextInput';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { colors } from '@/presentation/theme';
import { plain } from '@/domain/texts';
import { useTexts } from '@/state/translation';

type TypeToSearchListProps = {
  inputData?: string;
  dataSource?: readonly string[];
  /** Called on typing, on selection and on the link. */
  onUpdate: (text: string) => void;
  hideTextCantFind?: boolean;
  showKeyboard?: (isShown: boolean) => void;
};

const Line = (props: AppTextProps) => <AppText fontSize={14} lineHeight={15} {...props} />;

export const TypeToSearchList = ({
  inputData,
  dataSource = [],
  onUpdate,
  hideTextCantFind,
  showKeyboard,
}: TypeToSearchListProps) => {
  const { strings } = useTexts();
  /** What the list is narrowed by; a chosen item closes the list. */
  const [search, setSearch] = useState<string | null>('');

  useEffect(() => Keyboard.dismiss(), []);
  useEffect(() => {
    if (!showKeyboard) return;
    const watching = [
      Keyboard.addListener('keyboardDidShow', () => showKeyboard(true)),
      Keyboard.addListener('keyboardDidHide', () => showKeyboard(false)),
    ];
    return () => watching.forEach((each) => each.remove());
  }, [showKeyboard]);

  const type = (text: string) => {
    onUpdate(text);
    setSearch(text);
  };
  const choose = (item: string) => {
    if (item) onUpdate(item);
    Keyboard.dismiss();
    setSearch(null);
  };
  const chooseMixedBreed = () => {
    onUpdate('Mixed Breed');
    Keyboard.dismiss();
  };

  const shown =
    search === null ? [] : dataSource.filter((item) => plain(item).includes(plain(search.trim())));
  return (
    <>
      <SearchRow>
        <LabeledTextInput
          text={inputData}
          placeholder={strings('p:type_to_search')}
          paddingRight={35}
          onUpdate={type}
        />
        <SearchMark name="search" />
      </SearchRow>
      {shown.length > 0 ? (
        <FlatList
          data={shown}
          keyExtractor={(item) => item}
          keyboardShouldPersistTaps="handled"
          renderItem={({ item }) => (
            <Choice onPress={() => choose(item)}>
              <AppText fontSize={14} lineHeight={20} textAlign="center">
                {item}
              </AppText>
            </Choice>
          )}
        />
      ) : (
        <NoChoices>
          {search !== null && (
            <>
              <Line role="alert" color={colors.greyDark}>
                {strings('p:no_results')}
              </Line>
              <Spacer height={20} />
            </>
          )}
          {!hideTextCantFind && (
            <Row>
              <Line>{strings('p:cant_find')}</Line>
              <Select>
                <Line>{strings('p:select')}</Line>
              </Select>
              <Link hitSlop={14} onPress={chooseMixedBreed}>
                <Line mediumWeight color={colors.jungleGreen}>
                  {' '}
                  {strings('us:pet_insurance:p:mixed_breed')}
                </Line>
                <SearchIcon name="cyanrightarrow" />
              </Link>
            </Row>
          )}
        </NoChoices>
      )}
    </>
  );
};
