import { oneAtATime } from "@quarvel/core/sending";
import { useAppDispatch } from "@quarvel/core/store";
import { CASE_CONFIRMATION_SCREEN } from "@quarvel/features/support/case-names";
import { refreshAfterChange, submitCase, toUploadable } from "@quarvel/features/support/case-service";
import type { PickedFile } from "@quarvel/platform/files";
import { StackActions, useNavigation, useRoute } from "@react-navigation/native";
import { setConfirmationData } from "./state";

const submitOncePerFlow = oneAtATime(
  async (_flowKey: string, newCase: object, file?: PickedFile) =>
    submitCase(newCase, file && (await toUploadable(file))),
  (flowKey) => flowKey,
);

/**
 * Sends the case, and puts the confirmation in the flow's place. It belongs to the whole flow: a browser's back
 * button cannot be held up, and a summary that is opened again must not send what is under way or has arrived.
 */
export function useSubmission() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { key } = useRoute();

  return async (newCase: object, file?: PickedFile) => {
    const result = await submitOncePerFlow(key, newCase, file);
    const [error, answer] = result;
    void refreshAfterChange(error);
    if (error) return result;
    dispatch(setConfirmationData(answer.steps?.caseConfirmation));
    // With a target it is this screen that goes, also when a link has opened another over it.
    navigation.dispatch({
      ...StackActions.replace(CASE_CONFIRMATION_SCREEN),
      target: navigation.getState()?.key,
    });
    return result;
  };
}
