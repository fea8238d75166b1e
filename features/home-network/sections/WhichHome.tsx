import { ownInternetAccounts } from "@quarvel/features/support/state";
import { Words } from "@quarvel/ui/page-pieces";
import { useState } from "react";
import { text } from "./texts";

interface WhichHomeProps {
  ban?: string;
  isCentered?: boolean;
}

/** The home that a page is about, for a customer with several. */
export function WhichHome({ ban, isCentered }: WhichHomeProps) {
  const [homes] = useState(ownInternetAccounts);
  const home = homes.length > 1 ? homes.find((each) => each.ban === ban) : undefined;
  if (!home) return null;
  return (
    <Words
      isCentered={isCentered}
      styleName="bodySmMedium"
      text={home.serviceAddress || text("whichHome.account", { ban: home.ban })}
    />
  );
}
