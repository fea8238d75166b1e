/*
 * Places its children by height above the parent's bottom edge and measures them to do so. The
 * layout callback stores their height, and the next render shifts the label so that its middle
 * stays half an axis text line above `position`.
 */
import { type ReactNode, useState } from "react";
import { View } from "react-native";
import { AXIS_TEXT_LINE_HEIGHT, CUSTOM_LABEL_BOTTOM_OFFSET } from "./graphConstants";
import { referenceLabelTestIds } from "./graphTestIds";

type ReferenceLabelViewProps = {
  /** The height of the line that the label names. */
  position: number;
  leftOffset?: number;
  rightOffset?: number;
  children?: ReactNode;
};

export function ReferenceLabelView({ position, leftOffset, rightOffset, children }: ReferenceLabelViewProps) {
  // Starts as one axis text line, which makes `bottom` equal to `position` until the content is
  // measured.
  const [height, setHeight] = useState<number>(AXIS_TEXT_LINE_HEIGHT);
  return (
    <View
      testID={referenceLabelTestIds.container}
      style={{
        position: "absolute",
        alignItems: "center",
        justifyContent: "center",
        left: leftOffset,
        right: rightOffset,
        bottom: position + CUSTOM_LABEL_BOTTOM_OFFSET - height / 2,
        pointerEvents: "none",
      }}
    >
      <View onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>{children}</View>
    </View>
  );
}
