/*
 * Fills the shared drawer with the newer design's text, icons, button and colours. The exports
 * differ in the stacking flag alone, which NewerDrawer passes both to the drawer, for its layout,
 * and to the open costs, for the choice of discount rows. Prices for the closed bar come straight
 * from the props, while the open costs also receive the animated values that the drawer hands to
 * its render function. Movement, measuring and the reports of opening and closing stay in the
 * shared drawer.
 */
import {
  BroadbandCartCostSummaryDiscountsViewFS,
  CostSummaryDiscountsLargeFontScaleFS,
  type ExpandedCostSummary,
  ExpandedOneTimePriceSummaryViewFS,
  PriceRowFS,
} from "@quarvel/features/broadband/add-ons";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { Button } from "@quarvel/ui/design-system/button";
import {
  BorderRadius,
  BoxShadow,
  getStylesWithColorsHook,
  IconSize,
  Space,
  useColors,
} from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { Words } from "@quarvel/ui/page-pieces";
import { StyleSheet, View } from "react-native";
import type { DerivedValue } from "react-native-reanimated";
import { CostSummaryDrawer } from "./CostSummaryDrawer";
import { Fading } from "./Fading";
import type { DrawerValues } from "./geometry";
import type { WholeCostSummaryProps } from "./record";
import { expandedCostSummarySubtotalContainerID } from "./testIds";

export const CostSummaryFS = (props: WholeCostSummaryProps) => <NewerDrawer {...props} />;
/**
 * Chosen at a lower font scale than the stacked classic layout, and likewise a component of its
 * own, so a switch between the two mounts the drawer anew.
 */
export const CostSummaryLargeFontScaleFS = (props: WholeCostSummaryProps) => (
  <NewerDrawer {...props} isStacked />
);

function NewerDrawer({ isStacked, ...props }: WholeCostSummaryProps & { isStacked?: boolean }) {
  const { sheet } = useStyles();
  // The handle's colour comes from a hook called inside the props. That works because this return
  // is reached on each render; an early return or a condition before it would change the order of
  // hooks.
  return (
    <CostSummaryDrawer
      isStacked={isStacked}
      analytics={props.analytics}
      look={{
        sheet,
        handleColor: useColors("grays400"),
        title: <Words isTitle styleName="headingMdMedium" text={props.title} />,
        closeIcon: <MyQuarvelIcons.Close size={IconSize._MD} colorKey="uiButtonsPrimaryBg" />,
      }}
      collapsedContent={<CollapsedCostSummaryContentFS {...props} />}
      expandedContent={(values) => (
        <ExpandedCostSummaryContentFS
          costs={props.expandedCostSummary}
          values={values}
          isStacked={isStacked}
        />
      )}
      button={
        <Button
          label={props.buttonText}
          showSpinner={props.isLoading}
          disabled={props.isButtonEnabled === false}
          onPress={() => {
            // Reported before the handler runs, so that the report does not depend on what the
            // handler does or on whether it throws.
            reportClick(props.analytics?.button);
            props.onButtonPress();
          }}
        />
      }
    />
  );
}

/**
 * Grouped for screen readers, so title and price are heard together, and a new price is announced
 * without taking the focus. The line for today appears only if the record has that price.
 */
const CollapsedCostSummaryContentFS = ({ monthlyPrice, todayPrice }: WholeCostSummaryProps) => (
  <View accessible aria-live="polite">
    <Words styleName="bodyXsRegular" color="textBodySubtle" text={monthlyPrice.title} />
    <Words styleName="headingLgBold" text={monthlyPrice.price} />
    {todayPrice && (
      <Words
        styleName="bodyXsRegular"
        color="textBodySubtle"
        text={`${todayPrice.title} ${todayPrice.price}`}
      />
    )}
  </View>
);

interface ExpandedContentProps {
  costs: ExpandedCostSummary;
  values: DerivedValue<DrawerValues>;
  isStacked?: boolean;
}

/**
 * Titles and prices share one heading colour here, so the rows differ in weight and size by their
 * style names alone.
 */
function ExpandedCostSummaryContentFS({ costs, values, isStacked }: ExpandedContentProps) {
  const { textHeading } = useColors();
  const colors = { titleColor: textHeading, priceColor: textHeading };
  const Discounts = isStacked
    ? CostSummaryDiscountsLargeFontScaleFS
    : BroadbandCartCostSummaryDiscountsViewFS;
  // The outer gap separates the two fading groups and the same gap spaces the rows inside them. A
  // group stays mounted at opacity 0, so the content's full height can be measured while the
  // drawer is closed.
  return (
    <View style={styles.costs}>
      <Fading
        values={values}
        by="subtotalOpacityContainer"
        testID={expandedCostSummarySubtotalContainerID}
        style={styles.costs}
      >
        <PriceRowFS {...costs.subtotal} {...colors} styleName="headingXsMedium" />
        <PriceRowFS {...costs.taxesAndFees} {...colors} styleName="headingXsMedium" />
        <Discounts {...costs} />
      </Fading>
      <Fading values={values} by="expandedPriceSummaryOpacity" style={styles.costs}>
        {costs.monthlyTotal && <PriceRowFS {...costs.monthlyTotal} {...colors} styleName="headingSmMedium" />}
        {costs.oneTimePriceSummary && <ExpandedOneTimePriceSummaryViewFS {...costs.oneTimePriceSummary} />}
      </Fading>
    </View>
  );
}

/**
 * Holds no colour, so it is created once for the module; the sheet's style below depends on the
 * theme and needs the hook.
 */
const styles = StyleSheet.create({ costs: { gap: Space.md } });

/**
 * The drawer adds this style after its own base style and before the animated height, so a height
 * set here would be overridden.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  sheet: {
    backgroundColor: colors.uiContainersFullWidth,
    borderTopLeftRadius: BorderRadius._24,
    borderTopRightRadius: BorderRadius._24,
    ...BoxShadow.shadowOmni,
  },
}));
