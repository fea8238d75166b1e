import { useAfterReturn } from "@quarvel/core/store";
import { until } from "@quarvel/core/utils/pure";
import { leadsToService, parseWebAddress } from "@quarvel/core/utils/urls";
import type { LinkDescriptor } from "@quarvel/frame/navigation/links";
import { withoutQuery } from "@quarvel/frame/web/address";
import { webLogger } from "@quarvel/frame/web/logger";
import { webService } from "@quarvel/frame/web/service";
import { useEffect, useEffectEvent, useState } from "react";
import { withCertificate } from "./pageFiles";
import { useSiteAccount } from "./useSiteAccount";
import { useView } from "./useView";

// A link's address is built once, however often React draws: the first of a session signs the web site in.
const addresses = new WeakMap<LinkDescriptor, Promise<string>>();

function addressOf(link: LinkDescriptor, isInFocus?: boolean): Promise<string> {
  const address = addresses.get(link) ?? webService.buildUrl(link, isInFocus);
  addresses.set(link, address);
  return address;
}

/** What the browser shows: the page of its current link, and how far it has come. */
export function useBrowserPage(givenLink: LinkDescriptor | undefined, isFocused: boolean) {
  // Building writes the absolute address into the link, and the caller's own link may be frozen.
  const [link, setLink] = useState(() => givenLink && { ...givenLink });
  const [address, setAddress] = useState<string>();
  const [tries, setTries] = useState(1);
  const view = useView(reportFailure);
  const account = useSiteAccount(link, isFocused, tries);

  // A page that is left before it has loaded has not signed the web site in.
  const leave = useEffectEvent(() => {
    if (view.shown.state === "loading") webService.repeatHandOff();
  });
  useEffect(() => () => leave(), []);

  const failUnbuilt = useEffectEvent(view.failUnbuilt);
  useEffect(() => {
    if (!link) return;
    let isCurrent = true;
    until(addressOf(link)).then(([error, built]) => {
      // Left before there was an address to load: the web site isn't signed in yet.
      if (!isCurrent) return webService.repeatHandOff();
      const loadable = built?.startsWith("blob:") ? built : parseWebAddress(built)?.href;
      if (loadable) return setAddress(withCertificate(loadable));
      webLogger.error(`The browser has no address to load for ${withoutQuery(link.url)}`, error);
      failUnbuilt();
    });
    return () => {
      isCurrent = false;
    };
  }, [link]);

  // What is back in front loads anew.
  const comeBack = useEffectEvent(() => {
    if (address) view.leaveFailure();
  });
  useEffect(() => {
    if (isFocused) comeBack();
  }, [isFocused]);

  function open(next: LinkDescriptor | undefined) {
    setAddress(undefined);
    view.forget();
    setLink(next);
  }

  /**
   * A page sends the browser on. It is about the account that the site shows now, which the customer may have changed
   * there: only a way back or another try tells the site again.
   */
  function followPage(next: LinkDescriptor) {
    const following = { ...next, inFocus: next.inFocus ?? link?.inFocus };
    void until(addressOf(following, !next.inFocus));
    open(following);
  }

  function retry() {
    if (account !== "failed" && view.retryHere()) return;
    setTries(tries + 1);
    // The customer is still where they were if only the site didn't know whose page it is.
    if (!address || account === "told") open(link && { ...link });
  }

  const shownAddress = account === "told" ? address : undefined;
  const hasFailed = account === "failed" || (account === "told" && view.hasFailed);
  const isDue = isFocused && link !== undefined && !shownAddress;
  // Nothing is typed on a page that has failed.
  const hasNoPage = isDue || (isFocused && hasFailed && !view.isPageBeneath);
  useEffect(() => {
    if (!hasNoPage) return;
    webService.isPageDue = true;
    return () => {
      webService.isPageDue = false;
    };
  }, [hasNoPage]);
  useAfterReturn(() => {
    if (isDue && hasFailed) retry();
  });

  return {
    ...view,
    link,
    address: shownAddress,
    isLoading: account === "telling" || (account === "told" && view.shown.state === "loading"),
    hasFailed,
    tries,
    setWebViewLink: followPage,
    retry,
    load(url: string) {
      if (leadsToService(url)) return webLogger.error("The browser loads no service");
      view.begin();
      setAddress(withCertificate(url));
    },
  };
}

function reportFailure(url: string, reason: number) {
  webLogger.error(`Page failed (${reason}): ${withoutQuery(url)}`);
  webService.repeatHandOff();
}
