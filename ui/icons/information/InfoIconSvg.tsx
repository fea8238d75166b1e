/*
 * Draws the registry's InformationCircle in a theme colour: useColors without arguments gives the
 * palette, from which fillColorKey picks the entry, BLUE by default.
 */
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { infoIconSvgTestID } from "@quarvel/ui/icons/frame";
import { type ThemePalette, useColors } from "@quarvel/ui/theme";

interface InfoIconSvgProps {
  fillColorKey?: keyof ThemePalette;
  size?: number;
  testID?: string;
}

export function InfoIconSvg({
  fillColorKey = "BLUE",
  size = 24,
  testID = infoIconSvgTestID,
}: InfoIconSvgProps) {
  return <MyQuarvelIcons.InformationCircle color={useColors()[fillColorKey]} size={size} testID={testID} />;
}
