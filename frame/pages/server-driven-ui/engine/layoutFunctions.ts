import { logger } from "@quarvel/core/logger";
import { type CalendarEvent, onPressAddToCalendar } from "@quarvel/frame/prompts/calendar";
import { setGlobalData } from "./storeAccess";

/** A function that a layout can call by name. It gets records from the server: nothing about them is certain. */
// biome-ignore lint/suspicious/noExplicitAny: each function knows what it reads
export type LayoutFunction = (args: any) => unknown;

/** The functions of the card that a layout stands in. */
export type ComponentFunctionMap = Record<string, LayoutFunction>;

/** The app's functions for all layouts. A layout reaches no other. */
export const preDefinedFunctionsMap = new Map<string, LayoutFunction>([
  ["default", () => undefined],
  ["onPressAddToCalendar", addToCalendar],
  ["setGlobalData", setGlobalData],
]);

/** Gives all layouts a function of a feature. */
export function registerPreDefinedFunction(name: string, run: LayoutFunction): void {
  if (preDefinedFunctionsMap.has(name)) {
    logger.error(`[registerPreDefinedFunction] The function '${name}' is already registered.`);
    return;
  }
  preDefinedFunctionsMap.set(name, run);
}

export const defaultFunction: LayoutFunction = (args) => preDefinedFunctionsMap.get("default")?.(args);

export const functionNamed = (name: string, ofCard: ComponentFunctionMap = {}): LayoutFunction =>
  (Object.hasOwn(ofCard, name) ? ofCard[name] : preDefinedFunctionsMap.get(name)) ?? defaultFunction;

function addToCalendar({ title, startDate, endDate, allDay, location, notes, url }: CalendarEvent) {
  return onPressAddToCalendar({ eventProps: { title, startDate, endDate, allDay, location, notes, url } });
}
