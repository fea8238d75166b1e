/*
 * Draws a calendar icon as an SVG that scales from a 96-unit view box to the size asked for, in
 * the design system's colours.
 */
import { useColors } from "@quarvel/ui/design-system/tokens";
import Svg, { Path, Rect } from "react-native-svg";

/**
 * Left and top edges of the squares, which are 7 wide. The last column ends at 74 and the sheet at
 * 84, leaving the same 10 as on the left, so the numbers have to move together.
 */
const COLUMNS = [22, 37, 52, 67];
const ROWS = [42, 55, 68];

/** A calendar sheet with one day picked. */
export function CalendarSelectedIcon({ size }: { size: number }) {
  const { iconNeutral, fixedBrandBlue } = useColors();
  // The picked day is the square at row 1, column 1, counted from 0, which is x 37 and y 55.
  return (
    <Svg testID="calendarSelectedIcon" width={size} height={size} viewBox="0 0 96 96">
      <Rect x={12} y={16} width={72} height={68} rx={8} fill="none" stroke={iconNeutral} strokeWidth={3} />
      <Path d="M12 33h72M32 10v13M64 10v13" stroke={iconNeutral} strokeWidth={3} strokeLinecap="round" />
      {ROWS.flatMap((y, row) =>
        COLUMNS.map((x, column) => (
          <Rect
            key={`${x} ${y}`}
            x={x}
            y={y}
            width={7}
            height={7}
            rx={2}
            fill={row === 1 && column === 1 ? fixedBrandBlue : iconNeutral}
          />
        )),
      )}
    </Svg>
  );
}
