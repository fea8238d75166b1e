import { LegalLink, LegalSheet, ShopPromoCarouselLegalHTML } from "@quarvel/features/shop/pieces";
import { InlineMessage } from "@quarvel/ui/design-system/message";
import { LoadingSpinner } from "@quarvel/ui/library/loading-spinner";
import { useId } from "react";
import { View } from "react-native";
import { text } from "../texts";
import {
  useGetShopMakeovelegalContainerPathQuery,
  useGetShopMakeoverLegalQuery,
} from "./shopMakeoverLegalApi";

/** The link to an offer's small print, which the content service keeps. It is there even before that has answered. */
export function OfferLegal({ containerUrl }: { containerUrl: string }) {
  const sheetId = useId();
  const { currentData } = useGetShopMakeovelegalContainerPathQuery({ url: containerUrl });
  return (
    <>
      <LegalLink sheetId={sheetId} label={currentData?.shortLegalLinkLabel} isCentred>
        <LongLegal containerUrl={containerUrl} />
      </LegalLink>
      <LegalSheet id={sheetId} />
    </>
  );
}

function LongLegal({ containerUrl }: { containerUrl: string }) {
  const container = useGetShopMakeovelegalContainerPathQuery({ url: containerUrl });
  const url = container.currentData?.legalModalPath ?? "";
  const legal = useGetShopMakeoverLegalQuery({ url }, { skip: !url });
  const failed = [container, legal].find(({ isError, isFetching }) => isError && !isFetching);

  if (legal.currentData) return <ShopPromoCarouselLegalHTML html={legal.currentData} />;
  if (failed) {
    const link = { text: text("shopPages.retry"), onPress: () => void failed.refetch() };
    return <InlineMessage preset="urgent" message={text("shopPages.detailsFailed")} link={link} />;
  }
  return (
    <View style={{ height: 120 }}>
      <LoadingSpinner />
    </View>
  );
}
