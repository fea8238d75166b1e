import { onSessionEnd } from "@quarvel/core/session";
import { type LinkDescriptor, NativeUrl } from "@quarvel/frame/navigation/links";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { getButtonListData } from "./buttonListData";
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
  onUrlNavigate(link: LinkDescriptor): void {
    // An empty sheet would only lie over the page.
    if (getButtonListData(link.url ?? "").length > 0) buttonListSheet.show({ link });
  },
};
