/*
 * Renders the included services screen for a look at it.
 */
import { renderScreen, type Scenes } from "@quarvel/testing/screens";

export default {
  included: () => renderScreen("FiberIncludedServices", { customer: "nell" }),
} satisfies Scenes;
