import { useState } from 'react';
import { ContinueButton, Countries, Country, CountryBox } from './styles';
import { RESIDENCE_COUNTRY_CHOICES } from '@/presentation/screens/entry/Welcome/countries';
import { AppText } from '@/presentation/components/basics/AppText';
import { Icon } from '@/presentation/components/basics/Icon';
import { ScreenTitle } from '@/presentation/components/basics/ScreenTitle';
import { shadow } from '@/presentation/components/basics/shadow';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { colors } from '@/presentation/theme';
import { settleCountry } from '@/services/account/accountLoads';
import { useTexts } from '@/state/translation';

type Choice = (typeof RESIDENCE_COUNTRY_CHOICES)[number];

type CountryResidenceProps = { setIsLoginScreen: (isShown: boolean) => void };

export const CountryResidence = ({ setIsLoginScreen }: CountryResidenceProps) => {
  const { strings } = useTexts();
  const [chosen, setChosen] = useState<Choice['key']>();

  const choose = ({ key, locale }: Choice) => {
    settleCountry(key, locale);
    setChosen(key);
  };

  const title = strings('signup_country_residence:p:title');
  return (
    <CountryBox style={shadow(3, 0.13, 10, colors.black)}>
      <ScreenTitle aria-level={2}>{title}</ScreenTitle>
      <Spacer height={10} />
      <Countries aria-label={title}>
        {RESIDENCE_COUNTRY_CHOICES.map((choice) => (
          <Country
            key={choice.key}
            aria-checked={choice.key === chosen}
            $isChosen={choice.key === chosen}
            onPress={() => choose(choice)}
          >
            <Icon name={choice.flag} width={40} height={30} />
            <AppText fontSize={13} mediumWeight>
              {choice.name}
            </AppText>
          </Country>
        ))}
      </Countries>
      <Spacer height={20} />
      <ContinueButton disabled={!chosen} onPress={() => setIsLoginScreen(true)}>
        <AppText fontSize={18} color={colors.white}>
          {strings('button:continue')}
        </AppText>
      </ContinueButton>
    </CountryBox>
  );
};
