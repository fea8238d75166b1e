/*
 * Draws a card that opens a refresh modal for the page's line. The modal sits beside the card for
 * as long as the card is drawn, and `isOpen` alone shows and hides it: a press sets it, and the
 * modal's `onClose` clears it.
 */
import { usePageLine } from "@quarvel/features/wireless/line";
import { type RefreshData, WirelessDashboardRefreshModal } from "@quarvel/features/wireless/refresh";
import { PageCard } from "@quarvel/frame/pages/card-factory/page-card";
import { IconSize } from "@quarvel/ui/design-system/tokens";
import { ChevronRightSvg } from "@quarvel/ui/icons/ds";
import { useState } from "react";
import { GraphicWithDetailsTemplate } from "./DetailsTemplate";

export interface RefreshCardData {
  title?: string;
  description?: string;
  refresh?: RefreshData;
}

export function RefreshConnectionCard({ title, description, refresh }: RefreshCardData) {
  const { lineNumber } = usePageLine();
  const [isOpen, setIsOpen] = useState(false);
  // This has to stay below the hooks. React needs the same hooks in the same order on every
  // render, and `refresh` may be missing on one and there on the next.
  if (!refresh) return null;
  return (
    <>
      <PageCard onPress={() => setIsOpen(true)}>
        <GraphicWithDetailsTemplate
          iconName="Sync"
          bodyTopText={title}
          bodyCenterText={description}
          rightElement={<ChevronRightSvg size={IconSize._MD} colorKey="iconLink" />}
        />
      </PageCard>
      <WirelessDashboardRefreshModal
        phoneNumber={lineNumber}
        data={refresh}
        visible={isOpen}
        onClose={() => setIsOpen(false)}
      />
    </>
  );
}
