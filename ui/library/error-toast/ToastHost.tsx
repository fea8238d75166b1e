import { announce } from "@quarvel/platform/accessibility";
import { Spacing, ZIndex } from "@quarvel/ui/theme";
import { type ReactElement, type ReactNode, useEffect } from "react";
import { Pressable, StyleSheet } from "react-native";
import Animated, { FadeOut } from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { type OverlayToast, toastOverlay } from "./toastOverlay";

interface ToastHostProps {
  /** Draws the toasts of each type; one of another type is not drawn. */
  config: Readonly<Record<string, (toast: OverlayToast) => ReactElement>>;
}

export function ToastHost({ config }: ToastHostProps) {
  const toast = toastOverlay.useShown();
  const draw = toast && Object.hasOwn(config, toast.type) ? config[toast.type] : undefined;
  if (!toast || !draw) return null;
  // A new key for each toast, so that it comes in anew.
  return (
    <ShownToast key={keyOf(toast)} toast={toast}>
      {draw(toast)}
    </ShownToast>
  );
}

const keys = new WeakMap<OverlayToast, number>();
let lastKey = 0;
function keyOf(toast: OverlayToast): number {
  const key = keys.get(toast) ?? ++lastKey;
  keys.set(toast, key);
  return key;
}

/** Leaves the tab bar free. */
const BOTTOM_OFFSET = Spacing["5XL"];

function ShownToast({ toast, children }: { toast: OverlayToast; children: ReactNode }) {
  const { bottom } = useSafeAreaInsets();
  const { text1, text2, onPress, bottomOffset = BOTTOM_OFFSET } = toast;
  useEffect(() => announce([text1, text2].filter(Boolean).join(". ")), [text1, text2]);
  return (
    <Animated.View
      exiting={FadeOut.duration(200)}
      pointerEvents="box-none"
      style={[styles.place, { bottom: bottom + bottomOffset }]}
    >
      {onPress ? <Pressable onPress={onPress}>{children}</Pressable> : children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  place: {
    position: "absolute",
    left: Spacing.XS,
    right: Spacing.XS,
    zIndex: ZIndex.CONTENT_ON_TOP_OF_MODAL,
  },
});
