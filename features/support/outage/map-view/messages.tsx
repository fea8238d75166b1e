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
import type { OutageDetails } from "../outage";
import { text } from "../texts";

type MessageProps<Cards extends keyof OutageDetails> = Pick<OutageDetails, Cards> & { ban: string };

const wordsOf = ({ title, description = "", linkDetails }: NonNullable<OutageDetails["offerCard"]>) => ({
  variant: ContextualMessageVariant.CMSG_HEADER_BACKPLATE,
  title,
  text: description,
  linkText: linkDetails?.label ?? "",
});

export function OutageMapTechAppoinmentContextualMessage({
  ban,
  techApptCard,
}: MessageProps<"techApptCard">) {
  if (!techApptCard) return null;
  const { nativeFlowID, analytics } = techApptCard.linkDetails ?? {};

  function openAppointment() {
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

/** Two ways to stay online. */
export function OutageMapOfferCardContextualMessage({
  ban,
  offerCard,
  hotspotCard,
}: MessageProps<"offerCard" | "hotspotCard">) {
  const isEnrolled = useIsEnrolled();

  function handleIBLinkClick() {
    reportClick(offerCard?.linkDetails?.analytics);
    const { IB_MANAGE_SETTINGS, IB_DETAILS_PAGE } = InternetStackScreenName;
    rootNavigation.navigate(isEnrolled ? IB_MANAGE_SETTINGS : IB_DETAILS_PAGE, { accountNumber: ban });
  }

  function handleHotspotLinkClick() {
    reportClick(hotspotCard?.linkDetails?.analytics);
    openHotspotSettings();
  }

  return (
    <>
      {offerCard && (
        <ContextualMessage
          {...wordsOf(offerCard)}
          icon={<MyQuarvelIcons.Wifi size={IconSize._MD} />}
          handleLinkClick={handleIBLinkClick}
        />
      )}
      {hotspotCard && (
        <ContextualMessage
          {...wordsOf(hotspotCard)}
          icon={<MyQuarvelIcons.Hotspot size={IconSize._MD} />}
          handleLinkClick={handleHotspotLinkClick}
        />
      )}
    </>
  );
}

/** Only Android lets an app open these settings; elsewhere it says where to find them. */
function openHotspotSettings(): void {
  if (isAndroid) host.general.getHotspotPage();
  else
    showToast({ text: text("outage.findHotspot"), iconType: ToastIconType.INFO, showCloseButton: true });
}
