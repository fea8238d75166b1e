import { useListTopPaddingStyle } from "@quarvel/frame/pages/skeleton-page/list";
import { Gradient } from "@quarvel/platform/gradient";
import { Gradient as Gradients, Space } from "@quarvel/ui/design-system/tokens";
import type { ReactNode } from "react";
import { StyleSheet } from "react-native";

/** Reaches up behind the header. Empty, it keeps the welcome centre's place while that loads. */
export function WelcomeCenterGround({ children }: { children?: ReactNode }) {
  const { paddingTop } = useListTopPaddingStyle();
  const behindHeader = { paddingTop, marginTop: -paddingTop, minHeight: paddingTop + (children ? 0 : 330) };
  return (
    <Gradient {...Gradients.ribbonGradient} style={[styles.ground, behindHeader]}>
      {children}
    </Gradient>
  );
}

const styles = StyleSheet.create({ ground: { marginBottom: Space.md, overflow: "hidden" } });
