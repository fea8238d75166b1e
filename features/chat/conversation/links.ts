/*
 * Opens links pressed in the chat: the speed test goes to the app's own page, anything else to the
 * web view, both through the chat host. Beside that, a link that carries search data reports the
 * click, without holding up the navigation.
 */
import { NativeUrl } from "@quarvel/core/types";
import { isEmpty, until } from "@quarvel/core/utils/pure";
import { NativeFlowPageIds } from "@quarvel/features/chat/entry";
import type { SearchClickRequest } from "@quarvel/features/chat/wire";
import { getJsonObject } from "./components";
import { chatEndpoints, chatHost, postToChat } from "./host";
import { chatState } from "./store";

/** The last segment of an address's path. */
export const getLinkName = (url: string): string => url.split(/[?#]/)[0]?.split("/").at(-1) ?? "";

/** Tells the site's search which of its results was chosen. */
async function sendSearchVozidiEvent(attributes: Record<string, unknown>) {
  const searchVozidiPayload = getJsonObject(attributes["data-vozidiquerydata"]);
  // Without query data there is no search to tell of.
  if (!searchVozidiPayload || isEmpty(searchVozidiPayload)) return;
  const { conversationId } = chatState();
  const click: SearchClickRequest = { searchVozidiPayload, conversationId, type: "click", channel: "APP" };
  // A failed report is dropped here, so it cannot surface as an unhandled rejection.
  await until(postToChat(chatEndpoints.SEARCH_VOZIDI_URL, click));
}

export function handleHyperLinkClick(url: string, attributes: Record<string, unknown> = {}, _text?: string) {
  void sendSearchVozidiEvent(attributes);
  const isSpeedTest = url === NativeUrl.SPEED_TEST || getLinkName(url) === NativeFlowPageIds.SPEED_TEST;
  if (isSpeedTest) chatHost.value?.navigateToPage(NativeFlowPageIds.SPEED_TEST);
  else chatHost.value?.onLoadWebViewHandler(url);
}
