/*
 * Draws a panel with a title and three pressable cards: two that dial a number and one that opens
 * the support chat. `AgentPanel` is the shared body, and two thin wrappers choose its title, look
 * and alignment. `askAnAgent` puts either wrapper in a popup, for flows that describe their
 * answers as data. Showing the panel also initialises the chat, which the chat card later opens
 * with the same `dispatch`.
 */
import { ScrollView, View } from 'react-native';
import styled from 'styled-components/native';
import { contacts } from '@/config/contacts';
import type { TranslationKey } from '@/config/texts';
import { AppText } from '@/presentation/components/basics/AppText';
import { CardContainer } from '@/presentation/components/basics/CardContainer';
import { Icon } from '@/presentation/components/basics/Icon';
import { Image } from '@/presentation/components/basics/Image';
import { withSpringClick } from '@/presentation/components/buttons/withSpringClick';
import { PopupFrame } from '@/presentation/components/overlays/PopupFrame';
import { useOnDisplay } from '@/presentation/hooks/useOnDisplay';
import { moderateScale } from '@/presentation/theme';
import { LegacyColors } from '@/presentation/theme/legacyColors';
import { openLink } from '@/services/openLink';
import { SupportChat } from '@/services/supportChat';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { useTexts } from '@/state/translation';

/**
 * Made once, outside the components: a component type created while rendering would be a new one
 * each time, and React would remount the cards and lose their state.
 */
const PressableCard = withSpringClick(CardContainer);

const Row = styled.View`
  flex-direction: row;
  align-items: center;
  gap: ${moderateScale(15)}px;
  padding: ${moderateScale(8)}px ${moderateScale(15)}px;
`;

/**
 * `card` is spread onto each of the three cards, so a change here alters them all. The names of
 * the entries are also the values that `look` accepts.
 */
const looks = {
  required: {
    titleSize: 20,
    card: { isNoBorder: true, isSelectedHighlight: true, style: { minHeight: moderateScale(60) } },
  },
  contact: { titleSize: 18, card: { style: { marginVertical: 0 } } },
};

type AgentPanelProps = { title: string; look: keyof typeof looks; textAlign: 'left' | 'center' };

const AgentPanel = ({ title, look, textAlign }: AgentPanelProps) => {
  const { strings } = useTexts();
  const dispatch = useAppDispatch();
  const token = useAppSelector((state) => state.userAppInfo.zendeskToken);
  // Initialising hangs on the display of the panel, not on a press. The chat card's `open` only
  // calls `openChat`, so this call has to stay even though nothing here uses its result.
  useOnDisplay(() => SupportChat.init(dispatch, token));

  // `as const` keeps the icon names and labels as literal types, which lets them pass as icon
  // names and translation keys. The label is also the React key and must differ between entries;
  // the icon couldn't serve, since both phone cards share it. Each `open` is a function, so
  // nothing is dialled before a press.
  const ways = [
    {
      icon: 'callclaim',
      label: 'binding_stop:p:toll_north_america',
      open: () => openLink.dial(contacts.supportPhoneTollFree),
    },
    {
      icon: 'callclaim',
      label: 'binding_stop:p:international_call',
      open: () => openLink.dial(contacts.supportPhoneInternational),
    },
    { icon: 'chat', label: 'binding_stop:p:live_chat', open: () => SupportChat.openChat(dispatch) },
  ] as const;
  // `card` comes before `onPress` on the cards, so a look can't replace what a press does.
  const { titleSize, card } = looks[look];
  return (
    <View style={{ gap: moderateScale(15), paddingVertical: moderateScale(15) }}>
      <Image
        name="contactimmediate"
        width={54}
        height={66}
        resizeMode="contain"
        style={{ alignSelf: 'center' }}
      />
      <AppText
        role="heading"
        fontSize={titleSize}
        lineHeight={26}
        mediumWeight
        textAlign={textAlign}
      >
        {title}
      </AppText>
      <AppText fontSize={14} lineHeight={20} color={LegacyColors.greyMedium}>
        {strings('binding_stop:p:subtext')}
      </AppText>
      <View>
        {ways.map(({ icon, label, open }) => (
          <PressableCard key={label} {...card} onPress={() => void open()}>
            <Row>
              <Icon name={icon} width={24} height={24} />
              <AppText fontSize={14} mediumWeight style={{ flex: 1 }}>
                {strings(label)}
              </AppText>
            </Row>
          </PressableCard>
        ))}
      </View>
      <AppText fontSize={11} lineHeight={15} color={LegacyColors.greyMidDark} textAlign={textAlign}>
        {strings('binding_stop:p:note_text')}
      </AppText>
    </View>
  );
};

/** Says that an agent must take over, and offers two phone numbers and the chat. */
export const AgentRequiredPanel = () => {
  const { strings } = useTexts();
  // Residence in any country but 'US', or none set yet, gives the left-aligned title.
  const isAmerican = useAppSelector((state) => state.settings.countryResidence === 'US');
  const title = strings('binding_stop:p:title');
  return <AgentPanel title={title} look="required" textAlign={isAmerican ? 'center' : 'left'} />;
};

/** The same ways to an agent under the caller's title. */
export const AgentContactPanel = ({ agentText }: { agentText: string }) => (
  <AgentPanel title={agentText} look="contact" textAlign="center" />
);

/**
 * `title` is a translation key, which the popup translates, whereas `AgentContactPanel` takes
 * finished text.
 */
type AgentPopupProps = { title?: TranslationKey; onClose: () => void };

/** `AgentRequiredPanel` in a popup; with a `title`, `AgentContactPanel`. */
const AgentPopup = ({ title, onClose }: AgentPopupProps) => {
  const { strings } = useTexts();
  return (
    <PopupFrame onClose={onClose}>
      <ScrollView contentContainerStyle={{ padding: moderateScale(15) }}>
        {title ? <AgentContactPanel agentText={strings(title)} /> : <AgentRequiredPanel />}
      </ScrollView>
    </PopupFrame>
  );
};

/** The `next` of an answer that only an agent can go on with. */
export const askAnAgent = (title?: TranslationKey) => ({
  // The popup is built only when this function is called, with the `close` of whoever shows it.
  // `askAnAgent()` gives the panel with the standard title, and `askAnAgent(key)` the one titled
  // by that key.
  popup: (close: () => void) => <AgentPopup title={title} onClose={close} />,
});
