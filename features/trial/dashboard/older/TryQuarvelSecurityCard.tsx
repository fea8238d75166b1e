/*
 * Joins a row to its full-screen modal; the hook takes the card and supplies both the row's press
 * handler and all the modal's props.
 */
import type { SecurityCardData } from "@quarvel/features/trial/names";
import { PageRow } from "../PageRow";
import { useSecurityModal } from "../useSecurityModal";
import { TryQuarvelSecurityModal } from "./TryQuarvelSecurityModal";

/** What protects the phone during the trial. */
export default function TryQuarvelSecurityCard(card: SecurityCardData) {
  const { icon, title, subtitle } = card;
  const { open, modal } = useSecurityModal(card);
  return (
    <>
      <PageRow {...{ icon, title, subtitle }} onPress={open} />
      <TryQuarvelSecurityModal {...modal} />
    </>
  );
}
