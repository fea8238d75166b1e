import { registerRootScreens } from "@quarvel/frame/navigation/root";
import { SharedTabsScreensStackScreenName } from "@quarvel/frame/navigation/screen-names";
import { registerTabSharedScreens } from "@quarvel/frame/navigation/shared-screens";
import type { WebViewPdfPreviewProps } from "@quarvel/ui/library/html";

declare module "@quarvel/frame/navigation/screens" {
  interface Screens {
    WebViewPdfPreview: Omit<WebViewPdfPreviewProps, "route">;
  }
}

/** The screen that shows a document, such as a bill, inside whichever tab the customer is in, or over a web page that covers the tabs. */
export const pdfPreviewModule = {
  init(): void {
    const screen = {
      name: SharedTabsScreensStackScreenName.SCREEN_PDF_WEB_VIEW,
      getComponent: () => import("@quarvel/ui/library/html").then((room) => room.WebViewPdfPreview),
      // The document covers the screen and brings its own header.
      options: { headerShown: false },
    };
    registerTabSharedScreens(screen);
    registerRootScreens(screen);
  },
};
