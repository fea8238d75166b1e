/*
 * Shows the choice between taking Strivo and leaving it, or the reason why it can't be had. It
 * keeps no state: `useStrivoChoice` supplies the words, the current choice and the two actions,
 * and a press goes back through them to the page's shared state. The terms open in a sheet that is
 * found by its id.
 */
import { OptionRow } from "@quarvel/features/buying/pieces";
import { PressableSurface } from "@quarvel/ui/design-system/press";
import { LEGAL_PATH_KEY, LongLegalModal } from "@quarvel/ui/library/legal";
import { SheetManager } from "@quarvel/ui/library/sheet";
import { Words } from "@quarvel/ui/page-pieces";
import { StyleSheet, View } from "react-native";
import { text } from "../texts";
import { STRIVO_UPGRADE_LONG_LEGAL_ACTION_SHEET, strivoUpgradeTestIds } from "./strivoDetails";
import type { useStrivoChoice } from "./useStrivoChoice";

/** Strivo or not, with its price and its terms. */
export function StrivoChoice({ choice }: { choice: ReturnType<typeof useStrivoChoice> }) {
  const { details, isWanted, refusal, want, decline } = choice;
  // A refusal takes the place of the whole choice, so there is no row left by which Strivo could
  // be wanted.
  if (refusal)
    return (
      <View accessible>
        <Words styleName="headingXsMedium" text={refusal.title} />
        <Words styleName="bodySmRegular" color="textBodySubtle" text={refusal.subTitle} />
      </View>
    );
  // The three parts of the price are joined as they come. `extractStrivoDetails` gives an empty
  // text for a missing sign or period, so "undefined" can't appear in the row.
  const { plusSign, monthlyPriceLabel, perMonth, taxesLabel, seeOfferDetailsUrl } = details;
  // Both rows read the same `isWanted`, so exactly one is marked, and before any choice it is the
  // one without Strivo. The sheet must carry the same id as the call to `SheetManager.show`, or
  // the link would not reach it.
  return (
    <View style={styles.choice}>
      <OptionRow
        testID={strivoUpgradeTestIds.addStrivoButton}
        title={details.title || text("buyingPlans.addStrivo")}
        price={`${plusSign}${monthlyPriceLabel}${perMonth}`}
        priceNote={taxesLabel}
        isChosen={isWanted}
        onPress={want}
      />
      <OptionRow
        testID={strivoUpgradeTestIds.noThanksButton}
        title={details.noThanksTitle || text("buyingPlans.withoutStrivo")}
        isChosen={!isWanted}
        onPress={decline}
      />
      <Words styleName="legalRegular" color="textLegal" text={details.disclaimerText} />
      {!!details.seeOfferDetailsLabel && (
        <PressableSurface
          testID={strivoUpgradeTestIds.seeOfferDetailsLink}
          onPress={() => void SheetManager.show(STRIVO_UPGRADE_LONG_LEGAL_ACTION_SHEET)}
          style={() => styles.link}
        >
          <Words styleName="legalMedium" color="textLink" text={details.seeOfferDetailsLabel} />
        </PressableSurface>
      )}
      <LongLegalModal
        actionSheetId={STRIVO_UPGRADE_LONG_LEGAL_ACTION_SHEET}
        queryParams={{ [LEGAL_PATH_KEY]: seeOfferDetailsUrl }}
      />
    </View>
  );
}

/**
 * `flex-start` keeps the press area as wide as its text, and the minimum height makes small print
 * easier to hit.
 */
const styles = StyleSheet.create({
  choice: { gap: 8 },
  link: { alignSelf: "flex-start", minHeight: 44, justifyContent: "center" },
});
