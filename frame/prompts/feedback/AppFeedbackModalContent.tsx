/*
 * Draws the classic popup and swaps its content by step: first the thumbs, then the feedback text
 * with its answers. The step and the handlers come from useFeedbackSteps and are spread into
 * whichever parts are on screen, while the words come in through feedbackInfo.
 */
import { useAppDispatch } from "@quarvel/core/store";
import { Modal } from "@quarvel/ui/design-system/modal";
import { Space } from "@quarvel/ui/design-system/tokens";
import { StyleSheet, View } from "react-native";
import { ClassicEntryPrompt } from "./ClassicEntryPrompt";
import { FeedbackAnswers } from "./FeedbackAnswers";
import { FeedbackPrompt } from "./FeedbackPrompt";
import type { FeedbackInfo } from "./feedbackInfo";
import { setModal } from "./feedbackSlice";
import { useFeedbackSteps } from "./useFeedbackSteps";

/** The classic prompt: a card in the middle of the screen. */
export function AppFeedbackModalContent({
  feedbackInfo,
  visible,
}: {
  feedbackInfo: FeedbackInfo;
  visible: boolean;
}) {
  const dispatch = useAppDispatch();
  // The callback closes the prompt straight in the store, with no local visibility in between. The
  // close icon and a press on the backdrop share onClose, so both count as the same way out.
  const { step, onClose, ...steps } = useFeedbackSteps(() => dispatch(setModal(false)));
  return (
    <Modal
      variation="popup"
      visible={visible}
      size="small"
      showCloseIcon
      onClose={onClose}
      onBackdropPress={onClose}
    >
      <View style={styles.content}>
        {step === "entry" ? (
          <ClassicEntryPrompt entryPrompt={feedbackInfo.entryPrompt} {...steps} />
        ) : (
          <>
            <FeedbackPrompt feedbackPrompt={feedbackInfo.feedbackPrompt} {...steps} />
            <FeedbackAnswers {...steps} />
          </>
        )}
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({ content: { gap: Space.xs } });
