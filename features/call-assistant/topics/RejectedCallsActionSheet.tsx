/*
 * Shows the rejected topics in a sheet and lets the customer take one off the list. Opening the
 * sheet starts the loading, and the answer brings the topics together with their labels and
 * analytics. A press on a topic's bin goes through askFor, which keeps the topic in state and
 * opens the nested question. A yes there calls remove with the topic kept, and with the report
 * template from the question's labels.
 */
import { useReportedWindow } from "@quarvel/core/analytics";
import { RejectedCallsSheetsIds } from "@quarvel/features/call-assistant/names";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { PageError } from "@quarvel/frame/pages/skeleton-page/page";
import { HiddenFromReplay } from "@quarvel/platform/replay";
import { IconSize } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { QuarvelActionSheet, SheetManager } from "@quarvel/ui/library/sheet";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Opacity, Spacing, useColors } from "@quarvel/ui/theme";
import { useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { AllowIntentConfirmationModal } from "./AllowIntentConfirmationModal";
import type { RejectedTopics } from "./records";
import {
  CustomHeaderComponent,
  RejectedCallsEmptyState,
  RejectedCallsSkeleton,
  TitleAndCloseButton,
} from "./sheetPieces";
import { text } from "./texts";
import { useRejectedCalls } from "./useRejectedCalls";

/** The topics whose calls are turned away. The page that holds the sheet shows it by its id. */
export function RejectedCallsActionSheet() {
  // Exactly one of three views is drawn from these: the list whenever topics is there, otherwise
  // the skeleton while isFetching, otherwise the error with its retry. A list at hand therefore
  // stays in view during a later fetch, and also if that fetch fails but leaves topics in place.
  const { topics, isFetching, load, remove } = useRejectedCalls();
  /** The one that the customer is asked about. */
  const [topic, setTopic] = useState("");

  // Follows the sheet's own onOpen and onClose, because this component is mounted before the sheet
  // is shown.
  const [isOpen, setIsOpen] = useState(false);
  // Gets a page load only while the sheet is open and the list's analytics have come. Closing
  // turns it back to undefined.
  useReportedWindow(isOpen ? topics?.analytics?.analyticsPageLoad : undefined);

  function askFor(chosen: string) {
    reportClick(topics?.analytics?.trashCanLinkClick);
    // Set before the question is shown, since both its description and the later remove read this
    // state. A press beside "loans" asks about "loans" and removes "loans". The value stays after
    // closing until the next press replaces it.
    setTopic(chosen);
    void SheetManager.show(RejectedCallsSheetsIds.CONFIRMATION_MODAL);
  }

  return (
    <QuarvelActionSheet
      id={RejectedCallsSheetsIds.REJECTED_CALLS}
      gestureEnabled
      accessibilityLabel={topics?.labels.title}
      CustomHeaderComponent={<CustomHeaderComponent />}
      onOpen={() => {
        setIsOpen(true);
        // Loading starts with the opening, not with the mounting, so a page that merely holds the
        // sheet sends no request from here.
        void load();
      }}
      onClose={() => setIsOpen(false)}
    >
      <View style={styles.content}>
        {topics && <TopicList topics={topics} onRemove={askFor} />}
        {!topics && isFetching && <RejectedCallsSkeleton />}
        {!topics && !isFetching && (
          <PageError title={text("callAssistantTopics.notLoaded")} onRetry={() => void load()} />
        )}
      </View>
      {/* Inside the sheet: iOS shows no window beside another. */}
      <AllowIntentConfirmationModal
        topic={topic}
        onAllow={(labels) => remove(topic, undefined, labels?.yesRemoveFormResponse)}
      />
    </QuarvelActionSheet>
  );
}

/**
 * Each topic is its own React key, so the list counts on no topic being there twice; changeTopic
 * keeps to this by filtering out the old entry before it adds one. The label's replacement is a
 * function for topics such as "$&": given as a plain string it would yield "Remove [[topic]]"
 * again, while the function yields "Remove $&".
 */
function TopicList({ topics, onRemove }: { topics: RejectedTopics; onRemove: (topic: string) => void }) {
  const { HIGH_EMPHASIS, MEDIUM_EMPHASIS, OUTLINE, RED } = useColors();
  const { rejectedIntents, labels, analytics } = topics;
  return (
    <>
      <TitleAndCloseButton
        title={labels.title}
        closeButton={labels.closeButton}
        onClose={() => reportClick(analytics?.closeLinkClick)}
      />
      {rejectedIntents.length === 0 ? (
        <RejectedCallsEmptyState data={labels.noRejectedCalls} />
      ) : (
        <>
          <TextWithStyle
            text={labels.description}
            styleName="bodySmRegular"
            customStyle={[styles.description, { color: MEDIUM_EMPHASIS }]}
          />
          <HiddenFromReplay>
            {rejectedIntents.map((topic) => (
              <View key={topic} style={[styles.topic, { borderColor: OUTLINE }]}>
                <TextWithStyle
                  text={topic}
                  styleName="subtitleMedium"
                  customStyle={[styles.words, { color: HIGH_EMPHASIS }]}
                />
                <Pressable
                  accessibilityRole="button"
                  accessibilityLabel={labels.removeButton?.replace("[[topic]]", () => topic)}
                  onPress={() => onRemove(topic)}
                  style={({ pressed }) => [styles.remove, pressed && styles.pressed]}
                >
                  <MyQuarvelIcons.Trash size={IconSize._MD} color={RED} />
                </Pressable>
              </View>
            ))}
          </HiddenFromReplay>
        </>
      )}
    </>
  );
}

/**
 * The words take all the width that is left, which pushes the bins to the edge. There the icon is
 * aligned to the end, while the whole square of 44 by 44 takes the press. The minimum height keeps
 * the sheet from collapsing around the small spinner.
 */
const styles = StyleSheet.create({
  content: { minHeight: 280, paddingHorizontal: Spacing.L, paddingBottom: Spacing.L },
  description: { marginTop: Spacing.XS, marginBottom: Spacing.M },
  topic: { flexDirection: "row", alignItems: "center", borderTopWidth: 1, minHeight: 56 },
  words: { flex: 1, paddingVertical: Spacing.S },
  remove: { width: 44, height: 44, alignItems: "flex-end", justifyContent: "center" },
  pressed: { opacity: Opacity.L },
});
