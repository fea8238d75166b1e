/*
 * Offers two sources in a sheet and turns the pick into a `ChosenFile`. Each option calls `choose`
 * with a `DocumentType`, which finds the picker in `PICKERS`, waits for it, hides the sheet and
 * then reports the file through `onFileChosen`. A pick that gives nothing or fails leaves the
 * sheet open for another try. The component only has to be mounted; whoever wants it open shows it
 * through `SheetManager` under `DOCUMENT_UPLOAD_ACTION_SHEET`.
 */
import { logger } from "@quarvel/core/logger";
import { getErrorMessage, getGeneratedTestID } from "@quarvel/core/utils/pure";
import { pickDocument, pickImage } from "@quarvel/platform/files";
import { SheetCloseButton } from "@quarvel/ui/library/modal";
import { QuarvelActionSheet, SheetManager } from "@quarvel/ui/library/sheet";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { useToastMessageInsideModal } from "@quarvel/ui/library/toast";
import { BorderRadius, Opacity, Spacing, useColors } from "@quarvel/ui/theme";
import { type ReactElement, useState } from "react";
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { type ChosenFile, DOCUMENT_UPLOAD_ACTION_SHEET, DocumentType } from "./documentTypes";
import { documentIcon, galleryIcon } from "./icons";
import { translate } from "./texts";

export const documentUploadActivityModalTestId = {
  actionSheet: getGeneratedTestID("actionSheet", "DocumentUpload"),
};

/**
 * Has an entry for each value of `DocumentType`, so the lookup in `choose` finds a picker for
 * either. A new type needs its picker here as well.
 */
const PICKERS = { [DocumentType.IMAGE]: pickImage, [DocumentType.DOCUMENT]: pickDocument };

interface DocumentUploadActionSheetProps {
  onFileChosen: (file: ChosenFile, type: DocumentType) => void;
}

/** Lets a customer choose a picture or a document; the sheet closes once there is one. */
export function DocumentUploadActionSheet({ onFileChosen }: DocumentUploadActionSheetProps) {
  const { FLOATING_CARD, GRAY_300, HIGH_EMPHASIS, MEDIUM_EMPHASIS, SCRIM } = useColors();
  // The sheet receives `setToasts`, and `choose` reads `toasts.current` only when a pick fails, so
  // the message belongs to the sheet and not to the page under it.
  const [toasts, setToasts] = useToastMessageInsideModal();
  const [isPicking, setIsPicking] = useState(false);

  async function choose(type: DocumentType) {
    // Once the sheet has redrawn with `isPicking` set, a press on either option ends here, so a
    // second picker does not open over the first.
    if (isPicking) return;
    setIsPicking(true);
    try {
      const response = await PICKERS[type]();
      // No response means that nothing was picked. The sheet stays, and `finally` still runs, so
      // the options work again.
      if (!response) return;
      const { name, uri, size } = response;
      // Hiding is awaited before the file is reported, so the owner's reaction, such as a sheet of
      // its own, starts after this one has been told to go. If hiding fails, the file is not
      // reported and the error toast is shown.
      await SheetManager.hide(DOCUMENT_UPLOAD_ACTION_SHEET);
      onFileChosen({ name, uri, size, response }, type);
    } catch (error) {
      logger.error("No file could be chosen", getErrorMessage(error));
      toasts.current.showToastGeneralError?.();
    } finally {
      // Runs on every way out, including the early return above; otherwise one pick without a file
      // would block both options.
      setIsPicking(false);
    }
  }

  return (
    <QuarvelActionSheet
      id={DOCUMENT_UPLOAD_ACTION_SHEET}
      testID={documentUploadActivityModalTestId.actionSheet}
      accessibilityLabel={translate("documentUpload.title")}
      gestureEnabled
      indicatorColor={GRAY_300}
      backdropColor={SCRIM}
      containerStyle={{ backgroundColor: FLOATING_CARD }}
      setToastMessagesFuncs={setToasts}
    >
      <SheetCloseButton
        onPress={() => SheetManager.hide(DOCUMENT_UPLOAD_ACTION_SHEET)}
        customIconStyle={styles.cross}
      />
      <View style={styles.content}>
        <TextWithStyle
          text={translate("documentUpload.title")}
          styleName="headingMedium"
          accessibilityRole="header"
          customStyle={{ color: HIGH_EMPHASIS }}
        />
        <TextWithStyle
          text={translate("documentUpload.description")}
          styleName="bodyRegular"
          customStyle={{ color: MEDIUM_EMPHASIS }}
        />
        <Option
          label={translate("documentUpload.gallery")}
          drawIcon={galleryIcon}
          onPress={() => choose(DocumentType.IMAGE)}
        />
        <Option
          label={translate("documentUpload.documents")}
          drawIcon={documentIcon}
          onPress={() => choose(DocumentType.DOCUMENT)}
        />
      </View>
    </QuarvelActionSheet>
  );
}

interface OptionProps {
  label: string;
  /**
   * The option passes its own colour and a size of 32 by 32, so both icons match whatever canvas
   * they were drawn on.
   */
  drawIcon: (color: string, style: StyleProp<ViewStyle>) => ReactElement;
  onPress: () => void;
}

function Option({ label, drawIcon, onPress }: OptionProps) {
  const { FLOATING_CARD, GRAY_300, HIGH_EMPHASIS } = useColors();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      onPress={onPress}
      style={({ pressed }) => [
        styles.option,
        { backgroundColor: FLOATING_CARD, borderColor: GRAY_300 },
        pressed && styles.pressed,
      ]}
    >
      <View style={styles.icon}>{drawIcon(HIGH_EMPHASIS, { width: 32, height: 32 })}</View>
      <TextWithStyle text={label} styleName="bodyMedium" customStyle={styles.label} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  cross: { width: 32, height: 32 },
  content: { gap: Spacing.S, paddingHorizontal: Spacing.M, paddingBottom: Spacing.L },
  option: {
    flexDirection: "row",
    alignItems: "center",
    paddingVertical: Spacing.L + Spacing.S,
    borderWidth: 1,
    borderRadius: BorderRadius.S,
  },
  pressed: { opacity: Opacity.L },
  icon: { marginHorizontal: Spacing.M, alignItems: "center", justifyContent: "center" },
  label: { flex: 1 },
});
