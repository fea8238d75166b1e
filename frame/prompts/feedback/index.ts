export { AppFeedbackModal } from "./AppFeedbackModal";
export { DraggableFeedbackButton } from "./DraggableFeedbackButton";
export { FeedbackModule } from "./FeedbackModule";
export { type FeedbackInfo, feedbackInfo } from "./feedbackInfo";
export {
  feedbackSlice,
  getFeebackInfo,
  registerReducer,
  selectfeedbackState,
  setFeedbackAPIResponse,
  setModal,
  setPageName,
} from "./feedbackSlice";
export { FeedbackModalTestIds } from "./testIds";
export { useTriggerfeedbackModal } from "./useTriggerfeedbackModal";
