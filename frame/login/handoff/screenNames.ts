export const UnsupportedCustomerHandOffScreenName = {
  UNSUPPORTED_CUSTOMER_HANDOFF_STACK: "UnsupportedCustomerHandOffStack",
  UNSUPPORTED_CUSTOMER_HANDOFF_MODAL: "UnsupportedCustomerHandOffModal",
} as const;
