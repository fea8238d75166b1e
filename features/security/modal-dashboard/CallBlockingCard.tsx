/*
 * Shows two links, for spam and for fraud calls, and the one modal in which either setting is
 * edited. Labels, device and status come from the store, while the card itself holds which setting
 * is edited and whether the modal is open. A link calls edit, which sets both and so brings up the
 * modal for that setting.
 */
import { useAppSelector } from "@quarvel/core/store";
import { getRiskStatus, getToggleById } from "@quarvel/features/security/call-blocking";
import { RingmoatSettingsToggleId } from "@quarvel/features/security/names";
import {
  noteSpamSettingsVisited,
  selectCurrentMsdbDevice,
  selectMsdbLabels,
  selectMsdbSettingsContent,
} from "@quarvel/features/security/state";
import { useState } from "react";
import MsdbSettingsModal from "./call-settings/MsdbSettingsModal";
import { RingmoatSettingsLink } from "./call-settings/RingmoatSettingsLink";
import { CardType } from "./device-protection/ctaRules";
import MsdbCardHeader from "./MsdbCardHeader";
import { Section } from "./Section";
import { selectRingmoatStatus } from "./selectRingmoatStatus";
import { text } from "./texts";

const { SPAM, FRAUD } = RingmoatSettingsToggleId;

interface CallBlockingCardProps {
  reFetchCallSettingsToggles: () => Promise<void>;
}

/** What happens to unwanted calls to the phone in view. */
export function CallBlockingCard({ reFetchCallSettingsToggles }: CallBlockingCardProps) {
  const labels = useAppSelector(selectMsdbLabels);
  const settingsContent = useAppSelector(selectMsdbSettingsContent);
  // The fallback keeps isOptIn undefined when there is no current device.
  const { isOptIn } = useAppSelector(selectCurrentMsdbDevice) ?? {};
  const status = useAppSelector(selectRingmoatStatus);
  const [edited, setEdited] = useState<RingmoatSettingsToggleId>(SPAM);
  const [isOpen, setIsOpen] = useState(false);
  // Counts up with each opening, so the modal can tell a new one from the last even when the same
  // setting is opened twice.
  const [openings, setOpenings] = useState(0);

  function edit(id: RingmoatSettingsToggleId) {
    if (id === SPAM) noteSpamSettingsVisited();
    // Closing leaves this value in place, so the modal keeps its setting until the next edit.
    setEdited(id);
    setOpenings((last) => last + 1);
    setIsOpen(true);
  }

  // Called as a function and not used as a component; a component made anew on each render would
  // have its row mounted again each time. Without a toggle there is no status message either.
  const link = (id: RingmoatSettingsToggleId, words: string) => {
    const toggle = getToggleById(id, status);
    return (
      <RingmoatSettingsLink
        text={words}
        settingStatus={toggle}
        statusMessage={toggle && getRiskStatus(labels, id, toggle.action)}
        openModal={() => edit(id)}
      />
    );
  };

  // The || also replaces an empty label with the built-in text, which ?? would not.
  return (
    <Section testID={CardType.RINGMOAT}>
      <MsdbCardHeader title={labels.ringmoatCardTitle} cardDescription={labels.ringmoatCardDescription} />
      {link(SPAM, labels.spamSettingsLink || text("callSettings.spam"))}
      {link(FRAUD, labels.fraudSettingsLink || text("callSettings.fraud"))}
      <MsdbSettingsModal
        visible={isOpen}
        opening={openings}
        onCloseModal={() => setIsOpen(false)}
        isOptIn={isOptIn}
        settingsContent={settingsContent}
        ringmoatSettingsToggleId={edited}
        reFetchCallSettingsToggles={reFetchCallSettingsToggles}
      />
    </Section>
  );
}
