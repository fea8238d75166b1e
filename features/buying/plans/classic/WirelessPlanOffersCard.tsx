/*
 * Lists the plans as boxes and, below them, draws the chosen one with its banner, features and
 * terms. The choice lives in usePlanChoice: a press on a box calls choose, and the hook's chosen
 * plan and index come back to mark the box and fill the lower part. Discount terms and offer
 * details each have a sheet of their own, mounted with the plan and opened by id. An opener is
 * offered only when its text exists, since the sheet draws nothing without one.
 */
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { useIsTextLarge } from "@quarvel/ui/design-system/tokens";
import { PromoFlag } from "@quarvel/ui/library/promo";
import { SheetManager } from "@quarvel/ui/library/sheet";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Touchable } from "@quarvel/ui/library/touchable";
import { BorderRadius, getStylesWithColorsHook, Spacing } from "@quarvel/ui/theme";
import { View } from "react-native";
import { Path, Svg } from "react-native-svg";
import { wirelessPlanConfTestIds } from "../names";
import type { PlansOffersCardAnalytics, PlansOffersCardData, PlanToChoose } from "../plans";
import { text } from "../texts";
import { type PlanLabels, usePlanChoice } from "../usePlanChoice";
import { IMAGE_SIZE, PlanAndPriceBanner, PlanBannerImage } from "./planBanner";
import { PlanBoxSelections, PlansBoxes } from "./planChoice";
import {
  WIRELESS_PLAN_DISCOUNT_LEGAL_ACTION_SHEET,
  WirelessPlanDiscountLegalModal,
} from "./WirelessPlanDiscountLegalModal";

/**
 * Differs from the discounts' id because both sheets are mounted at once, and a shared id could
 * not tell them apart.
 */
const WIRELESS_PLAN_OFFERS_CARD_ACTION_SHEET = "WirelessPlanOffersCardActionSheet";

interface OffersCardProps {
  data?: PlansOffersCardData;
  analytics?: PlansOffersCardAnalytics;
}

/** The plans, one box each, and all about the chosen one. */
export function WirelessPlanOffersCard({ data, analytics }: OffersCardProps) {
  const styles = useStyles();
  // While no plan is chosen, chosen is empty and the lower part is left out, with the boxes still
  // there to press.
  const { plans, chosen, chosenIndex, choose, labels } = usePlanChoice(data, analytics);
  return (
    <View style={styles.card}>
      <TextWithStyle
        accessibilityRole="header"
        styleName="headingMdBold"
        text={data?.title}
        customStyle={styles.title}
      />
      <TextWithStyle styleName="bodyRegular" text={data?.description} customStyle={styles.text} />
      <PlansBoxes planTypes={plans} selected={chosenIndex} onSelected={choose} />
      {chosen && <ChosenPlan plan={chosen} labels={labels} analytics={analytics} />}
    </View>
  );
}

interface ChosenPlanProps {
  plan: PlanToChoose;
  labels: PlanLabels;
  analytics?: PlansOffersCardAnalytics;
}

/**
 * Holds no choice of its own; another plan simply arrives through the props and replaces the
 * texts, the picture and the contents of both sheets.
 */
function ChosenPlan({ plan, labels, analytics }: ChosenPlanProps) {
  const styles = useStyles();
  // With large text the banner picture is dropped, which leaves the room to the plan's name and
  // price.
  const isTextLarge = useIsTextLarge();
  const { planDetails, price, promoFlag, bannerImageUrl, planFeatures, discountTerms, offerDetails } = plan;
  // Takes an id and returns the handler for it, so close(id) can be passed as onDismiss without
  // hiding anything during the render.
  const close = (id: string) => () => void SheetManager.hide(id);

  // Passed to the banner, which gets isShowDiscounts from the same discountTerms that fill the
  // sheet opened here.
  function openDiscounts() {
    reportClick(analytics?.seeDiscountsLinkClick);
    void SheetManager.show(WIRELESS_PLAN_DISCOUNT_LEGAL_ACTION_SHEET);
  }

  // The style without an image comes second in the array, so its minHeight of 0 overrides the
  // banner's fixed minimum and the banner shrinks to its text. The wave takes its colour from the
  // card's own background, which makes the banner seem to run into the body below it.
  return (
    <View style={styles.plan}>
      <PromoFlag heading={promoFlag?.heading} shouldDisplayIcon />
      <View style={[styles.banner, !bannerImageUrl && styles.withoutImage]}>
        {!!bannerImageUrl && !isTextLarge && <PlanBannerImage imageUrl={bannerImageUrl} />}
        <PlanAndPriceBanner
          selectedPlan={{ ...planDetails, price }}
          labels={labels}
          isShowDiscounts={!!discountTerms}
          onDiscountsModalClick={openDiscounts}
        />
        <Wave color={styles.plan.backgroundColor} />
      </View>
      <View style={styles.body}>
        <PlanBoxSelections planFeatures={planFeatures} />
        {!!offerDetails && (
          <Touchable
            role="button"
            testID={wirelessPlanConfTestIds.planDiscountTerms}
            onPress={() => void SheetManager.show(WIRELESS_PLAN_OFFERS_CARD_ACTION_SHEET)}
            style={styles.link}
          >
            <TextWithStyle
              styleName="bodySmMedium"
              text={labels.seeOfferDetailsLabel}
              customStyle={styles.linkText}
            />
          </Touchable>
        )}
      </View>
      <WirelessPlanDiscountLegalModal
        termsAndConditionsText={discountTerms}
        onDismiss={close(WIRELESS_PLAN_DISCOUNT_LEGAL_ACTION_SHEET)}
      />
      <WirelessPlanDiscountLegalModal
        id={WIRELESS_PLAN_OFFERS_CARD_ACTION_SHEET}
        testID={wirelessPlanConfTestIds.longLegalModal}
        name={text("buyingPlans.offerDetails")}
        termsAndConditionsText={offerDetails}
        onDismiss={close(WIRELESS_PLAN_OFFERS_CARD_ACTION_SHEET)}
      />
    </View>
  );
}

/** The card's ground rises into the picture in one curve. */
const Wave = ({ color }: { color: string }) => (
  <Svg viewBox="0 0 320 32" preserveAspectRatio="none" width="100%" height={32} style={WAVE_PLACE}>
    <Path d="M0 32V6c60 0 110 20 170 20S270 4 320 4v28Z" fill={color} />
  </Svg>
);
/**
 * Pins the wave to the banner's lower edge and one point past it, so that no thin line of the
 * banner's blue shows between the two. The drawing is 320 by 32 and stretches to any width at a
 * fixed height; its edge starts 6 from the top, sinks to 26 at 170 across and rises to 4 at the
 * right.
 */
const WAVE_PLACE = { position: "absolute", left: 0, right: 0, bottom: -1 } as const;

/**
 * Hidden overflow on the plan cuts the banner and wave to the card's rounded corners. The banner's
 * deep lower padding keeps its text clear of the wave, which lies over that edge, and the link's
 * minHeight of 44 gives small text a larger area to press.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  card: { gap: Spacing.M, padding: Spacing.M },
  title: { color: colors.HIGH_EMPHASIS },
  text: { color: colors.MEDIUM_EMPHASIS },
  plan: {
    overflow: "hidden",
    borderWidth: 1,
    borderRadius: BorderRadius.L,
    borderColor: colors.NESTED_CARD_STROKE,
    backgroundColor: colors.FLOATING_CARD,
  },
  banner: {
    minHeight: IMAGE_SIZE.HEIGHT,
    paddingTop: Spacing.L,
    paddingBottom: Spacing["3XL"],
    backgroundColor: "#A6DCF4",
  },
  withoutImage: { minHeight: 0 },
  body: { gap: Spacing.M, padding: Spacing.M },
  link: { alignSelf: "flex-start", minHeight: 44, justifyContent: "center" },
  linkText: { color: colors.BLUE },
}));
