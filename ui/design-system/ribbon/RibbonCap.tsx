import { MyQuarvelIconByName } from "@quarvel/ui/icons/ds";
import { View } from "react-native";
import { ribbonContainerTestIds } from "./ribbonTestIds";

export const CapPosition = { Top: "top", Bottom: "bottom" } as const;

type RibbonCapProps = {
  position: (typeof CapPosition)[keyof typeof CapPosition];
  mirror: boolean;
  capHeight: number;
  color: string | undefined;
};

const ROTATION = {
  top: { plain: "90deg", mirrored: "-180deg" },
  bottom: { plain: "0deg", mirrored: "-90deg" },
};

/** The hollow corner piece that runs on from a band along one of its sides. */
export function RibbonCap({ position, mirror, capHeight, color }: RibbonCapProps) {
  return (
    <View
      testID={position === "top" ? ribbonContainerTestIds.TOP_CAP : ribbonContainerTestIds.BOTTOM_CAP}
      style={{ alignItems: mirror ? "flex-start" : "flex-end" }}
    >
      <MyQuarvelIconByName
        name="RibbonCap"
        width={capHeight}
        height={capHeight}
        color={color}
        style={{ transform: [{ rotate: ROTATION[position][mirror ? "mirrored" : "plain"] }] }}
      />
    </View>
  );
}
