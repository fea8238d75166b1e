/*
 * Draws a yes-or-no question about one topic and leaves the sending to its owner. Until the labels
 * arrive it shows a spinner and no buttons, so nothing can be answered early. A no reports its
 * click and hides the sheet from here, while a yes reports its click and hands over to onYes.
 */
import { wordsOver } from "@quarvel/core/i18n";
import { type ConfirmationLabels, Spinner } from "@quarvel/features/call-assistant/common";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { ButtonWithStyle } from "@quarvel/ui/library/buttons/styled";
import { QuarvelActionSheet, type QuarvelActionSheetProps, SheetManager } from "@quarvel/ui/library/sheet";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";
import { CustomHeaderComponent } from "./sheetPieces";
import { ownQuestion } from "./texts";

interface ConfirmationSheetProps
  extends Pick<QuarvelActionSheetProps, "id" | "onOpen" | "onClose" | "setToastMessagesFuncs"> {
  topic: string;
  labels?: Partial<ConfirmationLabels>;
  /**
   * Turns both buttons off, so neither a second yes nor a no can be pressed while the request is
   * under way.
   */
  isSending: boolean;
  /** The sheet stays: whoever answers also closes it. */
  onYes: () => void;
}

/** Asks before a topic joins or leaves the rejected ones. */
export function ConfirmationSheet({
  topic,
  labels: sent,
  isSending,
  onYes,
  ...sheet
}: ConfirmationSheetProps) {
  // Stays undefined until the back end's labels come, although the app has words of its own: the
  // spinner and the missing buttons hang on that. Once they are there, ownQuestion fills the gaps,
  // so labels with only a description still get titles for both buttons.
  const labels = sent && wordsOver(ownQuestion(), sent);
  const { HIGH_EMPHASIS, MEDIUM_EMPHASIS } = useColors();
  // The id comes with the owner's sheet props, so the component hides whichever sheet it was drawn
  // as.
  const close = () => {
    reportClick(labels?.noButton?.linkClick);
    void SheetManager.hide(sheet.id);
  };
  // The click is reported before the sending starts, so it is told even where the request then
  // fails.
  const yes = () => {
    reportClick(labels?.yesButton?.linkClick);
    onYes();
  };
  return (
    <QuarvelActionSheet
      {...sheet}
      isSaving={isSending}
      gestureEnabled
      accessibilityLabel={labels?.title}
      CustomHeaderComponent={<CustomHeaderComponent />}
    >
      <View style={styles.content}>
        {!labels && <Spinner size={20} />}
        <TextWithStyle
          text={labels?.title}
          styleName="headingMdBold"
          accessibilityRole="header"
          customStyle={[styles.centred, { color: HIGH_EMPHASIS }]}
        />
        <TextWithStyle
          // As a function, because a topic may hold signs that a plain replacement reads.
          text={labels?.description?.replace("[[topic]]", () => topic)}
          styleName="bodyRegular"
          customStyle={[styles.centred, { color: MEDIUM_EMPHASIS }]}
        />
        {labels && (
          <View style={styles.buttons}>
            <ButtonWithStyle
              variant="btnDefPrimaryFW"
              text={labels.yesButton?.title}
              showSpinner={isSending}
              disabled={isSending}
              onPress={yes}
            />
            <ButtonWithStyle
              variant="btnDefSecondaryFW"
              text={labels.noButton?.title}
              disabled={isSending}
              onPress={close}
            />
          </View>
        )}
      </View>
    </QuarvelActionSheet>
  );
}

const styles = StyleSheet.create({
  content: { gap: Spacing.S, padding: Spacing.L },
  centred: { textAlign: "center" },
  buttons: { gap: Spacing.S, marginTop: Spacing.M },
});
