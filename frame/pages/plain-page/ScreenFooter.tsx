import { useReadAtFocus } from "@quarvel/core/utils/hooks";
import { keepClearOfToasts } from "@quarvel/ui/library/toast-place";
import { useEffect, useRef, useState } from "react";
import { View, type ViewProps } from "react-native";

/** The buttons that a screen keeps at its lower edge. Toasts appear above them. */
export function ScreenFooter(props: ViewProps) {
  const footer = useRef<View>(null);
  const isInFront = useReadAtFocus((navigation) => navigation?.isFocused() ?? true);
  const [top, setTop] = useState(0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a toast that stays follows when the keyboard lifts the footer
  useEffect(() => {
    if (isInFront && footer.current) return keepClearOfToasts(footer.current);
  }, [isInFront, top]);
  return <View ref={footer} onLayout={({ nativeEvent }) => setTop(nativeEvent.layout.y)} {...props} />;
}
