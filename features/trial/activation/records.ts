import type { ImeiType } from "@quarvel/features/trial/names";
import type { TrialActivationData } from "@quarvel/features/trial/state";

export interface TrialActivationRequest {
  fname: string;
  lname: string;
  /** "555.010.0142" */
  phoneNumber: string;
  email: string;
  address1: string;
  address2: string;
  city: string;
  state: string;
  zip: string;
  country: string;
  imeiType: ImeiType;
  deviceCheckToken?: string;
}

export interface ActivationCodeRequest {
  iccid?: string;
  /** 0 for the first of a row. */
  attempt: number;
  deviceCheckToken?: string;
}

/** Without a code until it is ready. */
export type ActivationCodeAnswer = Pick<TrialActivationData, "activationCode" | "expirationDate">;
