/*
 * Draws an icon and a banner in SVG for each of two membership programmes and keeps them as text
 * in a map, keyed by file name. Both pictures take their path from one table, so a changed mark
 * shows in both. The URL builder repeats the naming pattern of the map's keys, so the two must
 * change together.
 */
import type { Membership } from "./memberships";

export const BENEFITS_PICTURES_PATH = "/content/benefits";

type Programme = Membership["programme"];

/** On a grid of 32. */
const MARKS: Record<Programme, string> = {
  kindrel:
    "M9 3h14a2 2 0 0 1 2 2v24l-9-5.5L7 29V5a2 2 0 0 1 2-2Zm7 5-1.6 3.3-3.6.5 2.6 2.5-.6 3.6 3.2-1.7 3.2 1.7-.6-3.6 2.6-2.5-3.6-.5Z",
  appreciation:
    "M6 4h20a2 2 0 0 1 2 2v8c0 10-8 14-12 16C12 28 4 24 4 14V6a2 2 0 0 1 2-2Zm15.3 6.9L14.5 17.7l-3.3-3.3-1.5 1.5 4.8 4.8 8.3-8.3Z",
};

/**
 * The even-odd rule turns the inner shape of a mark into a hole, so what lies behind shows
 * through.
 */
const icon = (programme: Programme) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="32" height="32" viewBox="0 0 32 32"><path fill-rule="evenodd" d="${MARKS[programme]}"/></svg>`;

/** The programme's mark rises over still water, clear of a header that lies over the top. */
const banner = (programme: Programme) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="600" height="400" viewBox="0 0 600 400" preserveAspectRatio="xMidYMid slice">
<rect width="600" height="400" fill="#0B4A6E"/>
${[240, 175, 115].map((radius) => `<circle cx="300" cy="255" r="${radius}" fill="#009FDB" opacity=".3"/>`).join("")}
<path transform="translate(236 180) scale(4)" fill="#fff" fill-rule="evenodd" d="${MARKS[programme]}"/>
<path d="M0 300q150 60 300 35t300-15v80H0Z" fill="#49EEDC" opacity=".35"/>
<path d="M0 360q170-40 330-5t270-5v50H0Z" fill="#7FCDEC" opacity=".55"/>
</svg>`;

/**
 * The const assertion keeps the names as literals that fit Programme.
 */
export const benefitsPictures = new Map(
  (["kindrel", "appreciation"] as const).flatMap((programme) => [
    [`${programme}-icon.svg`, icon(programme)],
    [`${programme}-banner.svg`, banner(programme)],
  ]),
);

export const benefitsPictureUrl = (
  { site }: { site: string },
  programme: Programme,
  kind: "icon" | "banner",
) => `${site}${BENEFITS_PICTURES_PATH}/${programme}-${kind}.svg`;
