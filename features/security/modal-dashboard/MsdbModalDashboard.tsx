/*
 * Decides what the security page shows: a spinner while its data is loading, an error with a retry
 * when that failed, a notice when the store lists no phones, and otherwise the column of cards.
 * The page passes no phone down to the cards.
 */
import { useAppSelector } from "@quarvel/core/store";
import { NoPhones } from "@quarvel/features/security/pieces";
import { selectMsdbDevices } from "@quarvel/features/security/state";
import { Page } from "@quarvel/frame/pages/plain-page";
import { PageError } from "@quarvel/frame/pages/skeleton-page/page";
import { LoadingSpinner } from "@quarvel/ui/library/loading-spinner";
import { CallBlockingCard } from "./CallBlockingCard";
import { MobileSecurityCardRedesign } from "./device-protection/MobileSecurityCardRedesign";
import { fetchRingmoatSettings } from "./fetchRingmoatSettings";
import { MoreSectionPanel } from "./more/MoreSectionPanel";
import { OverviewCard } from "./OverviewCard";
import { PhoneCarousel } from "./phones/PhoneCarousel";
import { text } from "./texts";
import { useMsdbData } from "./useMsdbData";

/** How the customer's phones are protected, one phone at a time. */
export default function MsdbModalDashboard() {
  const { state, retry } = useMsdbData();
  // The selector gives a boolean, not the list, so a change to one phone does not render the page
  // again through this line.
  const hasPhones = useAppSelector((store) => selectMsdbDevices(store).length > 0);
  if (state === "loading") {
    return (
      <Page>
        <LoadingSpinner />
      </Page>
    );
  }
  if (state === "failed") {
    return (
      <Page>
        <PageError title={text("msdbModal.notLoaded")} onRetry={retry} />
      </Page>
    );
  }
  // Asked only once loading and failure are ruled out. Earlier, a list that is merely not filled
  // yet would look like a customer without phones.
  if (!hasPhones) return <NoPhones />;
  return (
    <Page isFullWidth color="uiRibbonBackgroundGray">
      <OverviewCard />
      <PhoneCarousel />
      <CallBlockingCard reFetchCallSettingsToggles={fetchRingmoatSettings} />
      <MobileSecurityCardRedesign />
      <MoreSectionPanel />
    </Page>
  );
}
