import { Gradient } from "@quarvel/platform/gradient";
import { Gradient as Gradients } from "@quarvel/ui/design-system/tokens";
import { StyleSheet } from "react-native";

const [GROUND] = Gradients.ribbonGradient.colors;

/** The welcome card's own dark ground: its light message passes under the header's white icons. */
export const HeaderShade = () => (
  <Gradient
    colors={[`${GROUND}E6`, `${GROUND}E6`, `${GROUND}00`]}
    locations={[0, 0.75, 1]}
    style={StyleSheet.absoluteFill}
  />
);
