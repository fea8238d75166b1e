import { chooseVersionAwareFunction, ModalGroupContext } from "@quarvel/features/security/modal-group";
import {
  type MobileSecurityModalName,
  MobileSecurityModalStackScreenName,
} from "@quarvel/features/security/names";
import { leaveFlow } from "@quarvel/frame/navigation/headers/builders";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { useContext } from "react";

const STEPS: readonly (string | undefined)[] = Object.values(MobileSecurityModalStackScreenName);

/** A step still takes presses on its way out: those must not close the dashboard beneath. */
function leaveSteps(): void {
  if (STEPS.includes(rootNavigation.getCurrentRouteName())) leaveFlow();
}

/** How the lock's steps follow one another: as screens of a stack, or as contents of one window. */
export function useSafeguardSteps() {
  const { setActiveModal, onCloseModal } = useContext(ModalGroupContext);
  return {
    open: (name: MobileSecurityModalName) =>
      chooseVersionAwareFunction(
        () => rootNavigation.navigate(name as "MOBILE_SECURITY_SAFEGUARD_INTRO"),
        () => setActiveModal(name),
        true,
      ),
    close: () => chooseVersionAwareFunction(leaveSteps, onCloseModal, true),
  };
}
