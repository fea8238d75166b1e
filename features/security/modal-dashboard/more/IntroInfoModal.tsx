/*
 * Hands the account lock's steps to a modal group, which shows them one at a time in a single
 * window. The lock's context decides the first step, so this is drawn within SafeGuardProvider.
 */
import { SafeGuardProviderContext } from "@quarvel/features/security/account-lock";
import { ModalGroup, type ModalsList } from "@quarvel/features/security/modal-group";
import { MobileSecurityModalStackScreenName as Names } from "@quarvel/features/security/names";
import { useContext } from "react";
import { GROUP_ANIMATION } from "../groupAnimation";
import { modalNameToComponents } from "../modalNameToComponents";

/**
 * The order here decides nothing: the group finds its active content by name, and a step that is
 * not listed stays hidden.
 */
const STEPS: ModalsList = {
  modals: [
    Names.SAFEGUARD_INTRO,
    Names.SAFEGUARD_ACCOUNT_LIST,
    Names.SAFEGUARD_MORE_INFO,
    Names.SAFEGUARD_TERMS_AND_CONDITIONS,
  ].map((modalName) => ({ modalName, animationIn: "slideInUp", animationOut: "slideOutDown" })),
};

/** The account lock's steps in one window. Whoever knows the lock begins with the accounts. */
export function IntroInfoModal({ isOpen, onClose }: { isOpen: boolean; onClose: () => void }) {
  // SafeguardButton sets this in the same press that opens the window, because the group reads its
  // first step only on opening.
  const { isFirstTimeLock, resetTempSafeGuardStatus } = useContext(SafeGuardProviderContext);
  return (
    <ModalGroup
      contents={modalNameToComponents}
      modalsList={STEPS}
      initialActiveModal={isFirstTimeLock ? Names.SAFEGUARD_INTRO : Names.SAFEGUARD_ACCOUNT_LIST}
      modalGroupId="safeguard"
      shouldOpenModal={isOpen}
      animation={GROUP_ANIMATION}
      swipeDirection="down"
      onClose={() => {
        resetTempSafeGuardStatus();
        onClose();
      }}
    />
  );
}
