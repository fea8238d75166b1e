/*
 * Sample parameters for opening the payment screens, makePayment both inside oneClickPaymentHome
 * and by itself.
 */
import type { ScreenSample } from "@quarvel/frame/navigation/screens";

const params = { accountNumber: "004417285" };

export default [
  { screen: "oneClickPaymentHome", params: { screen: "makePayment", params } },
  { screen: "makePayment", params },
  { screen: "oneClickPaymentLandingPage", params },
] satisfies ScreenSample[];
