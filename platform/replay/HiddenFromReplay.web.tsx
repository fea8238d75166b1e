import { View, type ViewProps } from "react-native";

/** Sessions are recorded on phones only; the mark lets tests see what would be hidden there. */
export function HiddenFromReplay(props: ViewProps) {
  return <View testID="hiddenFromReplay" {...props} />;
}
