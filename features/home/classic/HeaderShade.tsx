import { useReadAtFocus } from "@quarvel/core/utils/hooks";
import { Gradient } from "@quarvel/platform/gradient";
import { StatusBarSigns } from "@quarvel/ui/design-system/status-bar";
import { Gradient as Gradients } from "@quarvel/ui/design-system/tokens";
import { StyleSheet } from "react-native";

const [GROUND] = Gradients.ribbonGradient.colors;

/** The welcome card's own dark ground: its light message passes under the header's white icons. */
export function HeaderShade() {
  const isInFront = useReadAtFocus((navigation) => navigation?.isFocused() ?? true);
  return (
    <>
      {isInFront && <StatusBarSigns isOnDark />}
      <Gradient
        colors={[`${GROUND}E6`, `${GROUND}E6`, `${GROUND}00`]}
        locations={[0, 0.75, 1]}
        style={StyleSheet.absoluteFill}
      />
    </>
  );
}
