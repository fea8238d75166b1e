import { chooseVersionAwareFunction, ModalGroupContext } from "@quarvel/features/security/modal-group";
import type { MobileSecurityModalName } from "@quarvel/features/security/names";
import { leaveFlow } from "@quarvel/frame/navigation/headers/builders";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { useContext } from "react";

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
    close: () => chooseVersionAwareFunction(leaveFlow, onCloseModal, true),
  };
}
