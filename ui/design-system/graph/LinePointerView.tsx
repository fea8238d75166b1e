/*
 * Renders the round mark of a point as a plain view. `useLinePointerView` turns the props into a
 * single style, filling in default size, border and colours, and can be called without the
 * component where just the style is wanted.
 */
import { useColors } from "@quarvel/ui/design-system/tokens";
import { View, type ViewStyle } from "react-native";
import {
  CUSTOM_DATA_POINT_VIEW_VERTICAL_OFFSET,
  LINE_POINTER_BORDER_WIDTH,
  LINE_POINTER_SIZE,
} from "./graphConstants";
import { linePointerTestIds } from "./graphTestIds";

type LinePointerViewProps = {
  diameter?: number;
  color?: string;
  selectedColor?: string;
  selected?: boolean;
  /** Without both, the pointer stands where its parent puts it. */
  x?: number;
  y?: number;
  borderWidth?: number;
  borderColor?: string;
};

export function useLinePointerView({
  diameter = LINE_POINTER_SIZE,
  color,
  selectedColor,
  selected = false,
  x,
  y,
  borderWidth = LINE_POINTER_BORDER_WIDTH,
  borderColor,
}: LinePointerViewProps): ViewStyle {
  const [black, white] = useColors("graysBlack", "graysWhite");
  // Compared with `undefined` because 0 is a valid place. `x` is the middle of the mark: with a
  // diameter of 10, an `x` of 50 puts its left edge at 45. `y` counts up from the parent's bottom
  // edge.
  const place: ViewStyle | undefined =
    x === undefined || y === undefined
      ? undefined
      : {
          position: "absolute",
          left: x - diameter / 2,
          bottom: y - CUSTOM_DATA_POINT_VIEW_VERTICAL_OFFSET - diameter / 2,
        };
  // `selected` decides which colour is looked at; if that one is not given the fill is white, even
  // when the other one is.
  return {
    width: diameter,
    height: diameter,
    borderRadius: diameter / 2,
    borderWidth,
    borderColor: borderColor ?? black,
    backgroundColor: (selected ? selectedColor : color) ?? white,
    ...place,
  };
}

/** The round mark of a point on a line. */
export function LinePointerView(props: LinePointerViewProps) {
  return <View testID={linePointerTestIds.pointer} style={useLinePointerView(props)} />;
}
