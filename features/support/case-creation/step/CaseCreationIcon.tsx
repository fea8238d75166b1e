import { IconSize } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelPictograms as Pictograms } from "@quarvel/ui/icons/ds";
import { caseCreationIconTestIds as ids } from "../testIds";

const ICONS = new Map([
  ["bank_uri", { Icon: Pictograms.PaymentBank, testID: ids.bankIcon }],
  ["call_uri", { Icon: Pictograms.PaymentContactUs, testID: ids.contactUsIcon }],
  ["thumbsup_uri", { Icon: Pictograms.ThumbsUp, testID: undefined }],
  ["card_uri", { Icon: Pictograms.Payment, testID: undefined }],
  ["store_uri", { Icon: Pictograms.RetailStore, testID: undefined }],
  ["phone_uri", { Icon: Pictograms.Smartphone, testID: undefined }],
  ["gateway_uri", { Icon: Pictograms.Router, testID: undefined }],
]);

const PaymentWaitClock = { Icon: Pictograms.Clock, testID: ids.waitIcon };

/** A pictogram by the name that a step gives it. */
export function CaseCreationIcon({ icon, size = IconSize._4XL }: { icon: string; size?: number }) {
  const { Icon, testID } = ICONS.get(icon) ?? PaymentWaitClock;
  return <Icon size={size} testID={testID} />;
}
