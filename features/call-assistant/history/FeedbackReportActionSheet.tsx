/*
 * Shows a sheet that asks for the right category of a call and hands the pressed choice to its
 * owner through `onPress`. The button list comes from `buildActionButtons`, which combines the
 * call's present category with the buttons named in the sheet data. The sheet sends nothing to the
 * back end itself: the owner does the work and passes `isLoading` back, which marks the sheet as
 * saving and disables the buttons meanwhile.
 */
import { reportedSheet } from "@quarvel/core/analytics";
import {
  FeedbackReportModalButtonTypes,
  feedbackReportActionSheetIds,
  RejectedCallsSheetsIds,
} from "@quarvel/features/call-assistant/names";
import { CustomHeaderComponent } from "@quarvel/features/call-assistant/topics";
import { useWindowSize } from "@quarvel/platform/appearance";
import { ButtonWithStyle } from "@quarvel/ui/library/buttons/styled";
import { QuarvelActionSheet } from "@quarvel/ui/library/sheet";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { useMemo } from "react";
import { StyleSheet, View } from "react-native";
import { buildActionButtons } from "./feedbackRules";
import type { FeedbackActionButton } from "./records";
import { text } from "./texts";
import type { ActionSheetParams } from "./useFeedback";

interface FeedbackReportActionSheetProps {
  /**
   * May be missing: the sheet is then still rendered, but without title or description, and with
   * no buttons, since an undefined category yields an empty list.
   */
  actionSheetParams?: ActionSheetParams;
  isLoading: boolean;
  onModalClose?: () => void;
  onPress: (button: FeedbackReportModalButtonTypes) => void;
}

/** Asks where a call belongs that was filed wrongly. */
export function FeedbackReportActionSheet(props: FeedbackReportActionSheetProps) {
  const { actionSheetParams, isLoading, onModalClose, onPress } = props;
  const { HIGH_EMPHASIS, MEDIUM_EMPHASIS } = useColors();
  const { height } = useWindowSize();
  const { data, cardType } = actionSheetParams ?? {};
  const actionButtons = data?.actionButtons;
  // Computed again only when the category or the array itself changes. `actionButtons` is compared
  // by identity, so an equal but newly built array counts as a change.
  const buttons = useMemo(() => buildActionButtons(cardType, actionButtons), [cardType, actionButtons]);
  const reports = reportedSheet({ pageLoad: data?.analytics?.pageLoad }, () => {});
  return (
    <QuarvelActionSheet
      id={RejectedCallsSheetsIds.FEEDBACK_ACTION_SHEET_ID}
      testID={feedbackReportActionSheetIds.actionSheet}
      isSaving={isLoading}
      gestureEnabled
      closeOnTouchBackdrop={false}
      accessibilityLabel={data?.title}
      CustomHeaderComponent={<CustomHeaderComponent />}
      onOpen={reports.onModalShow}
      onClose={() => {
        // Both calls are needed: the first closes the report that `onModalShow` opened, the second
        // tells the owner, who need not have given a handler.
        reports.onModalHide();
        onModalClose?.();
      }}
    >
      <View style={[styles.content, { minHeight: height * 0.4 }]}>
        <TextWithStyle
          text={data?.title}
          styleName="headingMdBold"
          accessibilityRole="header"
          customStyle={[styles.centred, { color: HIGH_EMPHASIS }]}
        />
        <TextWithStyle
          text={data?.description}
          styleName="bodySmRegular"
          customStyle={[styles.centred, { color: MEDIUM_EMPHASIS }]}
        />
        <FeedbackReportActionButtons buttons={buttons} isLoading={isLoading} onPress={onPress} />
      </View>
    </QuarvelActionSheet>
  );
}

interface FeedbackReportActionButtonsProps {
  buttons: FeedbackActionButton[];
  /**
   * Disables each button, the one for cancelling included, so no second choice can be pressed
   * while the first is still being handled.
   */
  isLoading: boolean;
  onPress: (button: FeedbackReportModalButtonTypes) => void;
}

/**
 * Draws the buttons in the order they are given. The type serves as React key, so it must not
 * occur twice in the list. A missing or empty title falls back to the app's own words for the
 * type: `{ type: "BLOCKED" }` reads "Reject such calls" in English. Only CANCEL is drawn as a
 * link; the others get the secondary style.
 */
function FeedbackReportActionButtons(props: FeedbackReportActionButtonsProps) {
  const { buttons, isLoading, onPress } = props;
  return (
    <View style={styles.buttons}>
      {buttons.map(({ type, title }) => (
        <ButtonWithStyle
          key={type}
          variant={type === FeedbackReportModalButtonTypes.CANCEL ? "btnDefLinkFW" : "btnDefSecondaryFW"}
          text={title || text(`callAssistantHistory.choices.${type}`)}
          disabled={isLoading}
          onPress={() => onPress(type)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  content: { gap: Spacing.XS, padding: Spacing.L },
  centred: { textAlign: "center" },
  buttons: { flexGrow: 1, justifyContent: "flex-end", gap: Spacing.S, marginTop: Spacing.M },
});
