/*
 * Follows the overlay's current toast and draws it above open windows, with the renderer that
 * `config` holds for its type. It draws nothing while there is no toast or no such renderer.
 */
import { AboveWindows, ToastPlace } from "@quarvel/ui/library/toast-place";
import { Spacing } from "@quarvel/ui/theme";
import type { ReactElement } from "react";
import { Pressable } from "react-native";
import { type OverlayToast, toastOverlay } from "./toastOverlay";

interface ToastHostProps {
  /** How each type is drawn; one that is missing here is not. */
  config: Readonly<Record<string, (toast: OverlayToast) => ReactElement>>;
}

/** Leaves the tab bar free. */
const BOTTOM_OFFSET = Spacing["7XL"];

export function ToastHost({ config }: ToastHostProps) {
  const shown = toastOverlay.useShown();
  if (!shown) return null;
  // `id` becomes the key below, so a toast with another id gets a fresh `ToastPlace` instead of
  // the last one's state.
  const { id, toast } = shown;
  // Checking own keys keeps a type such as "toString" from finding an inherited function.
  const draw = Object.hasOwn(config, toast.type) ? config[toast.type] : undefined;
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
