import { settings } from "@quarvel/core/config";
import { sendOrLook } from "@quarvel/core/sending";
import { sessionValue } from "@quarvel/core/session";
import { openPhone } from "@quarvel/core/utils/urls";
import { ActivityTemplate } from "@quarvel/features/support/case-names";
import {
  afterToast,
  refreshAfterChange,
  refreshCaseList,
  sendDocumentFormData,
  sendNote,
  sinceFirstTry,
  toUploadable,
  useAttachment,
  useSendWithRetry,
} from "@quarvel/features/support/case-service";
import type { CaseListAnswer, CasePageLabels, SupportCase } from "@quarvel/features/support/state";
import type { PickedFile } from "@quarvel/platform/files";
import { RetryPositions, showToast, ToastIconType } from "@quarvel/ui/library/toast";
import {
  aboutCase,
  CmCtaName,
  CmPageName,
  sendEventAnalytics,
  sendLinkClickAnalytics,
  sendPageLoadAnalytics,
} from "../analytics";
import type { CaseWithBan } from "../WithCases";
import { activitiesOf } from "./ActivityCard";

/** By case: what was typed and not sent is still there when the customer comes back to it. */
const drafts = sessionValue<Record<string, string>>(() => ({}));

/** A note to the agent, or a document with a note. */
export function useReply(supportCase: CaseWithBan, labels: CasePageLabels) {
  const { ban, caseNumber, caseDetails } = supportCase;
  const { [caseNumber]: message = "" } = drafts.useValue();
  const attachment = useAttachment(labels.uploadFileSize);
  const isEmpty = !message.trim() && !attachment.file;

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

  async function uploadDocument(picked: PickedFile) {
    const file = await toUploadable(picked);
    const taskId = attachment.chosen?.purpose ?? "";
    const [title = ""] = file.name.split(".");
    return sendDocumentFormData(file, { ban, caseNumber, taskId, title, path: file.uri, comments: message });
  }

  async function upload() {
    const { file } = attachment;
    const name = ["reply", caseNumber, file?.uri, message].join(" ");
    const result = await sinceFirstTry(name, supportCase, (before) =>
      sendOrLook({
        name: { thing: name, wish: "send" },
        send: async () =>
          file ? uploadDocument(file) : sendNote({ ban, caseNumber, customerNote: message }),
        look: refreshCaseList,
        isMade: (list) => hasNewNote(list, before, message),
        once: true,
      }),
    );
    const [error] = result;
    report(!error, 0);
    const refreshed = refreshAfterChange(error);
    if (error) return result;
    await refreshed;
    // Also when the page was left meanwhile: what has arrived must not wait there to be sent again, and what was
    // typed since must stay.
    if (drafts.value[caseNumber] === message) setMessage("");
    return result;
  }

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

  const { send, isSending } = useSendWithRetry(upload, { labels, canSend, onSent: attachment.remove });
  return { message, setMessage, attachment, chooseFile, isEmpty, isSending, send };
}

/** Whether the customer has said this in the case since it was drawn. */
function hasNewNote({ caseList = [] }: CaseListAnswer, before: SupportCase, message: string): boolean {
  const known = activitiesOf(before).map(({ id }) => id);
  const now = caseList.find(({ caseNumber }) => caseNumber === before.caseNumber);
  return activitiesOf(now ?? {}).some(
    ({ id, template, comments = "" }) =>
      template === ActivityTemplate.CUSTOMER_RESPONSE &&
      !known.includes(id) &&
      comments.trim() === message.trim(),
  );
}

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
