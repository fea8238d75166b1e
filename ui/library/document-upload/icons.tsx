/*
 * Builds the line icons from one factory. `icon` fixes a canvas and a drawing and returns a
 * function that takes the colour and style at each use. The results are called as plain functions,
 * not rendered as components.
 */
import { Picture, type Size } from "@quarvel/ui/icons/picture";
import type { ReactElement, ReactNode } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import { Circle, Path, Rect } from "react-native-svg";

type DrawIcon = (color?: string, style?: StyleProp<ViewStyle>) => ReactElement;

/**
 * `as const` keeps "round" a literal type, which the svg props ask for instead of any string.
 */
const lines = (color?: string) =>
  ({ stroke: color, strokeWidth: 1.75, strokeLinecap: "round", strokeLinejoin: "round" }) as const;

/**
 * A drawing must fit its canvas, strokes included: the frame of `imageIcon` ends at 35.5 by 25.5,
 * half of the 1.75 stroke adds 0.875, and 37 by 27 holds it.
 */
const icon =
  (canvas: Size, draw: (color?: string) => ReactNode): DrawIcon =>
  (color, style) => (
    <Picture canvas={canvas} style={style}>
      {draw(color)}
    </Picture>
  );

/** A page with a folded corner. */
export const documentIcon = icon([24, 28], (color) => (
  <Path
    {...lines(color)}
    d="M14.5 2H5a2 2 0 0 0-2 2v20a2 2 0 0 0 2 2h14a2 2 0 0 0 2-2V8.5ZM14.5 2v4.5a2 2 0 0 0 2 2H21"
  />
));

/** A photo of the sun over two hills. */
export const imageIcon = icon([37, 27], (color) => (
  <>
    <Rect {...lines(color)} x={1.5} y={1.5} width={34} height={24} rx={3} />
    <Circle cx={10.5} cy={9} r={2.5} fill={color} />
    <Path {...lines(color)} d="m2 21.5 9-7 7 5.5L26.5 11 35 18.5" />
  </>
));

/** A stack of photos. */
export const galleryIcon = icon([28, 23], (color) => (
  <>
    <Path {...lines(color)} d="M6 1.5h18.5a2 2 0 0 1 2 2v13" />
    <Rect {...lines(color)} x={1.5} y={5.5} width={21} height={16} rx={2} />
    <Circle cx={7.5} cy={10.5} r={1.75} fill={color} />
    <Path {...lines(color)} d="m2 18.5 5.5-4.5 4.5 3.5 5-5 5 4.5" />
  </>
));
