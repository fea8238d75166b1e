/*
 * Draws the account lock's card and button under one title, or nothing at all while the lock's
 * flags are off.
 */
import { useAppSelector } from "@quarvel/core/store";
import { isSafeguardFlagsEnabled, SafeGuardProvider } from "@quarvel/features/security/account-lock";
import { selectMsdbLabels } from "@quarvel/features/security/state";
import MsdbCardHeader from "../MsdbCardHeader";
import { Section } from "../Section";
import { IntroCard } from "./IntroCard";
import { SafeguardButton } from "./SafeguardButton";

/** What protects more than one phone: the account lock, where it is offered. */
export function MoreSectionPanel() {
  const { moreSectionTitle } = useAppSelector(selectMsdbLabels);
  // Stands below the selector because React needs the same hooks to run on each render.
  if (!isSafeguardFlagsEnabled()) return null;
  // The provider encloses the whole section, so that the button and the modal it opens share one
  // lock state.
  return (
    <SafeGuardProvider>
      <Section testID="moreSection">
        <MsdbCardHeader title={moreSectionTitle} />
        <IntroCard />
        <SafeguardButton />
      </Section>
    </SafeGuardProvider>
  );
}
