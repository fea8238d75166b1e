import type { LinkClick } from "@quarvel/core/analytics";
import { DOMIVO_DEEP_LINK_URL, deepLinkDomivoNavigation } from "@quarvel/features/account-overview/links";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { CheckupLink } from "./CheckupRow";

interface DomivoRedirectProps {
  linkLabel: string;
  card?: string;
  linkClickAnalytics?: LinkClick;
}

/** Opens a card of the Domivo app, or the app's page in the store. */
export function DomivoRedirect({ linkLabel, card = "", linkClickAnalytics }: DomivoRedirectProps) {
  function open() {
    reportClick(linkClickAnalytics);
    deepLinkDomivoNavigation(`${DOMIVO_DEEP_LINK_URL}cards/${card}`);
  }
  return <CheckupLink label={linkLabel} onPress={open} />;
}
