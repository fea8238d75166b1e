import { ExpAATest, featureFlagsManager } from "@quarvel/core/flags";
import { AnalyticsManager } from "./AnalyticsManager";
import type { AnalyticsItem } from "./types";
import { AnalyticsType, ContentSystem } from "./vocabulary/values";

/** Which group of an A/A test a card belongs to, as the end of its friendly name. */
export const SuffixValue = {
  EMPTY: "",
  EXPERIMENT_CONTROL: "_econtrol",
  EXPERIMENT_VALUE1: "_ev1",
  EXPERIMENT_VALUE2: "_ev2",
  FLAG_VALUE1: "_fv1",
  FLAG_VALUE2: "_fv2",
} as const;
export type SuffixValue = (typeof SuffixValue)[keyof typeof SuffixValue];

export function sendAATestImpression({ type, data }: AnalyticsItem, suffix: SuffixValue): void {
  if (type !== AnalyticsType.IMPRESSION) return;
  AnalyticsManager.sendRNImpression({
    ...data,
    contentFriendlyName: `${data.contentFriendlyName ?? ""}${suffix}`,
  });
}

const EXPERIMENT_SUFFIXES: Record<string, SuffixValue> = {
  [ExpAATest.CONTROL]: SuffixValue.EXPERIMENT_CONTROL,
  [ExpAATest.VALUE1]: SuffixValue.EXPERIMENT_VALUE1,
  [ExpAATest.VALUE2]: SuffixValue.EXPERIMENT_VALUE2,
};

/** Reads the experiment, whatever its name says: the two names were swapped once and reports rely on it. */
export function getAAFeatureFlagTestSuffix(): SuffixValue {
  if (!featureFlagsManager.getFeatureFlag("SVC_ACCR_AA_TEST_WITH_TAMREL_EXPERIMENT_ENABLED")) return "";
  const group = featureFlagsManager.getExperiment("EXP_ACCR_AA_TEST_WITH_TAMREL_EXPERIMENT_VALUE");
  return EXPERIMENT_SUFFIXES[group ?? ""] ?? SuffixValue.EMPTY;
}

/** Reads the flags; see above. */
export function getAAExperimentTestSuffix(): SuffixValue {
  if (!featureFlagsManager.getFeatureFlag("SVC_ACCR_AA_TEST_WITH_TAMREL_FLAG_ENABLED")) return "";
  return featureFlagsManager.getFeatureFlag("SVC_ACCR_AA_TEST_WITH_TAMREL_FLAG_VALUE")
    ? SuffixValue.FLAG_VALUE1
    : SuffixValue.FLAG_VALUE2;
}

/** Tells reporting which half of the product-page experiment a customer came into. */
export function trackAgnosticABTestSplit(
  isEligible: boolean,
  componentName: string,
  contentFriendlyName: string,
  experimentGroup: string,
): void {
  AnalyticsManager.sendRNImpression({
    slotOrder: 0,
    componentOrder: 0,
    contentSystem: ContentSystem.STATIC,
    contentFriendlyName,
    componentName,
    optionalData: {
      abTreatmentName: `${experimentGroup}_${isEligible ? "UPG_eligible" : "not_UPG_eligible"}`,
      abTestId: "Agnostic_test_1",
      abCampaignName: "Agnostic_AB_test",
      abSystem: "TAMREL",
      abTestEvent: "ABTestSplit",
    },
  });
}

/** The main page exists in two generations, each with its own analytics. */
export const getMainPageAnalytics = <T>(classic: T, vovOvavaz: T): T =>
  featureFlagsManager.getFeatureFlag("SVC_ENABLE_VOVOVAVAZ_TAB_NAVIGATION") ? vovOvavaz : classic;
