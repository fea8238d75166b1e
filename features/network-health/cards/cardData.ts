/*
 * Describes the server's data for the two cards; optional fields make each card check what it
 * needs before drawing.
 */
import type { CardAction } from "@quarvel/features/home-network/cards";

export interface RecommendationsData {
  heading?: string;
  title?: string;
  text?: string;
  instructions?: string[] | null;
  legalText?: string;
  cta?: { label: string; action: CardAction };
}

export interface QuarvelGuaranteeData {
  heading?: string;
  superscript?: string;
  subHeading?: string;
  content?: string;
}
