/*
 * Draws the plan's summary from top to bottom: name, features, membership, monthly price and
 * message. PlanSectionDetails hands each part its piece of the data and leaves out those that are
 * missing. Features come either from ready-made highlights or from keys looked up in the
 * dictionary, and both ways end in Feature. Several parts are grouped as one accessible element
 * with a composed label, so a screen reader reads them as a unit.
 */
import { HubText } from "@quarvel/features/wireless/hub-parts";
import { useFontScale } from "@quarvel/platform/appearance";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { HtmlRenderContent } from "@quarvel/ui/library/html";
import { FontSize, FontsFamily, LineHeight, Spacing, useColors } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";
import { text } from "../texts";
import { MembershipIcon } from "./MembershipIcon";
import { type MonthlyAmount, type PlanSummary, plainTitle } from "./plan";
import { usePlanFeatures } from "./state";
import {
  getPlanHighlightsTestID,
  monthlyCurrencyWrapperTestID,
  planNameTestID,
  planSectionFeaturesTestID,
} from "./testIds";

export function PlanSectionDetails(plan: PlanSummary) {
  return (
    <View testID={planNameTestID} style={styles.summary}>
      {!!plan.planName && <PlanName name={plan.planName} />}
      <PlanSectionFeatures {...plan} />
      {plan.kindrelDetails && <Kindrel {...plan.kindrelDetails} />}
      {plan.mounthlyPaymentDetails && <MonthlyPaymentDetails {...plan.mounthlyPaymentDetails} />}
      <HubText testID="planMessage" text={plan.planMessage} styleName="bodyLgMedium" />
    </View>
  );
}

/**
 * The name may contain markup, so it goes through the HTML renderer inside a paragraph whose style
 * is set here.
 */
function PlanName({ name }: { name: string }) {
  // Growth stops at twice the normal size, so a font scale of 3 is treated as 2. Font size and
  // line height use the same factor, which keeps their proportion.
  const scale = Math.min(useFontScale(), 2);
  const p = {
    color: useColors("HIGH_EMPHASIS"),
    fontFamily: FontsFamily.SANS_BOLD,
    fontSize: FontSize["2XL"] * scale,
    lineHeight: LineHeight.L * scale,
    marginTop: 0,
    marginBottom: 0,
  };
  return (
    // The renderer's code comes later: its line is kept for it.
    <View accessible accessibilityRole="header" style={{ minHeight: p.lineHeight }}>
      <HtmlRenderContent htmlText={`<p>${name}</p>`} customTagsStyles={{ p }} />
    </View>
  );
}

function PlanSectionFeatures({ planHighlights, featureKeys = [], planFeaturesDictionary }: PlanSummary) {
  // Fetched even if highlights make it unnecessary, since a hook must not be skipped by the return
  // below.
  const dictionary = usePlanFeatures(planFeaturesDictionary);
  // Highlights take precedence over the feature keys, and an empty list still counts as present.
  // They are numbered from 1 for the label, and the title serves as key, so titles should differ
  // within a plan.
  if (planHighlights) {
    return planHighlights.map(({ title }, index) => (
      <View key={title} testID={getPlanHighlightsTestID(title)}>
        <Feature feature={title} featureRudu={`${text("deviceHub.feature")} ${index + 1}`} />
      </View>
    ));
  }
  // Without a dictionary the keys cannot be turned into titles, so not even the empty container is
  // drawn. A single unknown key is milder: its title is undefined and Feature returns null for it.
  if (!dictionary) return null;
  return (
    <View testID={planSectionFeaturesTestID} style={styles.features}>
      {featureKeys.map(({ featureKey, featureRudu }) => (
        <Feature key={featureKey} feature={dictionary[featureKey]?.title} featureRudu={featureRudu} />
      ))}
    </View>
  );
}

function Feature({ feature, featureRudu }: { feature?: string; featureRudu?: string }) {
  const blue = useColors("BLUE");
  if (!feature) return null;
  // The same cleaned words are used for the visible text and the label. With featureRudu "Feature
  // 2" and the words "Hotspot data" the label becomes "Feature 2: Hotspot data"; without
  // featureRudu it is the words alone.
  const words = plainTitle(feature);
  return (
    <View
      accessible
      role="group"
      aria-label={featureRudu ? `${featureRudu}: ${words}` : words}
      style={styles.row}
    >
      <View testID="bulletSvg">
        <MyQuarvelIcons.CheckCircleFilled size={23} color={blue} />
      </View>
      <HubText text={words} customStyle={styles.words} />
    </View>
  );
}

/**
 * The visible text is only planDetailsLabel; the group's label puts the programme's name in front
 * of it. The icon needs a subscriptionType, while the text is drawn without one too.
 */
function Kindrel({
  subscriptionType,
  planDetailsLabel = "",
  iconRuduTextTapToGo,
}: NonNullable<PlanSummary["kindrelDetails"]>) {
  return (
    <View accessible role="group" aria-label={`Kindrel ${planDetailsLabel} `} style={styles.row}>
      {subscriptionType && (
        <View role="img" aria-label={iconRuduTextTapToGo}>
          <MembershipIcon type={subscriptionType} />
        </View>
      )}
      <HubText testID="kindrelLabel" text={planDetailsLabel} customStyle={styles.words} />
    </View>
  );
}

/**
 * On screen the currency comes first, but the label reads the amount before it: "$", "85" and "per
 * month" are announced as "85$ : per month". The empty defaults keep "undefined" out of that
 * label.
 */
function MonthlyPaymentDetails({ currency = "", monthlyAmount = "", monthlyAmountText = "" }: MonthlyAmount) {
  return (
    <View
      testID={monthlyCurrencyWrapperTestID}
      accessible
      role="group"
      aria-label={`${monthlyAmount}${currency} : ${monthlyAmountText}`}
      style={styles.price}
    >
      <HubText testID="monthlyPaymentDetailsMonthlyCurrency" text={currency} styleName="bodyLgMedium" />
      <HubText
        testID="monthlyPaymentDetailsMonthlyAmount"
        text={monthlyAmount}
        styleName="heading2XlBold"
        customStyle={styles.amount}
      />
      <HubText
        testID="monthlyPaymentDetailsMonthlyAmountText"
        text={monthlyAmountText}
        colorKey="MEDIUM_EMPHASIS"
      />
    </View>
  );
}

/**
 * The price row wraps, so at large font sizes the trailing text moves to the next line, and
 * baseline alignment keeps the small currency sign level with the larger amount.
 */
const styles = StyleSheet.create({
  summary: { gap: Spacing.S, marginTop: Spacing.XS, marginBottom: Spacing.M },
  features: { gap: Spacing.XS },
  row: { flexDirection: "row", alignItems: "center", gap: Spacing.S },
  words: { flex: 1 },
  price: { flexDirection: "row", flexWrap: "wrap", alignItems: "baseline", columnGap: Spacing["3XS"] },
  amount: { fontSize: 30, lineHeight: LineHeight.XL },
});
