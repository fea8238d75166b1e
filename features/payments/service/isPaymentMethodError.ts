const PAYMENT_METHOD_ERRORS = /^MSPMT_E(3001(0[1-9]|1[0-2]|20)|40010[12])$/;

/** The back end refused because of the method: another one may work. */
export const isPaymentMethodError = (error: { message?: string } | undefined): boolean =>
  PAYMENT_METHOD_ERRORS.test(error?.message ?? "");
