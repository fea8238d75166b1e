import { parseHtmlEntities } from "@quarvel/core/utils/pure";
import { type CostLine, LineType } from "@quarvel/features/internet/details";

/** The texts between the tags. */
export const highlightsOf = (planHighlights = "") =>
  planHighlights
    .replaceAll("amp;", "")
    .split(/<.*?>/)
    .map(parseHtmlEntities)
    .filter((piece) => piece.trim());

export const hasPrice = (line: CostLine): line is CostLine & { linePrice: number } =>
  Number.isFinite(line.linePrice);

export const totalOf = (lines: CostLine[]) =>
  lines.filter(hasPrice).reduce((cents, { linePrice }) => cents + Math.round(linePrice * 100), 0) / 100;

export const lineGroupsOf = (lines: CostLine[]) =>
  Object.values(LineType)
    .map((type) => ({ type, lineItems: lines.filter(({ lineType }) => lineType === type) }))
    .filter(({ lineItems }) => lineItems.length > 0);
