/*
 * Lays areas over a graph's columns that take presses and carry the columns' spoken names. A press
 * toggles the one open bubble, whose index is the only state here, and reports the column to the
 * caller. Pointers and bubble are rendered after the areas and so lie on top of them.
 */
import { chosenState } from "@quarvel/ui/design-system/press";
import { type ReactNode, useState } from "react";
import { Pressable, View } from "react-native";
import { DataPointInfoView } from "./DataPointInfoView";
import type { GraphColumn } from "./graphScale";

type GraphColumnsProps = {
  columns: readonly GraphColumn[];
  size: { width: number; height: number };
  disableTap?: boolean;
  selectedIndex?: number;
  onColumnPress?: (index: number) => void;
  /** The marks on the points whose bubble is open. */
  drawPointers?: (index: number) => ReactNode;
};

/** Fingers get the whole height of a column, however low or thin what is drawn in it. */
export function GraphColumns({
  columns,
  size,
  disableTap = false,
  selectedIndex,
  onColumnPress,
  drawPointers,
}: GraphColumnsProps) {
  const [openIndex, setOpenIndex] = useState<number>();
  // Looked up on each render, so an index beyond the end of newer, shorter data opens nothing.
  // `disableTap` hides an open bubble but does not forget it.
  const open = openIndex === undefined || disableTap ? undefined : columns[openIndex];

  const press = (index: number) => {
    // Pressing the open column again closes its bubble, yet `onColumnPress` is told of that press
    // too.
    setOpenIndex(index === openIndex ? undefined : index);
    onColumnPress?.(index);
  };

  return (
    <>
      {columns.map(({ name, label, infoText, left, width }, index) => {
        const place = { position: "absolute", top: 0, left, width, height: size.height } as const;
        // A column is a button if it has a bubble to open or a caller to tell. With
        // `onColumnPress` the caller's `selectedIndex` decides which one counts as chosen,
        // otherwise the open bubble does.
        if (!disableTap && (infoText || onColumnPress)) {
          return (
            <Pressable
              key={index}
              accessibilityRole="button"
              accessibilityLabel={name}
              {...chosenState(index === (onColumnPress ? selectedIndex : openIndex))}
              onPress={() => press(index)}
              style={place}
            />
          );
        }
        // A column that cannot be pressed is still there for screen readers, provided it has a
        // label.
        if (!label) return null;
        return (
          <View key={index} accessible accessibilityRole="image" accessibilityLabel={name} style={place} />
        );
      })}
      {open?.infoText && openIndex !== undefined && (
        <>
          {drawPointers?.(openIndex)}
          <DataPointInfoView
            x={open.x}
            y={open.y}
            text={open.infoText}
            containerSize={size}
            // The column's button says the same.
            accessibilityDisabled
          />
        </>
      )}
    </>
  );
}
