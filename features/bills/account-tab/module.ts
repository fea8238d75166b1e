/*
 * Registers the feature's cards, its details stack and the headers of both details pages with the
 * app's frame. Nothing is registered until init runs. Cards and screens are given as dynamic
 * imports, so loading this module brings in only the names, the header and the placeholder.
 */
import { flatBackground } from "@quarvel/frame/navigation/headers/builders";
import type { HeaderOptions } from "@quarvel/frame/navigation/headers/registry";
import { MoreTabNativeCards } from "@quarvel/frame/pages/card-factory/names";
import { register } from "@quarvel/frame/register";
import {
  type BillDetailsParams,
  BillDetailsScreenName,
  VOVOVAVAZ_BILL_DETAILS_CARD,
  VOVOVAVAZ_HOME_BILL_AND_PAYMENT_CARD,
  VOVOVAVAZ_HOME_BILL_AND_PAYMENT_INTRO_CARD,
} from "./names";
import { ServicePlaceholder } from "./ServicePlaceholder";

const { BILL_DETAILS_STACK, BILL_DETAILS, VOVOVAVAZ_BILL_DETAILS } = BillDetailsScreenName;

/**
 * Built once, outside the header function, so that each call hands over the same background
 * instead of a new one.
 */
const BillDetailsHeaderBackground = flatBackground("FULL_WIDTH_CARD", {});

const header = ({ route }: { route: { params?: BillDetailsParams } }): HeaderOptions => ({
  title: route.params?.serviceName ?? "",
  headerShown: true,
  headerRightShown: false,
  headerBackButtonShown: true,
  headerBackButtonOptions: { labelVisible: false },
  headerBackground: BillDetailsHeaderBackground,
});

export const VovOvavazBillAndPaymentModule = {
  init() {
    const intro = () => import("./home/VovOvavazBillAndPaymentHomeIntroCard");
    const home = () => import("./home/VovOvavazBillAndPaymentHome");
    // Both home cards go into both registries under the same names. The two functions are called
    // detached from the register object, so they can't rely on "this".
    for (const registerCard of [register.pageBuilderCard, register.skeletonCard]) {
      registerCard(VOVOVAVAZ_HOME_BILL_AND_PAYMENT_INTRO_CARD, intro);
      registerCard(VOVOVAVAZ_HOME_BILL_AND_PAYMENT_CARD, home, ServicePlaceholder);
    }
    register.skeletonCard(
      MoreTabNativeCards.VOVOVAVAZ_ACCOUNT_BILL_AND_PAYMENT_CARD,
      () => import("./VovOvavazBillAndPaymentManager"),
      ServicePlaceholder,
    );
    // BillDetailsCard is a named export, so this loader picks it out itself. The home cards are
    // default exports, and their loaders return the whole module.
    register.skeletonCard(
      VOVOVAVAZ_BILL_DETAILS_CARD,
      () => import("./details/BillDetailsBody").then((file) => file.BillDetailsCard),
      ServicePlaceholder,
    );

    register.screen(BILL_DETAILS_STACK, {
      at: "root",
      load: () => import("./details/BillDetailsStackNavigator"),
      holds: [BILL_DETAILS, VOVOVAVAZ_BILL_DETAILS],
    });
    // Headers are registered for the two inner pages, not for the stack that holds them.
    register.headers({ [BILL_DETAILS]: header, [VOVOVAVAZ_BILL_DETAILS]: header });
  },
};
