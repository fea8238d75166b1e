/*
 * Shows a device's picture, name and identifying texts on a card, with a badge for its warranty
 * and a row that leads to its details. The badge's text and look both come from the warranty
 * helpers, and the look is then translated for this card. Without details the row is left out and
 * the card keeps its usual padding.
 */
import type { LinkClick } from "@quarvel/core/analytics";
import { type DeviceDetailsInfoData, openDeviceDetailsInfo } from "@quarvel/features/wireless/device-info";
import { PageCard } from "@quarvel/frame/pages/card-factory/page-card";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { Badge } from "@quarvel/ui/design-system/badge";
import { Space } from "@quarvel/ui/design-system/tokens";
import { ActionRow } from "../ActionRow";
import { ImageWithDetailsTemplate } from "../DetailsTemplate";
import { type DeviceWarranty, getWarrantyBadgeStatus, getWarrantyBadgeText } from "./warranty";

export interface DeviceInfoData {
  deviceName?: string;
  imageUrl?: string;
  /** Its colour and capacity. */
  variant?: string;
  identifier?: string;
  warranty?: DeviceWarranty;
  details?: { title?: string; linkClick?: LinkClick; info: DeviceDetailsInfoData };
}

/**
 * The helper answers with filled looks; this card uses the secondary ones. A new look from the
 * helper needs an entry here.
 */
const BADGE_LOOKS = {
  badgeFilledActive: "badgeSecondaryActive",
  badgeFilledSecondaryBgUrgent: "badgeSecondaryUrgent",
} as const;

/** Which device this is, and the way to all that is known of its model. */
export function DeviceInfoCard({
  deviceName,
  imageUrl,
  variant,
  identifier,
  warranty,
  details,
}: DeviceInfoData) {
  // Without a name there is no card at all, even if details were sent.
  if (!deviceName) return null;
  // A truthy badge implies a warranty, which is why the markup below can read its flag unchecked.
  // An empty text shows no badge.
  const badge = warranty && getWarrantyBadgeText(warranty);
  return (
    <PageCard style={details && { paddingBottom: 0, gap: Space.md }}>
      <ImageWithDetailsTemplate
        imageUrl={imageUrl}
        bodyTopText={deviceName}
        bodyCenterText={variant}
        bodyBottomText={identifier}
        bodyRightElement={
          !!badge && (
            <Badge
              variation="status"
              upperCase={false}
              type={BADGE_LOOKS[getWarrantyBadgeStatus(warranty.warrantyActive)]}
              text={badge}
            />
          )
        }
      />
      {details && (
        <ActionRow
          title={details.title}
          onPress={() => {
            // The click is reported before the details open, and `linkClick` may be missing.
            reportClick(details.linkClick);
            openDeviceDetailsInfo(details.info);
          }}
        />
      )}
    </PageCard>
  );
}
