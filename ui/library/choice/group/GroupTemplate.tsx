/*
 * Holds the choice for a list of rows and lets `GroupTemplateFactory` draw them by template name.
 * Each row gets its position, its flag and a press handler; the handler hands the new flags to the
 * state, and the next render passes them down again.
 */
import type { CollapsibleItemTemplateProps } from "@quarvel/ui/library/choice/items";
import { useSingleStyleWithColors } from "@quarvel/ui/theme";
import { Fragment, useMemo, useState } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { GroupTemplateFactory } from "./groupTemplateFactory";
import { getInitialSelectedIndexes, setSelectedIndexesArray } from "./selection";

export type GroupTemplateProps = {
  /**
   * `string & {}` admits any name while editors still suggest the two known ones.
   */
  templateName?: "Accordion" | "Menu" | (string & {});
  data?: readonly CollapsibleItemTemplateProps[];
  multiSelect?: boolean;
  /** By position; the others start unselected. */
  initialSelectedElements?: readonly boolean[];
  /** Of the line between two rows; colours may be named by their keys. */
  customItemSeparatorStyle?: StyleProp<ViewStyle>;
};

/** Rows that share one choice. */
export function GroupTemplate({
  templateName,
  data,
  multiSelect,
  initialSelectedElements,
  customItemSeparatorStyle,
}: GroupTemplateProps) {
  const items = Array.isArray(data) ? (data as readonly CollapsibleItemTemplateProps[]) : [];
  // The initial elements are read on the first render only; a later change of that prop leaves the
  // choice as it is.
  const [chosen, setChosen] = useState(() =>
    getInitialSelectedIndexes(items.length, initialSelectedElements),
  );
  // The memo keeps the object the same between renders until the separator style changes.
  const { separator } = useSingleStyleWithColors(
    useMemo(() => ({ separator: StyleSheet.flatten(customItemSeparatorStyle) }), [customItemSeparatorStyle]),
  );
  // The list may have grown since.
  const selectedIndexes = getInitialSelectedIndexes(items.length, chosen);
  return (
    <View>
      {items.map((item, index) => (
        <Fragment key={index}>
          {index > 0 && <View style={separator} />}
          <GroupTemplateFactory
            templateName={templateName}
            props={{
              ...item,
              index,
              isSelected: selectedIndexes[index],
              // Set after `...item`, so an item cannot replace the group's own index, flag or
              // handler.
              onPress: (selectedIndex) =>
                setSelectedIndexesArray({
                  setSelectedIndexes: setChosen,
                  selectedIndex,
                  selectedIndexes,
                  multiSelect,
                }),
            }}
          />
        </Fragment>
      ))}
    </View>
  );
}
