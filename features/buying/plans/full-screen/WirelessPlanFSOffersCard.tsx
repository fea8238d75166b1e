/*
 * Lists the plans as a radio group and unfolds the chosen one beneath its own card. usePlanChoice
 * supplies the plans, the chosen index, the choose callback and the labels; a press goes to
 * choose, and the index that comes back from the hook decides where the description stands. The
 * description itself remembers which of its two sheets is open.
 */
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { ChoiceCard, Words } from "@quarvel/ui/page-pieces";
import { useState } from "react";
import { View } from "react-native";
import { wirelessPlanFSTestIds as ids } from "../names";
import type { Plan, PlanPrice, PlansOffersCardAnalytics, PlansOffersCardData } from "../plans";
import { type PlanLabels, usePlanChoice } from "../usePlanChoice";
import { AdditionalPlanDataCard, Addons, ModalLinkText, PlanFeaturesItem } from "./planDetails";
import { PlanLegalSheet } from "./planLegal";

interface OffersCardProps {
  data?: PlansOffersCardData;
  analytics?: PlansOffersCardAnalytics;
}

/** The plans with their prices, and under the chosen one all that it gives. */
export function WirelessPlanFSOffersCard({ data, analytics }: OffersCardProps) {
  const styles = useStyles();
  // chosenIndex and choose count in the plans that the hook returns, so the list below has to be
  // drawn from these and not from data.
  const { plans, chosenIndex, choose, labels } = usePlanChoice(data, analytics);
  return (
    <View style={styles.card}>
      <Words isTitle styleName="headingLgBold" text={data?.title} />
      <Words styleName="bodyBaseRegular" color="textBody" text={data?.description} />
      <View testID={ids.planBoxesContainer} role="radiogroup" style={styles.plans}>
        {plans.map((plan, index) => (
          <View key={plan.planDetails.planOfferId}>
            <ChoiceCard
              testID={`${ids.wirelessPlan}_${index}`}
              isChosen={index === chosenIndex}
              onPress={() => choose(index)}
            >
              <Words styleName="bodyXsMedium" color="textSuccess" text={plan.promoFlag?.heading} />
              <Words styleName="headingSmMedium" text={plan.planDetails.planName} />
              <PriceLine price={plan.price} />
            </ChoiceCard>
            {index === chosenIndex && <PlanDescription plan={plan} labels={labels} analytics={analytics} />}
          </View>
        ))}
      </View>
    </View>
  );
}

/**
 * Missing parts become empty strings, so a plan without a price does not print the word undefined.
 * Dollar $, monthlyAmount 40, strikedAmount 55 and mo /mo give $40/mo followed by a struck $55/mo;
 * without strikedAmount the second text is left out.
 */
function PriceLine({
  price: { dollar = "", monthlyAmount = "", mo = "", strikedAmount } = {},
}: {
  price?: PlanPrice;
}) {
  const styles = useStyles();
  return (
    <View style={styles.price}>
      <Words styleName="headingXsMedium" text={`${dollar}${monthlyAmount}${mo}`} />
      {!!strikedAmount && (
        <Text styleName="bodySmRegular" text={`${dollar}${strikedAmount}${mo}`} customStyle={styles.former} />
      )}
    </View>
  );
}

interface PlanDescriptionProps {
  plan: Plan;
  labels: PlanLabels;
  analytics?: PlansOffersCardAnalytics;
}

/**
 * Mounted only under the chosen card, so choosing another plan unmounts it and its open sheet goes
 * with it. The new plan's description starts with both sheets closed.
 */
function PlanDescription({ plan, labels, analytics }: PlanDescriptionProps) {
  const styles = useStyles();
  // One value for both sheets means that they can't be open together; undefined means that neither
  // is.
  const [opened, setOpened] = useState<"discounts" | "terms">();
  // The empty defaults let the lists be mapped and counted without checks. The discounts link
  // depends on the length of its list and the terms link on a non-empty path, while both sheets
  // stay mounted and are merely invisible until opened.
  const { planFeatures = [], addons, additionalPlanData, discounts = [], longLegalPath } = plan;
  // termsTitle is used twice, as the text of the terms link and as the header of the sheet it
  // opens.
  const { discountsTitle, seeOfferDetailsLabel: termsTitle } = labels;

  // The click is reported on each press, before the state changes; closing the sheet reports
  // nothing.
  function openDiscounts() {
    reportClick(analytics?.seeDiscountsLinkClick);
    setOpened("discounts");
  }

  return (
    <View style={styles.description}>
      {planFeatures.map((feature) => (
        <PlanFeaturesItem key={feature.title} data={feature} />
      ))}
      {addons && <Addons data={addons} />}
      {additionalPlanData && <AdditionalPlanDataCard data={additionalPlanData} />}
      <View style={styles.links}>
        {discounts.length > 0 && (
          <View testID={ids.discountsModalBtn}>
            <ModalLinkText text={labels.seeDiscountsLabel} onPress={openDiscounts} />
          </View>
        )}
        {!!longLegalPath && (
          <View testID={ids.planDiscountTerms}>
            <ModalLinkText text={termsTitle} onPress={() => setOpened("terms")} />
          </View>
        )}
      </View>
      <PlanLegalSheet
        title={discountsTitle}
        isVisible={opened === "discounts"}
        onClose={() => setOpened(undefined)}
        discounts={discounts}
      />
      <PlanLegalSheet
        title={termsTitle}
        isVisible={opened === "terms"}
        onClose={() => setOpened(undefined)}
        longLegalPath={longLegalPath}
      />
    </View>
  );
}

/**
 * In the price line, baseline alignment sets the smaller struck price on the same text line as the
 * current one, and wrapping lets it drop below when the two don't fit.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  card: { gap: Space.xs, padding: Space.lg },
  plans: { gap: Space.sm, marginTop: Space.xs },
  price: { flexDirection: "row", flexWrap: "wrap", alignItems: "baseline", columnGap: Space.xs },
  former: { textDecorationLine: "line-through", color: colors.textBodySubtle },
  description: { gap: Space.md, paddingHorizontal: Space.md, paddingVertical: Space.md },
  links: { flexDirection: "row", flexWrap: "wrap", gap: Space.lg },
}));
