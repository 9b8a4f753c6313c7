import { useState } from 'react';
import { ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CreditBalanceAmount } from './CreditBalanceAmount';
import { LinkCopiedToast } from './LinkCopiedToast';
import { RedeemGiftCard } from './RedeemGiftCard';
import { ReferralTermsModal } from './ReferralTermsModal';
import {
  BalanceRow,
  Block,
  ButtonRow,
  CopyButton,
  GiftCard,
  GiftCardArea,
  GiftCardPicture,
  InviteButton,
  TermsLink,
  Wrapper,
} from './styles';
import { useReferralLink } from './useReferralLink';
import { AppText } from '@/presentation/components/basics/AppText';
import { Icon } from '@/presentation/components/basics/Icon';
import { Navigation } from '@/presentation/components/layouts/Navigation';
import { SafeAreaWrapper } from '@/presentation/components/layouts/SafeAreaWrapper';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { colors } from '@/presentation/theme';
import { isTablet } from '@/presentation/theme/device';
import { clipboard } from '@/platform/clipboard';
import { notice } from '@/platform/notice';
import { share } from '@/platform/share';
import { useAppSelector } from '@/state/hooks';
import { useTexts } from '@/state/translation';

type RewardsScreenProps = { onCloseButton: () => void };

/** The customer's credit, and the link that brings friends. */
export const RewardsScreen = ({ onCloseButton }: RewardsScreenProps) => {
  const { strings } = useTexts();
  const isFrench = useAppSelector(
    (state) => state.internationalization.languages.activeLanguage === 'fr-CA',
  );
  const balance = useAppSelector((state) => state.user.creditBalance);
  const { top } = useSafeAreaInsets();
  const { isLoading, withLink } = useReferralLink();
  const [isTermsOpen, setTermsOpen] = useState(false);
  const [isCopied, setCopied] = useState(false);

  const invite = (link: string) => {
    const picture = strings('invite_friends:p:image');
    void share.text({
      message: `${strings('invite_friends:p:share_message')} \n\n ${link} \n\n`,
      address: picture.includes('http') ? picture : undefined,
    });
  };
  const copied = strings('invite_friends:p:link_copied');
  const copy = async (link: string) => {
    if (await clipboard.copy(link)) setCopied(!notice.show(copied));
  };

  return (
    <SafeAreaWrapper enableSafeAreaViewBottom>
      <Navigation
        title={strings('rewards:title')}
        titlePosition="left"
        onPressCloseButton={onCloseButton}
      />
      <Spacer height={10} />
      <Wrapper keyboardVerticalOffset={top}>
        <ScrollView
          automaticallyAdjustKeyboardInsets
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={{ paddingBottom: isTablet ? 30 : 25 }}
        >
          <BalanceRow>
            <AppText fontSize={14} mediumWeight style={{ flexShrink: 1 }}>
              {strings('invite_friends:p:credit_balance')}
            </AppText>
            <CreditBalanceAmount balance={balance} isFrench={isFrench} />
          </BalanceRow>
          <Spacer height={9} />
          <RedeemGiftCard />
          <Spacer height={9} />
          <Block>
            <AppText role="heading" fontSize={14} mediumWeight>
              {strings('rewards:invite-friends-and-get-rewarded')}
            </AppText>
            <Spacer height={30} />
            <GiftCardArea>
              <GiftCard>
                <GiftCardPicture name={isFrench ? 'amazoncardfr' : 'amazoncarden'} />
                <Spacer height={7} />
                <AppText fontSize={13} lineHeight={20} mediumWeight style={{ letterSpacing: 0.5 }}>
                  {strings('amazon:card:title')}
                </AppText>
                <AppText fontSize={8} lightWeight textAlign="center">
                  {strings('amazon:card:description')}
                </AppText>
              </GiftCard>
            </GiftCardArea>
            <AppText fontSize={13} color={colors.greyDark}>
              {strings('rewards:description')}
            </AppText>
          </Block>
          <Spacer height={15} />
          <ButtonRow>
            <InviteButton disabled={isLoading} onPress={() => withLink(invite)}>
              <AppText fontSize={16} mediumWeight color={colors.white}>
                {strings('invite_friends:button:invite_friends')}
              </AppText>
            </InviteButton>
            <CopyButton disabled={isLoading} onPress={() => withLink(copy)}>
              <Icon name="copylink" width={15} height={15} resizeMode="contain" />
              <AppText fontSize={16} mediumWeight color={colors.greyDark}>
                {strings('button:link:text')}
              </AppText>
            </CopyButton>
          </ButtonRow>
          <TermsLink onPress={() => setTermsOpen(true)}>
            <AppText fontSize={12} mediumWeight color={colors.greyDark} textAlign="center">
              {strings('terms:conditions:text')}
            </AppText>
          </TermsLink>
        </ScrollView>
        {isCopied && <LinkCopiedToast message={copied} callbackFunc={() => setCopied(false)} />}
      </Wrapper>
      {isTermsOpen && <ReferralTermsModal closeModalHandler={() => setTermsOpen(false)} />}
    </SafeAreaWrapper>
  );
};
