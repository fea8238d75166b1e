/*
 * Turns the lock's state into an icon, a line of text and a way into the steps. The state comes
 * from the context that IntroInfoModal reads too, so what the press writes there decides where the
 * window begins. Whether the window is open is kept here alone.
 */
import { useAppSelector } from "@quarvel/core/store";
import { isEmpty } from "@quarvel/core/utils/pure";
import {
  enableLockIcon,
  firstSafeguardStep,
  SafeGuardProviderContext,
  SafeguardIconActionType,
  useIsSafeGuardCalled,
} from "@quarvel/features/security/account-lock";
import { MobileSecurityModalStackScreenName as Names } from "@quarvel/features/security/names";
import { readTermsAndConditionsAccepted, selectMsdbLabels } from "@quarvel/features/security/state";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { ButtonWithIconEnd } from "@quarvel/ui/library/buttons/icon-end";
import { useContext, useEffect, useState } from "react";
import { text } from "../texts";
import { IntroInfoModal } from "./IntroInfoModal";

const ICONS = {
  [SafeguardIconActionType.settings]: <MyQuarvelIcons.Gear size={24} colorKey="iconLink" />,
  [SafeguardIconActionType.locked]: <MyQuarvelIcons.Lock size={24} colorKey="iconLink" />,
  [SafeguardIconActionType.unlocked]: <MyQuarvelIcons.Unlock size={24} colorKey="iconLink" />,
};

/** Shows whether accounts are locked, and opens the steps in which that is changed. */
export function SafeguardButton() {
  const { safeguardButtonTitle } = useAppSelector(selectMsdbLabels);
  const isSettled = useIsSafeGuardCalled();
  const { safeGuardStatus, setIsFirstTimeLock } = useContext(SafeGuardProviderContext);
  const [isOpen, setIsOpen] = useState(false);
  // Runs once on mount. The void drops the call's result, since an effect may return nothing but a
  // cleanup function.
  useEffect(() => void readTermsAndConditionsAccepted(), []);

  // Until the call has settled with a status that is not empty, the button shows the gear and no
  // text below, rather than claim that accounts are unlocked.
  const isKnown = isSettled && !isEmpty(safeGuardStatus);
  const state = enableLockIcon(safeGuardStatus) ? "locked" : "unlocked";
  const kind = SafeguardIconActionType[isKnown ? state : "settings"];

  function open() {
    // Asked at the press, not while drawing, so the answer is that of the moment of opening.
    setIsFirstTimeLock(firstSafeguardStep() === Names.SAFEGUARD_INTRO);
    setIsOpen(true);
  }

  return (
    <>
      <ButtonWithIconEnd
        testID={Names.SAFEGUARD_ACCOUNT_LOCK_BUTTON}
        text={safeguardButtonTitle || text("msdbModal.lockAccounts")}
        subText={isKnown ? text(`msdbModal.${state}`) : undefined}
        icon={ICONS[kind]}
        onPress={open}
      />
      <IntroInfoModal isOpen={isOpen} onClose={() => setIsOpen(false)} />
    </>
  );
}
