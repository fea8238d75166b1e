import type { CaseCreationStackScreenName } from "./vocabulary";

export const CASE_CREATION_SCREEN = "CaseCreation";
export const CASE_CONFIRMATION_SCREEN = "CaseConfirmation";

/** What a decorated form shows of the answer that led to it. */
export interface Decoration {
  title?: string;
  subtitle?: string;
  icon?: string;
}

/** Parameters show in a browser's address: nothing that was typed belongs here. */
export type StepParams =
  | {
      /** The step's key in the flow. */
      dataId?: string;
      fromReviewScreen?: boolean;
      /** The case is being sent. */
      cancelDisabled?: boolean;
    }
  | undefined;

declare module "@quarvel/frame/navigation/screens" {
  interface Screens extends Record<CaseCreationStackScreenName, StepParams> {
    CaseCreation: undefined;
    CaseConfirmation: undefined;
  }
}
