/*
 * Registers the two screens of case creation at the root, both with their own header hidden and
 * with a component that is imported only when load is called.
 */
import { CASE_CONFIRMATION_SCREEN, CASE_CREATION_SCREEN } from "@quarvel/features/support/case-names";
import { register } from "@quarvel/frame/register";

export const CaseCreationModule = {
  init() {
    const header = () => ({ headerShown: false, shouldReplaceHeader: true });
    register.screen(CASE_CREATION_SCREEN, { at: "root", header, load: () => import("./CaseCreation") });
    register.screen(CASE_CONFIRMATION_SCREEN, {
      at: "root",
      header,
      load: () => import("./summary/CaseConfirmation"),
    });
  },
};
