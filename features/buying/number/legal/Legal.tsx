import { analyticsHandler, LinkPosition } from "@quarvel/core/analytics";
import { plainText } from "@quarvel/core/utils/pure";
import { PressableSurface } from "@quarvel/ui/design-system/press";
import {
  type CommonShortLegalCardProps,
  commonShortLegalCardTestIds,
  LongLegalModal,
} from "@quarvel/ui/library/legal";
import { SheetManager } from "@quarvel/ui/library/sheet";
import { Words } from "@quarvel/ui/page-pieces";
import { StyleSheet } from "react-native";

/** An offer's small print in the newer look, with a link to the whole of it. */
export function Legal({
  legalText,
  seeMoreDetailsLabel,
  longLegalQueryParams,
  actionSheetId,
  analytics,
}: CommonShortLegalCardProps) {
  function openLongLegal() {
    const link = { linkName: seeMoreDetailsLabel, linkPosition: LinkPosition.BODY };
    analyticsHandler.trackLinkClick(link, analytics);
    void SheetManager.show(actionSheetId);
  }
  return (
    <>
      <Words
        testID={commonShortLegalCardTestIds.shortLegal}
        styleName="legalRegular"
        color="textLegal"
        text={plainText(legalText)}
      />
      {!!seeMoreDetailsLabel && (
        <PressableSurface
          testID={commonShortLegalCardTestIds.seePriceDetailsLink}
          onPress={openLongLegal}
          style={() => styles.link}
        >
          <Words styleName="legalMedium" color="textLink" text={seeMoreDetailsLabel} />
        </PressableSurface>
      )}
      <LongLegalModal
        actionSheetId={actionSheetId}
        queryParams={longLegalQueryParams}
        testID={commonShortLegalCardTestIds.longLegalModal}
      />
    </>
  );
}

const styles = StyleSheet.create({
  link: { alignSelf: "flex-start", minHeight: 44, justifyContent: "center" },
});
