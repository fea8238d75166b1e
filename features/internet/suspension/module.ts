/*
 * Declares which parameters the flow's pages take and registers the flow as one root screen. The
 * pages inside it are registered by the container.
 */
import { SuspensionStackScreens } from "@quarvel/features/internet/names";
import { register } from "@quarvel/frame/register";
import type { ContactPage, OverduePage, SuspensionRequest } from "./suspension";

type ReasonParams = Pick<SuspensionRequest, "accountNumber" | "reasonCode">;

/**
 * Merging into the shared `Screens` map is what lets `ScreenProps` type each page's route by its
 * name.
 */
declare module "@quarvel/frame/navigation/screens" {
  interface Screens {
    SuspensionFlowStack: undefined;
    SuspensionReasonCodePage: undefined;
    SelfServiceSuspensionPage: ReasonParams;
    SelfServiceSuspensionNativePage: ReasonParams;
    SelfServiceSuspensionNativeSubmitPage: SuspensionRequest;
    SelfServiceSuspensionNativeConfirmationPage: SuspensionRequest | undefined;
    NonSelfServiceSuspensionPage: ContactPage;
    OverDuePaymentPage: OverduePage | undefined;
    /** Without parameters it says that the flow could not start. */
    CallUsErrorPage: ContactPage | undefined;
  }
}

export default {
  init() {
    // No `holds`: the flow is entered at its first page alone.
    register.screen(SuspensionStackScreens.SUSPENSION_FLOW_STACK, {
      at: "root",
      // The dynamic import puts off loading the flow's code until this is called.
      load: () => import("./SuspensionStackNavigationContainer"),
      // The container draws its own header, so a second one is switched off.
      header: () => ({ headerShown: false }),
    });
  },
};
