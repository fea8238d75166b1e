/*
 * Keeps the ids of the open sections in one place and drives the accordions from it. A press works
 * out the next list, stores it and hands the same list to the owner.
 */
import { useState } from "react";
import { View } from "react-native";
import { Accordion, type AccordionProps } from "./Accordion";

type ListAccordionProps = Omit<AccordionProps, "expanded" | "onPress" | "children" | "testID"> & {
  items: readonly (AccordionProps & { id: string })[];
  /** How many may be open at once. */
  selectionMode?: "single" | "multiple";
  /**
   * Read on the first render; later changes have no effect.
   */
  initialOpenedIds?: readonly string[];
  onChange?: (openedIds: string[]) => void;
  testID?: string;
};

/** Sections one under the other. What is given to the list holds for every section. */
export function ListAccordion({
  items,
  selectionMode = "single",
  initialOpenedIds = [],
  onChange,
  testID,
  ...common
}: ListAccordionProps) {
  const [openedIds, setOpenedIds] = useState([...initialOpenedIds]);

  const press = (id: string) => {
    // In multiple mode with ["Plans"] open, a press on "Bills" gives ["Plans", "Bills"]; in single
    // mode it gives ["Bills"].
    const others = selectionMode === "single" ? [] : openedIds.filter((opened) => opened !== id);
    const next = openedIds.includes(id) ? others : [...others, id];
    setOpenedIds(next);
    onChange?.(next);
  };

  // Order matters: the list's expanded and onPress replace an item's, and the shared props come
  // last and win over both.
  return (
    <View testID={testID}>
      {items.map(({ id, ...item }) => (
        <Accordion
          key={id}
          {...item}
          expanded={openedIds.includes(id)}
          onPress={() => press(id)}
          {...common}
        />
      ))}
    </View>
  );
}
