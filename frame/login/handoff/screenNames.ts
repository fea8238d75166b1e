import type { Nested } from "@quarvel/frame/navigation/screens";

export const UnsupportedCustomerHandOffScreenName = {
  UNSUPPORTED_CUSTOMER_HANDOFF_STACK: "UnsupportedCustomerHandOffStack",
  UNSUPPORTED_CUSTOMER_HANDOFF_MODAL: "UnsupportedCustomerHandOffModal",
} as const;

declare module "@quarvel/frame/navigation/screens" {
  interface Screens {
    UnsupportedCustomerHandOffStack: Nested<"UnsupportedCustomerHandOffModal">;
    UnsupportedCustomerHandOffModal: { userType?: string } | undefined;
  }
}
