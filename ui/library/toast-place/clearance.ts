import { Live } from "@quarvel/core/config";
import { useLayoutEffect, useState } from "react";
import { useWindowDimensions, type View } from "react-native";

const footers = new Live<readonly View[]>([]);

/** Until the answer is called, toasts appear above this view at the window's lower edge. */
export function keepClearOfToasts(footer: View): () => void {
  footers.value = [...footers.value, footer];
  return () => {
    footers.value = footers.value.filter((other) => other !== footer);
  };
}

/** How much at the window's lower edge toasts leave free. */
export function useClearance(): number {
  const shown = footers.useValue();
  const { height } = useWindowDimensions();
  const [clearance, setClearance] = useState(0);

  useLayoutEffect(() => {
    let isCurrent = true;
    setClearance(0);
    for (const footer of shown)
      footer.measureInWindow((_left, top) => {
        if (isCurrent) setClearance((highest) => Math.max(highest, height - top));
      });
    return () => {
      isCurrent = false;
    };
  }, [shown, height]);

  return clearance;
}
