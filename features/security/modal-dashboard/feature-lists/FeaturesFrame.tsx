/*
 * Lays out a window's content under a single button, which either steps back or closes the whole
 * window. The closing comes from ModalGroupContext, so the frame has to stand inside its provider.
 */
import { ModalGroupContext } from "@quarvel/features/security/modal-group";
import { chevronLeftIcon } from "@quarvel/ui/icons/chevrons";
import { CloseButton } from "@quarvel/ui/library/nav-buttons";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { type ReactNode, useContext } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { text } from "../texts";

interface FeaturesFrameProps {
  /** Leads back to the content before; without it the window can only be closed. */
  onBack?: () => void;
  children: ReactNode;
}

/** What is read in the dashboard's window: a way out, and a text that scrolls. */
export function FeaturesFrame({ onBack, children }: FeaturesFrameProps) {
  // onBack decides three things together: what the press does, the label read aloud and the
  // chevron. Without it the label and the icon are left undefined and the press goes to
  // onCloseModal.
  const { HIGH_EMPHASIS } = useColors();
  const { onCloseModal } = useContext(ModalGroupContext);
  return (
    <View style={styles.frame}>
      <CloseButton
        onPress={onBack ?? onCloseModal}
        accessibilityLabel={onBack && text("msdbModal.back")}
        customIcon={onBack && chevronLeftIcon(HIGH_EMPHASIS, { width: 24, height: 24 })}
        customContainerStyle={styles.close}
      />
      <ScrollView tabIndex={0} style={styles.scroll} contentContainerStyle={styles.content}>
        {children}
      </ScrollView>
    </View>
  );
}

/**
 * The scroll part does not grow but may shrink, so a short text takes just its own height and a
 * long one scrolls within 90% of the frame.
 */
const styles = StyleSheet.create({
  frame: { flexGrow: 1, flexShrink: 1 },
  close: {
    width: 44,
    height: 44,
    marginLeft: Spacing.S,
    padding: 0,
    paddingTop: 0,
    alignItems: "center",
    justifyContent: "center",
  },
  scroll: { flexGrow: 0, flexShrink: 1, maxHeight: "90%" },
  content: { gap: Spacing.M, paddingHorizontal: Spacing.L, paddingBottom: Spacing.L },
});
