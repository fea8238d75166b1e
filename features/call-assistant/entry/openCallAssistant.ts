import {
  AiAssistantLiveActivityNavigationFlow,
  PersonalAssistantScreens,
} from "@quarvel/features/call-assistant/names";
import { type LinkDescriptor, NativeUrl } from "@quarvel/frame/navigation/links";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";

/**
 * A press on the phone's live view of a call names the call and what to do with it. Only who has that view knows the
 * call's id, so a page that makes up such a link reaches nothing. Every other link opens the lander.
 */
export function openCallAssistant({ pageParams }: Pick<LinkDescriptor, "pageParams">): void {
  const { sessionId, flow } = pageParams ?? {};
  if (typeof sessionId !== "string" || !sessionId) {
    rootNavigation.navigate(PersonalAssistantScreens.PERSONAL_ASSISTANT, {
      screen: PersonalAssistantScreens.PERSONAL_ASSISTANT_LANDER_PAGE,
    });
    return;
  }
  rootNavigation.navigate(PersonalAssistantScreens.PERSONAL_ASSISTANT_CALL_SCREENING, {
    sessionId,
    flow: Object.values(AiAssistantLiveActivityNavigationFlow).find((known) => known === flow),
  });
}

/** For cards and web pages that name the native flow: a guest signs in first. */
export const followCallAssistantLink = (): void =>
  urlNavigationHandler.navigateToURL({ urlToNavTo: NativeUrl.PERSONAL_ASSISTANT, requiresAuth: true });
