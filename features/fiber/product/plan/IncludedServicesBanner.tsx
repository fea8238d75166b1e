/*
 * Unfolds a banner when the chosen plan brings included services and folds it away when it does
 * not. The component stays mounted while plans change, and two refs carry over from one to the
 * next: whether the impression went out, and the last services seen.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import { PromoBannerClickable } from "@quarvel/features/buying/pieces";
import { AnimatedCollapsibleView } from "@quarvel/ui/library/collapsible";
import { customEasing, Durations, Spacing } from "@quarvel/ui/theme";
import { useEffect, useRef } from "react";
import { StyleSheet, View } from "react-native";
import type { FiberPlan, PlanSelectionAnalytics } from "../records";

interface IncludedServicesBannerProps {
  services: FiberPlan["includedServices"];
  analytics: PlanSelectionAnalytics["includedServices"];
}

/** Opens all that comes with the plan, for plans that bring something. */
export function IncludedServicesBanner({ services, analytics = {} }: IncludedServicesBannerProps) {
  const isEligible = services?.isEligible ?? false;
  const { impressionView, impressionLinkClick } = analytics;
  const isReported = useRef(false);
  useEffect(() => {
    // The mark is set only when an impression is sent, so analytics that come late still count.
    // Going from an eligible plan to one without services and back unfolds the banner again but
    // reports nothing more.
    if (isReported.current || !isEligible || !impressionView) return;
    isReported.current = true;
    AnalyticsManager.sendRNImpression(impressionView);
  }, [isEligible, impressionView]);
  // Its words stay while it folds.
  const last = useRef(services);
  // Set while rendering, ahead of the reads below, so a new plan's label shows at once. An effect
  // would run too late for this render, and changing a ref does not cause another.
  if (services) last.current = services;
  return (
    <AnimatedCollapsibleView
      show={isEligible}
      animationDuration={Durations.L}
      easing={customEasing.supportiveInOutApp}
      resetAnimationValue
    >
      <View style={styles.banner}>
        <PromoBannerClickable
          promoOfferId="FiberPdpPlanSelectionIncludedServicesPromo"
          eyebrow={last.current?.label}
          shouldDisplayIcon={false}
          isStandalone
          handoffURL={last.current?.nativeUrlPath}
          useNativeURI
          analytics={{ impressionClick: impressionLinkClick }}
        />
      </View>
    </AnimatedCollapsibleView>
  );
}

const styles = StyleSheet.create({ banner: { marginTop: Spacing.L, marginBottom: Spacing.M } });
