import { until } from "@quarvel/core/utils/pure";
import { parseWebAddress } from "@quarvel/core/utils/urls";
import type { LinkDescriptor } from "@quarvel/frame/navigation/links";
import { withoutQuery } from "@quarvel/frame/web/address";
import { webLogger } from "@quarvel/frame/web/logger";
import { webService } from "@quarvel/frame/web/service";
import { useEffect, useEffectEvent, useState } from "react";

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

  // A page that was shown in between may have been about another account: this one stays away until the site knows its own.
  const tellAgain = useEffectEvent(async () => isInFront || !link || webService.putInFocus(link));
  useEffect(() => {
    if (!isFocused) return setIsInFront(false);
    let isCurrent = true;
    until(tellAgain()).then(([, isTold]) => {
      if (!isCurrent) return;
      if (isTold) setIsInFront(true);
      else setState("failed");
    });
    return () => {
      isCurrent = false;
    };
  }, [isFocused]);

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

  return {
    link,
    address: isInFront ? address : undefined,
    state,
    tries,
    setWebViewLink: open,
    retry() {
      setTries(tries + 1);
      open(link);
    },
    load: (url: string) => {
      setState("loading");
      setAddress(url);
    },
    onLoadEnd: () => setState((current) => (current === "failed" ? current : "shown")),
    fail,
    leaveFailure: () => setState((current) => (current === "failed" ? "loading" : current)),
  };
}
