/*
 * Renders the messages below the outage on the map page: a technician's appointment, internet
 * backup and the phone's hotspot. wordsOf turns a card into the props that ContextualMessage
 * shows; for backup and hotspot the app's own texts are first combined with the card that was
 * sent. Each link reports its click besides opening a screen, the hotspot settings or a toast.
 */
import { translate, wordsOver } from "@quarvel/core/i18n";
import { useIsEnrolled } from "@quarvel/features/internet/backup/phone";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { InternetStackScreenName } from "@quarvel/frame/navigation/screen-names";
import { screenFromServer } from "@quarvel/frame/navigation/screens";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { isAndroid } from "@quarvel/platform/device";
import { host } from "@quarvel/platform/host";
import { IconSize } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import {
  ContextualMessage,
  ContextualMessageIconsTypes,
  ContextualMessageVariant,
} from "@quarvel/ui/library/contextual-message";
import { showToast, ToastIconType } from "@quarvel/ui/library/toast";
import type { OutageDetails, WayCard } from "../outage";
import { text } from "../texts";

/**
 * A missing description or link label becomes an empty string, while a missing title is passed on
 * as undefined.
 */
const wordsOf = ({ title, description = "", linkDetails }: WayCard) => ({
  variant: ContextualMessageVariant.CMSG_HEADER_BACKPLATE,
  title,
  text: description,
  linkText: linkDetails?.label ?? "",
});

export function OutageMapTechAppoinmentContextualMessage({
  ban,
  techApptCard,
}: Pick<OutageDetails, "techApptCard"> & { ban: string }) {
  if (!techApptCard) return null;
  // `linkDetails` can be missing as a whole; the empty object then leaves both names undefined.
  const { nativeFlowID, analytics } = techApptCard.linkDetails ?? {};

  function openAppointment() {
    // Navigating needs both a screen name and an account. Without either the press opens nothing,
    // but the click is still reported.
    if (nativeFlowID && ban) rootNavigation.navigate(screenFromServer(nativeFlowID), { ban });
    reportClick(analytics);
  }

  return (
    <ContextualMessage
      {...wordsOf(techApptCard)}
      icon={ContextualMessageIconsTypes.CALENDAR}
      handleLinkClick={openAppointment}
    />
  );
}

/** Two ways to stay online: every phone has a hotspot, not every home can have backup. */
export function OutageMapOfferCardContextualMessage({
  ban,
  details: { offerCard, ibCard, hotspotCard },
}: {
  ban: string;
  details: OutageDetails;
}) {
  const isEnrolled = useIsEnrolled();
  // `way` selects the app's own texts under `outage.`, and `sent` may be undefined. That is how
  // the hotspot message has a title and a link even when no `hotspotCard` came.
  const cardOf = (way: "backup" | "hotspot", sent?: WayCard) =>
    wordsOf(wordsOver(translate<WayCard>(`outage.${way}`), sent));

  function handleIBLinkClick() {
    reportClick(offerCard?.linkDetails?.analytics);
    const { IB_MANAGE_SETTINGS, IB_DETAILS_PAGE } = InternetStackScreenName;
    // An enrolled phone goes to the backup settings, any other to the page that presents backup.
    rootNavigation.navigate(isEnrolled ? IB_MANAGE_SETTINGS : IB_DETAILS_PAGE, { accountNumber: ban });
  }

  function handleHotspotLinkClick() {
    reportClick(hotspotCard?.linkDetails?.analytics);
    openHotspotSettings();
  }

  // Either card brings up the backup message, but its words come from `offerCard` alone: when only
  // `ibCard` was sent, the app's own texts are shown. The hotspot message has no condition.
  return (
    <>
      {(offerCard || ibCard) && (
        <ContextualMessage
          {...cardOf("backup", offerCard)}
          icon={<MyQuarvelIcons.Wifi size={IconSize._MD} />}
          handleLinkClick={handleIBLinkClick}
        />
      )}
      <ContextualMessage
        {...cardOf("hotspot", hotspotCard)}
        icon={<MyQuarvelIcons.Hotspot size={IconSize._MD} />}
        handleLinkClick={handleHotspotLinkClick}
      />
    </>
  );
}

/** Only Android lets an app open these settings; elsewhere it says where to find them. */
function openHotspotSettings(): void {
  if (isAndroid) host.general.getHotspotPage();
  else showToast({ text: text("outage.findHotspot"), iconType: ToastIconType.INFO, showCloseButton: true });
}
