import { LoadingIndicator } from "@quarvel/ui/design-system/animation";
import { useIsDarkMode } from "@quarvel/ui/design-system/tokens";
import { View } from "react-native";
import { text } from "./texts";

/** Takes an icon's place while something is under way. */
export const Spinner = ({ size = 25 }: { size?: number }) => (
  <View accessible accessibilityRole="progressbar" accessibilityLabel={text("callAssistantCommon.loading")}>
    <LoadingIndicator
      variation="spinner"
      size={size}
      appearance={useIsDarkMode() ? "BLUE_GRADIENT" : "WHITE"}
    />
  </View>
);
