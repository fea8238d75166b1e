/*
 * Draws the installments section of the offers page: a title, then either the paid-off notice or
 * the monthly price with its progress bar, then an optional button. The feed decides what appears,
 * because the notice, the price, the bar and the button each depend on a field that may be
 * missing. The page's line is needed only for the button, which hands it to `followLink` with the
 * link.
 */
import { followLink, HubText } from "@quarvel/features/wireless/hub-parts";
import type { PageSubject } from "@quarvel/frame/pages/subject";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { ButtonWithStyle } from "@quarvel/ui/library/buttons/styled";
import { PricePerMonthLabel } from "@quarvel/ui/library/text-price";
import { SingleLineProgressBarWithSeparators } from "@quarvel/ui/library/usage-bars";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";
import { type Installments, type OfferFeed, type PaidOff, segmentItem } from "./offerFeed";
import { installmentsIds } from "./testIds";

/** What is still to pay for the device, or that nothing is. */
export function InstallmentsAndUpgrade({
  title,
  paidOff,
  action,
  line,
  ...details
}: NonNullable<OfferFeed["installments"]> & { line: PageSubject }) {
  // `paidOff` wins: if the feed sends it together with a price or a bar, those stay in `details`
  // and are not drawn. An empty `paidOff` object is truthy too and selects the notice.
  return (
    <View style={styles.block}>
      <HubText
        testID={installmentsIds.deviceInstallmentsCardTitle}
        text={title}
        styleName="headingSmBold"
        accessibilityRole="header"
      />
      {paidOff ? <DevicePaidOff {...paidOff} /> : <InstallmentDetails {...details} />}
      {action && (
        <ButtonWithStyle
          testID={installmentsIds.deviceButtonAction}
          variant="btnDefLink"
          text={action.title}
          onPress={() => followLink(action, line)}
          customStyle={styles.action}
          customTextStyle={styles.atStart}
        />
      )}
    </View>
  );
}

/**
 * Price and bar are tested separately, so a feed with only `progressBar` shows a bar and no price.
 * Missing segments become an empty list, and the two labels below are still drawn. `segmentItem`
 * turns each segment into a bar item: `PAID` with a length of 40 becomes a `BLUE_DISABLED` item of
 * 40 percent without a separator.
 */
function InstallmentDetails({ monthlyAmount, progressBar }: Installments) {
  return (
    <>
      {monthlyAmount && (
        <PricePerMonthLabel
          price={monthlyAmount.monthlyAmount}
          currency={monthlyAmount.currency}
          perMonth={monthlyAmount.monthlyAmountText}
        />
      )}
      {progressBar && (
        <>
          <SingleLineProgressBarWithSeparators
            progressItems={progressBar.progressBarSegments?.map(segmentItem) ?? []}
          />
          <View style={styles.row}>
            <HubText
              text={progressBar.paymentsLeftLabel}
              styleName="bodyXsRegular"
              customStyle={styles.grow}
            />
            <HubText
              text={progressBar.reachedMilestoneLabel}
              styleName="bodyXsRegular"
              customStyle={[styles.grow, styles.atEnd]}
            />
          </View>
        </>
      )}
    </>
  );
}

/**
 * `paidOffSubcontent` stands beside the check mark at the top, and `paidOffMessage` comes below it
 * in larger type, the reverse of what the field names suggest.
 */
function DevicePaidOff({ paidOffMessage, paidOffSubcontent }: PaidOff) {
  const green = useColors("GREEN");
  return (
    <View testID={installmentsIds.devicePaidOff} style={styles.block}>
      <View style={styles.row}>
        <MyQuarvelIcons.CheckCircleFilled size={24} color={green} />
        <HubText
          testID={installmentsIds.deviceInstallmentPaidOffText}
          text={paidOffSubcontent}
          styleName="bodySmRegular"
          colorKey="MEDIUM_EMPHASIS"
          customStyle={styles.grow}
        />
      </View>
      <HubText
        testID={installmentsIds.deviceInstallmentPaidOffMessage}
        text={paidOffMessage}
        styleName="bodyLgRegular"
      />
    </View>
  );
}

/**
 * `grow` gives both labels under the bar an equal share of the row, so the one with `atEnd`
 * finishes at the row's right edge. `action` keeps the button from stretching and drops its side
 * padding, which lines its words up with the text above.
 */
const styles = StyleSheet.create({
  block: { gap: Spacing.XS },
  row: { flexDirection: "row", alignItems: "center", gap: Spacing.XS },
  grow: { flex: 1 },
  atStart: { textAlign: "left" },
  atEnd: { textAlign: "right" },
  action: { alignSelf: "flex-start", paddingHorizontal: 0 },
});
