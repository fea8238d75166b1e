/*
 * Draws the home page card with one pressable row for each service. The row's second line is a
 * priority message where the rules yield one, and otherwise a quiet line with the credit label or
 * the account number. The messages come from the server's labels, the quiet lines from billLabels
 * called without any. A press is reported first and then opens the "More" tab.
 */
import { PageName } from "@quarvel/core/analytics";
import type { BillService, HomeBillCardData } from "@quarvel/features/bills/model";
import { billLabels, fill } from "@quarvel/features/bills/wording";
import { isCredit } from "@quarvel/features/payments/model";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { PageCard } from "@quarvel/frame/pages/card-factory/page-card";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Touchable } from "@quarvel/ui/library/touchable";
import { getStylesWithColorsHook, Spacing } from "@quarvel/ui/theme";
import { reportServicePress } from "../reports";
import { getPriorityMessage } from "../rules";
import { ServiceHeading } from "../ServiceHeading";

/** Each service's amount and the one thing to know of it. The bills themselves are on the account tab. */
export default function VovOvavazBillAndPaymentHome({
  services = [],
  cardTitle,
  vovOvavazBillingLabels,
}: HomeBillCardData) {
  const styles = useStyles();
  const { accountLabel, creditLabel } = billLabels();
  // The whole list goes along because the report works out the row's position from it, so the
  // service must be the very object held in that list.
  const openAccountTab = (service: BillService) => {
    reportServicePress(services, service, PageName.ACCOUNT);
    rootNavigation.navigate("More");
  };
  return (
    <PageCard style={styles.card}>
      <TextWithStyle
        accessibilityRole="header"
        text={cardTitle}
        styleName="headingSmBold"
        customStyle={styles.title}
      />
      {services.map((service, index) => {
        // An empty text counts as no message, just like undefined. Urgency therefore follows the
        // text and not the state of the bill: a past-due service whose label is missing gets the
        // quiet line and isn't marked urgent.
        const message = getPriorityMessage(vovOvavazBillingLabels?.billAndPayForYouCardLabels, service);
        const quietLine = isCredit(service) ? creditLabel : fill(accountLabel, { X: service.accountNumber });
        // The account number is the row's key, so it must be unique within the card. The dividing
        // line is skipped on the first row: three services give two lines.
        return (
          <Touchable
            key={service.accountNumber}
            onPress={() => openAccountTab(service)}
            style={[styles.row, index > 0 && styles.parted]}
          >
            <ServiceHeading service={service} secondLine={message || quietLine} isUrgent={Boolean(message)} />
          </Touchable>
        );
      })}
    </PageCard>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  card: { paddingBottom: Spacing["2XS"] },
  title: { color: colors.HIGH_EMPHASIS },
  row: { paddingVertical: Spacing.S },
  parted: { borderTopWidth: 1, borderColor: colors.OUTLINE },
}));
