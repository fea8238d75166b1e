import type { ReactNode } from "react";
import { View } from "react-native";
import { Sweep } from "./Sweep";

/** Lets light run over grey shapes that stand for content to come. */
export function ShimmerEffect({ children }: { children?: ReactNode }) {
  return (
    <View>
      {children}
      <Sweep />
    </View>
  );
}
