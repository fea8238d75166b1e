/*
 * Draws page dots as rounded bars 8 high, tinted by the icon's colour: 24 wide and opaque for the
 * selected page, 8 wide at 0.3 opacity for the others.
 */
import { svgIcon } from "@quarvel/ui/icons/ds";
import { Picture } from "@quarvel/ui/icons/picture";
import { Rect } from "react-native-svg";

/**
 * The radius of 4 is half the height, so a width of 8 gives a circle and a width of 24 a pill.
 */
const dot = (width: number, opacity: number) =>
  svgIcon((props) => (
    <Picture canvas={[width, 8]} {...props}>
      <Rect width={width} height={8} rx={4} fill={props.color} fillOpacity={opacity} />
    </Picture>
  ));

export const PageControlIcons = { SelectedPage: dot(24, 1), NotSelectedPage: dot(8, 0.3) };
