import type { LinkClick } from "@quarvel/core/analytics";

export const DATA_USAGE_TOKEN = "{NN} GB";
export const CALL_TEXT_TOKEN = "{NN}";
export const DATE_TOKEN = "{date}";

/** A home's download and upload, the lines' data in two weeks, their calls and texts, or lines against home. */
export const GRAPH_TYPES = ["internet", "wireless", "callText", "converged"] as const;
export type GraphType = (typeof GRAPH_TYPES)[number];

export interface GraphLabels {
  /** With the week's total and its days in the place of the tokens. */
  summary?: string;
  firstLabel?: string;
  secondLabel?: string;
}

export interface WidgetLabels extends Partial<Record<GraphType, GraphLabels>> {
  noData?: string;
  notLoaded?: string;
  tryAgain?: string;
}

export interface WidgetCard {
  graphType: GraphType;
  title?: string;
  icon?: string;
  /** Without these it is about the chosen accounts. */
  internetBan?: string;
  wirelessBan?: string;
  linkClick?: LinkClick;
}

/** The server names the cards; their figures are those of the usage screens. */
export interface HomeUsageWidgetData {
  cards?: WidgetCard[];
  labels?: WidgetLabels;
}
