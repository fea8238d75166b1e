import { useOwnPage } from "@quarvel/frame/navigation/own-page";
import { useNavigation } from "@react-navigation/native";
import { useEffect, useState } from "react";

/** The back button, the back gesture and a press on the tab. A sign-out resets the stack, and is never held up. */
const STEPS_BACK = ["GO_BACK", "POP", "POP_TO_TOP"];

/** Holds a screen with unsaved changes until the customer has answered, and while they are being saved. */
export function useLeaveQuestion(hasChanges: boolean, isSaving: boolean) {
  const navigation = useNavigation();
  const { close } = useOwnPage();
  const [state, setState] = useState<"editing" | "asked" | "leaving">("editing");

  useEffect(() => {
    if (state === "leaving") close();
  }, [close, state]);

  useEffect(() => {
    if (!hasChanges || state === "leaving") return;
    return navigation.addListener("beforeRemove", (event) => {
      if (!STEPS_BACK.includes(event.data.action.type)) return;
      event.preventDefault();
      if (!isSaving) setState("asked");
    });
  }, [navigation, hasChanges, isSaving, state]);

  return { isAsked: state === "asked", stay: () => setState("editing"), leave: () => setState("leaving") };
}
