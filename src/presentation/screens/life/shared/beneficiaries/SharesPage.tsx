import { View } from 'react-native';
import {
  readShare,
  selectedOf,
  sharesAddUp,
  shareText,
  withChange,
} from '@/domain/life/beneficiaries';
import { sleep } from '@/domain/sleep';
import { AppText } from '@/presentation/components/basics/AppText';
import { Icon } from '@/presentation/components/basics/Icon';
import { InfoButton } from '@/presentation/components/buttons/IconButton';
import { Inset, Row } from '@/presentation/components/flowPages/CoveragePage/styles';
import { LabeledTextInput } from '@/presentation/components/inputs/LabeledTextInput';
import { ClassicScreenLayout } from '@/presentation/components/layouts/classic/ClassicScreenLayout';
import { InfoPopup } from '@/presentation/components/overlays/InfoPopup';
import { useBackAction } from '@/presentation/hooks/useBackAction';
import { usePopup } from '@/presentation/hooks/usePopup';
import { useSubmit } from '@/presentation/hooks/useSubmit';
import { moderateScale } from '@/presentation/theme';
import { LegacyColors } from '@/presentation/theme/legacyColors';
import { saveBeneficiaries } from '@/services/life/beneficiaries';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { resetNewBeneficiary, updateBeneficiariesList } from '@/state/slices/newPolicy';
import { useTexts } from '@/state/translation';

/** Gives each ticked beneficiary a share, and saves them on the quote. `onSaved` runs under the loading overlay. */
export const SharesPage = ({ onSaved }: { onSaved: () => Promise<void> }) => {
  const { strings } = useTexts();
  const dispatch = useAppDispatch();
  const popup = usePopup();
  const goBack = useBackAction();
  const list = useAppSelector((state) => state.newPolicy.life.beneficiaries);
  const addsUp = sharesAddUp(list);

  const setShare = (appId: string, disbursement?: string | number) => {
    if (disbursement === undefined) return;
    dispatch(updateBeneficiariesList(withChange(list, appId, { disbursement })));
  };
  const save = useSubmit(async () => {
    // The keyboard needs the time to go down before the next screen comes.
    const pause = sleep(500);
    if (!(await saveBeneficiaries())) return;
    dispatch(resetNewBeneficiary());
    await pause;
    await onSaved();
  });
  const explain = () =>
    popup.open(
      <InfoPopup
        title={strings('beneficiaries:disbursement:modal:p:title')}
        body={strings('beneficiaries:disbursement:modal:p:text')}
        onClose={popup.close}
      />,
    );

  return (
    <ClassicScreenLayout
      navStyle="back-close"
      navBackAction={goBack}
      navCloseAction={goBack}
      headerType="heading"
      headerTitle={strings('beneficiaries:confirm:p:title')}
      contentScrolls
      keyboardAvoid
      fixedButtonText={strings('button:continue')}
      fixedButtonDisabled={!addsUp}
      fixedButtonAction={save}
    >
      <Inset style={{ gap: 0 }}>
        <Row style={{ justifyContent: 'flex-end' }}>
          <AppText fontSize={14} mediumWeight>
            {strings('beneficiaries:confirm:p:disbursement')}
          </AppText>
          <InfoButton onPress={explain} />
        </Row>
        {selectedOf(list).map((beneficiary) => {
          const { appId, name, disbursement } = beneficiary;
          return (
            <Row key={appId}>
              <Icon name="beneficiary" width={25} height={25} resizeMode="contain" />
              <AppText fontSize={16} mediumWeight style={{ flex: 1 }}>
                {name}
              </AppText>
              <View style={{ width: '20%', marginBottom: -moderateScale(12) }}>
                <LabeledTextInput
                  aria-label={name}
                  text={shareText(beneficiary)}
                  placeholder="0"
                  keyboardType="numeric"
                  textAlign="center"
                  onUpdate={(text) => setShare(appId, readShare(text))}
                  onBlur={() => disbursement === '' && setShare(appId, 0)}
                />
              </View>
              <AppText fontSize={18} mediumWeight>
                %
              </AppText>
            </Row>
          );
        })}
        {!addsUp && (
          <AppText role="alert" fontSize={12} color={LegacyColors.redDark} textAlign="right">
            {strings('beneficiaries:confirm:p:must_total')}
          </AppText>
        )}
      </Inset>
    </ClassicScreenLayout>
  );
};
