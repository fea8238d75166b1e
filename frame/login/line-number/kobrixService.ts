import type { AccountSubscriber } from "../types";

export declare const kobrixService: {
  /** This phone's own number, as the network told it; empty while none is known. */
  ctn: string;
  ctnType: string;
  /** The lines of the signed-in customer's primary account, kept here by the push registration. */
  subscribers: AccountSubscriber[];
  init(onReady: () => void): Promise<void>;
};
