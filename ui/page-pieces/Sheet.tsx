/*
 * Puts the children into a side-padded view inside a Modal set to its bottom sheet variation, and
 * passes all other props on to that Modal.
 */
import { type BottomSheetProps, Modal } from "@quarvel/ui/design-system/modal";
import { Space } from "@quarvel/ui/design-system/tokens";
import { StyleSheet, View } from "react-native";

/** A bottom sheet whose content keeps the page's inset. */
export const Sheet = ({ children, ...sheet }: BottomSheetProps) => (
  <Modal variation="bottomSheet" {...sheet}>
    <View style={styles.inset}>{children}</View>
  </Modal>
);

const styles = StyleSheet.create({ inset: { paddingHorizontal: Space.lg } });
