import type { WbbAddress } from "@quarvel/features/wbb/names";
import {
  ChangeServiceAddressPage,
  getCloseActionSheetLinkClickParams,
  NoServiceAddressPage,
  PdpCheckBackLater,
  ProductPagePlaceholder,
} from "@quarvel/features/wbb/product";
import { cancelGoingBack } from "@quarvel/frame/navigation/headers/builders";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { Page } from "@quarvel/frame/pages/plain-page";
import { PageError } from "@quarvel/frame/pages/skeleton-page/page";
import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useState } from "react";
import { FlowHeader } from "./FlowHeader";
import { text } from "./texts";
import { useOffer } from "./useOffer";
import { WbbStack } from "./WbbStack";

/** Velora at one address: its screens once there is an offer, until then whatever there is to say. */
export function WbbStackScreen({ address }: { address?: WbbAddress }) {
  const { offer, load, look } = useOffer(address);
  switch (offer.kind) {
    case "offered":
      return (
        <>
          <FlowHeader isHidden />
          <WbbStack />
        </>
      );
    case "notQualified":
      return <AnotherAddress address={offer.feed.addressInfo} look={look} />;
    case "noAddress":
      return <NoAddress />;
    case "redirected":
      return <Redirected url={offer.url} />;
    case "notReady":
      return (
        <>
          <FlowHeader />
          <PdpCheckBackLater />
        </>
      );
    case "failed":
      return (
        <Page>
          <FlowHeader />
          <PageError title={text("wbbFlow.notLoaded")} onRetry={load} />
        </Page>
      );
    default:
      return (
        <>
          <FlowHeader isUntitled />
          <ProductPagePlaceholder />
        </>
      );
  }
}

const cancel = cancelGoingBack(getCloseActionSheetLinkClickParams());

const AnotherAddress = (props: Parameters<typeof ChangeServiceAddressPage>[0]) => (
  <>
    <FlowHeader headerLeft={cancel} />
    <ChangeServiceAddressPage {...props} />
  </>
);

function NoAddress() {
  const [back, setBack] = useState<{ onPress: () => void }>();
  return (
    <>
      <FlowHeader headerBackButtonOptions={back} />
      <NoServiceAddressPage
        leave={() => rootNavigation.goBack()}
        setBackPress={(onPress) => setBack({ onPress })}
      />
    </>
  );
}

/**
 * The better offer takes the flow's place: a step back from there leads to where the customer came from. It waits while
 * another page lies over the flow, which the step back would close instead.
 */
function Redirected({ url }: { url: string }) {
  useFocusEffect(
    useCallback(() => {
      rootNavigation.goBack();
      urlNavigationHandler.navigateToURL(url);
    }, [url]),
  );
  return <ProductPagePlaceholder />;
}
