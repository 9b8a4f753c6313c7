import type { Described } from './described';
import { Margins, Person } from './styles';
import { AppText } from '@/presentation/components/basics/AppText';
import { Icon } from '@/presentation/components/basics/Icon';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { useAppSelector } from '@/state/hooks';
import { selectAnswerByCode } from '@/state/slices/answers';
import { useTexts } from '@/state/translation';

export const InsuredList = ({ title }: Described<'insuredList'>) => {
  const { i18n } = useTexts();
  const selected = useAppSelector(selectAnswerByCode('insured_selection')) ?? [];
  const eligibility = useAppSelector((state) => state.apiResponse.code?.insured_selection);
  return (
    <Margins>
      <AppText role="heading" fontSize={16} mediumWeight>
        {i18n(title)}
      </AppText>
      <Spacer height={20} />
      {selected.map(({ traveller_id }) => (
        <Person key={traveller_id}>
          <Icon name="checkgreen" width={18} height={18} />
          <AppText fontSize={14} lineHeight={18}>
            {eligibility?.persons.find(({ id }) => id === traveller_id)?.display_name}
          </AppText>
        </Person>
      ))}
    </Margins>
  );
};
