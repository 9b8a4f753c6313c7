import 'styled-components/native';
import type { Theme } from '.';

declare module 'styled-components/native' {
  export interface DefaultTheme extends Theme {}
}
declare module 'styled-components' {
  export interface DefaultTheme extends Theme {}
}
