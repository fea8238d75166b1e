import { isCurrentLanguageSpanish } from "@quarvel/core/i18n";
import { getCmsFeed } from "@quarvel/core/network";
import { type RootState, reducerManager, sessionEnded } from "@quarvel/core/store";
import { isRecord, type ServiceResult, smartMerge } from "@quarvel/core/utils/pure";
import { createSlice, type PayloadAction } from "@reduxjs/toolkit";
import { type FeedbackInfo, feedbackInfo, spanishFeedbackInfo } from "./feedbackInfo";

interface FeedbackState {
  isOpen: boolean;
  /** The page that asked for the prompt: analytics return to it afterwards. */
  pageName: string;
  feedbackAPIResponse?: FeedbackInfo;
}

const initialState: FeedbackState = { isOpen: false, pageName: "" };

export const feedbackSlice = createSlice({
  name: "feedbackReducer",
  initialState,
  reducers: {
    setModal(state, { payload }: PayloadAction<boolean>) {
      state.isOpen = payload;
    },
    setPageName(state, { payload }: PayloadAction<string>) {
      state.pageName = payload;
    },
    setFeedbackAPIResponse(state, { payload }: PayloadAction<FeedbackInfo>) {
      state.feedbackAPIResponse = payload;
    },
  },
  extraReducers: (builder) =>
    builder.addCase(sessionEnded, ({ feedbackAPIResponse }) => ({ ...initialState, feedbackAPIResponse })),
});

export const { setModal, setPageName, setFeedbackAPIResponse } = feedbackSlice.actions;

export const selectfeedbackState = (state: RootState): FeedbackState | undefined => state[feedbackSlice.name];

export function registerReducer(): void {
  reducerManager.registerReducer(feedbackSlice.name, feedbackSlice.reducer, { isKept: true });
}

export const builtInFeedbackInfo = (): FeedbackInfo =>
  isCurrentLanguageSpanish() ? smartMerge(feedbackInfo, spanishFeedbackInfo) : feedbackInfo;

/** The built-in record, laid over by what the content editors changed. Without a feed the built-in one holds. */
export async function getFeebackInfo(): Promise<ServiceResult<FeedbackInfo>> {
  const feed = await getCmsFeed<FeedbackInfo>("appfeedback");
  return [
    undefined,
    smartMerge<FeedbackInfo, FeedbackInfo>(
      builtInFeedbackInfo(),
      isRecord(feed) ? inBuiltInSpelling(feed) : {},
    ),
  ];
}

/** Under its other spelling the feed's action would stand beside the built-in one, which is read first. */
function inBuiltInSpelling(feed: FeedbackInfo): FeedbackInfo {
  const { feeback, feedback } = feed.feedbackPrompt?.actions ?? {};
  return feedback && !feeback
    ? smartMerge(feed, { feedbackPrompt: { actions: { feeback: feedback } } })
    : feed;
}
