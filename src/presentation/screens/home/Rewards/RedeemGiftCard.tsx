import { isAxiosError } from 'axios';
import { useEffect, useState } from 'react';
import { ActivityIndicator, Animated } from 'react-native';
import { Block, CodeField, CodeRow, FailedRow, RedeemBox, RedeemButton } from './styles';
import { AppText } from '@/presentation/components/basics/AppText';
import { spring, useAnimatedValue } from '@/presentation/components/basics/motion';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { Touchable } from '@/presentation/components/buttons/Touchable';
import { colors } from '@/presentation/theme';
import { loads } from '@/services/account/accountLoads';
import { explainSilence, silently } from '@/services/http/httpClient';
import { RewardsService } from '@/services/api/rewardsService';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { closeToastStatus } from '@/state/slices/ui';
import { addCreditBalance } from '@/state/slices/user';
import { store } from '@/state/store';
import { useTexts } from '@/state/translation';

/** The scales of the row and of what stands in it: they spring open one after the other. */
const usePopIn = () => {
  const row = useAnimatedValue(0);
  const box = useAnimatedValue(0);
  useEffect(() => {
    Animated.stagger(200, [
      spring(row, 1, { toValue: 1, speed: 1 }),
      spring(box, 1, { toValue: 1, speed: 2 }),
    ]).start();
  }, [row, box]);
  return { row, box };
};

/** Adds the value of a code to the customer's credit. */
export const RedeemGiftCard = () => {
  const { strings } = useTexts();
  const dispatch = useAppDispatch();
  const balance = useAppSelector((state) => state.user.creditBalance);
  const token = useAppSelector((state) => state.userAppInfo.token);
  const [code, setCode] = useState('');
  const [state, setState] = useState<'entering' | 'redeeming' | 'failed'>('entering');
  const scale = usePopIn();

  const startAgain = () => {
    // The next code may have been typed meanwhile.
    setCode((typed) => (typed === code ? '' : typed));
    setState('entering');
  };
  const redeem = async () => {
    setState('redeeming');
    // An old error toast would look like the result of this attempt.
    dispatch(closeToastStatus());
    try {
      // What is copied from a message often ends with a blank.
      const { redeemed } = await RewardsService.redeem(code.trim(), token ?? '');
      startAgain();
      const amount = parseFloat(String(redeemed));
      const isKnown = store.getState().user.creditBalance === balance;
      // The account may know of the credit only a moment later, so it is read only where the sum can't be told without: the
      // reply may name no amount, and the account may have been read since the press, with this credit or without it.
      if (isKnown && Number.isFinite(amount)) dispatch(addCreditBalance(balance + amount));
      else silently(loads.user).catch(() => undefined);
    } catch (error) {
      if (!isAxiosError(error)) throw error;
      if (error.response) {
        setState('failed');
        return;
      }
      explainSilence(error);
      setState('entering');
      // The code may have been credited although the answer got lost.
      loads.user().catch(() => undefined);
    }
  };

  return (
    <Block>
      <AppText role="heading" fontSize={14} mediumWeight>
        {strings('redeem:gift:card')}
      </AppText>
      <Spacer height={10} />
      {state === 'failed' ? (
        <FailedRow>
          <AppText role="alert" fontSize={14} mediumWeight>
            {strings('gift_card:p:code_didnot_work')}
          </AppText>
          <Touchable hitSlop={14} onPress={startAgain}>
            <AppText
              fontSize={14}
              mediumWeight
              color={colors.persianRose}
              textDecorationLine="underline"
            >
              {strings('p:try_again')}
            </AppText>
          </Touchable>
        </FailedRow>
      ) : (
        <CodeRow style={{ transform: [{ scale: scale.row }] }}>
          <CodeField
            value={code}
            onChangeText={setCode}
            placeholder={strings('gift_card:p:enter_code')}
            placeholderTextColor={colors.greyDark}
            aria-label={strings('gift_card:p:enter_code')}
          />
          <RedeemBox style={{ transform: [{ scale: scale.box }] }}>
            {state === 'redeeming' ? (
              <ActivityIndicator
                color={colors.persianRose}
                aria-label={strings('loading:p:loading')}
              />
            ) : (
              <RedeemButton disabled={!code} onPress={redeem}>
                <AppText
                  fontSize={14}
                  mediumWeight
                  color={code ? colors.persianRose : colors.illusion}
                >
                  {strings('redeem:button:text')}
                </AppText>
              </RedeemButton>
            )}
          </RedeemBox>
        </CodeRow>
      )}
    </Block>
  );
};
