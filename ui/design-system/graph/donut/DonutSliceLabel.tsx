/*
 * Draws one slice's pill with its optional shadow and icon, and its text. `useDonutSliceLabel`
 * does the measuring; the outer group moves to `containerOrigin`, so the other positions count
 * from the pill's top left corner.
 */
import { MyQuarvelIconByName } from "@quarvel/ui/icons/ds";
import { FeDropShadow, Filter, G, Rect, Text } from "react-native-svg";
import { type DonutSliceLabelArguments, useDonutSliceLabel } from "./useDonutSliceLabel";

const SHADOW_ID = "labelShadow";

export function DonutSliceLabel(props: DonutSliceLabelArguments) {
  const label = useDonutSliceLabel(props);
  // A slice with neither words nor icon has no pill. The hook has to run before this return, so
  // that the order of hooks stays the same when a label comes or goes.
  if (!label) return null;
  const { containerOrigin, pillRectProps, iconProps, svgTextProps, labelText, shadowProps } = label;
  return (
    <G x={containerOrigin.x} y={containerOrigin.y}>
      {shadowProps && (
        <Filter id={SHADOW_ID} x="-40%" y="-40%" width="180%" height="180%">
          <FeDropShadow {...shadowProps} />
        </Filter>
      )}
      <Rect {...pillRectProps} filter={shadowProps && `url(#${SHADOW_ID})`} />
      <G>
        {iconProps && (
          <G x={iconProps.x} y={iconProps.y}>
            <MyQuarvelIconByName
              name={iconProps.name}
              width={iconProps.width}
              height={iconProps.height}
              color={iconProps.color}
            />
          </G>
        )}
        <Text {...svgTextProps} textAnchor="middle">
          {labelText}
        </Text>
      </G>
    </G>
  );
}
