import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { dayjs } from '@/domain/dates';
import { listPolicies } from '@/domain/policies/list';
import { loadPolicies } from '@/services/policies';
import { useNow } from '@/presentation/hooks/useNow';
import { useOnReturn } from '@/presentation/hooks/useOnReturn';
import { useTakesLong } from '@/presentation/hooks/useTakesLong';
import { useAppSelector } from '@/state/hooks';

/**
 * The stored policies as cards. Reloads them when the screen gains focus, and silently while it has it, see `useOnReturn`.
 * `lastLoad` is undefined while the customer waits for the first list; what takes long counts as failed until it comes.
 */
export const usePolicyList = () => {
  const active = useAppSelector((state) => state.policies.activePolicies);
  const expired = useAppSelector((state) => state.policies.expiredPolicies);
  const now = useNow();
  const isFocused = useIsFocused();
  const [lastLoad, setLastLoad] = useState<'loaded' | 'failed'>();
  const [attempt, setAttempt] = useState(1);
  const takesLong = useTakesLong(!lastLoad && attempt);

  const reload = (silently = false) =>
    loadPolicies(silently).then((outcome) => {
      if (outcome !== 'superseded') setLastLoad(outcome);
    });

  const load = useEffectEvent(() => void reload());
  useEffect(() => {
    if (isFocused) load();
  }, [isFocused]);
  useOnReturn(() => {
    if (isFocused) void reload(true);
  });

  return {
    cards: listPolicies(active, expired, dayjs(now)),
    lastLoad: lastLoad ?? (takesLong ? 'failed' : undefined),
    reload: () => reload(true),
    tryAgain: () => {
      setAttempt(attempt + 1);
      setLastLoad(undefined);
      void reload();
    },
  };
};
