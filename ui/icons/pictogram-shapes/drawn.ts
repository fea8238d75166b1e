/*
 * Holds path data for pictograms on the 256 by 256 grid, split into a `tone` area, the main `line`
 * drawing and, in some, an `accent` that can take a colour of its own. Some entries are written
 * out whole; others spread a shape of the generated set and lay a new `accent` over it, so they
 * follow that set when it changes. `tv` borrows tone and line from the set's monitor. `satisfies`
 * checks the entries against the layer type yet keeps their exact keys, from which `shapes.ts`
 * derives its types. An entry here replaces a generated one of the same name as a whole.
 */
import { later as set } from "./later.generated";
import type { PictogramLayers } from "./PictogramShapes";

/**
 * Builds a closed circle around the centre (x, y) from two half turns, because SVG draws nothing
 * for a single arc that ends where it starts. `circle(160, 92, 6)`, the first of the game pad's
 * four, gives `M154 92A6 6 0 1 1 166 92A6 6 0 1 1 154 92Z`: from the leftmost point to the
 * rightmost and back. The text begins with an absolute `M` and ends with `Z`, so circles can be
 * strung together, or put before a path that begins with its own `M`, with no line between them.
 */
const circle = (x: number, y: number, r: number) =>
  `M${x - r} ${y}A${r} ${r} 0 1 1 ${x + r} ${y}A${r} ${r} 0 1 1 ${x - r} ${y}Z`;

/** What the openly licensed set lacks, or lacks a detail of, drawn to its measures. */
export const drawn = {
  compass: {
    tone: circle(128, 128, 100),
    line: { line: `${circle(128, 128, 100)}M88 124L172 84L132 168L120 136Z` },
  },
  connectedHome: {
    tone: "M40 112L128 32L216 112V216H40Z",
    line: { line: "M40 112L128 32L216 112V216H40ZM180 79V48H200V97" },
    accent: { line: "M84 142A62 62 0 0 1 172 142M104 164A34 34 0 0 1 152 164", fill: circle(128, 186, 8) },
  },
  devices: {
    tone: "M36 40H200V88H112V152H36ZM124 100H228V192H124Z",
    line: {
      line: "M100 152H40A8 8 0 0 1 32 144V48A8 8 0 0 1 40 40H192A8 8 0 0 1 200 48V80M72 152V184M52 184H88M124 192V108A8 8 0 0 1 132 100H220A8 8 0 0 1 228 108V192M108 192H244V196A12 12 0 0 1 232 208H120A12 12 0 0 1 108 196Z",
    },
    accent: { line: "M56 128H80M164 200H188" },
  },
  gamePad: {
    ...set.gamePad,
    accent: {
      fill: [
        [160, 92],
        [176, 108],
        [160, 124],
        [144, 108],
      ]
        .map(([x, y]) => circle(x!, y!, 6))
        .join(""),
    },
  },
  /** A globe whose rim is open at the right, with routes between three places. */
  globalNetwork: {
    tone: circle(120, 128, 92),
    line: { line: "M196 76A92 92 0 1 0 196 180" },
    accent: {
      line: "M88 84C120 60 160 76 204 128M84 100C72 128 76 152 100 168M116 176C152 184 184 168 204 144",
      fill: `${circle(80, 90, 12)}${circle(108, 174, 12)}${circle(212, 136, 12)}`,
    },
  },
  /** A jigsaw: three pieces joined, the fourth lifted away. */
  integrated: {
    tone: "M28 72H108V100A12 12 0 0 0 108 124V152H136A12 12 0 0 1 160 152H188V232H28Z",
    line: {
      line: "M28 72H108V100A12 12 0 0 0 108 124V152H136A12 12 0 0 1 160 152H188V232H28ZM28 152H56A12 12 0 0 0 80 152H108M108 152V180A12 12 0 0 1 108 204V232",
    },
    accent: { line: "M148 28H228V108H200A12 12 0 0 0 176 108H148V80A12 12 0 0 1 148 56Z" },
  },
  person: {
    tone: circle(128, 96, 64),
    line: { line: `${circle(128, 96, 64)}M24 216A120 120 0 0 1 232 216` },
    accent: { line: "M100 108A32 32 0 0 0 156 108" },
  },
  /** A phone that shows its reception, in front of two tilted cards. */
  phonePlans: {
    tone: "M80 40H176V224H80Z",
    line: {
      line: "M92 40H164A12 12 0 0 1 176 52V212A12 12 0 0 1 164 224H92A12 12 0 0 1 80 212V52A12 12 0 0 1 92 40ZM104 184V168M120 184V148M136 184V128M152 184V108M60 68L34 75A12 12 0 0 0 26 90L60 204M196 68L222 75A12 12 0 0 1 230 90L196 204",
    },
  },
  printer: { ...set.printer, accent: { line: "M100 172H156M100 190H140" } },
  router: {
    tone: "M40 144H216A12 12 0 0 1 228 156V204A12 12 0 0 1 216 216H40A12 12 0 0 1 28 204V156A12 12 0 0 1 40 144Z",
    line: {
      line: "M40 144H216A12 12 0 0 1 228 156V204A12 12 0 0 1 216 216H40A12 12 0 0 1 28 204V156A12 12 0 0 1 40 144ZM128 144V88",
      fill: `${circle(64, 180, 8)}${circle(92, 180, 8)}${circle(120, 180, 8)}`,
    },
    accent: {
      line: "M100 104A40 40 0 0 1 100 56M156 104A40 40 0 0 0 156 56M76 124A72 72 0 0 1 76 36M180 124A72 72 0 0 0 180 36",
    },
  },
  smartwatch: {
    tone: "M72 72H184V184H72Z",
    line: {
      line: "M84 72H172A12 12 0 0 1 184 84V172A12 12 0 0 1 172 184H84A12 12 0 0 1 72 172V84A12 12 0 0 1 84 72ZM92 72L100 28H156L164 72M92 184L100 228H156L164 184",
    },
    accent: { line: "M128 100V128H152" },
  },
  tablet: { ...set.tablet, accent: { line: "M116 200H140" } },
  tv: {
    tone: set.monitor.tone,
    line: set.monitor.line,
    accent: { line: "M168 152H192" },
  },
  videoCamera: { ...set.videoCamera, accent: { line: "M48 96H76" } },
} satisfies Record<string, PictogramLayers>;
