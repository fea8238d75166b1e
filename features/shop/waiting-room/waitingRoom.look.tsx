/*
 * Describes a test scene with the room open and a 60-second wait.
 */
import { renderScreen, type Scenes } from "@quarvel/testing/screens";

export default {
  inLine: () =>
    renderScreen("WaitingRoom", {
      prepare: (world) => world.control("waiting-room", { isOpen: true, waitMs: 60_000 }),
    }),
} satisfies Scenes;
