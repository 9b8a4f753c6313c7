import { useState } from 'react';
import { Card } from './Card';
import { Phone } from './Phone';
import { AppText } from '@/presentation/components/basics/AppText';
import { LineHorizontal } from '@/presentation/components/basics/LineHorizontal';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { NoThanksLink } from '@/presentation/components/buttons/NoThanksLink';
import { TabLayout } from '@/presentation/components/layouts/TabLayout';
import { FullScreenModal } from '@/presentation/components/overlays/FullScreenModal';
import { FaqWebView } from '@/presentation/screens/contact/FaqWebView';
import { colors } from '@/presentation/theme';
import { dialRules } from '@/domain/policies/dialling';
import { openLink } from '@/services/openLink';
import { SupportChat } from '@/services/supportChat';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { useTexts } from '@/state/translation';

/** The contact tab: chat, e-mail, phone lines and the help centre. */
export const ContactScreen = () => {
  const { strings } = useTexts();
  const dispatch = useAppDispatch();
  const unread = useAppSelector((state) => state.ui.missedMessageCount);
  const [isHelpCentreOpen, setHelpCentreOpen] = useState(false);
  const closeHelpCentre = () => setHelpCentreOpen(false);

  return (
    <>
      <TabLayout title={strings('contact:p:title')}>
        <Spacer height={8} />
        <AppText fontSize={16} color={colors.greyMidDarkMedium}>
          {strings('contact:we_d_love_to_hear_from_you')}
        </AppText>
        <Card
          title={strings('binding_stop:p:live_chat')}
          description={strings('contact:with_a_velko_agent')}
          iconName="contactchat"
          iconSize={48}
          badge={unread}
          onPress={() => void SupportChat.openChat(dispatch)}
        />
        <Card
          title={strings('contact:p:email')}
          description={strings('support:email')}
          iconName="contactemail"
          onPress={() => openLink.mail(dialRules.lineBreaksRemoved(strings('support:email')))}
        />
        <Card title={strings('contact:call')} iconName="contactcall">
          <Phone />
        </Card>
        <Spacer height={30} />
        <LineHorizontal />
        <Spacer height={30} />
        <AppText role="heading" aria-level={2} fontSize={20} mediumWeight>
          {strings('got_a_question')}
        </AppText>
        <Spacer height={10} />
        <AppText fontSize={15} lineHeight={22}>
          {strings('contact:we_have_answers')}
        </AppText>
        <Spacer height={5} />
        <NoThanksLink
          fontSize={15}
          iconSize={16}
          text={strings('contact:view_faq')}
          onClick={() => setHelpCentreOpen(true)}
          style={{ alignSelf: 'flex-end' }}
        />
        <Spacer height={30} />
      </TabLayout>
      <FullScreenModal
        visible={isHelpCentreOpen}
        animationType="slide"
        onRequestClose={closeHelpCentre}
      >
        <FaqWebView onCloseButton={closeHelpCentre} />
      </FullScreenModal>
    </>
  );
};
