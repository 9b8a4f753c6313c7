import type { GroupStanding } from '@/domain/life/groupAmounts';
import { fullName } from '@/domain/people';
import { useAppSelector } from '@/state/hooks';
import { isLifeOverAge } from '@/state/rules/ages';
import { selectInsuredPerson, selectLifeTotal } from '@/state/rules/lifePurchase';

/** What the group insurer's screens show of the purchase so far. */
export const useGroupPurchase = () => {
  const person = useAppSelector(selectInsuredPerson);
  const total = useAppSelector(selectLifeTotal);
  const areQuestionsRequired = useAppSelector(
    (state) => state.questionnaire.life.isHealthQuesionsRequired,
  );
  const isOver55 = useAppSelector((state) => {
    const insured = selectInsuredPerson(state);
    return insured !== undefined && isLifeOverAge(insured.birthday);
  });
  const standing: GroupStanding = {
    areQuestionsRequired,
    isIgnoreCampaignPeriod: Boolean(person?.isIgnoreCampaignPeriod),
    isHealthCheckPassed: Boolean(person?.isHealthCheckPassed),
    isOver55,
  };
  return {
    id: person?.id ?? 0,
    name: person?.firstName ?? '',
    fullName: person ? fullName(person) : '',
    total,
    standing,
  };
};
