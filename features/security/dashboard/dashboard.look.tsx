/*
 * Lists scenes of the overview and its entry card; each is a function, so nothing renders until
 * its scene is called.
 */
import { renderCard, renderScreen, type Scenes } from "@quarvel/testing/screens";

export default {
  overview: () => renderScreen("MSDB_OVERVIEW", { customer: "jane" }),
  new: () => renderScreen("MSDB_OVERVIEW", { customer: "jane", flagSet: "new" }),
  nobody: () => renderScreen("MSDB_OVERVIEW", { customer: "ravi" }),
  entry: () => renderCard("MSDB_ENTRYPOINT_CARD", { customer: "jane" }),
} satisfies Scenes;
