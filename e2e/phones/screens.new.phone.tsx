/*
 * Draws all screens in the new generation, within half an hour.
 */
import { it } from "@jest/globals";
import { drawEveryScreen } from "./everyScreen";

it("every screen draws in the new generation", () => drawEveryScreen("new"), 1_800_000);
