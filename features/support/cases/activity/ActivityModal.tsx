/*
 * Shows one support case as a list of its activities, newest work at hand, with a form for a reply
 * on top. The case number comes from the route, WithCase hands over the case that belongs to it,
 * and Timeline sets up one reply state with useReply. That state is shared: the form in the list's
 * header edits and sends it, and the upload buttons on the cards choose a file into it. Once the
 * case is closed the form gives way to a view that can only be read and copied, and that too is
 * left out when nothing was typed or chosen.
 */
import { useReportPageOnFocus } from "@quarvel/core/analytics";
import { Attachment } from "@quarvel/features/support/case-service";
import type { CaseActivity, CasePageLabels } from "@quarvel/features/support/state";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { usePageColor } from "@quarvel/frame/pages/plain-page";
import { Button } from "@quarvel/ui/design-system/button";
import { InlineMessage } from "@quarvel/ui/design-system/message";
import { Text } from "@quarvel/ui/design-system/text";
import { TextArea } from "@quarvel/ui/design-system/text-area";
import { getStylesWithColorsHook, Space, useIsTextLarge } from "@quarvel/ui/design-system/tokens";
import { useCallback, useEffect, useMemo, useRef } from "react";
import { FlatList, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { aboutCase, CmPageName, sendPageLoadAnalytics } from "../analytics";
import { text } from "../texts";
import { type CaseWithBan, WithCase } from "../WithCases";
import { ActivityCard, activitiesOf } from "./ActivityCard";
import { useAgentsAnswer } from "./useAgentsAnswer";
import { useReply } from "./useReply";

/**
 * The key by case number gives another case a fresh Timeline, so the refs and the reply state of
 * the former case aren't carried over to it.
 */
export default function ActivityModal({ route }: ScreenProps<"supportCaseActivity">) {
  return (
    <WithCase caseNumber={route.params?.caseNumber}>
      {(supportCase, { pageLabels }) => (
        <Timeline key={supportCase.caseNumber} supportCase={supportCase} labels={pageLabels} />
      )}
    </WithCase>
  );
}

function Timeline({ supportCase, labels }: { supportCase: CaseWithBan; labels: CasePageLabels }) {
  const styles = useStyles();
  const { bottom } = useSafeAreaInsets();
  const { caseDetails } = supportCase;
  const reply = useReply(supportCase, labels);
  // The activities are worked out again only when the details change. A key typed in the form
  // draws Timeline again, but the list then still gets the same array.
  const activities = useMemo(() => activitiesOf({ caseDetails }), [caseDetails]);
  const list = useRef<FlatList<CaseActivity>>(null);
  // A case without a status counts as open too, since only the word "closed" takes the form away.
  const isOpen = supportCase.status !== "closed";
  usePageColor("uiRibbonBackgroundWhite");
  useAgentsAnswer(supportCase);
  useReportPageOnFocus(() => sendPageLoadAnalytics(CmPageName.activityModal, aboutCase(supportCase)));

  // Always the same function, so that a key in the message draws no card again.
  const chooseFile = useRef(reply.chooseFile);
  // Without a dependency list this runs after each render, so the ref holds the chooseFile that
  // knows the current case and attachment.
  useEffect(() => {
    chooseFile.current = reply.chooseFile;
  });
  // The chosen file is shown in the list's header. A card further down may have been pressed, so
  // the list goes to its top first.
  const uploadFileHandler = useCallback((taskId: string) => {
    list.current?.scrollToOffset({ offset: 0 });
    chooseFile.current(taskId);
  }, []);

  return (
    <FlatList
      ref={list}
      tabIndex={0}
      data={activities}
      keyExtractor={({ id }) => id}
      keyboardShouldPersistTaps="handled"
      style={styles.page}
      contentContainerStyle={[styles.content, { paddingBottom: bottom + Space.lg }]}
      ListHeaderComponent={
        isOpen || !reply.isEmpty ? <Composer reply={reply} labels={labels} isClosed={!isOpen} /> : null
      }
      renderItem={({ item }) => (
        <ActivityCard
          data={item}
          pageLabels={labels}
          onUpload={isOpen ? uploadFileHandler : undefined}
          isUploadDisabled={reply.isSending}
        />
      )}
    />
  );
}

interface ComposerProps {
  reply: ReturnType<typeof useReply>;
  labels: CasePageLabels;
  /** Since the customer began to write. */
  isClosed: boolean;
}

/**
 * Draws the reply in one of two ways, and keeps no state of its own: text and file live in
 * useReply, so they are still there when the case closes and the view changes.
 */
function Composer({ reply, labels, isClosed }: ComposerProps) {
  const styles = useStyles();
  const isTextLarge = useIsTextLarge();
  // With large text the buttons stand one above the other at full width; otherwise they share a
  // row in equal halves.
  const button = !isTextLarge && styles.half;
  if (isClosed)
    return (
      <View style={styles.composer}>
        <InlineMessage isSpoken preset="informative" message={text("cases.closedMeanwhile")} />
        {/* Android lets nobody copy from a field that can't be changed. */}
        <Text selectable styleName="bodyBaseRegular" text={reply.message} />
        <Attachment attachment={reply.attachment} disabled />
      </View>
    );
  // While a reply is under way the text and the file are locked, so what is shown remains what is
  // being sent.
  return (
    <View style={styles.composer}>
      <TextArea
        label={labels.messageLabel}
        value={reply.message}
        onChangeText={reply.setMessage}
        maxLength={labels.maxMessageLength}
        readonly={reply.isSending}
      />
      <Attachment attachment={reply.attachment} disabled={reply.isSending} />
      <View style={[styles.buttons, !isTextLarge && styles.row]}>
        <Button
          variant="secondary"
          label={labels.attachFileLabel}
          disabled={reply.isSending}
          onPress={() => reply.chooseFile()}
          style={button}
        />
        <Button
          label={labels.sendButtonLabel}
          disabled={reply.isEmpty}
          showSpinner={reply.isSending}
          onPress={reply.send}
          style={button}
        />
      </View>
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  page: { flex: 1, backgroundColor: colors.uiRibbonBackgroundWhite },
  content: { gap: Space.sm, padding: Space.lg },
  composer: { gap: Space.sm, marginBottom: Space.sm },
  buttons: { gap: Space.sm },
  row: { flexDirection: "row" },
  half: { flex: 1 },
}));
