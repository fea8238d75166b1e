/*
 * Shows a modal with a spinner above a title and a subtitle. Its visible flag is fixed to true, so
 * the parent opens and closes it by rendering it or not. The modal itself is transparent, and the
 * view inside paints the ground.
 */
import { translate } from "@quarvel/core/i18n";
import { Modal } from "@quarvel/platform/modal";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";
import { Spinner, useSpinnerSource } from "./Spinner";

interface FullScreenSpinnerProps {
  /**
   * Also names the modal for a screen reader; when it is missing or empty, the general loading
   * text does so.
   */
  title?: string;
  subTitle?: string;
  /** Android's back button, or Escape. */
  handleCloseRequest?: () => void;
}

/** A page of its own while a customer has to wait longer. */
export function FullScreenSpinner({ title, subTitle, handleCloseRequest }: FullScreenSpinnerProps) {
  const { WHITE } = useColors();
  return (
    <Modal
      transparent
      visible
      animationType="slide"
      onRequestClose={handleCloseRequest}
      accessibilityLabel={title || translate("loading.spinner")}
    >
      <View style={[styles.screen, { backgroundColor: WHITE }]}>
        <Spinner source={useSpinnerSource()} size={50} />
        <TextWithStyle text={title} styleName="headingXlBold" customStyle={styles.text} />
        <TextWithStyle text={subTitle} styleName="bodyLgRegular" customStyle={styles.text} />
      </View>
    </Modal>
  );
}

/**
 * The screen style fills the modal, so that the column sits in its middle, and the margin keeps
 * long lines off the edges.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: "center", justifyContent: "center", gap: Spacing.M },
  text: { textAlign: "center", marginHorizontal: Spacing["3XL"] },
});
