/*
 * Draws all screens in the newest generation, within half an hour.
 */
import { it } from "@jest/globals";
import { drawEveryScreen } from "./everyScreen";

it("every screen draws in the newest generation", () => drawEveryScreen("newest"), 1_800_000);
