import type { LinkClick } from "@quarvel/core/analytics";
import { TimeInMs } from "@quarvel/core/utils/pure";
import type { TrialNumberData } from "@quarvel/features/trial/names";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { host } from "@quarvel/platform/host";

interface SharedText {
  text: string;
  title: string;
  subtitle: string;
  analyticsLinkClick?: LinkClick;
}

let lastSharedAt = 0;

/** Opens the phone's share sheet; a second press that comes before it shows opens no other. */
export function share({ text, title, subtitle, analyticsLinkClick }: SharedText): void {
  // Either way: the phone's clock may have been set back.
  if (Math.abs(Date.now() - lastSharedAt) < TimeInMs.SECOND) return;
  lastSharedAt = Date.now();
  host.general.shareMyInfo(text, title, subtitle);
  reportClick(analyticsLinkClick);
}

const NUMBER_PLACE = "[[trialNumber]]";

export const shareTrialNumber = (data: TrialNumberData, trialNumber: string) =>
  share({
    text: data.shareMyNumberText.replace(NUMBER_PLACE, () => trialNumber),
    title: data.shareScreenTitle,
    subtitle: data.shareScreenSubTitle,
    analyticsLinkClick: data.analyticsLinkClick,
  });
