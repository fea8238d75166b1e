import { SvgText } from "@quarvel/ui/icons/picture";
import {
  svgCases,
  svgCasesDark,
  svgCharges,
  svgChargesDark,
  svgScreenProtectors,
  svgScreenProtectorsDark,
} from "@quarvel/ui/library/images/remote";
import { useIsDarkMode } from "@quarvel/ui/theme";
import { Image } from "react-native";
import { AccessoryCategory } from "./accessoryCategory";
import NoImageFound from "./images/NoImageFound.png";
import NoImageFoundDark from "./images/NoImageFoundDark.png";

const PICTURES: Readonly<Record<string, { light: string; dark: string } | undefined>> = {
  [AccessoryCategory.CASES]: { light: svgCases, dark: svgCasesDark },
  [AccessoryCategory.CHARGERS]: { light: svgCharges, dark: svgChargesDark },
  [AccessoryCategory.SCREEN_PROTECTORS]: { light: svgScreenProtectors, dark: svgScreenProtectorsDark },
};

type FallBackImageProps = { category?: string; width?: number; height?: number };

/** Stands for an accessory that has no picture of its own. */
export function FallBackImage({ category = "", width = 64, height = 64 }: FallBackImageProps) {
  const scheme = useIsDarkMode() ? "dark" : "light";
  // Looks at own keys alone, because a category such as "constructor" would otherwise find what
  // objects inherit and pass for a picture.
  const picture = Object.hasOwn(PICTURES, category) ? PICTURES[category] : undefined;
  if (picture) return <SvgText xml={picture[scheme]} width={width} height={height} id={category} />;
  return (
    <Image
      source={scheme === "dark" ? NoImageFoundDark : NoImageFound}
      resizeMode="stretch"
      style={{ width, height }}
    />
  );
}
