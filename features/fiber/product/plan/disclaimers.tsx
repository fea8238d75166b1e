/*
 * Draws the small legal lines under the plans. Both exported components end in LegalLine: one
 * builds its sentence from a prefix and a link text, the other takes a finished text and reports
 * that it was seen.
 */
import { AnalyticsManager, type Impression } from "@quarvel/core/analytics";
import { Text } from "@quarvel/ui/design-system/text";
import { useColors } from "@quarvel/ui/design-system/tokens";
import { useEffect } from "react";
import type { PlanSelectionLabels } from "../records";

interface LegalLineProps {
  text: string;
  accessibilityLabel?: string;
}

function LegalLine({ text, accessibilityLabel = text }: LegalLineProps) {
  const color = useColors("textLegal");
  return (
    <Text
      accessible
      styleName="legalRegular"
      text={text}
      accessibilityLabel={accessibilityLabel}
      customStyle={{ textAlign: "center", color }}
    />
  );
}

/**
 * The full stop belongs to the link: "See" and "terms" give "See terms.", "See" alone stays "See",
 * and nothing at all gives an empty string, for which the caller draws no line.
 */
const sentenceOf = (prefix?: string, link?: string) => [prefix, link && `${link}.`].filter(Boolean).join(" ");

/** What holds for every plan of the page. */
export function PlanSelectionDisclaimer({ disclaimer = {} }: Pick<PlanSelectionLabels, "disclaimer">) {
  const { prefixLabel, prefixAccessibilityLabel, linkText, linkAccessibilityLabel } = disclaimer;
  const text = sentenceOf(prefixLabel, linkText);
  if (!text) return null;
  // Each half falls back by itself, so a spoken form for the link alone is joined to the prefix as
  // shown.
  const spoken = sentenceOf(prefixAccessibilityLabel || prefixLabel, linkAccessibilityLabel || linkText);
  return <LegalLine text={text} accessibilityLabel={spoken} />;
}

interface LocalPricingProps {
  planId: string;
  disclaimer: string;
  impression?: Impression;
}

/** Where a plan costs less than elsewhere. */
export function FiberPdpPlanSelectionHyperLocalPricingDisclaimer(props: LocalPricingProps) {
  const { planId, disclaimer, impression } = props;
  // biome-ignore lint/correctness/useExhaustiveDependencies: seen anew with each plan
  useEffect(() => {
    // Two locally priced plans in a row keep this component mounted, and the changed planId is
    // what sends the second impression.
    if (impression) AnalyticsManager.sendRNImpression(impression);
  }, [planId]);
  return <LegalLine text={disclaimer} />;
}
