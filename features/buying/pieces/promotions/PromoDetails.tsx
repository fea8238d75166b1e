/*
 * Shows one offer's details in a sheet whose visibility the caller owns through isOpen and
 * onClose. The older look draws title and content with one shared piece, while the newer one
 * stacks picture, title and HTML text. Both end with the same legal card, present only when there
 * is legal text.
 */
import { Space } from "@quarvel/ui/design-system/tokens";
import { CommonShortLegalCard, LEGAL_PATH_KEY } from "@quarvel/ui/library/legal";
import { Sheet } from "@quarvel/ui/page-pieces";
import { useId } from "react";
import { StyleSheet, View } from "react-native";
import { ActionSheetTitleAndContent } from "./ActionSheetTitleAndContent";
import { HeaderImage, PromoText, PromoTitle } from "./detailsParts";
import { type PromotionDetails, promoDetailsModalScrollViewTestId } from "./promotion";

interface PromoDetailsProps {
  details: PromotionDetails | undefined;
  isOpen: boolean;
  onClose: () => void;
  /** Drawn with the older kit. */
  isOlderLook?: boolean;
}

/** All that an offer says. */
export function PromoDetails({ details, isOpen, onClose, isOlderLook = false }: PromoDetailsProps) {
  // Called before the early return because hooks must run in the same order on each render. The
  // generated id keeps the legal sheets of several offers apart.
  const legalSheetId = `PromoLegal${useId()}`;
  // Without details nothing is drawn, even while isOpen is true.
  if (!details) return null;
  const { title, imageUrl, content, legalText, seeMoreDetailsLabel, legalPath } = details;
  return (
    <Sheet isVisible={isOpen} onCloseModal={onClose}>
      <View testID={promoDetailsModalScrollViewTestId} style={styles.words}>
        {isOlderLook ? (
          <ActionSheetTitleAndContent title={title} content={content} />
        ) : (
          <>
            <HeaderImage uri={imageUrl} />
            <PromoTitle title={title} />
            <PromoText htmlContent={content} />
          </>
        )}
        {!!legalText && (
          <CommonShortLegalCard
            legalText={legalText}
            seeMoreDetailsLabel={legalPath && seeMoreDetailsLabel}
            longLegalQueryParams={{ [LEGAL_PATH_KEY]: legalPath }}
            actionSheetId={legalSheetId}
          />
        )}
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({ words: { gap: Space.md, paddingBottom: Space.lg } });
