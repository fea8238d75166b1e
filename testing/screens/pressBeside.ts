import { userEvent } from "vitest/browser";

/** Above a sheet, on the page that it dims. */
export const pressBeside = () => userEvent.click(document.body, { position: { x: 5, y: 5 }, force: true });
