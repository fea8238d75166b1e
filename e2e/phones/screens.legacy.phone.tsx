/*
 * Draws all screens in the legacy generation, within half an hour.
 */
import { it } from "@jest/globals";
import { drawEveryScreen } from "./everyScreen";

it("every screen draws in the legacy generation", () => drawEveryScreen("legacy"), 1_800_000);
