/*
 * Pairs a row with its modal; the hook gets the whole card and returns both the opener for the row
 * and the props for the modal.
 */
import type { SecurityCardData } from "@quarvel/features/trial/names";
import { PageRow } from "../PageRow";
import { useSecurityModal } from "../useSecurityModal";
import { TryQuarvelSecurityModalV2 } from "./TryQuarvelSecurityModalV2";

/** What protects the phone during the trial. */
export default function TryQuarvelSecurityCardV2(card: SecurityCardData) {
  const { icon, title, subtitle } = card;
  const { open, modal } = useSecurityModal(card);
  return (
    <>
      <PageRow {...{ icon, title, subtitle }} onPress={open} />
      <TryQuarvelSecurityModalV2 {...modal} />
    </>
  );
}
