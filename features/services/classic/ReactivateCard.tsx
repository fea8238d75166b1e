/*
 * Shows a notice with one button, and dials when it is pressed. The wording and the number come in
 * as props, and the same link name serves as button text and as the name sent to analytics.
 */
import { AnalyticsManager, LinkPosition } from "@quarvel/core/analytics";
import { openPhone } from "@quarvel/core/utils/urls";
import { ServiceStatusCard } from "@quarvel/features/security/service-status";
import { text } from "@quarvel/features/services/texts";
import { PageCard } from "@quarvel/frame/pages/card-factory/page-card";
import { IconSize } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { Spacing, useColors } from "@quarvel/ui/theme";

/**
 * Each field may be missing: the button text has a fallback, while the description is passed on as
 * it is.
 */
export interface ReactivateData {
  reactivateDescription?: string;
  reactivateCallText?: string;
  reactivateCustomerServiceNumber?: string;
}

/** Says that service has stopped, and calls those who can start it again. */
export default function ReactivateCard({
  reactivateDescription,
  reactivateCallText,
  reactivateCustomerServiceNumber,
}: ReactivateData) {
  const { HIGH_EMPHASIS } = useColors();
  // An empty string falls back to the app's text as well, which ?? would not do.
  const linkName = reactivateCallText || text("services.callToReactivate");

  function onPressCall() {
    AnalyticsManager.sendRNLinkClick({
      linkDestinationUrl: "",
      linkName,
      linkPosition: LinkPosition.BODY,
    });
    // The click has been reported by now, so a press without a number still counts but opens no
    // phone.
    if (reactivateCustomerServiceNumber) openPhone(reactivateCustomerServiceNumber);
  }

  return (
    <PageCard>
      <ServiceStatusCard
        icon={<MyQuarvelIcons.InformationCircleFilled size={IconSize._MD} colorKey="iconLink" />}
        description={reactivateDescription}
        ctaText={linkName}
        onPress={onPressCall}
        customStyles={{
          container: { backgroundColor: "transparent", padding: 0 },
          icon: { marginRight: Spacing.XS },
          description: { color: HIGH_EMPHASIS },
        }}
      />
    </PageCard>
  );
}
