/**
 * Says which merchant asks for the money, and which card networks, country and currency apply.
 */
export interface ApplePayMethod {
  supportedMethods: ["apple-pay"];
  data: {
    merchantIdentifier: string;
    supportedNetworks: string[];
    countryCode: string;
    currencyCode: string;
  };
}

export interface ApplePayItem {
  label: string;
  /**
   * The value is text, such as "12.50", so no rounding of numbers touches it.
   */
  amount: { currency: string; value: string };
}

export interface ApplePayDetails {
  id: string;
  total: ApplePayItem;
  displayItems?: ApplePayItem[];
}

/**
 * Each part may be missing, so a reader has to allow for gaps.
 */
export interface ApplePayContact {
  name?: { givenName?: string; familyName?: string; [part: string]: string | undefined };
  postalAddress?: { postalCode?: string; [part: string]: string | undefined };
}

export interface ApplePayResponse {
  details: {
    /**
     * Handed on as it came; neither platform's code looks into it.
     */
    paymentData: unknown;
    paymentMethod: { network?: string; [part: string]: unknown };
    transactionIdentifier: string;
    billingContact?: ApplePayContact;
  };
  /** Closes the sheet with a tick or a failure. */
  complete(outcome: "success" | "fail"): Promise<void>;
}

/**
 * Both platforms keep to this contract: ask first, then `show`, then call `complete` on the
 * response, as the sheet waits for it.
 */
export interface ApplePay {
  canMakePayments(): Promise<boolean>;
  canMakePaymentsUsingNetworks(networks: string[]): Promise<boolean>;
  /** Rejects with the message "AbortError" when the customer closes the sheet. */
  show(
    methods: ApplePayMethod[],
    details: ApplePayDetails,
    options?: { requestBilling?: boolean },
  ): Promise<ApplePayResponse>;
}
