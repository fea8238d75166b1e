/*
 * Scenes of the welcome page, with the default flags, the “new” set or a stored trial of 12 days;
 * each resolves only 1600 ms after rendering, which leaves the entrance time to play.
 */
import { renderScreen, type Scenes } from "@quarvel/testing/screens";
import { storeTrial } from "./sampleTrial";

const ENTRANCE_MS = 1600;
const entrance = () => new Promise((done) => setTimeout(done, ENTRANCE_MS));

export default {
  newest: () => renderScreen("MainPage").then(entrance),
  classic: () => renderScreen("MainPage", { flagSet: "new" }).then(entrance),
  enrolled: () =>
    renderScreen("MainPage", {
      flags: { SVC_ACCR_ZIDARUDU_HIDE_DEBUG_PANEL: false },
      prepare: () => storeTrial(12),
    }).then(entrance),
} satisfies Scenes;
