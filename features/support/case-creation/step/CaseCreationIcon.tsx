/*
 * Draws the pictogram that belongs to an icon name. The name is looked up in a fixed map, and one
 * that is not in it gets the clock, so an unknown name still draws something.
 */
import { IconSize } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelPictograms as Pictograms } from "@quarvel/ui/icons/ds";
import { caseCreationIconTestIds as ids } from "../testIds";

interface CaseIcon {
  Icon: (typeof Pictograms)[keyof typeof Pictograms];
  testID?: string;
  ownSize?: number;
}

const ICONS = new Map<string, CaseIcon>([
  ["bank_uri", { Icon: Pictograms.PaymentBank, testID: ids.bankIcon }],
  ["call_uri", { Icon: Pictograms.PaymentContactUs, testID: ids.contactUsIcon }],
  ["thumbsup_uri", { Icon: Pictograms.ThumbsUp, ownSize: 96 }],
  ["card_uri", { Icon: Pictograms.Payment }],
  ["store_uri", { Icon: Pictograms.RetailStore }],
  ["phone_uri", { Icon: Pictograms.Smartphone }],
  ["gateway_uri", { Icon: Pictograms.Router }],
]);

const PaymentWaitClock: CaseIcon = { Icon: Pictograms.Clock, testID: ids.waitIcon };

/** A pictogram by the name that a step gives it. */
export function CaseCreationIcon({ icon, size }: { icon: string; size?: number }) {
  // The caller's size comes first, then the icon's own, then the default. "thumbsup_uri" is drawn
  // at 96 unless the caller passes a size.
  const { Icon, testID, ownSize = IconSize._4XL } = ICONS.get(icon) ?? PaymentWaitClock;
  return <Icon size={size ?? ownSize} testID={testID} />;
}
