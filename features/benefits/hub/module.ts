/*
 * Registers the benefits button of the header and the three screens around the hub, all at the
 * root of the navigation. Each gets a loader that imports its code when called, so this module
 * itself stays small. The two modals share one set of header options; the terms have their own.
 */
import { HeaderButtonsMap, type HeaderOptions } from "@quarvel/frame/navigation/headers/registry";
import { register } from "@quarvel/frame/register";
import { BENEFITS_MODAL, BenefitsHubStackScreenName } from "./names";

const { BENEFITS_HUB_ROOT_MODAL, TERMS_AND_CONDITIONS } = BenefitsHubStackScreenName;

/** Both modals draw their own top, with its close button. */
const benefitsHubModalOptionsBuilder = (): HeaderOptions => ({
  headerShown: false,
  shouldReplaceHeader: true,
  animation: "slide_from_bottom",
});

/**
 * Unlike the modals, the terms use the navigation's header, stripped down to its back button: no
 * title, no label beside the arrow and nothing on the right.
 */
const benefitsHubTermsAndConditionsOptionsBuilder = (): HeaderOptions => ({
  title: "",
  headerShown: true,
  headerRightShown: false,
  headerBackTitleVisible: false,
  headerBackButtonOptions: { labelVisible: false },
});

export default {
  init() {
    register.headerButton(HeaderButtonsMap.KINDREL, () => import("./KindrelButton"));
    register.screen(BENEFITS_HUB_ROOT_MODAL, {
      at: "root",
      load: () => import("./screens/BenefitsHubModal"),
      header: benefitsHubModalOptionsBuilder,
    });
    register.screen(TERMS_AND_CONDITIONS, {
      at: "root",
      load: () => import("./screens/TermsScreen"),
      header: benefitsHubTermsAndConditionsOptionsBuilder,
    });
    register.screen(BENEFITS_MODAL, {
      at: "root",
      load: () => import("./screens/BenefitsModal"),
      header: benefitsHubModalOptionsBuilder,
    });
  },
};
