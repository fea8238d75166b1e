/*
 * Registers the list, details and activity screens of the support cases and the native link to a
 * case. Nothing is registered until init runs. The screens and the link handler sit behind import
 * functions, so registering them doesn't load their code.
 */
import { CASE_ACTIVITY_SCREEN } from "@quarvel/features/support/case-names";
import type { HeaderOptions } from "@quarvel/frame/navigation/headers/registry";
import { NativeUrl } from "@quarvel/frame/navigation/links";
import { SupportStackScreenName } from "@quarvel/frame/navigation/screen-names";
import { register } from "@quarvel/frame/register";
import { title } from "./titles";

/**
 * Gives back a function, so the title is looked up when the header is asked for and not when this
 * module loads.
 */
const header = (page: "list" | "details" | "activity") => (): HeaderOptions => ({
  title: title(`caseTitles.${page}`),
  headerShown: true,
  headerRightShown: false,
  headerBackButtonOptions: { labelVisible: false },
});

export const casesModule = {
  init() {
    register.screen(SupportStackScreenName.CASE_LIST_SCREEN, {
      at: ["root", "tabs"],
      header: header("list"),
      load: () => import("./CaseList"),
    });
    register.screen(SupportStackScreenName.CASE_DETAILS_SCREEN, {
      at: ["root", "tabs"],
      header: header("details"),
      load: () => import("./details/CaseManagementDetails"),
    });
    // Sits at the root alone, while the list and the details are in the tabs as well.
    register.screen(CASE_ACTIVITY_SCREEN, {
      at: "root",
      header: header("activity"),
      load: () => import("./activity/ActivityModal"),
    });
    register.nativeUrl(NativeUrl.CASE_DETAILS, () => import("./openCase"));
  },
};
