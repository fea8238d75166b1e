/*
 * Names a bill's PDF by the given time, joined by single underscores.
 */
import type { TempoDate } from "@quarvel/core/utils/pure";

export const billFileName = (now: TempoDate) =>
  `QUARVEL_Bill_${now.format("LLL").replace(/[,:\-\s_]+/g, "_")}.pdf`;
