import { type ReactNode, useState } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import { ChildrenCardsListCreator } from "./ChildrenCardsListCreator";

type WideCardListPickerProps = {
  children?: ReactNode;
  /** The card that is chosen at the start, -1 for none. */
  initialSelection?: number;
  onChildSelection?: (index: number) => void;
  /** Whenever one of these changes, the choice goes back to where it started. */
  resetInitialSelection?: readonly unknown[];
  listPickerCustomStyle?: StyleProp<ViewStyle>;
};

const NOTHING: readonly unknown[] = [];

/** Wide cards of which one is chosen; remembers which. */
export function WideCardListPicker({
  children,
  initialSelection = -1,
  onChildSelection,
  resetInitialSelection = NOTHING,
  listPickerCustomStyle,
}: WideCardListPickerProps) {
  const [selected, setSelected] = useState(initialSelection);
  const [lastValues, setLastValues] = useState(resetInitialSelection);
  if (!areSame(lastValues, resetInitialSelection)) {
    setLastValues(resetInitialSelection);
    setSelected(initialSelection);
  }
  return (
    <ChildrenCardsListCreator
      listPickerCustomStyle={listPickerCustomStyle}
      childCardExtendedPropsCB={(index) => ({
        key: index,
        index,
        isSelected: index === selected,
        onPress: () => {
          setSelected(index);
          onChildSelection?.(index);
        },
      })}
    >
      {children}
    </ChildrenCardsListCreator>
  );
}

const areSame = (one: readonly unknown[], other: readonly unknown[]) =>
  one.length === other.length && one.every((value, index) => Object.is(value, other[index]));
