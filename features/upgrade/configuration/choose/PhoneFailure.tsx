/*
 * Shows a window when the details of a phone could not be had, as the store's showErrorModal
 * tells. Accepting asks again for the phone in the page's choices; cancelling closes the window
 * and returns to a phone already known.
 */
import { PageName } from "@quarvel/core/analytics";
import { useAppDispatch, useAppSelector } from "@quarvel/core/store";
import { useUpgradeWindow } from "@quarvel/features/upgrade/order/items";
import { closeErrorModal, selectUpgradeDevice } from "@quarvel/features/upgrade/state";
import { useSkeletonSelector } from "@quarvel/frame/pages/skeleton-page/context";
import { QuestionWindow } from "@quarvel/ui/library/errors";
import { text } from "../texts";
import { selectChoices } from "./choices";
import { useLookAtPhone } from "./usePhone";

/** The phone that was asked for did not come: it is asked for again, or the last one stays. */
export function PhoneFailure() {
  const isShown = useAppSelector((state) => selectUpgradeDevice(state).showErrorModal);
  const deviceMap = useAppSelector((state) => selectUpgradeDevice(state).deviceMap);
  const lastPhone = useAppSelector((state) => selectUpgradeDevice(state).currentDevicePK);
  const productKey = useSkeletonSelector((state) => selectChoices(state).productKey);
  const lookAt = useLookAtPhone();
  const dispatch = useAppDispatch();
  // While the window is hidden the hook gets undefined in place of a page name.
  useUpgradeWindow(isShown ? PageName.DEVICE_UPGRADE_ERROR_MODAL : undefined);

  function goBackToLastPhone() {
    dispatch(closeErrorModal());
    // Without a current phone in the store, the first key of deviceMap that holds details is
    // taken; keys with an empty entry are passed over. If there is none, the window just closes
    // and the choice stays.
    const known = lastPhone ?? Object.keys(deviceMap).find((key) => deviceMap[key]);
    if (known) lookAt(known);
  }

  return (
    <QuestionWindow
      isVisible={isShown}
      title={text("upgradeConfiguration.phoneFailed")}
      description={text("upgradeConfiguration.phoneFailedInfo")}
      acceptLabel={text("upgradeConfiguration.tryAgain")}
      onAccept={() => lookAt(productKey)}
      cancelLabel={text("upgradeConfiguration.otherPhone")}
      onCancel={goBackToLastPhone}
    />
  );
}
