/*
 * Shows a row that opens sharing when pressed; the card's data holds both the row's words and,
 * under separate names, those that are shared.
 */
import type { InviteOthersCardData } from "@quarvel/features/trial/names";
import { PageRow } from "../PageRow";
import { share } from "../share";

/** Lets somebody else know of the trial. */
export default function TryQuarvelInviteOthersCard(card: InviteOthersCardData) {
  const { icon, title, subtitle, shareText, shareTitle, shareSubtitle, analyticsLinkClick } = card;
  return (
    <PageRow
      {...{ icon, title, subtitle }}
      onPress={() =>
        share({ text: shareText, title: shareTitle, subtitle: shareSubtitle, analyticsLinkClick })
      }
    />
  );
}
