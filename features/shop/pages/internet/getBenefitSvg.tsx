/*
 * Picks the icon for a benefit by its id and gives it the wanted colour and a test id made from
 * the same id.
 */
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { CheckShieldSvg } from "@quarvel/ui/icons/outline-a";
import { PiggyBankAccountIcon } from "@quarvel/ui/icons/outline-b";
import { shopCardsTestIds } from "../testIds";

const BenefitIconId = {
  CHECK_SHIELD: "checkShield",
  SPEED_TEST: "speedTest",
  PIGGY_BANK: "piggyBank",
} as const;

/**
 * An id that is not in the list gives null, which React draws as nothing. Ids are compared
 * exactly, capitals included.
 */
export function getBenefitSvg(iconId: string, color: string) {
  const testID = shopCardsTestIds.internetHoverCardByIcon(iconId);
  switch (iconId) {
    case BenefitIconId.CHECK_SHIELD:
      return <CheckShieldSvg fillColor={color} testID={testID} />;
    case BenefitIconId.PIGGY_BANK:
      return <PiggyBankAccountIcon color={color} testID={testID} />;
    case BenefitIconId.SPEED_TEST:
      return <MyQuarvelIcons.HighMeter size={24} color={color} testID={testID} />;
    default:
      return null;
  }
}
