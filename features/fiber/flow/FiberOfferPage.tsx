/*
 * Leads from an address to the plans sold there. A link's address is looked up at once and a typed
 * one after the form is sent, both through the same sender. An answer with an id goes into the
 * session before the plans open, while one without leaves the form in view with what can be had
 * instead. A link that doesn't want the native pages skips all this and leaves for the site.
 */
import { useSend } from "@quarvel/core/sending";
import { useAppDispatch } from "@quarvel/core/store";
import { useIsMounted } from "@quarvel/core/utils/hooks";
import { FiberStackScreenName } from "@quarvel/features/fiber/names";
import { FiberSkeletonPageLoader } from "@quarvel/features/fiber/placeholder";
import { AddressForm, type ServiceAddress } from "@quarvel/features/shop/address";
import { useOwnPage } from "@quarvel/frame/navigation/own-page";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { Page } from "@quarvel/frame/pages/plain-page";
import { PageError } from "@quarvel/frame/pages/skeleton-page/page";
import { Button } from "@quarvel/ui/design-system/button";
import { Space } from "@quarvel/ui/design-system/tokens";
import { Spoken, Words } from "@quarvel/ui/page-pieces";
import { useEffect, useState } from "react";
import { StyleSheet } from "react-native";
import { type FiberOfferAnswer, findFiberOffer, readLink } from "./fiberOffer";
import { leaveFiberFor, leaveForPlansOnSite } from "./leaveFiber";
import {
  setFiberUserSessionOriginatorPageUrl,
  setFiberUserSessionSelectedPlanId,
  setFiberUserSessionServiceAddressId,
} from "./state";
import { text } from "./texts";

const { FIBER_PDP } = FiberStackScreenName;

/** The flow's first step: the address, which a link may bring. */
export function FiberOfferPage(props: ScreenProps<"FiberOffer">) {
  // Only a missing value counts as true, so a link has to say false itself to reach the site.
  const { useNative = true } = props.route.params ?? {};
  // An id that is missing or can't be decoded becomes an empty string. Visits without an address
  // therefore share one key, and the typed text survives a new link that names only a plan.
  const { addressId } = readLink(props.route.params);
  // What was asked of another link's address is forgotten with its step.
  return useNative ? <AddressStep key={addressId} {...props} /> : <PlansOnSite addressId={addressId} />;
}

function PlansOnSite({ addressId }: { addressId: string }) {
  useEffect(() => leaveForPlansOnSite(addressId), [addressId]);
  return <FiberSkeletonPageLoader />;
}

/**
 * Holds the one sending state and picks the view from it: a loader or a retry page while a link's
 * address is pending, otherwise the form.
 */
function AddressStep({ route, navigation }: ScreenProps<"FiberOffer">) {
  const { params } = route;
  const dispatch = useAppDispatch();
  const { goOnInFront } = useOwnPage();
  const isMounted = useIsMounted();
  const [instead, setInstead] = useState<FiberOfferAnswer["instead"]>();
  const link = readLink(params);
  // True from the first render where the link has an address, so the form doesn't flash up before
  // the effect below sends it.
  const [isByLink, setIsByLink] = useState(!!link.addressId);

  const { send, state, isSending } = useSend(findFiberOffer, {
    onSent({ addressId, instead: other }) {
      setInstead(other);
      // This counts from the next render. The isByLink read further down is still the value this
      // callback closed over, so it tells how the answered address came.
      setIsByLink(false);
      // Without fiber the session keeps what it had, and the form shows the alternative.
      if (!addressId) return;
      dispatch(setFiberUserSessionOriginatorPageUrl(link.originalUrl));
      // This must come before the plans open: the stack sends any later step without an address
      // back here.
      dispatch(setFiberUserSessionServiceAddressId(addressId));
      goOnInFront(() => {
        // The wait for the front may be long. If another link's address has replaced this step by
        // its key meanwhile, the old answer must not open anything.
        if (!isMounted.current) return;
        // With the plans already in this stack, a replace would leave two of them there.
        const isOpen = navigation.getState().routes.some(({ name }) => name === FIBER_PDP);
        // Nobody has seen this page: a step back leads to where the link was.
        if (isByLink && !isOpen) navigation.replace(FIBER_PDP);
        else rootNavigation.navigate(FIBER_PDP);
      });
    },
  });
  // The id alone stands for the address. It also lets findFiberOffer go on by id when the lookup
  // fails, so a failure comes back from here only without a connection.
  const followLink = () => void send({ addressLine1: "", zip: "", glid: link.addressId });

  // A link may also come while the page is open.
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each link
  useEffect(() => {
    // What the customer chooses on the ring later holds for further addresses.
    if (link.planId) dispatch(setFiberUserSessionSelectedPlanId(link.planId));
    // The same address may arrive again in new params. The key doesn't change then, so this state
    // has to be set back to the link by hand.
    setIsByLink(!!link.addressId);
    if (link.addressId) followLink();
  }, [params]);

  const hasFailed = state === "failed";
  // Whoever chose an address before need not type it again.
  if (isByLink && hasFailed)
    return (
      <Page>
        <PageError title={text("fiberOffer.failed")} onRetry={followLink} />
      </Page>
    );
  // Also covers the moment before the effect has sent anything.
  if (isByLink) return <FiberSkeletonPageLoader />;
  return <AddressPage {...{ send, isSending, instead, hasFailed }} />;
}

interface AddressPageProps {
  send: (address: ServiceAddress) => void;
  isSending: boolean;
  hasFailed: boolean;
  instead: FiberOfferAnswer["instead"];
}

/** What was typed stays until an address has fiber, and after a step back from its plans. */
function AddressPage({ send, isSending, hasFailed, instead }: AddressPageProps) {
  // The failure is asked first because instead still holds the answer for an earlier address: a
  // failed check after a place without fiber must not repeat that place's text.
  const advice = hasFailed ? text("fiberOffer.failed") : instead?.text || text("fiberOffer.advice");
  const title = (!hasFailed && instead?.title) || text("fiberOffer.title");
  const { button } = instead ?? {};
  const openOther = (url: string) => leaveFiberFor(() => urlNavigationHandler.navigateToURL(url));
  return (
    <Page>
      {/* Another address may get the same answer. */}
      <Spoken isStatus words={isSending ? "" : `${title}. ${advice}`} style={styles.words}>
        <Words isTitle styleName="headingLgBold" text={title} />
        <Words
          styleName="bodyBaseRegular"
          color={hasFailed ? "textUrgent" : "textBodySubtle"}
          text={advice}
        />
        {hasFailed && (
          <Button
            variant="secondary"
            label={text("fiberOffer.plansOnSite")}
            onPress={() => leaveForPlansOnSite()}
          />
        )}
        {button && !hasFailed && (
          <Button variant="secondary" label={button.label} onPress={() => openOther(button.url)} />
        )}
      </Spoken>
      <AddressForm buttonLabel={text("fiberOffer.check")} isBusy={isSending} onChosen={send} />
      <Words styleName="legalRegular" color="textLegal" text={text("fiberOffer.legal")} />
    </Page>
  );
}

const styles = StyleSheet.create({ words: { gap: Space.xs } });
