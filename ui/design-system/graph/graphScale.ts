import type { ComponentType } from "react";

export type GraphLabelProps = { text?: string; isSelected?: boolean };

export type GraphPoint = {
  value?: number;
  /** Stands under the point; each line break begins a new line. */
  label?: string;
  /** Draws the label instead of the graph. */
  customLabelView?: ComponentType<GraphLabelProps>;
  /** Shown in a bubble when the point is pressed. */
  infoText?: string;
  /** What a screen reader says of a point without a bubble, in place of its label and number. */
  spokenText?: string;
};

type PointSet = { data: readonly GraphPoint[] };

/** All points that share a place on the horizontal axis. */
export type GraphColumn = {
  left: number;
  width: number;
  /** Where its highest point lies. */
  x: number;
  y: number;
  label: string;
  LabelView?: ComponentType<GraphLabelProps>;
  infoText: string;
  /** What a screen reader says. */
  name: string;
};

const HEADROOM = 1.08;
const ROUND_STEPS = [1, 2, 2.5, 5, 10];

/** A value that can be drawn: credits and gaps have no height. */
export const drawnValue = ({ value }: GraphPoint = {}) => (value && value > 0 ? value : 0);

/**
 * The value at the top of the graph. Where numbers stand at the lines, each section is a round one.
 */
export function topValue(datasets: readonly PointSet[], roundSections = 0): number {
  const values = datasets.flatMap(({ data }) => data.map(drawnValue));
  const highest = Math.max(0, ...values) || roundSections || 1;
  if (!roundSections) return highest * HEADROOM;
  const section = highest / roundSections;
  const power = 10 ** Math.floor(Math.log10(section));
  const step = ROUND_STEPS.find((candidate) => candidate * power >= section) ?? 10;
  return step * power * roundSections;
}

export function graphColumns(
  datasets: readonly PointSet[],
  { width, height, top }: { width: number; height: number; top: number },
): GraphColumn[] {
  const count = Math.max(0, ...datasets.map(({ data }) => data.length));
  const columnWidth = width / count;
  return Array.from({ length: count }, (_, index) => {
    const points = datasets.map(({ data }) => data[index]).filter((point) => point !== undefined);
    const labelled = points.find(({ label }) => label);
    const infoTexts = points.map(({ infoText }) => infoText).filter(Boolean);
    const facts = infoTexts.length ? infoTexts : points.map(({ value }) => value ?? 0);
    return {
      left: index * columnWidth,
      width: columnWidth,
      x: (index + 0.5) * columnWidth,
      y: (Math.max(...points.map(drawnValue)) / top) * height,
      label: labelled?.label ?? "",
      LabelView: points.find(({ customLabelView }) => customLabelView)?.customLabelView,
      infoText: infoTexts.join("\n"),
      name:
        points.find(({ spokenText }) => spokenText)?.spokenText ??
        [labelled?.label?.replaceAll("\n", " "), ...facts].filter((part) => part !== undefined).join(", "),
    };
  });
}
