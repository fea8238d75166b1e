/*
 * Lists entries as radio cards in a bottom sheet. The owner holds both states, whether the sheet
 * is open and which entry is chosen. A press runs from the card to `onSelect`, where the position
 * is added to the id; the sheet stays open until the owner changes `visible`.
 */
import { Modal } from "@quarvel/ui/design-system/modal";
import { Text } from "@quarvel/ui/design-system/text";
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { ItemPickerCard, type ItemPickerEntry } from "./ItemPickerCard";

/**
 * All parts may be missing: the texts then become empty strings and the list an empty one, so the
 * sheet can be drawn without entries.
 */
type ItemPickerData = {
  /**
   * Used twice, as the header and as the spoken name of the radio group.
   */
  modalTitle?: string;
  modalDescription?: string;
  item?: readonly ItemPickerEntry[];
};

type ItemPickerBottomSheetProps = {
  visible: boolean;
  onClose?: () => void;
  itemData: ItemPickerData;
  /**
   * A position in `item`, not an id, so it has to be set anew when the list changes its order.
   * Left out, no card is chosen.
   */
  selectedIndex?: number;
  /** Told the entry's id and its position. */
  onSelect?: (value: string, index: number) => void;
  /**
   * Placed after the last card inside the group, with the same gap as between cards.
   */
  modalFooter?: ReactNode;
  /** Stands in for images that cannot be loaded. */
  imageFallback?: ReactNode;
};

/** A sheet from which one thing is chosen. */
export function ItemPickerBottomSheet({
  visible,
  onClose,
  itemData: { modalTitle = "", modalDescription = "", item: entries = [] },
  selectedIndex,
  onSelect,
  modalFooter,
  imageFallback,
}: ItemPickerBottomSheetProps) {
  // Only the description takes this colour; the cards bring their own.
  const color = useColors("textBodySubtle");
  return (
    <Modal variation="bottomSheet" isVisible={visible} headerText={modalTitle} onCloseModal={onClose}>
      <View style={styles.content}>
        <Text
          text={modalDescription}
          styleName="bodyXsRegular"
          customStyle={[styles.description, { color }]}
        />
        <View accessibilityRole="radiogroup" accessibilityLabel={modalTitle} style={styles.cards}>
          {entries.map((entry, index) => (
            <ItemPickerCard
              key={entry.id}
              item={entry}
              index={index}
              selectedIndex={selectedIndex}
              imageFallback={imageFallback}
              onSelect={(value) => onSelect?.(value, index)}
            />
          ))}
          {modalFooter}
        </View>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  content: { marginBottom: Space.lg, paddingHorizontal: Space.lg },
  description: { marginBottom: Space.lg },
  cards: { gap: Space.md },
});
