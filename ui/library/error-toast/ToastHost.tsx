import { ToastPlace } from "@quarvel/ui/library/toast-place";
import { Spacing } from "@quarvel/ui/theme";
import type { ReactElement } from "react";
import { Pressable } from "react-native";
import { type OverlayToast, toastOverlay } from "./toastOverlay";

interface ToastHostProps {
  /** Draws the toasts of each type; one of another type is not drawn. */
  config: Readonly<Record<string, (toast: OverlayToast) => ReactElement>>;
}

/** Leaves the tab bar free. */
const BOTTOM_OFFSET = Spacing["7XL"];

export function ToastHost({ config }: ToastHostProps) {
  const shown = toastOverlay.useShown();
  if (!shown || !Object.hasOwn(config, shown.toast.type)) return null;
  const { id, toast } = shown;
  const drawing = config[toast.type]?.(toast);
  return (
    <ToastPlace
      key={id}
      bottomOffset={toast.bottomOffset ?? BOTTOM_OFFSET}
      words={[toast.text1, toast.text2]}
    >
      {toast.onPress ? <Pressable onPress={toast.onPress}>{drawing}</Pressable> : drawing}
    </ToastPlace>
  );
}
