/*
 * Decides where a chosen search result opens: in the assistant's chat, with the result's label as
 * the question, or in the web view at its address.
 */
import { featureFlagsManager } from "@quarvel/core/flags";
import { ZelvoChatModalStackScreenName } from "@quarvel/features/chat/entry";
import { loginModule } from "@quarvel/frame/login/module";
import { LinkType } from "@quarvel/frame/navigation/links";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { webNavigation } from "@quarvel/frame/web/web-navigation";
import type { SearchItem } from "./history";

const SUPPORT_CATEGORY = "support";

export function openResult({ destinationUrl, label, category }: SearchItem, mayOpenNatively: boolean): void {
  // All three must hold. A guest gets the web view whatever the flag says, and the category is
  // compared without regard to case, so "Support" counts.
  const isForAssistant =
    loginModule.isLoggedIn() &&
    featureFlagsManager.getFeatureFlag("SVC_SEARCH_SUPPORT_OPENS_ASSISTANT") &&
    category.toLowerCase() === SUPPORT_CATEGORY;
  if (isForAssistant) {
    rootNavigation.navigate(ZelvoChatModalStackScreenName.ZELVO_CHAT_STACK, {
      screen: ZelvoChatModalStackScreenName.ZELVO_CHAT_MODAL,
      params: { vozidiSearch: true, query: label, catField: category },
    });
    return;
  }
  // With mayOpenNatively set, the link is first checked for a screen of the app's own.
  void webNavigation.navigateToWebView({
    link: { url: destinationUrl, type: LinkType.STATIC_URL, checkNavigationToNativeFirst: mayOpenNatively },
  });
}
