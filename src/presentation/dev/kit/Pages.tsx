import { AsScreen } from './AsScreen';
import { Frame, Remembering, Section } from './Example';
import { long, nothing } from './samples';
import { AppText } from '@/presentation/components/basics/AppText';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { LabeledTextInput } from '@/presentation/components/inputs/LabeledTextInput';
import { FormStep, stepOfFive } from '@/presentation/components/layouts/FormStep';
import { TabLayout } from '@/presentation/components/layouts/TabLayout';

/** The pages outside a product's flow. The kit itself is a `ScreenLayout`. */
export const Pages = () => (
  <>
    <Section title="FormStep">
      <Frame height={480}>
        <AsScreen>
          <Remembering initial="">
            {(name, setName) => (
              <FormStep
                title="What’s your name?"
                progressIndicator={stepOfFive(2)}
                isComplete={name !== ''}
                onContinue={nothing}
              >
                <Spacer height={30} />
                <LabeledTextInput label="FIRST NAME" text={name} onUpdate={setName} />
              </FormStep>
            )}
          </Remembering>
        </AsScreen>
      </Frame>
    </Section>

    <Section title="TabLayout">
      <Frame height={200}>
        <TabLayout title="A tab">
          <AppText fontSize={14}>{long}</AppText>
        </TabLayout>
      </Frame>
    </Section>
  </>
);
