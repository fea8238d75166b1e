export { Attachment, useAttachment } from "./Attachment";
export { fetchSuppportCaseList, refreshAfterChange } from "./caseList";
export {
  askCaseCreation,
  type DocumentBody,
  type FeedbackBody,
  feedbackReasonList,
  feedbackReasonSubmit,
  type NoteBody,
  sendDocumentFormData,
  sendNote,
  submitCase,
} from "./caseService";
export { DetailRow } from "./DetailRow";
export { ImageFormat, isImageFormat, toUploadable } from "./files";
export { PagePlaceholder } from "./PagePlaceholder";
export { afterToast, useSendWithRetry } from "./useSendWithRetry";
