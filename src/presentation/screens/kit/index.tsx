import { Example, Frame, Remembering, Section } from './Example';
import { AppButton } from '../../components/AppButton';
import { LabeledTextInput } from '../../components/LabeledTextInput';
import { LoadingIndicator } from '../../components/LoadingIndicator';
import { ScreenLayout } from '../../components/ScreenLayout';
import { validateEmail } from '@/domain/emails';
import { useAppDispatch } from '@/state/hooks';
import { updateIsLoading, updateToastStatus } from '@/state/slices/ui';

const long = 'Une réponse plutôt longue, comme le français en demande souvent';

const Messages = () => {
  const dispatch = useAppDispatch();
  return (
    <Section title="Messages">
      <Example title="LoadingIndicator">
        <Frame height={120}>
          <LoadingIndicator />
        </Frame>
      </Example>
      <Example title="LoadingModal, for 2 seconds">
        <AppButton
          text="Load"
          variant="light"
          onClick={() => {
            dispatch(updateIsLoading(true));
            setTimeout(() => dispatch(updateIsLoading(false)), 2000);
          }}
        />
      </Example>
      <Example title="Toast">
        {(['success', 'info', 'warning', 'danger'] as const).map((toastStatus) => (
          <AppButton
            key={toastStatus}
            text={toastStatus}
            variant="light"
            textSize="small"
            height={44}
            onClick={() =>
              dispatch(updateToastStatus({ toastActive: true, toastMessage: long, toastStatus }))
            }
          />
        ))}
      </Example>
    </Section>
  );
};

const Buttons = () => (
  <Section title="AppButton">
    <AppButton text="Continue" />
    <AppButton text="Continue" disabled />
    <AppButton text={long} />
    <AppButton text="Continue" variant="light" />
    <AppButton text={long} variant="light" textSize="small" />
  </Section>
);

const Fields = () => (
  <Section title="LabeledTextInput">
    <Remembering initial="">
      {(text, setText) => (
        <LabeledTextInput label="Empty" placeholder="A name" text={text} onUpdate={setText} />
      )}
    </Remembering>
    <Remembering initial="hello@velko.example">
      {(text, setText) => (
        <LabeledTextInput
          label="E-mail"
          text={text}
          onUpdate={setText}
          hasValidation
          validationTest={validateEmail}
        />
      )}
    </Remembering>
    <Remembering initial="secret password">
      {(text, setText) => (
        <LabeledTextInput label="Password" text={text} onUpdate={setText} secureText />
      )}
    </Remembering>
    <Remembering initial="1500">
      {(text, setText) => (
        <LabeledTextInput label="Amount" text={text} onUpdate={setText} inputPrefix="$" />
      )}
    </Remembering>
    <LabeledTextInput
      label="Read only, its picker open"
      text={long}
      editable={false}
      hasNoEditableFocus
    />
  </Section>
);

/** Every shared component in its states. Look here before you write a new one. */
export const KitScreen = () => (
  <ScreenLayout
    title="Kit"
    hasLogo
    contentScrolls
    progressIndicator={{ length: 5, activeItem: 3 }}
    onPressBackButton={() => undefined}
    onPressCloseButton={() => undefined}
    fixedButtonText="Continue"
    fixedButtonAction={() => undefined}
    fixedButtonWithPrice={1234.5}
    fixedButtonSuffixText="/ mo"
  >
    <Messages />
    <Buttons />
    <Fields />
  </ScreenLayout>
);
