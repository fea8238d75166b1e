import { SharedTabsScreensStackScreenName } from "@quarvel/frame/navigation/screen-names";
import { registerTabSharedScreens } from "@quarvel/frame/navigation/shared-screens";

/** The screen that shows a document, such as a bill, inside whichever tab the customer is in. */
export const pdfPreviewModule = {
  init(): void {
    registerTabSharedScreens({
      name: SharedTabsScreensStackScreenName.SCREEN_PDF_WEB_VIEW,
      getComponent: () => import("@quarvel/ui/library/html").then((room) => room.WebViewPdfPreview),
      // The document covers the screen and brings its own header.
      options: { headerShown: false },
    });
  },
};
