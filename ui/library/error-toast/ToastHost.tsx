import { AboveWindows, ToastPlace } from "@quarvel/ui/library/toast-place";
import { Spacing } from "@quarvel/ui/theme";
import { Pressable } from "react-native";
import { toastOverlay } from "./toastOverlay";
import { addedRenderers, type ToastRenderer } from "./toastRenderers";

interface ToastHostProps {
  /** The app's own types. A toast of a type that no feature has added either is not drawn. */
  config: Readonly<Record<string, ToastRenderer>>;
}

/** Leaves the tab bar free. */
const BOTTOM_OFFSET = Spacing["7XL"];

export function ToastHost({ config }: ToastHostProps) {
  const shown = toastOverlay.useShown();
  if (!shown) return null;
  const { id, toast } = shown;
  const draw = Object.hasOwn(config, toast.type) ? config[toast.type] : addedRenderers.get(toast.type);
  if (!draw) return null;
  const drawing = draw(toast);
  return (
    <AboveWindows>
      <ToastPlace
        key={id}
        isUpper
        bottomOffset={toast.bottomOffset ?? BOTTOM_OFFSET}
        words={[toast.text1, toast.text2]}
      >
        {toast.onPress ? <Pressable onPress={toast.onPress}>{drawing}</Pressable> : drawing}
      </ToastPlace>
    </AboveWindows>
  );
}
