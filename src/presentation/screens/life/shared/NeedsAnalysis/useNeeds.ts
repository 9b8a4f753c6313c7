import { useState } from 'react';
import { Keyboard } from 'react-native';
import { sleep } from '@/domain/sleep';
import { useSubmit } from '@/presentation/hooks/useSubmit';
import type { Country } from '@/presentation/screens/life/shared/termLife';
import { calculateNeeds } from '@/services/life/needs';
import { useAppSelector } from '@/state/hooks';

/** The state of the needs calculator's button, and the recommendation to show. */
export const useNeeds = (country: Country) => {
  const amounts = useAppSelector((state) => state.newPolicy.life.needsAnalysis);
  const stored = useAppSelector((state) => state.newPolicy.life.recommendedTermCoverage);
  const isFilled = (text: string) => /\d/.test(text);

  // The amounts that were last calculated. In Canada an earlier recommendation counts when the form opens.
  const [calculated, setCalculated] = useState(country === 'CA' ? amounts : undefined);

  const calculateUS = useSubmit(async () => {
    setCalculated(amounts);
    if (await calculateNeeds('US')) await sleep(1000);
    else setCalculated(undefined);
  });
  const calculateCA = async () => {
    if (!(await calculateNeeds('CA'))) return;
    setCalculated(amounts);
    Keyboard.dismiss();
  };

  return country === 'CA'
    ? {
        recommended: stored,
        isEnabled: Object.values(amounts).every(isFilled),
        isDone: calculated === amounts && stored !== null,
        calculate: calculateCA,
      }
    : {
        recommended: stored || null,
        isEnabled: Object.values(amounts).some(isFilled),
        isDone: calculated === amounts,
        calculate: calculateUS,
      };
};
