#!/usr/bin/env node
// Writes the path strings of our icons: `node tools/icons.mjs` reads tools/icons.json and, for each room
// named there, writes its *.generated.ts. All pictures stand on one grid of 256 by 256. Where a room lists
// what is `atHand` when the app starts, the rest gets a file of its own, later.generated.ts.
import { readFileSync, writeFileSync } from "node:fs";
import { dirname, join } from "node:path";
import { fileURLToPath } from "node:url";

const root = join(dirname(fileURLToPath(import.meta.url)), "..");
const assets = join(root, "node_modules/@phosphor-icons/core/assets");
const table = JSON.parse(readFileSync(join(root, "tools/icons.json"), "utf8"));

/** How many numbers follow each command. */
const ARGUMENTS = { M: 2, L: 2, T: 2, H: 1, V: 1, S: 4, Q: 4, C: 6, A: 7, Z: 0 };
const NUMBER = /[-+]?(?:\d+\.?\d*|\.\d+)(?:e[-+]?\d+)?/y;

/** The paths of a glyph as drawn; the weight is part of its name ("heart", "heart-fill"). */
function pathsOf(glyph) {
  const weight = /-(thin|light|bold|fill|duotone)$/.exec(glyph)?.[1] ?? "regular";
  const svg = readFileSync(join(assets, weight, `${glyph}.svg`), "utf8");
  return [...svg.matchAll(/ d="([^"]+)"/g)].map(([, path]) => path);
}

/** Cuts a path into steps; in arcs the two flags may stand without a space. */
function stepsOf(path) {
  const steps = [];
  let at = 0;
  let command = "";
  const skip = () => {
    while (/[\s,]/.test(path[at] ?? "")) at++;
  };
  const number = (isFlag) => {
    skip();
    if (isFlag) return Number(path[at++]);
    NUMBER.lastIndex = at;
    const [text] = NUMBER.exec(path);
    at += text.length;
    return Number(text);
  };
  for (skip(); at < path.length; skip()) {
    if (/[a-z]/i.test(path[at])) command = path[at++];
    else if (command === "M") command = "L";
    else if (command === "m") command = "l";
    const kind = command.toUpperCase();
    const values = Array.from({ length: ARGUMENTS[kind] }, (_, i) =>
      number(kind === "A" && (i === 3 || i === 4)),
    );
    steps.push({ command, values });
  }
  return steps;
}

const round = (value) => Math.round(value * 100) / 100;
const write = ({ command, values }) => command + values.map(round).join(" ");

/** The separate outlines of a path, each beginning at a point of its own, mirrored, enlarged and moved. */
function outlinesOf(path, { mirrored = false, scale = 1, x: left = 0, y: top = 0 } = {}) {
  const across = mirrored ? -scale : scale;
  if (mirrored) left += 256 * scale;
  const outlines = [];
  let [x, y, startX, startY] = [0, 0, 0, 0];
  for (const { command, values } of stepsOf(path)) {
    const kind = command.toUpperCase();
    const isRelative = command !== kind;
    const [baseX, baseY] = isRelative ? [x, y] : [0, 0];
    if (kind === "Z") [x, y] = [startX, startY];
    else if (kind === "H") x = baseX + values[0];
    else if (kind === "V") y = baseY + values[0];
    else [x, y] = [baseX + values.at(-2), baseY + values.at(-1)];

    if (kind === "M") {
      [startX, startY] = [x, y];
      outlines.push(write({ command: "M", values: [x * across + left, y * scale + top] }));
      continue;
    }
    const placed = values.map((value, i) => {
      if (kind === "A" && i < 2) return value * scale;
      if (kind === "A" && i === 2) return mirrored ? -value : value;
      if (kind === "A" && i === 3) return value;
      if (kind === "A" && i === 4) return mirrored ? 1 - value : value;
      const isVertical = kind === "V" || (kind !== "H" && (kind === "A" ? i === 6 : i % 2 === 1));
      const origin = isVertical ? top : left;
      return value * (isVertical ? scale : across) + (isRelative ? 0 : origin);
    });
    outlines[outlines.length - 1] += write({ command, values: placed });
  }
  return outlines;
}

/** A line through the given points, 16 wide with round ends, as an outline. */
function lineThrough(points) {
  return points
    .slice(1)
    .flatMap(([x2, y2], i) => {
      const [x1, y1] = points[i];
      const length = Math.hypot(x2 - x1, y2 - y1);
      const [aside, up] = [((y2 - y1) / length) * 8, ((x1 - x2) / length) * 8];
      return [
        { command: "M", values: [x1 + aside, y1 + up] },
        { command: "L", values: [x2 + aside, y2 + up] },
        { command: "A", values: [8, 8, 0, 0, 1, x2 - aside, y2 - up] },
        { command: "L", values: [x1 - aside, y1 - up] },
        { command: "A", values: [8, 8, 0, 0, 1, x1 + aside, y1 + up] },
        { command: "Z", values: [] },
      ];
    })
    .map(write)
    .join("");
}

/**
 * One piece of a picture: a glyph by name, perhaps placed or only some of its outlines, or a path or line of
 * our own, or what is composed for the common `outlines`.
 */
function pieceOf(piece) {
  const {
    path,
    line,
    outline,
    glyph,
    only,
    without = [],
    ...place
  } = typeof piece === "string" ? { glyph: piece } : piece;
  if (path) return path;
  if (outline) return pathOf(table.outlines.composed[outline]);
  if (line) return lineThrough(line);
  return outlinesOf(pathsOf(glyph).at(-1), place)
    .filter((_, i) => (only ? only.includes(i) : !without.includes(i)))
    .join("");
}

const pathOf = (entry) => [entry].flat().map(pieceOf).join("");

/**
 * A pictogram is a thin outline (`line`) over a soft area (`tone`); `accent` lists the outlines of the
 * one detail that tells what it is.
 */
function pictogramOf({ glyph, accent = [], without = [], more = [], tone }) {
  const detail = accent.length ? { accent: pieceOf({ glyph: `${glyph}-thin`, only: accent }) } : {};
  return {
    line: pathOf([{ glyph: `${glyph}-thin`, without: [...accent, ...without] }, ...more]),
    tone: tone ?? outlinesOf(pathsOf(`${glyph}-duotone`)[0]).join(""),
    ...detail,
  };
}

const camelCase = (name) => name.replace(/-(\w)/g, (_, letter) => letter.toUpperCase());

function writePaths(room, file, name, entries) {
  const lines = entries.map(([key, value]) => `  ${key}: ${JSON.stringify(value)},\n`).join("");
  writeFileSync(
    join(root, "ui/icons", room, `${file}.generated.ts`),
    `// Written by tools/icons.mjs. Drawings: Phosphor Icons, MIT licence, see LICENSE.txt in ui/icons.\nexport const ${name} = {\n${lines}} as const;\n`,
  );
}

for (const [room, { glyphs = [], composed = {}, pictograms = {}, atHand }] of Object.entries(table)) {
  const name = camelCase(room);
  const entries = [
    ...glyphs.map((glyph) => [camelCase(glyph), pathOf(glyph)]),
    ...Object.entries(composed).map(([key, pieces]) => [key, pathOf(pieces)]),
    ...Object.entries(pictograms).map(([key, pictogram]) => [key, pictogramOf(pictogram)]),
  ].sort(([a], [b]) => (a < b ? -1 : 1));
  const isAtHand = ([key]) => !atHand || atHand.includes(key);
  writePaths(room, name, name, entries.filter(isAtHand));
  if (atHand)
    writePaths(
      room,
      "later",
      "later",
      entries.filter((entry) => !isAtHand(entry)),
    );
}
