/*
 * Shows the result of simOf as one row with an icon, a name and a hint. A choice not yet made has
 * no kind, so it gets the SIM icon and the texts that ask to choose; the kind "card" gets the mail
 * icon with byod.card and byod.cardHint.
 */
import { useUnlessHeld } from "@quarvel/ui/design-system/press";
import { IconSize } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { Row, Rows } from "@quarvel/ui/page-pieces";
import { text } from "../texts";
import type { OwnSim } from "./simOf";

interface SimRowProps {
  sim: OwnSim;
  onPress: () => void;
}

/** Which SIM the phone gets; where it takes either, a press chooses. */
export function SimRow({ sim: { kind, isChoice }, onPress }: SimRowProps) {
  // Called even where there is nothing to choose, since hooks may not depend on a condition. The
  // row below decides whether the handler is used.
  const choose = useUnlessHeld(onPress);
  const Icon = kind === "card" ? MyQuarvelIcons.Mail : MyQuarvelIcons.Simcard;
  return (
    <Rows>
      <Row
        icon={<Icon size={IconSize._LG} colorKey="iconNeutral" />}
        title={kind ? text(`byod.${kind}`) : text("byod.chooseSim")}
        description={kind ? text(`byod.${kind}Hint`) : text("byod.chooseSimHint")}
        onPress={isChoice ? choose : undefined}
      />
    </Rows>
  );
}
