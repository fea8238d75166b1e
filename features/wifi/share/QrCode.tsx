import { BorderRadius, useColors } from "@quarvel/ui/design-system/tokens";
import { useMemo } from "react";
import { View } from "react-native";
import Svg, { Path } from "react-native-svg";
import { encode } from "uqr";

const SIZE = 232;
/** Cameras find a code by the empty modules around it. */
const QUIET_ZONE = 4;

/** Dark on white in both schemes: many cameras read no inverted code. */
export function QrCode({ value, label }: { value: string; label: string }) {
  const [ink, backgroundColor] = useColors("fixedGrays900", "fixedGraysWhite");
  const { size, path } = useMemo(() => {
    const { size, data } = encode(value, { ecc: "M", border: QUIET_ZONE });
    const squares = data.flatMap((row, y) => row.map((isDark, x) => (isDark ? `M${x} ${y}h1v1h-1z` : "")));
    return { size, path: squares.join("") };
  }, [value]);

  return (
    <View
      accessible
      role="img"
      aria-label={label}
      style={{ backgroundColor, borderRadius: BorderRadius._16 }}
    >
      <Svg width={SIZE} height={SIZE} viewBox={`0 0 ${size} ${size}`}>
        <Path d={path} fill={ink} />
      </Svg>
    </View>
  );
}
