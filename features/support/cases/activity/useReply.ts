import { openPhone } from "@quarvel/core/utils/urls";
import {
  afterToast,
  refreshAfterChange,
  sendDocumentFormData,
  sendNote,
  toUploadable,
  useAttachment,
  useSendWithRetry,
} from "@quarvel/features/support/case-service";
import type { CasePageLabels, SupportCase } from "@quarvel/features/support/state";
import type { PickedFile } from "@quarvel/platform/files";
import { RetryPositions, showToast, ToastIconType } from "@quarvel/ui/library/toast";
import { useState } from "react";
import {
  aboutCase,
  CmCtaName,
  CmPageName,
  sendEventAnalytics,
  sendLinkClickAnalytics,
  sendPageLoadAnalytics,
} from "../analytics";

/** A note to the agent, or a document with a note. */
export function useReply(supportCase: SupportCase, labels: CasePageLabels) {
  const { ban = "", caseNumber, caseDetails } = supportCase;
  const [message, setMessage] = useState("");
  const attachment = useAttachment(labels.uploadFileSize);
  const isEmpty = !message.trim() && !attachment.file;

  function resetUI() {
    setMessage("");
    attachment.remove();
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

  async function uploadDocument(picked: PickedFile) {
    const file = await toUploadable(picked);
    const taskId = attachment.chosen?.purpose ?? "";
    const [title = ""] = file.name.split(".");
    return sendDocumentFormData(file, { ban, caseNumber, taskId, title, path: file.uri, comments: message });
  }

  async function upload() {
    const { file } = attachment;
    const result = await (file ? uploadDocument(file) : sendNote({ ban, caseNumber, customerNote: message }));
    const [error] = result;
    report(!error, 0);
    const refreshed = refreshAfterChange(error);
    if (!error) await refreshed;
    return result;
  }

  function canSend() {
    if (isEmpty) return false;
    if (!caseDetails?.maxMessageLimitReached) return attachment.checkSize();
    resetUI();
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

  const { send, isSending } = useSendWithRetry(upload, { labels, canSend, onSent: resetUI });
  return { message, setMessage, attachment, chooseFile, isEmpty, isSending, send };
}

function showMaxMessageToast({ contactNumber, ...labels }: CasePageLabels) {
  showToast({
    title: labels.toastMaxMessageHeader,
    text: labels.toastMaxMessageMessage,
    iconType: ToastIconType.INFO,
    showCloseButton: false,
    actionButtonLabel: labels.toastMaxMessageButton,
    actionPosition: RetryPositions.RIGHT,
    action: afterToast(() => contactNumber && openPhone(contactNumber)),
  });
}
