import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { Navigation } from './Navigation';
import { SafeAreaWrapper } from './SafeAreaWrapper';
import { spaces } from '@/presentation/theme';

/** The first page of a tab: a title on the left that scrolls away with the content. */
export const TabLayout = ({ title, children }: { title: string; children: ReactNode }) => (
  <SafeAreaWrapper>
    <ScrollView showsVerticalScrollIndicator={false}>
      <Navigation title={title} titlePosition="left" />
      <View style={{ paddingHorizontal: spaces.margin }}>{children}</View>
    </ScrollView>
  </SafeAreaWrapper>
);
