import styled from 'styled-components/native';
import { Announcement } from '@/presentation/components/basics/Announcement';
import { AppText } from '@/presentation/components/basics/AppText';
import { moderateScale } from '@/presentation/theme';
import type { TranslationKey } from '@/config/texts';
import type { Hindrance } from '@/domain/travellers/selection';
import { useAppSelector } from '@/state/hooks';
import { useTexts } from '@/state/translation';

const Box = styled.View`
  margin: 0 ${moderateScale(15)}px ${moderateScale(12)}px;
  padding: ${moderateScale(15)}px;
  border-radius: ${moderateScale(8)}px;
  background-color: ${({ theme }) => theme.colors.lightXYellow};
`;

const Arrow = styled.View`
  position: absolute;
  bottom: ${moderateScale(-6)}px;
  align-self: center;
  width: ${moderateScale(14)}px;
  height: ${moderateScale(14)}px;
  background-color: ${({ theme }) => theme.colors.lightXYellow};
  transform: rotate(45deg);
`;

const texts = {
  threeAdults: ['select_travellers_usa:p:hi_text', 'select_travellers_usa:p:warning_18_text'],
  olderCompanion: ['select_travellers_usa:p:hi_text', 'select_travellers_usa:p:warning_text'],
  pandemicFamily: [
    'select_travellers_covid:p:hi_text',
    'select_travellers_covid:p:warning_text',
    'select_travellers_covid:p:familyplan_text',
  ],
} satisfies Record<Hindrance, [TranslationKey, TranslationKey, TranslationKey?]>;

type WarningCalloutProps = { hindrance: Hindrance; onDescription: () => void };

/** Points at the button below and says why it doesn't work. */
export const WarningCallout = ({ hindrance, onDescription }: WarningCalloutProps) => {
  const { strings } = useTexts();
  const firstName = useAppSelector((state) => state.user.firstName);
  const [greeting, reason, link]: (TranslationKey | undefined)[] = texts[hindrance];
  return (
    <Box role="alert">
      <Announcement text={reason ? strings(reason) : ''} />
      <Arrow />
      <AppText fontSize={14} lineHeight={20} mediumWeight>
        {greeting && strings(greeting, false, { firstName })}
      </AppText>
      <AppText fontSize={14} lineHeight={20}>
        {reason && strings(reason)}
        {link && (
          <>
            {' '}
            <AppText
              role="link"
              fontSize={14}
              mediumWeight
              textDecorationLine="underline"
              onPress={onDescription}
            >
              {strings(link)}
            </AppText>
            .
          </>
        )}
      </AppText>
    </Box>
  );
};
