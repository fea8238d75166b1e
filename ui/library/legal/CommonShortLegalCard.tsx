import { analyticsHandler, LinkPosition, type OptionalData } from "@quarvel/core/analytics";
import { createIdsMap } from "@quarvel/core/utils/pure";
import { SheetManager } from "@quarvel/ui/library/sheet";
import type { StyleProp, TextStyle } from "react-native";
import { LegalText } from "./LegalText";
import { LongLegalModal } from "./LongLegalModal";
import type { LEGAL_PATH_KEY } from "./legalService";
import { nonBreakText } from "./legalTexts";

export const commonShortLegalCardTestIds = createIdsMap(
  ["shortLegal", "seePriceDetailsLink", "longLegalModal"],
  "CommonShortLegalCard",
);

export type CommonShortLegalCardProps = {
  legalText?: string;
  seeMoreDetailsLabel?: string;
  /** Read out in the place of that label. */
  linkAccessibilityLabel?: string;
  longLegalQueryParams: { [LEGAL_PATH_KEY]?: string };
  /** Of the sheet that shows the long text; one screen may have several. */
  actionSheetId: string;
  /** Reported with the press on the link. */
  analytics?: OptionalData;
  linkCustomStyle?: StyleProp<TextStyle>;
};

/** An offer's small print, and the whole of it in a sheet. */
export function CommonShortLegalCard({
  legalText,
  seeMoreDetailsLabel,
  linkAccessibilityLabel,
  longLegalQueryParams,
  actionSheetId,
  analytics,
  linkCustomStyle,
}: CommonShortLegalCardProps) {
  const openLongLegal = () => {
    const link = { linkName: seeMoreDetailsLabel, linkPosition: LinkPosition.BODY };
    analyticsHandler.trackLinkClick(link, analytics);
    void SheetManager.show(actionSheetId);
  };
  return (
    <>
      <LegalText
        testID={commonShortLegalCardTestIds.shortLegal}
        linkTestID={commonShortLegalCardTestIds.seePriceDetailsLink}
        legalText={legalText}
        linkText={nonBreakText(seeMoreDetailsLabel)}
        linkAccessibilityLabel={linkAccessibilityLabel}
        onPressLink={openLongLegal}
        linkCustomStyle={linkCustomStyle}
      />
      <LongLegalModal
        actionSheetId={actionSheetId}
        queryParams={longLegalQueryParams}
        testID={commonShortLegalCardTestIds.longLegalModal}
      />
    </>
  );
}
