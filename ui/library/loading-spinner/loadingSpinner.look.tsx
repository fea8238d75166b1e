/*
 * Shows the spinner without overlay in a box of 160, which is the height it fills.
 */
import { useColors } from "@quarvel/ui/theme";
import { View } from "react-native";
import { LoadingSpinner } from "./LoadingSpinner";

export default function LoadingSpinnerSheet() {
  const backgroundColor = useColors("BACKGROUND");
  return (
    <View style={{ height: 160, backgroundColor }}>
      <LoadingSpinner />
    </View>
  );
}
