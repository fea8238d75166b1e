import { View, type ViewProps } from "react-native";

/** The host's library is set up to black out every view with this native id, and all that it holds. */
const HIDDEN_ID = "hiddenFromReplay";

/** For an input, which hides itself. */
export const hiddenFromReplay: Pick<ViewProps, "nativeID"> = { nativeID: HIDDEN_ID };

/** Keeps a secret that is typed or shown out of recorded sessions. */
export function HiddenFromReplay(props: ViewProps) {
  // Not collapsable: a view that only arranges would be left out of the native tree, and its id with it.
  return <View {...props} {...hiddenFromReplay} collapsable={false} />;
}
