/*
 * Draws the bottom sheet around a choice of devices: scrolling content, a footer that stays put,
 * and a popup that asks about unsaved changes. The choice object owns the state, so presses here
 * only call its functions, and the sheet draws again from what they set. Closing goes through
 * choice.askToClose, which raises the popup when something has changed. Once the sheet is hidden,
 * the choice is reset first and the caller's onModalHide runs after that.
 */
import { InlineMessage } from "@quarvel/ui/design-system/message";
import { type BottomSheetProps, Modal } from "@quarvel/ui/design-system/modal";
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { type ReactNode, useEffect } from "react";
import { ScrollView, View } from "react-native";
import type { LocationLabels, LocationPage } from "../records";
import { reportPage } from "../reports";
import { text } from "../texts";
import type { DeviceChoice } from "./useDeviceChoice";

interface ChoiceSheetProps extends BottomSheetProps {
  page: LocationPage;
  choice: DeviceChoice;
  labels: LocationLabels;
  /** Stays in view under the list. */
  button: ReactNode;
}

/** What both sheets share: a press beside them does nothing, and closing asks before a choice is dropped. */
export function ChoiceSheet({
  page,
  choice,
  labels,
  button,
  children,
  onModalHide,
  ...sheet
}: ChoiceSheetProps) {
  const styles = useStyles();
  // False while the sheet is hidden, so the effect reports nothing then. The popup counts as a
  // page of its own: raising it reports unsavedChangesModal, and going back to the toggles reports
  // the page beneath again.
  const shownPage = sheet.isVisible && (choice.isPopupDisplayed ? "unsavedChangesModal" : page);
  useEffect(() => {
    if (shownPage) reportPage(shownPage);
  }, [shownPage]);

  // The caller's props are spread after variation but before the rest, so they can't replace
  // disableScroll, closesOnBackdrop or the way the sheet closes.
  return (
    <Modal
      variation="bottomSheet"
      {...sheet}
      disableScroll
      closesOnBackdrop={false}
      onCloseModal={choice.askToClose}
      onModalHide={() => {
        // Waits until the sheet is out of sight, so the toggles don't jump back while it closes.
        // It also clears a failure, which would otherwise still show at the next opening.
        choice.restore();
        onModalHide?.();
      }}
    >
      <ScrollView contentContainerStyle={styles.content}>{children}</ScrollView>
      <View style={styles.footer}>
        {choice.state === "failed" && (
          <InlineMessage
            isSpoken
            preset="urgent"
            header={choice.reason?.title || text(`locations.choice.${choice.failure}`)}
            message={choice.reason?.text || text("locations.choice.tryAgain")}
          />
        )}
        {button}
      </View>
      <Modal
        variation="popup"
        visible={choice.isPopupDisplayed}
        accessibilityLabel={text("locations.choice.unsavedTitle")}
        onClose={choice.keepChoosing}
        onBackdropPress={choice.keepChoosing}
        showCloseIcon
        showActionButtons
        primaryButton={{ text: text("locations.choice.saveChanges"), onPress: choice.save }}
        secondaryButton={{ text: labels.modalUnsavedChangesClose, onPress: choice.closeWithoutSaving }}
      >
        <Text
          role="heading"
          styleName="headingLgBold"
          text={text("locations.choice.unsavedTitle")}
          customStyle={styles.question}
        />
        <Text
          styleName="bodyBaseRegular"
          text={text("locations.choice.unsavedText")}
          customStyle={styles.centred}
        />
      </Modal>
    </Modal>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  content: { gap: Space.md, paddingHorizontal: Space.lg, paddingBottom: Space.xs },
  footer: { gap: Space.sm, paddingHorizontal: Space.lg, paddingTop: Space.sm },
  question: { marginBottom: Space.xs, textAlign: "center", color: colors.textHeading },
  centred: { textAlign: "center" },
}));
