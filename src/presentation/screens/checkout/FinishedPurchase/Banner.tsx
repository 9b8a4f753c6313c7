import { LinearGradient } from 'expo-linear-gradient';
import { BannerButton } from './BannerButton';
import { AppText } from '@/presentation/components/basics/AppText';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { useBottomInset } from '@/presentation/hooks/useBottomInset';
import { colors, gradients, spaces } from '@/presentation/theme';
import type { FinishedPurchaseBanner } from '@/domain/checkout/finishedPurchase';
import { productGroupOf, type Providers } from '@/domain/checkout/products';
import type { I18nText } from '@/domain/texts';
import { attribution } from '@/platform/attribution';
import { share } from '@/platform/share';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { updateOpenModalProductName } from '@/state/slices/ui';
import { useTexts } from '@/state/translation';

type Offer = { isInvitation: boolean; title?: I18nText; footer?: I18nText; route?: string };

/** A product that the server suggests, or else an invitation for the customer's friends. */
const offerOf = (providers: Providers, banner?: FinishedPurchaseBanner | null): Offer => {
  if (!providers || !banner?.provider_id || !banner.product_group_id) {
    return { isInvitation: true, title: 'i18n:policy_invite:p:invite_text' };
  }
  const group = productGroupOf(providers, banner.provider_id, banner.product_group_id);
  const texts = group?.screen?.finished_purchase?.banner;
  return {
    isInvitation: false,
    title: texts?.title,
    footer: texts?.footer_text,
    route: group?.routeName,
  };
};

const ButtonButtonInviteFriends = ({ shareableLink }: { shareableLink: string }) => {
  const { strings } = useTexts();
  const { firstName, lastName } = useAppSelector((state) => state.user);
  const invite = () => {
    attribution.trackEvent('af_invite');
    void share.text({
      title: `${firstName} ${lastName} ${strings('invite_friends:p:share_title')}`,
      message: `${strings('invite_friends:p:share_message')}  \r\n\r\n ${shareableLink}`,
    });
  };
  return (
    <BannerButton
      icon="giftpink"
      text={strings('invite_friends:button:invite_friends')}
      onClick={invite}
    />
  );
};

type Closing = { closeModalHandler?: () => void };

const ButtonGetQuote = ({ closeModalHandler, routeName }: Closing & { routeName: string }) => {
  const { strings } = useTexts();
  const dispatch = useAppDispatch();
  return (
    <BannerButton
      icon="nothanksarrow"
      rightIcon
      text={strings('invite_friends:button:get_quote')}
      onClick={() => {
        closeModalHandler?.();
        dispatch(updateOpenModalProductName(routeName));
      }}
    />
  );
};

type BannerProps = Closing & { banner?: FinishedPurchaseBanner | null; shareableLink: string };

export const Banner = ({ banner, shareableLink, closeModalHandler }: BannerProps) => {
  const { strings, i18n } = useTexts();
  const providers = useAppSelector((state) => state.provider.provider);
  const paddingBottom = useBottomInset();
  const { isInvitation, title, footer, route } = offerOf(providers, banner);
  return (
    <LinearGradient
      colors={gradients.banner}
      style={{
        alignItems: 'center',
        paddingTop: 20,
        paddingBottom,
        paddingHorizontal: spaces.margin,
      }}
    >
      {isInvitation && (
        <>
          <AppText fontSize={16} mediumWeight color={colors.white}>
            {strings('policy_invite:p:build_group_text')}
          </AppText>
          <Spacer height={10} />
        </>
      )}
      {title && (
        <>
          <AppText fontSize={16} textAlign="center" color={colors.white}>
            {i18n(title)}
          </AppText>
          <Spacer height={19} />
        </>
      )}
      {isInvitation && <ButtonButtonInviteFriends shareableLink={shareableLink} />}
      {route && <ButtonGetQuote routeName={route} closeModalHandler={closeModalHandler} />}
      {footer && (
        <AppText fontSize={10} textAlign="center" color={colors.white}>
          {i18n(footer)}
        </AppText>
      )}
      <Spacer height={25} />
    </LinearGradient>
  );
};
