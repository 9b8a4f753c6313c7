declare module 'react-dom' {
  export const createPortal: (
    children: import('react').ReactNode,
    container: Element,
  ) => import('react').ReactPortal;
}
