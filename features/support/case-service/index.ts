export { Attachment, useAttachment } from "./Attachment";
export { BoxesPlaceholder } from "./BoxesPlaceholder";
export { fetchSuppportCaseList, refreshAfterChange } from "./caseList";
export {
  askCaseCreation,
  type DocumentBody,
  type FeedbackBody,
  feedbackReasonList,
  feedbackReasonSubmit,
  type NoteBody,
  refreshCaseList,
  sendDocumentFormData,
  sendNote,
  submitCase,
} from "./caseService";
export { DetailRow } from "./DetailRow";
export { ImageFormat, isImageFormat, toUploadable } from "./files";
export { keepInCase, keepNewCase, newCaseNumbers } from "./keepChange";
export { afterToast, useSendWithRetry } from "./useSendWithRetry";
