/*
 * Gives a customer without a known address a notice and two exits, the button in the footer and
 * the back press of the header. Both run the same function and differ in the click they report.
 */
import { useWbbAnalytics } from "@quarvel/features/wbb/analytics";
import { useTolerantWbbFeed } from "@quarvel/features/wbb/feed";
import { NativeUrl } from "@quarvel/frame/navigation/links";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { Page } from "@quarvel/frame/pages/plain-page";
import { Button } from "@quarvel/ui/design-system/button";
import { Notice } from "@quarvel/ui/page-pieces";
import { useEffect } from "react";
import {
  createBackArrowLinkClickAnalyticIDs,
  createNoServiceAddressPageLoadAnalyticIDs,
  createOkButtonLinkClickAnalyticIDs,
} from "../analyticsIds";
import { text } from "../texts";
import { getNoServiceAddressLabels } from "./noServiceAddressLabels";

interface NoServiceAddressPageProps {
  /** Closes the flow. */
  leave: () => void;
  /** The page's header has the other way out. */
  setBackPress: (onPress: () => void) => void;
}

/** For a customer of whom no address is known. Both ways out lead to the account. */
export function NoServiceAddressPage({ leave, setBackPress }: NoServiceAddressPageProps) {
  const { pageLoad, linkClick } = useWbbAnalytics();
  const base = {
    title: text("wbbNoServiceAddress.title"),
    description: text("wbbNoServiceAddress.description"),
    buttonLabel: text("wbbNoServiceAddress.ok"),
  };
  // The feed's labels are spread over the app's own, so a key that is present wins even when its
  // value is null. With `{ title: null }` the title is cleared, while description and button label
  // keep the app's texts.
  const labels = getNoServiceAddressLabels(base, useTolerantWbbFeed()?.labels?.noServiceAddress);

  // Takes the builder and not finished ids, so they are made at the moment of the press. The click
  // is reported first, then the flow is closed, and the account is opened last.
  function goToAccount(idsOf: typeof createOkButtonLinkClickAnalyticIDs) {
    linkClick(idsOf());
    leave();
    urlNavigationHandler.navigateToURL(NativeUrl.ACCOUNT_OVERVIEW);
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the page opens
  useEffect(() => {
    pageLoad(createNoServiceAddressPageLoadAnalyticIDs());
    // The header is given the function of the first render, and with it the `leave` and
    // `linkClick` of that render.
    setBackPress(() => goToAccount(createBackArrowLinkClickAnalyticIDs));
  }, []);

  return (
    <Page
      footer={
        <Button label={labels.buttonLabel} onPress={() => goToAccount(createOkButtonLinkClickAnalyticIDs)} />
      }
    >
      <Notice isCentred pictogram="PinpointArea" title={labels.title} description={labels.description} />
    </Page>
  );
}
