/*
 * Lays out the parts of the feedback prompt side by side, without the modals around them. The
 * built-in content reaches them by two routes: as props for the entry and feedback prompts, and
 * through the store for the answers and the analytics hook.
 */
import { store } from "@quarvel/core/store";
import { BorderRadius, Space, useColors } from "@quarvel/ui/design-system/tokens";
import type { ReactNode } from "react";
import { View } from "react-native";
import { Provider } from "react-redux";
import { ClassicEntryPrompt } from "./ClassicEntryPrompt";
import { EntryPrompt } from "./EntryPrompt";
import { FeedbackAnswers } from "./FeedbackAnswers";
import { FeedbackPrompt } from "./FeedbackPrompt";
import { feedbackInfo } from "./feedbackInfo";
import { registerReducer, setFeedbackAPIResponse } from "./feedbackSlice";

const press = () => {};
/**
 * Stands in for the steps hook, so a press on a thumb leads nowhere and the steps stay as drawn.
 */
const thumbs = { onThumbsUpPress: press, onThumbsDownPress: press };

// Has to run before the dispatch below, or no reducer would be there to keep the content that the
// answers read.
registerReducer();
store.dispatch(setFeedbackAPIResponse(feedbackInfo));

/**
 * Gives each step the padding, corners and background that its modal would otherwise bring.
 */
function Surface({ children }: { children: ReactNode }) {
  const backgroundColor = useColors("uiContainersFullWidth");
  return (
    <View style={{ padding: Space.lg, borderRadius: BorderRadius._24, backgroundColor }}>{children}</View>
  );
}

/** The steps of the prompt: the newest look, its second step ticked, and the classic card. */
export default function FeedbackLook() {
  const backgroundColor = useColors("uiRibbonBackgroundGray");
  return (
    <Provider store={store}>
      <View style={{ padding: Space.md, gap: Space.md, backgroundColor }}>
        <Surface>
          <EntryPrompt entryPrompt={feedbackInfo.entryPrompt} {...thumbs} />
        </Surface>
        <Surface>
          <FeedbackPrompt
            feedbackPrompt={feedbackInfo.feedbackPrompt}
            checkboxSelected
            setCheckboxSelected={press}
          />
          <FeedbackAnswers onGiveFeedback={press} onNotNow={press} />
        </Surface>
        <Surface>
          <ClassicEntryPrompt entryPrompt={feedbackInfo.entryPrompt} {...thumbs} />
        </Surface>
      </View>
    </Provider>
  );
}
