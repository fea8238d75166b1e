/*
 * Registers the bill breakdown screen at the root, with its header and a dynamic import that loads
 * its code.
 */
import type { HeaderOptions } from "@quarvel/frame/navigation/headers/registry";
import { register } from "@quarvel/frame/register";
import { BillBreakdownScreenName } from "./names";
import { title } from "./titles";

/**
 * A function, so the title is looked up on each call and not once when the module loads.
 */
const billBreakdownOptionsBuilder = (): HeaderOptions => ({
  title: title("billBreakdownTitles.page"),
  headerShown: true,
  headerBackButtonShown: true,
  headerBackButtonOptions: { labelVisible: false },
  headerButtonsOptions: { hideAllButtons: true },
});

export default {
  init() {
    register.screen(BillBreakdownScreenName.BILL_BREAKDOWN_STACK, {
      at: "root",
      load: () => import("./BillBreakdownScreen"),
      header: billBreakdownOptionsBuilder,
    });
  },
};
