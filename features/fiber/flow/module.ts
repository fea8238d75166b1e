/*
 * Tells the frame what fiber brings to the app: two root stacks, a screen link, a native address
 * and the cards that page data can ask for by name. Each is registered with a loader, so the code
 * behind it is imported when the loader runs and not with this module. The names come from the
 * fiber names module, and a page or card is found only under the name given here, once `init` has
 * run.
 */
import { NativeUrl } from "@quarvel/core/types";
import {
  FIBER_BUY_FLOW,
  FIBER_INCLUDED_SERVICES_STACK,
  FIBER_INCLUDED_SERVICES_URL,
  FIBER_WEB_REDIRECTION_ERROR_CARD,
  FIBER_WHATS_INCLUDED_CARD,
  FiberIncludedServicesStackScreenName,
  FiberPdpCardsFS,
  FiberStackScreenName,
  fiberPdpSkeletonPageConfig,
  fiberPdpSkeletonPageConfigFS,
} from "@quarvel/features/fiber/names";
import { register } from "@quarvel/frame/register";

/**
 * The leaving cards share this import, and the module system loads the file once, whichever card
 * is first.
 */
const redirectCards = () => import("./redirectCards");

export const FiberModule = {
  init() {
    register.screen(FIBER_BUY_FLOW, {
      at: "root",
      load: () => import("./FiberStack").then((file) => file.FiberStack),
      holds: Object.values(FiberStackScreenName),
    });
    register.screen(FIBER_INCLUDED_SERVICES_STACK, {
      at: "root",
      load: () => import("./FiberIncludedServices").then((file) => file.FiberIncludedServicesStackScreen),
      header: () => ({ headerShown: false, presentation: "modal" }),
      holds: Object.values(FiberIncludedServicesStackScreenName),
    });
    register.screenLink(FIBER_INCLUDED_SERVICES_URL, "FiberIncludedServices");
    register.nativeUrl(NativeUrl.FIBER, () => import("./openFiber"));
    register.skeletonCard(FIBER_WEB_REDIRECTION_ERROR_CARD, () =>
      redirectCards().then((file) => file.FiberWebRedirectionErrorCard),
    );
    register.skeletonCard(FiberPdpCardsFS.FIBER_PDP_NATIVE_REDIRECT_CARD, () =>
      redirectCards().then((file) => file.FiberPdpNativeRedirectCard),
    );
    register.skeletonCard(FIBER_WHATS_INCLUDED_CARD, () =>
      import("@quarvel/features/fiber/included").then((room) => room.FiberConfigurationWhatsIncludedCard),
    );
    // Both generations of the product page get the same error card, so failing plans lead to one
    // place.
    for (const { skeletonPageName } of [fiberPdpSkeletonPageConfig, fiberPdpSkeletonPageConfigFS])
      register.pageErrorCard(skeletonPageName, () => redirectCards().then((file) => file.FiberPdpErrorCard));
  },
};

export default FiberModule;
