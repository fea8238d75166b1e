/*
 * Names the offers page and types the parameters of the stack and its pages by merging into the
 * frame's `Screens`.
 */
import type { Nested } from "@quarvel/frame/navigation/screens";

export const InstallmentsAndUpgradeDetailsScreens = {
  DEVICE_TREVANT_OFFERS: "DeviceTrevantOffersPage",
} as const;

/** The line may come as digits, or as it is shown. */
export type LineParams = { accountNumber?: string; lineNumber?: string } | undefined;
/**
 * Intersecting with an object type removes the `undefined` inside `LineParams`, so it is added
 * again here.
 */
export type OffersParams = (LineParams & { modalHeader?: string }) | undefined;

declare module "@quarvel/frame/navigation/screens" {
  interface Screens {
    wirelessPlanDetailsStack: Nested<
      "wirelessPlanDetailsPage" | "wirelessDeviceDetailsPage" | "DeviceTrevantOffersPage"
    >;
    wirelessPlanDetailsPage: LineParams;
    wirelessDeviceDetailsPage: LineParams;
    DeviceTrevantOffersPage: OffersParams;
  }
}
