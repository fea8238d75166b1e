/*
 * Draws `ToastMessage` once for each kind, then with an action and a close button, then with
 * `isIconHidden`. It goes round `ToastMessageComponent`, where the timer lives, so the toasts stay
 * on the sheet.
 */
import { useFontScale } from "@quarvel/platform/appearance";
import { RetryPositions, ToastIconType } from "@quarvel/ui/library/toast-model";
import { useColors } from "@quarvel/ui/theme";
import { View } from "react-native";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { ToastMessage } from "./ToastMessage";

const noop = () => {};

export default function ToastSheet() {
  const { BACKGROUND } = useColors();
  // A toast is placed absolutely and adds no height of its own, so each row reserves it; larger
  // system text gets twice the room.
  const row = { height: useFontScale() > 1 ? 220 : 110 };
  return (
    <SafeAreaProvider style={{ backgroundColor: BACKGROUND }}>
      {Object.values(ToastIconType).map((iconType) => (
        <View key={iconType} style={row}>
          <ToastMessage iconType={iconType} title="Your plan has changed" text={iconType} />
        </View>
      ))}
      <View style={row}>
        <ToastMessage
          iconType={ToastIconType.DELETE}
          title="Tablet deleted"
          action={noop}
          actionButtonLabel="Undo"
          actionPosition={RetryPositions.RIGHT_ALIGNED}
          showCloseButton
        />
      </View>
      <View style={row}>
        <ToastMessage isIconHidden title="Copied" />
      </View>
    </SafeAreaProvider>
  );
}
