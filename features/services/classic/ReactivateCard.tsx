import { AnalyticsManager, LinkPosition } from "@quarvel/core/analytics";
import { openPhone } from "@quarvel/core/utils/urls";
import { ServiceStatusCard } from "@quarvel/features/security/service-status";
import { IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { Spacing, useColors } from "@quarvel/ui/theme";

export interface ReactivateData {
  reactivateDescription?: string;
  reactivateCallText?: string;
  reactivateCustomerServiceNumber?: string;
}

/** Says that service has stopped, and calls those who can start it again. */
export default function ReactivateCard({
  reactivateDescription,
  reactivateCallText = "",
  reactivateCustomerServiceNumber,
}: ReactivateData) {
  const { FLOATING_CARD, HIGH_EMPHASIS } = useColors();

  function onPressCall() {
    AnalyticsManager.sendRNLinkClick({
      linkDestinationUrl: "",
      linkName: reactivateCallText,
      linkPosition: LinkPosition.BODY,
    });
    if (reactivateCustomerServiceNumber) openPhone(reactivateCustomerServiceNumber);
  }

  return (
    <ServiceStatusCard
      icon={<MyQuarvelIcons.InformationCircleFilled size={IconSize._MD} colorKey="iconLink" />}
      description={reactivateDescription}
      ctaText={reactivateCallText}
      onPress={onPressCall}
      customStyles={{
        container: {
          backgroundColor: FLOATING_CARD,
          marginTop: Space.xs,
          marginBottom: Space.xs,
          marginHorizontal: Space.lg,
        },
        icon: { marginRight: Spacing.XS },
        description: { color: HIGH_EMPHASIS },
      }}
    />
  );
}
