import { Opacity, useColors } from "@quarvel/ui/theme";
import { Defs, LinearGradient, Stop } from "react-native-svg";

export const CALLS_GRAPH_FILL_GRADIENT_ID = "msdbCallsGraphFill";
export const COMPARED_GRAPH_FILL_GRADIENT_ID = "msdbComparedGraphFill";

/** Straight down, over more than the graph's height. */
const DOWN = { x1: -78.8058, y1: -23, x2: -78.8058, y2: 393, gradientUnits: "userSpaceOnUse" } as const;

/** Under the line of the blocked calls. */
export function LineAreaFillGradient() {
  const white = useColors("ALWAYS_WHITE");
  return (
    <Defs>
      <LinearGradient id={CALLS_GRAPH_FILL_GRADIENT_ID} {...DOWN}>
        <Stop offset={0.00721154} stopColor={white} />
        <Stop offset={1} stopColor={white} stopOpacity={Opacity.HIDE} />
      </LinearGradient>
    </Defs>
  );
}

/** Under the line that they are compared with. */
export function ComparedLineFillGradient() {
  const [blue, white] = useColors("ALWAYS_QUARVEL_BLUE", "ALWAYS_WHITE");
  return (
    <Defs>
      <LinearGradient id={COMPARED_GRAPH_FILL_GRADIENT_ID} {...DOWN}>
        <Stop offset={0.15} stopColor={blue} />
        <Stop offset={0.5} stopColor={white} />
      </LinearGradient>
    </Defs>
  );
}
