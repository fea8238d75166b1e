/*
 * Serves one SVG mark to guests in two variants. The file name chooses the colour of the ring,
 * while the second stroke looks the same in both.
 */
import { defineGuestRoutes, fail, text } from "../frame/routes";

const RING_COLORS: Record<string, string> = { "logo-light.svg": "#0B4A6E", "logo-dark.svg": "#FFFFFF" };

/** The maker's mark, as the update pages show it in each scheme. */
export default defineGuestRoutes({
  "GET /content/app-update/:file": ({ params }) => {
    // A name without a colour ends in 404 before any picture is written.
    const ring = RING_COLORS[params.file ?? ""];
    if (!ring) return fail(404);
    return text(
      `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 96 96" fill="none" stroke-width="11" stroke-linecap="round"><path d="M66.500 74.500A34 34 0 1 1 82 46" stroke="${ring}"/><path d="M46 50c12 0 14 4 18 12s8 16 22 16" stroke="#009FDB"/></svg>`,
      "image/svg+xml",
    );
  },
});
