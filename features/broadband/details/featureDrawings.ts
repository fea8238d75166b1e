/*
 * Builds the SVG pictures for features of the extenders and of the security add-on, and finds them
 * by feature type. Small helpers return path data as strings, which are joined into one path and
 * wrapped by `drawing`. The even-odd rule holds for that whole path, so a shape inside another
 * cuts a hole, and a shape inside the hole is filled again.
 */
import { VexlonFeatureType } from "@quarvel/core/enums";
import { ExtenderCoverageFeatureType } from "@quarvel/features/broadband/names";

// Filled shapes without a colour of their own: whoever draws them gives it.

const drawing = (path: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 96 96"><path fill-rule="evenodd" d="${path}"/></svg>`;

/**
 * Two half arcs, because an arc that ends where it starts draws nothing. `circle(48, 72, 6)`
 * starts at the left edge, 42 72, goes 12 to the right and then 12 back.
 */
const circle = (x: number, y: number, radius: number) =>
  `M${x - radius} ${y}a${radius} ${radius} 0 1 0 ${2 * radius} 0a${radius} ${radius} 0 1 0 ${-2 * radius} 0Z`;

/** A quarter of a ring that opens upwards. */
function wave(x: number, y: number, radius: number, width: number): string {
  // The ends lie at 45 degrees from the centre `x`, `y`, so both offsets are the radius times √½.
  // For `wave(48, 74, 58, 5)` they are 41.01 outside and 37.48 inside: the outer arc runs from
  // about 6.99 32.99 to 89.01 32.99, and the inner one, of radius 53, leads back.
  const [outer, inner] = [radius * Math.SQRT1_2, (radius - width) * Math.SQRT1_2].map((side) =>
    Number(side.toFixed(2)),
  ) as [number, number];
  return `M${x - outer} ${y - outer}A${radius} ${radius} 0 0 1 ${x + outer} ${y - outer}L${x + inner} ${y - inner}A${radius - width} ${radius - width} 0 0 0 ${x - inner} ${y - inner}Z`;
}

const HOUSE = "M48 10 88 44l-3 4-5-4v42H16V44l-5 4-3-4ZM48 17 21 40v41h54V40Z";
const BOLT = "M53 24 32 52h13l-3 20 22-29H51Z";
const SHIELD =
  "M48 10 80 22v24c0 20-13 33-32 40C29 79 16 66 16 46V22ZM48 16 21 26v20c0 17 11 28 27 34 16-6 27-17 27-34V26Z";
const CHECK = "m34 47 4-4 8 8 17-18 4 4-21 22Z";
const PHONE =
  "M32 10h32q6 0 6 6v64q0 6-6 6H32q-6 0-6-6V16q0-6 6-6Zm0 5q-1 0-1 1v64q0 1 1 1h32q1 0 1-1V16q0-1-1-1Z";
const BRICKS =
  "M12 22h72v52H12Zm5 5v10h28V27Zm33 0v10h29V27ZM17 42v12h13V42Zm18 0v12h26V42Zm31 0v12h13V42ZM17 59v10h28V59Zm33 0v10h29V59Z";

export const ExtendersDetailsDefaultSeamlessConnectionSvgXml = drawing(
  wave(48, 74, 58, 5) + wave(48, 74, 40, 5) + wave(48, 74, 22, 5) + circle(48, 72, 6),
);
export const ExtendersDetailsDefaultNoDeadZonesSvgXml = drawing(
  HOUSE + wave(48, 72, 27, 4) + wave(48, 72, 15, 4) + circle(48, 70, 4),
);
/**
 * The circles of radius 38 and 33 leave a ring 5 wide, and the bolt is filled within its hole.
 */
export const ExtendersDetailsDefaultQuickSetupSvgXml = drawing(
  circle(48, 48, 38) + circle(48, 48, 33) + BOLT,
);

/**
 * Both kinds of feature share this table, so their type values must not coincide, or the later
 * entry would replace the earlier. A type without an entry gives `undefined`.
 */
const DRAWINGS: Record<string, string> = {
  [ExtenderCoverageFeatureType.SEAMLESS_CONNECTION]: ExtendersDetailsDefaultSeamlessConnectionSvgXml,
  [ExtenderCoverageFeatureType.NO_DEAD_ZONES]: ExtendersDetailsDefaultNoDeadZonesSvgXml,
  [ExtenderCoverageFeatureType.QUICK_SETUP]: ExtendersDetailsDefaultQuickSetupSvgXml,
  [VexlonFeatureType.NETWORK_FIREWALL]: drawing(BRICKS),
  [VexlonFeatureType.DEVICE_SECURITY]: drawing(PHONE + CHECK),
  [VexlonFeatureType.SECURITY_SHILD]: drawing(SHIELD + CHECK),
};

/** Stands in for a feature's picture that does not load. */
export const resolveOfferMediaItemFallbackSvgXml = (itemType: string | undefined): string | undefined =>
  itemType === undefined ? undefined : DRAWINGS[itemType];
