import type { ReactNode } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import { ChildrenCardsListCreator } from "./ChildrenCardsListCreator";

type WideCardListSubmittablePickerProps<CardType = string> = {
  children?: ReactNode;
  /** The kind of the chosen card; the owner changes it. */
  selectedCard?: CardType;
  cardTypeByIndex: (index: number) => CardType | undefined;
  onChildSelection?: (index: number) => void;
  customStyle?: StyleProp<ViewStyle>;
};

/** Wide cards that show a choice which is kept elsewhere. */
export function WideCardListSubmittablePicker<CardType = string>({
  children,
  selectedCard,
  cardTypeByIndex,
  onChildSelection,
  customStyle,
}: WideCardListSubmittablePickerProps<CardType>) {
  return (
    <ChildrenCardsListCreator
      listPickerCustomStyle={customStyle}
      childCardExtendedPropsCB={(index) => ({
        key: index,
        index,
        isSelected: cardTypeByIndex(index) === selectedCard,
        onPress: () => onChildSelection?.(index),
      })}
    >
      {children}
    </ChildrenCardsListCreator>
  );
}
