/*
 * Draws the newer bottom sheet, with the same two steps as the classic card but its words read
 * from the store. Closing takes two stages: the steps hide the sheet through local state, and only
 * when the sheet reports itself hidden is the store told that the prompt is closed.
 */
import { translate } from "@quarvel/core/i18n";
import { useAppDispatch } from "@quarvel/core/store";
import { Modal } from "@quarvel/ui/design-system/modal";
import { Space } from "@quarvel/ui/design-system/tokens";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { EntryPrompt } from "./EntryPrompt";
import { FeedbackAnswers } from "./FeedbackAnswers";
import { FeedbackPrompt } from "./FeedbackPrompt";
import { setModal } from "./feedbackSlice";
import { useFeedbackInfo } from "./useFeedbackInfo";
import { useFeedbackSteps } from "./useFeedbackSteps";

/** The prompt of the newest look: a sheet with both steps. */
export function AppFeedbackPrompt() {
  const { entryPrompt, feedbackPrompt } = useFeedbackInfo();
  const dispatch = useAppDispatch();
  // Kept apart from the store's open flag because the parent unmounts this sheet as soon as that
  // flag falls. Clearing the flag at once would cut off the hiding and onModalHide with it.
  const [isVisible, setIsVisible] = useState(true);
  const { step, onClose, ...steps } = useFeedbackSteps(() => setIsVisible(false));

  return (
    <Modal
      variation="bottomSheet"
      isVisible={isVisible}
      onCloseModal={onClose}
      onModalHide={() => dispatch(setModal(false))}
      accessibilityCloseButtonRole="button"
      accessibilityCloseButtonLabel={translate("genericTexts.closeText")}
    >
      <View style={styles.content}>
        {step === "entry" ? (
          <EntryPrompt entryPrompt={entryPrompt} {...steps} />
        ) : (
          <>
            <FeedbackPrompt feedbackPrompt={feedbackPrompt} {...steps} />
            <FeedbackAnswers {...steps} />
          </>
        )}
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({ content: { paddingHorizontal: Space.lg } });
