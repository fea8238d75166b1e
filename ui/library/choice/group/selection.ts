import type { LayoutChangeEvent } from "react-native";

/** One flag for each item; those beyond the given ones start unselected. */
export const getInitialSelectedIndexes = (
  count: number,
  initialValues?: readonly boolean[] | null,
): boolean[] => Array.from({ length: count }, (_, index) => !!initialValues?.[index]);

/** Only the pressed item keeps a choice: it is chosen, or it was and no longer is. */
export const getOneValueSelectedArray = (count: number, index: number, currentValue: boolean): boolean[] =>
  Array.from({ length: count }, (_, position) => position === index && !currentValue);

type SelectionStep = {
  setSelectedIndexes: (selected: boolean[]) => void;
  selectedIndex: number;
  selectedIndexes: readonly boolean[];
  multiSelect?: boolean;
};

/** What a press on an item makes of the choice. */
export function setSelectedIndexesArray({
  setSelectedIndexes,
  selectedIndex,
  selectedIndexes,
  multiSelect = false,
}: SelectionStep): void {
  const current = !!selectedIndexes[selectedIndex];
  setSelectedIndexes(
    multiSelect
      ? selectedIndexes.map((value, index) => (index === selectedIndex ? !value : value))
      : getOneValueSelectedArray(selectedIndexes.length, selectedIndex, current),
  );
}

type OffsetStep = { event: LayoutChangeEvent; setOffset: (offset: number) => void; horizontal?: boolean };

/** How far a list has to scroll past an item. */
export function onLayout({ event, setOffset, horizontal = false }: OffsetStep): void {
  const { x, y, width, height } = event.nativeEvent.layout;
  setOffset(horizontal ? width - x : height - y);
}
