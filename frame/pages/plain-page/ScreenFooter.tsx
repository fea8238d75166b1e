import { useReadAtFocus } from "@quarvel/frame/navigation/focus";
import { keepClearOfToasts } from "@quarvel/ui/library/toast-place";
import { useEffect, useRef } from "react";
import { View, type ViewProps } from "react-native";

/** The buttons that a screen keeps at its lower edge. Toasts appear above them. */
export function ScreenFooter(props: ViewProps) {
  const footer = useRef<View>(null);
  const isInFront = useReadAtFocus((navigation) => navigation?.isFocused() ?? true);
  useEffect(() => {
    if (isInFront && footer.current) return keepClearOfToasts(footer.current);
  }, [isInFront]);
  return <View ref={footer} {...props} />;
}
