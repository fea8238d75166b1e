export interface RebootResult {
  outcome?: "back" | "away" | "refused";
  /** Where it is known why it was refused: another try would be, too. */
  why?: string;
}

type OfHome = { ban?: string } | undefined;

declare module "@quarvel/frame/navigation/screens" {
  interface Screens {
    RestartRouterScreen: OfHome;
    domivoRebootRouter: OfHome;
    domivoRebootProcess: OfHome;
    domivoRebootResult: ({ ban?: string } & RebootResult) | undefined;
  }
}
