import { BlurView } from "expo-blur";
import type { ReactElement } from "react";
import type { BlurProps } from "./types";

export function Blur(props: BlurProps): ReactElement {
  return <BlurView {...props} />;
}
