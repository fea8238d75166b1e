/*
 * Holds what a customer writes or attaches for one case, and sends it. Typed text is stored by
 * case number for the whole session, so two open screens of one case share a draft. A press on
 * send goes through canSend and then upload, which records the reply, sends it or looks for it in
 * the case list, and lays it into the case once it is through. A reply whose answer was lost stays
 * on record until a newly loaded case shows it, and is then cleared from the form by the effect on
 * caseDetails.
 */
import { settings } from "@quarvel/core/config";
import { sendOrLook } from "@quarvel/core/sending";
import { sessionValue } from "@quarvel/core/session";
import { getErrorStatus, type ServiceResult } from "@quarvel/core/utils/pure";
import { openPhone } from "@quarvel/core/utils/urls";
import {
  afterToast,
  refreshAfterChange,
  refreshCaseList,
  sendDocumentFormData,
  sendNote,
  toUploadable,
  useAttachment,
  useSendWithRetry,
} from "@quarvel/features/support/case-service";
import type { CasePageLabels } from "@quarvel/features/support/state";
import type { PickedFile } from "@quarvel/platform/files";
import { RetryPositions, showToast, ToastIconType } from "@quarvel/ui/library/toast";
import { useEffect, useEffectEvent } from "react";
import {
  aboutCase,
  CmCtaName,
  CmPageName,
  sendEventAnalytics,
  sendLinkClickAnalytics,
  sendPageLoadAnalytics,
} from "../analytics";
import type { CaseWithBan } from "../WithCases";
import { beginReply, endReply, hasArrived, keepReply, type Reply, settleArrived } from "./sentReplies";

/** By case: what was typed and not sent is still there when the customer comes back to it. */
const drafts = sessionValue<Record<string, string>>(() => ({}));

/** A note to the agent, or a document with a note. */
export function useReply(supportCase: CaseWithBan, labels: CasePageLabels) {
  const { ban, caseNumber, caseDetails } = supportCase;
  const { [caseNumber]: message = "" } = drafts.useValue();
  const attachment = useAttachment(labels.uploadFileSize);
  // Spaces alone are no message, but a file alone is enough to send.
  const isEmpty = !message.trim() && !attachment.file;

  // Copies the record with one entry changed, so the drafts of other cases stay as they are.
  function setMessage(typed: string) {
    drafts.value = { ...drafts.value, [caseNumber]: typed };
  }

  function report(isSuccess: boolean, maxNumberMessagesFlag: 0 | 1) {
    sendEventAnalytics({
      eventCode: CmCtaName.sendCta,
      linkName: labels.sendButtonLabel,
      page: CmPageName.activityModal,
      isSuccess,
      optionalData: { ...aboutCase(supportCase), maxNumberMessagesFlag },
    });
  }

  function uploadDocument(file: PickedFile) {
    const taskId = attachment.chosen?.purpose ?? "";
    // The title ends at the first dot: "scan.final.pdf" becomes "scan".
    const [title = ""] = file.name.split(".");
    return sendDocumentFormData(file, { ban, caseNumber, taskId, title, path: file.uri, comments: message });
  }

  /** What has arrived must not wait here to be sent again, and what was typed or chosen since must stay. */
  function forget(reply: Reply) {
    // Compares with the stored draft and not with the message of this render. If "Any news?" was
    // sent and "And the date?" typed since, the two differ and the new text stays.
    if (drafts.value[caseNumber] === reply.message) setMessage("");
    if (attachment.file?.uri === reply.fileUri) attachment.remove();
  }

  // Sends the note or the document once, or finds that an earlier try has arrived. Every failure
  // is returned as the first item of the result.
  async function upload(): Promise<ServiceResult<unknown>> {
    const [unreadable, file] = await toUploadable(attachment.file);
    if (unreadable) return [unreadable, undefined];
    // After a failed try the same words with the same file give back the same record, with the
    // activities that were known before the first try. That is how a late arrival can still be
    // told from older notes.
    const reply = beginReply(supportCase, message, attachment.file?.uri, file?.name);
    const result = await sendOrLook({
      name: reply.name,
      send: () => (file ? uploadDocument(file) : sendNote({ ban, caseNumber, customerNote: message })),
      look: refreshCaseList,
      isMade: ({ caseList }) => hasArrived(reply, caseList),
      once: true,
      isSlow: !!file,
    });
    const [error] = result;
    report(!error, 0);
    if (!error) keepReply(reply);
    // A refusal may mean that the case was closed meanwhile.
    const refreshed = refreshAfterChange(getErrorStatus(error) ? undefined : error);
    // On failure the record, the text and the file all stay, so that the next try carries on with
    // the same reply.
    if (error) return result;
    // From here on the same words are a new reply, though the form is cleared only after the
    // refresh.
    endReply(reply);
    await refreshed;
    // Also when the page was left meanwhile.
    forget(reply);
    return result;
  }

  // As an effect event it reads the current case and attachment without making the effect depend
  // on them.
  const settleShown = useEffectEvent(() => settleArrived(supportCase).forEach(forget));
  // biome-ignore lint/correctness/useExhaustiveDependencies: when the case was loaded anew
  useEffect(() => settleShown(), [caseDetails]);

  // At the message limit the draft and the file are dropped, the press is reported with the flag
  // 1, and a toast offers a call instead. The false keeps upload from running.
  function canSend() {
    if (isEmpty) return false;
    if (!caseDetails?.maxMessageLimitReached) return attachment.checkSize();
    setMessage("");
    attachment.remove();
    report(true, 1);
    showMaxMessageToast(labels);
    return false;
  }

  /** Without a task the file answers no request. */
  function chooseFile(taskId?: string) {
    attachment.choose(taskId);
    sendLinkClickAnalytics(labels.uploadFileLabel, CmPageName.uploadFileModal);
    sendPageLoadAnalytics(CmPageName.uploadFileModal, aboutCase(supportCase));
  }

  const { send, isSending } = useSendWithRetry(upload, { labels, canSend });
  return { message, setMessage, attachment, chooseFile, isEmpty, isSending, send };
}

/**
 * The number from the settings stands in only where the labels have none.
 */
function showMaxMessageToast({ contactNumber = settings.careNumber, ...labels }: CasePageLabels) {
  showToast({
    title: labels.toastMaxMessageHeader,
    text: labels.toastMaxMessageMessage,
    iconType: ToastIconType.INFO,
    showCloseButton: false,
    actionButtonLabel: labels.toastMaxMessageButton,
    actionPosition: RetryPositions.RIGHT,
    action: afterToast(() => openPhone(contactNumber)),
  });
}
