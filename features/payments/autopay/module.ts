/*
 * Registers two root screens whose pages are loaded on demand under the same transparent, titled
 * header; they differ in the control at the top left, a cancel link or a close button.
 */
import { LinkPosition, PageName, PageUrl } from "@quarvel/core/analytics";
import { cancelGoingBack, HeaderCloseButton } from "@quarvel/frame/navigation/headers/builders";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { register } from "@quarvel/frame/register";
import { createElement } from "react";

const OVER_THE_PAGE = { title: "AutoPay", headerTransparent: true, headerRightShown: false };

const Cancel = cancelGoingBack({
  linkPosition: LinkPosition.BODY,
  linkName: "Cancel",
  linkDestinationUrl: PageUrl[PageName.ACCOUNT],
});

const Close = () => createElement(HeaderCloseButton, { onPress: () => rootNavigation.goBack() });

export default {
  init() {
    // The import sits inside load, so registering the screen doesn't yet evaluate the page's
    // module.
    register.screen("manageAutoPay", {
      at: "root",
      load: () => import("./ManageAutoPay"),
      header: () => ({ ...OVER_THE_PAGE, headerLeft: Cancel }),
    });
    register.screen("AutoPayYourAllSetModal", {
      at: "root",
      load: () => import("./AutoPayYourAllSetModal"),
      header: () => ({ ...OVER_THE_PAGE, headerLeft: Close }),
    });
  },
};
