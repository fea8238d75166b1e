import { duringSession, onSessionEnd } from "@quarvel/core/session";
import { type LinkDescriptor, NativeUrl } from "@quarvel/frame/navigation/links";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { buttonListSheet } from "./buttonListSheet";

/** Lets the server offer a choice of actions in one link. */
export const buttonListActionSheetModule = {
  init(): void {
    urlNavigationHandler.registerUrlNavigationConsumer(
      buttonListActionSheetModule,
      NativeUrl.BUTTON_LIST_ACTION_SHEET,
    );
    // The choices are those of the customer who leaves.
    onSessionEnd(() => buttonListSheet.hide({ sendModalClosedPageLoad: false }));
  },
  async onUrlNavigate(link: LinkDescriptor): Promise<void> {
    const { getButtonListData } = await duringSession(import("./buttonListData"));
    // An empty sheet would only lie over the page.
    if (getButtonListData(link.url ?? "").length > 0) buttonListSheet.show({ link });
  },
};
