import { Platform, type ViewStyle } from "react-native";
import { BaseColor } from "./baseColor";

const box = (y: number, shadowRadius: number, shadowOpacity: number) => ({
  shadowColor: BaseColor.colorBlack as string,
  shadowOffset: { width: 0, height: y },
  shadowOpacity,
  shadowRadius,
});

export type ShadowBox = ReturnType<typeof box>;

/** The measures of each level, for drawings that make their own shadow. */
export const ShadowBoxes = {
  shadowLg: box(16, 12, 0.078),
  shadowMd: box(8, 6, 0.12),
  shadowSm: box(2, 2, 0.16),
  shadowOmni: box(0, 9, 0.18),
};

function shadow(level: ShadowBox): ViewStyle {
  if (Platform.OS === "ios") return level;
  // Android and browsers drop a shadow whose lengths have no unit.
  const lengths = [0, level.shadowOffset.height, level.shadowRadius * 2, 0].map((length) => `${length}px`);
  const alpha = Math.round(level.shadowOpacity * 255).toString(16);
  return { boxShadow: `${lengths.join(" ")} ${level.shadowColor}${alpha}` };
}

/** Style fragments to merge into a component's style. */
export const BoxShadow = {
  shadowLg: shadow(ShadowBoxes.shadowLg),
  shadowMd: shadow(ShadowBoxes.shadowMd),
  shadowSm: shadow(ShadowBoxes.shadowSm),
  shadowOmni: shadow(ShadowBoxes.shadowOmni),
};
