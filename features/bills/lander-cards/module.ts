/*
 * Registers the bill cards with both page engines, and the screen that shows them for one account.
 * Each registration pairs a name with a loader, and in many cases with a placeholder to show
 * meanwhile. Nothing can be found under these names until init has run.
 */
import { BillAndPaymentStackScreenName } from "@quarvel/features/payments/model";
import { FLAT } from "@quarvel/frame/navigation/headers/builders";
import type { HeaderOptions } from "@quarvel/frame/navigation/headers/registry";
import { SlimCardSkeleton } from "@quarvel/frame/pages/card-factory/placeholders";
import { register } from "@quarvel/frame/register";
import {
  ACCOUNT_LANDER_AUTOPAY_CARD,
  ACCOUNT_LANDER_BILL_AND_PAYMENT_SUMMARY_CARD,
  ACCOUNT_LANDER_BILL_HISTORY_CARD,
  ACCOUNT_LANDER_LINK_GROUP_CARD,
  BILLS_NAVIGATION_CARD,
  HOME_BILL_AND_PAYMENT_AUTOPAY_CARD,
  HOME_BILL_AND_PAYMENT_SUMMARY_CARD,
} from "./names";
import { SummaryPlaceholder } from "./SummaryPlaceholder";
import { title } from "./titles";

/**
 * A function rather than a constant, so the title is looked up when the header is built, not when
 * this module loads.
 */
const billAndPaymentInfoPageOptionsBuilder = (): HeaderOptions => ({
  title: title("billTitles.billsAndPayments"),
  headerShown: true,
  headerRightShown: false,
  headerStyle: FLAT,
  headerBackButtonShown: true,
  headerBackButtonOptions: { labelVisible: false },
});

export const AccountLanderBillAndPaymentCardsModule = {
  init() {
    // The card files are imported only when a loader is called. Both engines' loaders share these
    // functions, and a file that is already loaded is not evaluated again.
    const summary = () => import("./SummaryCard");
    const autopay = () => import("./AutoPayCard");
    const links = () => import("./AccountLanderLinkGroupCard");
    const history = () => import("./AccountLanderBillHistoryCard");
    // The loader picks the export wrapped for this engine. The other engine's wrapper reads the
    // account from a different state, so the two must not be swapped.
    register.skeletonCard(
      ACCOUNT_LANDER_BILL_AND_PAYMENT_SUMMARY_CARD,
      () => summary().then((file) => file.SummaryOnSkeletonPage),
      SummaryPlaceholder,
    );
    register.skeletonCard(
      ACCOUNT_LANDER_AUTOPAY_CARD,
      () => autopay().then((file) => file.AutoPayOnSkeletonPage),
      SlimCardSkeleton,
    );
    register.skeletonCard(
      ACCOUNT_LANDER_LINK_GROUP_CARD,
      () => links().then((file) => file.LinkGroupOnSkeletonPage),
      SlimCardSkeleton,
    );
    // The history import is handed over whole, with no export picked, and the same loader serves
    // both engines.
    register.skeletonCard(ACCOUNT_LANDER_BILL_HISTORY_CARD, history, SlimCardSkeleton);

    register.pageBuilderCard(
      ACCOUNT_LANDER_BILL_AND_PAYMENT_SUMMARY_CARD,
      () => summary().then((file) => file.SummaryOnBuiltPage),
      SummaryPlaceholder,
    );
    register.pageBuilderCard(ACCOUNT_LANDER_AUTOPAY_CARD, () =>
      autopay().then((file) => file.AutoPayOnBuiltPage),
    );
    register.pageBuilderCard(ACCOUNT_LANDER_LINK_GROUP_CARD, () =>
      links().then((file) => file.LinkGroupOnBuiltPage),
    );
    register.pageBuilderCard(ACCOUNT_LANDER_BILL_HISTORY_CARD, history);
    // The home cards are registered with the page builder only.
    register.pageBuilderCard(
      HOME_BILL_AND_PAYMENT_SUMMARY_CARD,
      () => summary().then((file) => file.HomeSummaryCard),
      SummaryPlaceholder,
    );
    register.pageBuilderCard(HOME_BILL_AND_PAYMENT_AUTOPAY_CARD, () =>
      autopay().then((file) => file.HomeAutoPayCard),
    );
    register.pageBuilderCard(BILLS_NAVIGATION_CARD, () => import("./BillsNavigationCard"));

    register.screen(BillAndPaymentStackScreenName.MYQUARVEL_BILL_AND_PAYMENT_UNIFIED_RN, {
      at: "root",
      load: () => import("./BillsAndPaymentsScreen"),
      header: billAndPaymentInfoPageOptionsBuilder,
    });
  },
};
