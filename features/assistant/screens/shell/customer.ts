/*
 * Derives the customer's sign-in state and a greeting from the login module, using the first name
 * when one is available.
 */
import { formatFirstName } from "@quarvel/features/assistant/conversation";
import { loginModule } from "@quarvel/frame/login/module";
import { LoginState } from "@quarvel/frame/login/types";
import { text } from "../texts";

export const useIsSignedIn = () => loginModule.useLoginState() === LoginState.LOGGED_IN;

export function buildNewChatGreetingText(firstName?: string): string {
  const name = formatFirstName(firstName);
  return name ? text("assistantScreens.greeting.named", { name }) : text("assistantScreens.greeting.plain");
}

/**
 * Account details are read only while signed in; a missing name falls back to the plain greeting.
 */
export const useGreeting = () =>
  buildNewChatGreetingText(useIsSignedIn() ? loginModule.getAccountInfo()?.firstName : undefined);
