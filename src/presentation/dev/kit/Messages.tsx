import { useState } from 'react';
import { Example, Frame, Section } from './Example';
import { long, nothing } from './samples';
import { AppButton } from '@/presentation/components/buttons/AppButton';
import { AppText } from '@/presentation/components/basics/AppText';
import { usePopup } from '@/presentation/hooks/usePopup';
import { BenefitsPopup } from '@/presentation/components/overlays/BenefitsPopup';
import { Callout } from '@/presentation/components/basics/Callout';
import { useDocument } from '@/presentation/components/overlays/DocumentPopup';
import { InfoPopup } from '@/presentation/components/overlays/InfoPopup';
import { ExitConfirmModal } from '@/presentation/components/overlays/ExitConfirmModal';
import { FullScreenModal } from '@/presentation/components/overlays/FullScreenModal';
import { LoadingIndicator } from '@/presentation/components/overlays/LoadingIndicator';
import { PopOutCard } from '@/presentation/components/overlays/PopOutCard';
import { PopupCard } from '@/presentation/components/overlays/PopupCard';
import { PopupFrame } from '@/presentation/components/overlays/PopupFrame';
import { ScreenLayout } from '@/presentation/components/layouts/ScreenLayout';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { useSubmit } from '@/presentation/hooks/useSubmit';
import { sleep } from '@/domain/sleep';
import { useAppDispatch } from '@/state/hooks';
import { updateToastStatus } from '@/state/slices/ui';
import { BirthdayEntryModal } from '@/presentation/components/overlays/BirthdayEntryModal';
import { InfoRows } from '@/presentation/components/overlays/InfoRows';

const Opener = ({ text, onClick }: { text: string; onClick: () => void }) => (
  <AppButton variant="light" textSize="small" height={44} text={text} onClick={onClick} />
);

const Flow = ({ close }: { close: () => void }) => {
  const popup = usePopup();
  const submit = useSubmit(() => sleep(1500));
  const showAbove = () =>
    popup.open(
      <PopupFrame modalWrapsContent onClose={popup.close}>
        <Spacer height={50} />
        <AppText fontSize={14} textAlign="center">
          {long}
        </AppText>
        <Opener text="Submit above the flow" onClick={submit} />
      </PopupFrame>,
    );
  return (
    <ScreenLayout title="A flow" onPressCloseButton={close} contentScrolls>
      <Opener text="Open the modal host" onClick={showAbove} />
    </ScreenLayout>
  );
};

const PopupOverPopup = () => {
  const table = usePopup();
  const info = usePopup();
  const explain = () =>
    info.open(<InfoPopup title="Deductible" body={long} onClose={info.close} />);
  const section = {
    heading: 'Benefits<sup>1</sup>',
    limitHeading: 'Limits',
    rows: [
      { benefit: 'Hospital Services', limit: '$10,000,000' },
      {
        benefit: 'Fractures',
        limit: 'Up to $5,000',
        benefitDetail: 'Hip\nWrist',
        limitDetail: '100%\n25%',
      },
      { benefit: long, limit: 'Included', hasTick: false },
    ],
    notes: <Opener text="Open an InfoPopup above" onClick={explain} />,
  };
  const open = () =>
    table.open(
      <BenefitsPopup
        title="Coverage Highlights"
        subTitle="Travel Medical"
        sections={[section]}
        onClose={table.close}
      />,
    );
  return <Opener text="Open a BenefitsPopup" onClick={open} />;
};

export const Messages = () => {
  const dispatch = useAppDispatch();
  const submit = useSubmit(() => sleep(1500));
  const showDocument = useDocument({ opensEmpty: true });
  const [isFlowOpen, setFlowOpen] = useState(false);
  return (
    <>
      <Section title="Waiting">
        <Example title="LoadingIndicator">
          <Frame height={120}>
            <LoadingIndicator />
          </Frame>
        </Example>
        <Example title="useSubmit with LoadingModal">
          <Opener text="Submit" onClick={submit} />
        </Example>
      </Section>
      <Section title="Toast">
        {(['success', 'info', 'warning', 'danger'] as const).map((toastStatus) => (
          <Opener
            key={toastStatus}
            text={toastStatus}
            onClick={() =>
              dispatch(updateToastStatus({ toastActive: true, toastMessage: long, toastStatus }))
            }
          />
        ))}
      </Section>
      <Section title="Popups">
        <Example title="usePopup">
          <PopupOverPopup />
        </Example>
        <Example title="useDocument">
          <Opener text="Open an empty document" onClick={() => showDocument(undefined, 'Policy')} />
        </Example>
        <Example title="InfoRows, the content of a long InfoPopup">
          <InfoRows
            rows={[
              ['title', 'home_push:modal:p:title'],
              ['text', 'home_push:modal:p:text'],
              ['pinkTitle', 'intro:p:privacy_policy'],
              ['bullet', 'signup:p:text_password_length'],
              ['indented', 'signup:p:forgot_password', 'signup:p:forgot_password_subtext'],
            ]}
          />
        </Example>
        <Example title="BirthdayEntryModal">
          <Frame height={440}>
            <BirthdayEntryModal
              title="birthday"
              birthday="1990-03-15"
              onConfirm={nothing}
              onClose={nothing}
            />
          </Frame>
        </Example>
        <Example title="Callout">
          <Callout announcement="Pick a first day">
            <AppText fontSize={12}>Pick a first day</AppText>
          </Callout>
        </Example>
        <Example title="ExitConfirmModal">
          <Frame height={330}>
            <ExitConfirmModal onClose={nothing} onCancel={nothing} />
          </Frame>
        </Example>
        <Example title="ExitConfirmModal with a question of its own">
          <Frame height={400}>
            <ExitConfirmModal
              title="Quitter sans enregistrer?"
              description={long}
              textButtonCancel="Rester"
              textButtonClose="Quitter"
              onClose={nothing}
              onCancel={nothing}
            />
          </Frame>
        </Example>
        <Example title="PopOutCard with its band">
          <Frame height={180}>
            <PopupFrame baseOnly>
              <PopOutCard title="Title" subTitle="Subtitle">
                <Spacer height={15} />
                <AppText fontSize={14}>{long}</AppText>
              </PopOutCard>
            </PopupFrame>
          </Frame>
        </Example>
        <Example title="PopupCard, for the modal host">
          <Frame height={330}>
            <PopupCard title="Title" body={long} buttons={[{ text: 'OK' }]} onClose={nothing} />
          </Frame>
        </Example>
        <Example title="PopupFrame as high as its content">
          <Frame height={200}>
            <PopupFrame modalWrapsContent onClose={nothing}>
              <Spacer height={50} />
              <AppText fontSize={14} textAlign="center">
                {long}
              </AppText>
              <Spacer height={20} />
            </PopupFrame>
          </Frame>
        </Example>
        <Example title="FullScreenModal">
          <Opener text="Open a flow" onClick={() => setFlowOpen(true)} />
        </Example>
      </Section>
      <FullScreenModal
        visible={isFlowOpen}
        animationType="slide"
        onRequestClose={() => setFlowOpen(false)}
      >
        <Flow close={() => setFlowOpen(false)} />
      </FullScreenModal>
    </>
  );
};
