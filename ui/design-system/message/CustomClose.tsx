/*
 * Draws a cross as one filled outline on a canvas of 24 units, in the `color` of the props it is
 * given.
 */
import { svgIcon } from "@quarvel/ui/icons/ds";
import { Picture } from "@quarvel/ui/icons/picture";
import { Path } from "react-native-svg";

const CROSS =
  "M5.53 4.47a.75.75 0 0 0-1.06 1.06L10.94 12l-6.47 6.47a.75.75 0 1 0 1.06 1.06L12 13.06l6.47 6.47a.75.75 0 1 0 1.06-1.06L13.06 12l6.47-6.47a.75.75 0 0 0-1.06-1.06L12 10.94Z";

export const CustomClose = svgIcon((props) => (
  <Picture canvas={24} {...props}>
    <Path d={CROSS} fill={props.color} />
  </Picture>
));
