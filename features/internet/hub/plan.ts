/*
 * Turns raw plan data into what the page shows: highlight texts, a total and groups of lines.
 */
import { parseHtmlEntities, toCents } from "@quarvel/core/utils/pure";
import { type CostLine, LineType } from "@quarvel/features/internet/details";

/** The texts between the tags. */
export const highlightsOf = (planHighlights = "") =>
  planHighlights
    .replaceAll("amp;", "")
    .split(/<.*?>/)
    .map(parseHtmlEntities)
    .filter((piece) => piece.trim());

/**
 * Sums whole cents and divides once, so 0.1 + 0.2 gives 0.3. Unreadable prices count as zero.
 */
export const totalOf = (lines: CostLine[]) =>
  lines.reduce((cents, { linePrice }) => cents + (toCents(linePrice) ?? 0), 0) / 100;

/**
 * Groups follow the order of LineType, and empty ones drop out.
 */
export const lineGroupsOf = (lines: CostLine[]) =>
  Object.values(LineType)
    .map((type) => ({ type, lineItems: lines.filter(({ lineType }) => lineType === type) }))
    .filter(({ lineItems }) => lineItems.length > 0);
