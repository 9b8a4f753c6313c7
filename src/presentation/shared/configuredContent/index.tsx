import type { ComponentType, ReactNode } from 'react';
import { View } from 'react-native';
import { CoverageSelectionWithRadio } from './CoverageSelectionWithRadio';
import type { Described } from './described';
import { FullListOfCoverages } from './FullListOfCoverages';
import { InsuredList } from './InsuredList';
import { ModalPdf } from './ModalPdf';
import { Margins } from './styles';
import { AppText } from '@/presentation/components/basics/AppText';
import { BulletText } from '@/presentation/components/basics/BulletText';
import { Html } from '@/presentation/components/basics/Html';
import { Icon } from '@/presentation/components/basics/Icon';
import { IconCardList } from '@/presentation/components/basics/IconCardList';
import { ScreenTitle } from '@/presentation/components/basics/ScreenTitle';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { TabSwitcher } from '@/presentation/components/choices/TabSwitcher';
import { colors, moderateScale } from '@/presentation/theme';
import { appWindow } from '@/presentation/theme/window';
import { IconRegistry, type IconName } from '@/presentation/assets/icons';
import type { ComponentDescriptor } from '@/domain/providers';
import { useTexts } from '@/state/translation';

const Text = ({ value, bullet, bold, ...look }: Described<'text'>) => {
  const { i18n } = useTexts();
  const text = i18n(value);
  if (/<(pdf|mailto)/.test(text)) {
    return (
      <BulletText>
        <Html
          text={text}
          fontSize={12}
          lineHeight={20}
          color={colors.greyXDark}
          style={{ opacity: 0.8 }}
        />
      </BulletText>
    );
  }
  if (bullet === 'dot') return <BulletText>{text}</BulletText>;
  if (bullet === 'check') {
    return (
      <BulletText mark="iconcheckmark" markSize={{ width: 12, height: 15 }}>
        {text}
      </BulletText>
    );
  }
  return (
    <AppText {...look} mediumWeight={bold}>
      {text}
    </AppText>
  );
};

const sides = { left: 'flex-start', center: 'center', right: 'flex-end' } as const;

const RenderedIcon = ({
  name,
  height = 20,
  width = 20,
  position = 'left',
  color,
}: Described<'icon'>) => (
  <View style={{ width: '100%', alignItems: sides[position] }}>
    <Icon name={name as IconName} height={height} width={width} color={color} />
  </View>
);

const RenderedLineHorizontal = ({
  variant,
  marginHorizontal = 0,
  marginVertical = 0,
}: Described<'lineHorizontal'>) => (
  <View style={{ marginHorizontal }}>
    {marginVertical > 0 && <Spacer height={marginVertical} />}
    {variant === 'large' && (
      <View
        style={{
          width: appWindow.width,
          height: moderateScale(12),
          backgroundColor: colors.whiteXLight,
        }}
      />
    )}
    {marginVertical > 0 && <Spacer height={marginVertical} />}
  </View>
);

const Header = ({ title, subTitle }: Described<'header'>) => {
  const { i18n } = useTexts();
  return (
    <Margins>
      <ScreenTitle>{i18n(title)}</ScreenTitle>
      <Spacer height={20} />
      <Html text={subTitle} fontSize={16} lineHeight={20} color={colors.black} />
    </Margins>
  );
};

const Tabs = ({
  leftTabTitle,
  rightTabTitle,
  leftTabContent,
  rightTabContent,
}: Described<'tabs'>) => {
  const { i18n } = useTexts();
  const renderTab = ({ components }: { components?: ComponentDescriptor[] } = {}) => (
    <View style={{ marginTop: moderateScale(15) }}>{RenderComponent.execute(components)}</View>
  );
  return (
    <Margins>
      <TabSwitcher
        isCenterTitle
        leftTitle={i18n(leftTabTitle)}
        rightTitle={i18n(rightTabTitle)}
        leftContent={renderTab(leftTabContent)}
        rightContent={renderTab(rightTabContent)}
      />
    </Margins>
  );
};

const ScrollCardList = ({ content }: Described<'scrollCardList'>) => (
  <IconCardList
    arrayContent={content.map(({ title, subTitle, icon, newIcon }) => ({
      title,
      subTitle,
      icon: icon ? IconRegistry[icon as IconName] : undefined,
      newIcon: newIcon as IconName,
    }))}
  />
);

/** One for each kind of content that configuration knows. */
const components = {
  text: Text,
  spacer: Spacer,
  icon: RenderedIcon,
  scrollCardList: ScrollCardList,
  lineHorizontal: RenderedLineHorizontal,
  modalPdf: ModalPdf,
  fullListOfCoverages: FullListOfCoverages,
  header: Header,
  coverageSelectionWithRadio: CoverageSelectionWithRadio,
  insuredList: InsuredList,
  tabs: Tabs,
} satisfies { [Type in ComponentDescriptor['type']]: ComponentType<Described<Type>> };

export const RenderComponent = {
  /** Renders what configuration describes. A kind that this version of the app doesn't know keeps its place and shows nothing. */
  execute: (list?: readonly ComponentDescriptor[]): ReactNode =>
    list?.map(({ type, ...properties }, index) => {
      const Component = components[type] as ComponentType<object> | undefined;
      return <View key={`component-${index}`}>{Component && <Component {...properties} />}</View>;
    }),
};
