/*
 * Shows how a device is being paid for: either the monthly amount and payments left, or a note
 * that it is paid off. Below that come a foldable section with the plan's details and a row that
 * follows the upgrade link for the page's line. `InstallmentsCard` decides which parts appear and
 * leaves their drawing to the smaller components, of which the foldable one keeps its own open
 * state.
 */
import { createIdsMap } from "@quarvel/core/utils/pure";
import {
  FloatingCard,
  FoldRow,
  followLink,
  type HubLink,
  HubText,
  LinkRow,
} from "@quarvel/features/wireless/hub-parts";
import { usePageSubject } from "@quarvel/frame/pages/skeleton-page/context";
import { LineHeight, Spacing } from "@quarvel/ui/theme";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import type { MonthlyAmount } from "../plan/plan";
import { text } from "../texts";

interface PlanDetails {
  buttonTitle?: string;
  title?: string;
  /**
   * Each text is also the React key of its row, so the texts of one plan must differ.
   */
  texts?: string[];
}

export interface InstallmentsData {
  title?: string;
  monthlyInstallment?: MonthlyAmount;
  /**
   * The row depends on this object being there, not on the amount in it, so an amount of 0 is
   * still handed to `HubText`.
   */
  paymentsLeft?: { paymentsLeftAmount?: number | string; paymentsLeftText?: string };
  /**
   * Being present is what counts: an empty object already marks the device as paid off.
   */
  paidOff?: { title?: string; message?: string };
  planDetails?: PlanDetails;
  upgradeButton?: HubLink;
}

const installmentsIds = createIdsMap(
  [
    "deviceInstallment",
    "installmentCardTitle",
    "installmentMonthlyCurrency",
    "installmentMonthlyAmount",
    "installmentMonthlyAmountText",
    "installmentPaymentsLeftAmount",
    "installmentPaymentsLeftAmountText",
    "installmentUpgradeDeviceButton",
    "installmentPlanDetailsBtn",
    "installmentInstallmentPlanDetailsTitle",
    "devicePaidOff",
    "installmentPaidOffText",
  ],
  "Installments",
);
const ids = installmentsIds;
const installmentPlanInfoIds = createIdsMap(["container", "text"], "InstallmentPlanInfo");

/**
 * `monthly` gathers what the other names leave over, the monthly amount and the payments left, and
 * is spread into `MonthlyInstallments`. When `paidOff` is given as well it wins, and those figures
 * aren't shown.
 */
export default function InstallmentsCard({
  title,
  paidOff,
  planDetails,
  upgradeButton,
  ...monthly
}: InstallmentsData) {
  // Read before the early return, so that the hook runs at each render whatever data has arrived.
  const line = usePageSubject();
  const { monthlyInstallment, paymentsLeft } = monthly;
  // A heading alone would read like something that didn't load.
  if (!paidOff && !monthlyInstallment && !paymentsLeft && !planDetails && !upgradeButton) return null;
  return (
    <FloatingCard testID={ids.deviceInstallment} style={styles.card}>
      <View style={styles.body}>
        <HubText
          testID={ids.installmentCardTitle}
          text={title}
          styleName="headingSmMedium"
          accessibilityRole="header"
        />
        {paidOff ? <DevicePaidOff {...paidOff} /> : <MonthlyInstallments {...monthly} />}
      </View>
      {planDetails && <InstallmentPlanDetails {...planDetails} />}
      {upgradeButton && (
        <LinkRow
          testID={ids.installmentUpgradeDeviceButton}
          title={upgradeButton.title}
          onPress={() => followLink(upgradeButton, line)}
        />
      )}
    </FloatingCard>
  );
}

/**
 * The two rows are independent: either can appear without the other, and if both are missing this
 * draws nothing, leaving the title above the plan details or the upgrade row.
 */
function MonthlyInstallments({ monthlyInstallment, paymentsLeft }: InstallmentsData) {
  return (
    <>
      {monthlyInstallment && (
        <View style={styles.figures}>
          <HubText
            testID={ids.installmentMonthlyCurrency}
            text={monthlyInstallment.currency}
            colorKey="GRAY_800"
          />
          <HubText
            testID={ids.installmentMonthlyAmount}
            text={monthlyInstallment.monthlyAmount}
            styleName="heading2XlBold"
            colorKey="GRAY_800"
            customStyle={styles.amount}
          />
          <HubText
            testID={ids.installmentMonthlyAmountText}
            text={monthlyInstallment.monthlyAmountText}
            colorKey="GRAY_800"
          />
        </View>
      )}
      {paymentsLeft && (
        <View style={styles.figures}>
          <HubText
            testID={ids.installmentPaymentsLeftAmount}
            text={paymentsLeft.paymentsLeftAmount}
            styleName="subtitleMedium"
            colorKey="GRAY_800"
          />
          <HubText
            testID={ids.installmentPaymentsLeftAmountText}
            text={paymentsLeft.paymentsLeftText}
            colorKey="GRAY_800"
          />
        </View>
      )}
    </>
  );
}

/**
 * The default title applies when `title` is undefined; an empty one would be passed on as it is. A
 * missing message has no substitute.
 */
const DevicePaidOff = ({
  title = text("deviceHub.paidOff"),
  message,
}: NonNullable<InstallmentsData["paidOff"]>) => (
  <View testID={ids.devicePaidOff}>
    <HubText text={title} styleName="bodyMedium" colorKey="GRAY_800" />
    <HubText testID={ids.installmentPaidOffText} text={message} colorKey="GRAY_800" />
  </View>
);

/**
 * Starts folded, and the texts are mounted just while it is open. The open state lives here, so it
 * is lost when the card stops rendering this part, for example when `planDetails` goes away.
 */
function InstallmentPlanDetails({ buttonTitle, title, texts = [] }: PlanDetails) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <FoldRow
        testID={ids.installmentPlanDetailsBtn}
        title={buttonTitle || text("deviceHub.seeInstallmentDetails")}
        isOpen={isOpen}
        onPress={() => setIsOpen(!isOpen)}
      />
      {isOpen && (
        <View testID={installmentPlanInfoIds.container} style={styles.body}>
          <HubText
            testID={ids.installmentInstallmentPlanDetailsTitle}
            text={title}
            styleName="bodySmMedium"
            colorKey="MEDIUM_EMPHASIS"
          />
          {texts.map((words) => (
            <HubText key={words} testID={installmentPlanInfoIds.text} text={words} colorKey="GRAY_800" />
          ))}
        </View>
      )}
    </>
  );
}

/**
 * The card drops its bottom padding because the rows for details and upgrade can close it off.
 * `body` brings its own padding instead, both under the figures and under the unfolded texts.
 * `figures` aligns on the baseline, so that the small currency sign and the large amount stand on
 * one line of writing.
 */
const styles = StyleSheet.create({
  card: { paddingBottom: 0 },
  body: { gap: Spacing.XS, paddingBottom: Spacing.M },
  figures: { flexDirection: "row", flexWrap: "wrap", alignItems: "baseline", columnGap: Spacing["2XS"] },
  amount: { lineHeight: LineHeight.XL },
});
