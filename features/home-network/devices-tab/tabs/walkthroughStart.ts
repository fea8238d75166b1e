/*
 * Starts the devices walkthrough once Durations.XS has passed since the last list render; the
 * shared timer lets a new render or an unmount cancel the pending start.
 */
import { PageName, walkthroughManager } from "@quarvel/frame/prompts/walkthrough";
import { Durations } from "@quarvel/ui/theme";

let timer: ReturnType<typeof setTimeout> | undefined;

export function onTabListRender() {
  clearTimeout(timer);
  timer = setTimeout(() => walkthroughManager.startJourney(PageName.DEVICES_PAGE), Durations.XS);
}

export function onTabDidUnMount() {
  clearTimeout(timer);
}
