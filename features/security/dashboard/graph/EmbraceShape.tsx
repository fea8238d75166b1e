import { useColors } from "@quarvel/ui/design-system/tokens";
import { StyleSheet } from "react-native";
import Svg, { Path } from "react-native-svg";

/** The band behind the graph, stretched over its box: it ends in the pages' S-shaped edge. */
export const EmbraceShape = () => (
  <Svg
    aria-hidden
    width="100%"
    height="100%"
    viewBox="0 0 390 444"
    preserveAspectRatio="none"
    style={StyleSheet.absoluteFill}
  >
    <Path
      fill={useColors("fixedSurfaceInverseInfo")}
      d="M0 0H390V444C390 426.3 375.7 412 358 412H32C14.3 412 0 397.7 0 380Z"
    />
  </Svg>
);
