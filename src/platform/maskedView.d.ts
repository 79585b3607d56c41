/** Replaces the package's own types, which only fit older versions of React Native. */
declare module '@react-native-masked-view/masked-view' {
  import type {ReactElement, ReactNode} from 'react';
  import type {ViewProps} from 'react-native';

  export default function MaskedView(props: ViewProps & {maskElement: ReactElement}): ReactNode;
}
