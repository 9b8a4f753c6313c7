import { useState } from 'react';
import { ModalAutoRenewal } from './ModalAutoRenewal';
import { Flexible, Row } from '@/presentation/screens/checkout/parts/styles';
import { AppText } from '@/presentation/components/basics/AppText';
import { usePopup } from '@/presentation/hooks/usePopup';
import { Icon } from '@/presentation/components/basics/Icon';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { ToggleSwitch } from '@/presentation/components/choices/ToggleSwitch';
import { Touchable } from '@/presentation/components/buttons/Touchable';
import { useSubmit } from '@/presentation/hooks/useSubmit';
import { colors } from '@/presentation/theme';
import { sleep } from '@/domain/sleep';
import { switchAutoRenew } from '@/services/checkout/checkout';
import { useTexts } from '@/state/translation';

const pauseBeforeOverlay = 300;
const pauseBeforeCall = 1700;

type AutorenewProps = { policyId?: number; autoRenew: { status?: boolean } };

/** The auto-renew switch. It moves only when the server has answered, and follows each reload of the summary. */
export const Autorenew = ({ policyId, autoRenew }: AutorenewProps) => {
  const { strings } = useTexts();
  const popup = usePopup();
  const [shown, setShown] = useState({ autoRenew, isOn: autoRenew.status ?? false });
  if (shown.autoRenew !== autoRenew) setShown({ autoRenew, isOn: autoRenew.status ?? false });
  const { isOn } = shown;

  const change = useSubmit(async (id: number) => {
    await sleep(pauseBeforeCall);
    setShown({ autoRenew, isOn: await switchAutoRenew(id, !isOn) });
  });

  if (!policyId || autoRenew.status === undefined) return null;
  return (
    <>
      <Spacer height={15} />
      <Row>
        <Icon name="autorenew2" width={24} height={24} resizeMode="contain" />
        <Flexible>
          <AppText fontSize={14}>{strings('quote_summary:p:auto_renew')}</AppText>
          <Touchable
            hitSlop={{ top: 14, bottom: 14, left: 5, right: 5 }}
            style={{ alignSelf: 'flex-start' }}
            onPress={() => popup.open(<ModalAutoRenewal closeModal={popup.close} />)}
          >
            <AppText fontSize={13} color={colors.persianRose} textDecorationLine="underline">
              {strings('link:learn_more')}
            </AppText>
          </Touchable>
        </Flexible>
        <ToggleSwitch
          aria-label={strings('quote_summary:p:auto_renew')}
          size="medium"
          isOn={isOn}
          onToggle={async () => {
            await sleep(pauseBeforeOverlay);
            await change(policyId);
          }}
          onColor={colors.jungleGreen}
          offColor={colors.silver}
          borderColor={colors.athensGray}
        />
      </Row>
    </>
  );
};
