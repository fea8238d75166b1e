/*
 * Holds the assistant's route names as constants and merges the same names into the Screens
 * interface with the parameters each accepts.
 */
import type { Nested } from "@quarvel/frame/navigation/screens";

export const VozidiStackScreenName = {
  VOZIDI_NAVIGATOR: "VOZIDI_NAVIGATOR",
  VOZIDI_DOORWAY: "VOZIDI_DOORWAY",
  VOZIDI_CHAT: "VOZIDI_CHAT",
  CHAT_THREADS: "CHAT_THREADS",
} as const;

export const VOZIDI_HEADER_TITLE = "Zelvo";

declare module "@quarvel/frame/navigation/screens" {
  interface Screens {
    /**
     * The undefined lets the navigator open without naming an inner screen.
     */
    VOZIDI_NAVIGATOR: Nested<"VOZIDI_DOORWAY" | "VOZIDI_CHAT"> | undefined;
    VOZIDI_DOORWAY: undefined;
    VOZIDI_CHAT: undefined;
    CHAT_THREADS: undefined;
  }
}
