/*
 * Dresses the shared drawer in the classic look, built from the older theme and text styles. Two
 * thin exports choose between the side-by-side and the stacked layout, and both end in
 * ClassicDrawer, which fills the drawer's slots for look, closed prices, open costs and button.
 * The drawer passes its animated values back into the open costs, where two groups fade with them.
 * Title, monthly price, costs and button text have to be filled in beforehand, as nothing here
 * supplies a fallback.
 */
import {
  BroadbandCartCostSummaryDiscountsView,
  CostSummaryDiscountsLargeFontScale,
  type ExpandedCostSummary,
  ExpandedOneTimePriceSummaryView,
  PriceRow,
} from "@quarvel/features/broadband/add-ons";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { CustomClose } from "@quarvel/ui/design-system/message";
import { ButtonWithSpinner } from "@quarvel/ui/library/buttons/analytics";
import { TextWithStyle } from "@quarvel/ui/library/text";
import {
  BorderRadius,
  ButtonType,
  getStylesWithColorsHook,
  Spacing,
  shadow,
  useColors,
} from "@quarvel/ui/theme";
import { View } from "react-native";
import type { DerivedValue } from "react-native-reanimated";
import { CostSummaryDrawer } from "./CostSummaryDrawer";
import { Fading } from "./Fading";
import type { DrawerValues } from "./geometry";
import type { WholeCostSummaryProps } from "./record";
import { expandedCostSummarySubtotalContainerID } from "./testIds";

/**
 * The two layouts are separate components, so when the font scale crosses the threshold React
 * mounts the other one afresh, and its measuring starts from the beginning.
 */
export const CostSummary = (props: WholeCostSummaryProps) => <ClassicDrawer {...props} />;
export const CostSummaryLargeFontScale = (props: WholeCostSummaryProps) => (
  <ClassicDrawer {...props} isStacked />
);

/**
 * The stacking flag is split off, so that the remaining props can be passed on whole to the closed
 * content.
 */
function ClassicDrawer({ isStacked, ...props }: WholeCostSummaryProps & { isStacked?: boolean }) {
  const { GRAY_300, HIGH_EMPHASIS } = useColors();
  const styles = useStyles();
  // The button is disabled only by an explicit false: a record that leaves isButtonEnabled out
  // keeps it pressable.
  return (
    <CostSummaryDrawer
      isStacked={isStacked}
      analytics={props.analytics}
      look={{
        sheet: styles.sheet,
        handleColor: GRAY_300,
        title: (
          <TextWithStyle
            styleName="headingBold"
            accessibilityRole="header"
            text={props.title}
            customStyle={styles.text}
          />
        ),
        closeIcon: <CustomClose color={HIGH_EMPHASIS} size={24} />,
      }}
      collapsedContent={<CollapsedContent {...props} />}
      expandedContent={(values) => (
        <ExpandedContent costs={props.expandedCostSummary} values={values} isStacked={isStacked} />
      )}
      button={
        <ButtonWithSpinner
          buttonType={ButtonType.BIG_BLUE}
          text={props.buttonText}
          showSpinner={props.isLoading}
          disabled={props.isButtonEnabled === false}
          onPress={() => {
            // The click is reported first, before the handler can lead away from the page.
            reportClick(props.analytics?.button);
            props.onButtonPress();
          }}
        />
      }
    />
  );
}

/**
 * Read out as one element, and announced politely when the cart's prices change. Today's price is
 * optional; with a title "Due today" and a price "$25" its line reads "Due today $25".
 */
function CollapsedContent({ monthlyPrice, todayPrice }: WholeCostSummaryProps) {
  const styles = useStyles();
  return (
    <View accessible aria-live="polite">
      <TextWithStyle styleName="bodyXsRegular" text={monthlyPrice.title} customStyle={styles.note} />
      <TextWithStyle styleName="headingBold" text={monthlyPrice.price} customStyle={styles.text} />
      {todayPrice && (
        <TextWithStyle
          styleName="bodyXsRegular"
          text={`${todayPrice.title} ${todayPrice.price}`}
          customStyle={styles.note}
        />
      )}
    </View>
  );
}

interface ExpandedContentProps {
  costs: ExpandedCostSummary;
  values: DerivedValue<DrawerValues>;
  isStacked?: boolean;
}

function ExpandedContent({ costs, values, isStacked }: ExpandedContentProps) {
  const { HIGH_EMPHASIS, MEDIUM_EMPHASIS } = useColors();
  const styles = useStyles();
  // The capital letter matters: JSX would take a lower-case name for a built-in element instead of
  // this variable.
  const Discounts = isStacked ? CostSummaryDiscountsLargeFontScale : BroadbandCartCostSummaryDiscountsView;
  const colors = { titleColor: MEDIUM_EMPHASIS, priceColor: HIGH_EMPHASIS };
  // Two groups, each with its own opacity field: first subtotal, fees and discounts, then the
  // totals. A missing subtotal or fee spreads to no props at all, while a missing monthly total or
  // one-time summary leaves its row out.
  return (
    <View style={styles.costs}>
      <Fading
        values={values}
        by="subtotalOpacityContainer"
        testID={expandedCostSummarySubtotalContainerID}
        style={styles.costs}
      >
        <PriceRow {...costs.subtotal} {...colors} styleName="bodyRegular" />
        <PriceRow {...costs.taxesAndFees} {...colors} styleName="bodyRegular" />
        <Discounts {...costs} />
      </Fading>
      <Fading values={values} by="expandedPriceSummaryOpacity" style={styles.costs}>
        {costs.monthlyTotal && (
          <PriceRow
            {...costs.monthlyTotal}
            titleColor={HIGH_EMPHASIS}
            priceColor={HIGH_EMPHASIS}
            styleName="subtitleBold"
          />
        )}
        {costs.oneTimePriceSummary && <ExpandedOneTimePriceSummaryView {...costs.oneTimePriceSummary} />}
      </Fading>
    </View>
  );
}

/**
 * Tabular figures have equal widths, so a price keeps its place when its digits change.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  sheet: {
    backgroundColor: colors.FULL_WIDTH_CARD,
    borderTopLeftRadius: BorderRadius.XL,
    borderTopRightRadius: BorderRadius.XL,
    ...shadow.omni,
  },
  text: { color: colors.HIGH_EMPHASIS, fontVariant: ["tabular-nums"] },
  note: { color: colors.MEDIUM_EMPHASIS },
  costs: { gap: Spacing.S },
}));
