export interface EsimPlan {
  /** The server that holds the plan. */
  address: string;
  /** iOS. */
  matchingId?: string;
  /** Android: the whole activation code. */
  confirmationCode?: string;
}
