import { useAfterReturn } from "@quarvel/core/store";
import { until } from "@quarvel/core/utils/pure";
import { parseWebAddress } from "@quarvel/core/utils/urls";
import type { LinkDescriptor } from "@quarvel/frame/navigation/links";
import { withoutQuery } from "@quarvel/frame/web/address";
import { countOfTellings } from "@quarvel/frame/web/in-focus";
import { webLogger } from "@quarvel/frame/web/logger";
import { webService } from "@quarvel/frame/web/service";
import { useEffect, useEffectEvent, useRef, useState } from "react";

// A link's address is built once, however often React draws: the first of a session signs the web site in.
const addresses = new WeakMap<LinkDescriptor, Promise<string>>();

function addressOf(link: LinkDescriptor): Promise<string> {
  const address = addresses.get(link) ?? webService.buildUrl(link);
  addresses.set(link, address);
  return address;
}

/** What the browser shows: the page of its current link, and how far it has come. */
export function useBrowserPage(givenLink: LinkDescriptor | undefined, isFocused: boolean) {
  // Building writes the absolute address into the link, and the caller's own link may be frozen.
  const [link, setLink] = useState(() => givenLink && { ...givenLink });
  const [address, setAddress] = useState<string>();
  const [state, setState] = useState<"loading" | "shown" | "failed">("loading");
  const [tries, setTries] = useState(1);
  const [isInFront, setIsInFront] = useState(isFocused);

  // A page that is left before it has loaded has not signed the web site in.
  const leave = useEffectEvent(() => {
    if (state === "loading") webService.repeatHandOff();
  });
  useEffect(() => () => leave(), []);

  useEffect(() => {
    if (!link) return;
    let isCurrent = true;
    until(addressOf(link)).then(([error, built]) => {
      // Left before there was an address to load: the web site isn't signed in yet.
      if (!isCurrent) return webService.repeatHandOff();
      const loadable = built?.startsWith("blob:") ? built : parseWebAddress(built)?.href;
      if (loadable) return setAddress(loadable);
      webLogger.error(`The browser has no address to load for ${withoutQuery(link.url)}`, error);
      setState("failed");
    });
    return () => {
      isCurrent = false;
    };
  }, [link]);

  const leaveFailure = () => setState((current) => (current === "failed" ? "loading" : current));

  // What was opened in between may have been about another account: then this page stays away until the site knows its
  // own. Else it is back at once, also on an account that the customer has chosen on the site itself.
  const tellingsBefore = useRef(0);
  const leaveFront = useEffectEvent(() => {
    if (isInFront) tellingsBefore.current = countOfTellings();
    setIsInFront(false);
  });
  const tellAgain = useEffectEvent(async () => {
    const isKnown = isInFront || !link || tellingsBefore.current === countOfTellings();
    return isKnown || webService.putInFocus(link);
  });
  const comeBack = useEffectEvent(() => {
    if (!isInFront && address) leaveFailure();
    setIsInFront(true);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: another try tells again
  useEffect(() => {
    if (!isFocused) return leaveFront();
    let isCurrent = true;
    until(tellAgain()).then(([, isTold]) => {
      if (!isCurrent) return;
      if (isTold) comeBack();
      else setState("failed");
    });
    return () => {
      isCurrent = false;
    };
  }, [isFocused, tries]);

  /** A page that sends the browser on is still about the same account. */
  function open(next: LinkDescriptor | undefined) {
    setAddress(undefined);
    setIsInFront(true);
    setState("loading");
    setLink(next && { ...next, inFocus: next.inFocus ?? link?.inFocus });
  }

  function fail(url: string, reason: string | number) {
    webLogger.error(`Page failed (${reason}): ${withoutQuery(url)}`);
    webService.repeatHandOff();
    setState("failed");
  }

  function retry() {
    setTries(tries + 1);
    // The customer is still where they were: only the site didn't know whose page it is.
    if (address && !isInFront) setState("loading");
    else open(link);
  }

  // Where the press has shown that the session had ended, the page comes once that is renewed.
  const shownAddress = isInFront ? address : undefined;
  const isDue = isFocused && link !== undefined && !shownAddress;
  useEffect(() => {
    if (!isDue) return;
    webService.isPageDue = true;
    return () => {
      webService.isPageDue = false;
    };
  }, [isDue]);
  useAfterReturn(() => {
    if (isDue && state === "failed") retry();
  });

  return {
    link,
    address: shownAddress,
    state,
    tries,
    setWebViewLink: open,
    retry,
    load: (url: string) => {
      setState("loading");
      setAddress(url);
    },
    onLoadEnd: () => setState((current) => (current === "failed" ? current : "shown")),
    fail,
    leaveFailure,
  };
}
