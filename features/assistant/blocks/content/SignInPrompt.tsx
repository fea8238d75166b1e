import {
  AUTH_STATE_SUCCESS,
  ConversationReqType,
  SIGN_IN_SUCCESSFUL,
  SIGN_IN_TEXT,
  sendMessage,
} from "@quarvel/features/assistant/conversation";
import { loginModule } from "@quarvel/frame/login/module";
import { LoginState } from "@quarvel/frame/login/types";
import { Button } from "@quarvel/ui/design-system/button";
import { useAnswer } from "../answer/AnswerContext";
import { memoryOf } from "../answer/useRemembered";
import { text } from "../texts";

/** After the sign-in the assistant is told, and answers what the guest had asked. */
export function SignInPrompt({ prompt }: { prompt: object }) {
  const { isCurrent } = useAnswer();
  const isTaken = memoryOf(prompt, "isTaken", () => false);

  async function signIn() {
    if (isTaken.value) return;
    isTaken.value = true;
    // Whoever is signed in reads this where their session has ended: it answers a guest.
    if (isSignedIn()) await loginModule.sessionExpirationHandler.checkAnew();
    else await loginModule.startLoginSequence();
    if (isSignedIn()) {
      await sendMessage({
        searchTerm: `${SIGN_IN_TEXT} ${SIGN_IN_SUCCESSFUL}`,
        requestType: ConversationReqType.BLOCK_ANSWER,
        additionalParams: { authState: AUTH_STATE_SUCCESS },
        isSilent: true,
      });
    }
    isTaken.value = false;
  }

  return isCurrent ? <Button label={text("assistantBlocks.signIn")} onPress={signIn} /> : null;
}

const isSignedIn = () => loginModule.currentLoginState === LoginState.LOGGED_IN;
