/*
 * Draws a chevron that points right on a 24-unit canvas, filled with the colour it is given.
 */
import { svgIcon } from "@quarvel/ui/icons/ds";
import { Picture } from "@quarvel/ui/icons/picture";
import { Path } from "react-native-svg";

const CHEVRON =
  "M9.03 3.97a.75.75 0 0 0-1.06 1.06L14.94 12l-6.97 6.97a.75.75 0 1 0 1.06 1.06l7.5-7.5a.75.75 0 0 0 0-1.06Z";

export const CustomChevronRight = svgIcon((props) => (
  <Picture canvas={24} {...props}>
    <Path d={CHEVRON} fill={props.color} />
  </Picture>
));
