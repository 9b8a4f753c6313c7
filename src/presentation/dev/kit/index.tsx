import { Basics } from './Basics';
import { Choices } from './Choices';
import { ClassicPages } from './ClassicPages';
import { Fields } from './Fields';
import { Messages } from './Messages';
import { Pages } from './Pages';
import { PricedPages } from './PricedPages';
import { QuestionPages } from './QuestionPages';
import { nothing } from './samples';
import { ScreenLayout } from '@/presentation/components/layouts/ScreenLayout';

/** Every shared component in its states. Look here before you write a new one. */
export const KitScreen = () => (
  <ScreenLayout
    title="Kit"
    hasLogo
    contentScrolls
    keyboardAvoid
    progressIndicator={{ length: 5, activeItem: 3 }}
    onPressBackButton={nothing}
    onPressCloseButton={nothing}
    fixedButtonText="Continue"
    fixedButtonAction={nothing}
    fixedButtonWithPrice={1234.5}
    fixedButtonSuffixText="/ mo"
  >
    <Basics />
    <Fields />
    <Choices />
    <Messages />
    <Pages />
    <ClassicPages />
    <PricedPages />
    <QuestionPages />
  </ScreenLayout>
);
