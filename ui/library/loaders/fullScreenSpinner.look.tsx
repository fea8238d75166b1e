/*
 * Draws the full-screen spinner with both of its lines from a frame of fixed height.
 */
import { View } from "react-native";
import { FullScreenSpinner } from "./FullScreenSpinner";

export default function FullScreenSpinnerSheet() {
  return (
    <View style={{ height: 844 }}>
      <FullScreenSpinner title="Your eSIM is on its way" subTitle="Stay on this page for a moment." />
    </View>
  );
}
