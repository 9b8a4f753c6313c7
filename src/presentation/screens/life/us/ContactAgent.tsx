import { View } from 'react-native';
import { contacts } from '@/config/contacts';
import { fullName } from '@/domain/people';
import { AppText } from '@/presentation/components/basics/AppText';
import { Icon } from '@/presentation/components/basics/Icon';
import { ScreenTitle } from '@/presentation/components/basics/ScreenTitle';
import { StopPage } from '@/presentation/components/flowPages/StopPage';
import { useCloseFlow } from '@/presentation/hooks/useCloseFlow';
import { colors, moderateScale } from '@/presentation/theme';
import { openLink } from '@/services/openLink';
import { useAppSelector } from '@/state/hooks';
import { useTexts } from '@/state/translation';

const body = { fontSize: 14, lineHeight: 22, color: colors.greyMidDarkMedium };

/** Only a licensed agent may replace an existing life policy. */
export const ContactAgent = () => {
  const { strings } = useTexts();
  const closeFlow = useCloseFlow();
  const name = useAppSelector((state) => fullName(state.user));
  const callNow = () => {
    closeFlow();
    openLink.dial(contacts.agentPhone);
  };
  return (
    <StopPage
      blocks={[]}
      button={{ label: strings('button:call_now'), onPress: callNow }}
      onClose={closeFlow}
    >
      <View style={{ gap: moderateScale(10) }}>
        <ScreenTitle>{`${strings('life:contact_agent:hi')} ${name}`}</ScreenTitle>
        <AppText {...body}>
          {strings('life:contact_agent:description')}{' '}
          <AppText {...body} mediumWeight>
            {strings('life:contact_agent:call_us_now')}
          </AppText>
        </AppText>
      </View>
      <View style={{ gap: moderateScale(15) }}>
        <View style={{ flexDirection: 'row', alignItems: 'center', gap: moderateScale(15) }}>
          <Icon name="contactcall" width={40} height={40} resizeMode="contain" />
          <View>
            <AppText fontSize={16} lineHeight={22} mediumWeight>
              {strings('report_claim_3:p:phone')}
            </AppText>
            <AppText {...body}>{contacts.agentPhone}</AppText>
          </View>
        </View>
        <AppText {...body}>{contacts.agentHours}</AppText>
      </View>
    </StopPage>
  );
};
