import { Platform, type ViewStyle } from "react-native";
import { BaseColor } from "./baseColor";

type Shadow = { y: number; blurRadius: number; opacity: number; alpha: string };

function shadow({ y, blurRadius, opacity, alpha }: Shadow): ViewStyle {
  if (Platform.OS === "ios") {
    return {
      shadowColor: BaseColor.colorBlack,
      shadowOffset: { width: 0, height: y },
      shadowOpacity: opacity,
      shadowRadius: blurRadius,
    };
  }
  // Browsers ignore a shadow whose lengths have no unit.
  const unit = Platform.OS === "web" ? "px" : "";
  const lengths = [0, y, blurRadius * 2, 0].map((length) => `${length}${unit}`).join(" ");
  return { boxShadow: `${lengths} ${BaseColor.colorBlack}${alpha}` };
}

/** Style fragments to merge into a component's style. */
export const BoxShadow = {
  shadowLg: shadow({ y: 16, blurRadius: 12, opacity: 0.078, alpha: "14" }),
  shadowMd: shadow({ y: 8, blurRadius: 6, opacity: 0.12, alpha: "1f" }),
  shadowSm: shadow({ y: 2, blurRadius: 2, opacity: 0.16, alpha: "29" }),
  shadowOmni: shadow({ y: 0, blurRadius: 9, opacity: 0.18, alpha: "2e" }),
};
