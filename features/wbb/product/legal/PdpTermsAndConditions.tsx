import { LegalLink, LegalSheet, ShopPromoCarouselLegalHTML } from "@quarvel/features/shop/pieces";
import { useCachedWbbFeed } from "@quarvel/features/wbb/feed";
import { Words } from "@quarvel/ui/page-pieces";
import { View } from "react-native";
import { text } from "../texts";

/** What limits the offer, in two lines, and the way to all of it. */
export function PdpTermsAndConditions({ actionSheetId }: { actionSheetId: string }) {
  const terms = useCachedWbbFeed(({ labels }) => labels?.productDetailsPage?.terms);
  return (
    <View>
      <Words styleName="legalRegular" color="textBodySubtle" text={terms?.text} />
      {!!terms?.html && (
        <LegalLink sheetId={actionSheetId} label={text("wbbProduct.fullTerms")}>
          <ShopPromoCarouselLegalHTML html={terms.html} />
        </LegalLink>
      )}
      <LegalSheet id={actionSheetId} />
    </View>
  );
}
