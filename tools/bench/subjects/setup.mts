/*
 * Measures how soon a setup shows its next step once the activation status has been answered.
 */
import { API_ROUTES } from "../../../core/config/routes";
import { type Measures, within } from "../figures.mts";
import { middleOfBox, timeAfterData } from "../stopwatch.mts";
import { button, openServices, rest } from "../visits.mts";

export const setup: Measures = {
  step: within(100, "A setup's next step, after its answer", async () => {
    const page = await openServices();
    await button(page, "Set up my extender").click();
    await button(page, "Get started").waitFor();
    await rest(page);
    // The button is located while the page rests, so the timed action is a bare click at a point.
    const { x, y } = await middleOfBox(button(page, "Get started"));
    const step = { path: API_ROUTES.ACTIVATION.activationStatus, texts: ["Plug it in"] };
    return timeAfterData(page, step, () => page.mouse.click(x, y));
  }),
};
