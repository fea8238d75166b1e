import { type ThemePalette, useColors } from "@quarvel/ui/theme";
import { HeaderBackground } from "@react-navigation/elements";
import type { ViewStyle } from "react-native";

type BackgroundProps = { style?: unknown };

/** A plain header background without the shadow that would part it from the page. */
export const flatBackground = (color: keyof ThemePalette, style: ViewStyle) =>
  function FlatHeaderBackground(_: BackgroundProps) {
    const colors = useColors();
    return <HeaderBackground style={{ backgroundColor: colors[color], shadowOpacity: 0, ...style }} />;
  };

/** What a header has that is not transparent, for one that is so only at times. */
export const plainBackground = () => <HeaderBackground />;
