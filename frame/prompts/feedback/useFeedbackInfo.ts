/*
 * Reads the prompt's state from the store and fills its gaps, so the components need no checks of
 * their own for a missing reducer or feed.
 */
import { useAppSelector } from "@quarvel/core/store";
import type { FeedbackAction, FeedbackInfo, FeedbackPromptInfo } from "./feedbackInfo";
import { selectfeedbackState } from "./feedbackSlice";

/**
 * Kept outside the hook so that a missing part is the same object on each render.
 */
const NO_INFO: FeedbackInfo = {};
const NO_ACTION: FeedbackAction = {};
const NO_ACTIONS: NonNullable<FeedbackPromptInfo["actions"]> = {};

/** The prompt's state and content, each part there although the content may lack it. */
export function useFeedbackInfo() {
  const feedbackState = useAppSelector(selectfeedbackState);
  const feedbackInfo = feedbackState?.feedbackAPIResponse ?? NO_INFO;
  const { entryPrompt, feedbackPrompt } = feedbackInfo;
  const feedbackActions = feedbackPrompt?.actions ?? NO_ACTIONS;
  // The spelling feeback wins; feedback counts only where the first is absent.
  return {
    isOpen: feedbackState?.isOpen ?? false,
    entryPrompt,
    feedbackPrompt,
    feedbackObj: feedbackActions.feeback ?? feedbackActions.feedback ?? NO_ACTION,
    feedbackInfo,
    feedbackState,
    feedbackActions,
  };
}
