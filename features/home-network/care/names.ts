export type RebootOutcome = "back" | "away" | "refused";

type OfHome = { ban?: string } | undefined;

declare module "@quarvel/frame/navigation/screens" {
  interface Screens {
    RestartRouterScreen: OfHome;
    domivoRebootRouter: OfHome;
    domivoRebootProcess: OfHome;
    domivoRebootResult: { ban?: string; outcome?: RebootOutcome } | undefined;
  }
}
