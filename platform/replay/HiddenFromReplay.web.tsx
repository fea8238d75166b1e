import { View, type ViewProps } from "react-native";

export const hiddenFromReplay: Pick<ViewProps, "nativeID"> = {};

/** Sessions are recorded on phones only; the mark lets tests see what would be hidden there. */
export function HiddenFromReplay(props: ViewProps) {
  return <View testID="hiddenFromReplay" {...props} />;
}
