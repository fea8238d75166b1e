/*
 * Submits a return or a cancellation and leads on from its outcome. A swipe calls send, which runs
 * submit; that reports the page load, sends the request through sendOrLook and, when the answer is
 * lost, lets the home's current equipment decide whether it worked. The result is a tuple with the
 * error first. Success goes on to the matching confirmation, while failure shows a message and
 * frees the swipe for another try.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import { mayHaveArrived } from "@quarvel/core/network";
import { sendOrLook, useSend } from "@quarvel/core/sending";
import { useTieredErrors } from "@quarvel/features/home-network/controls";
import { refreshDeviceAndProfileData } from "@quarvel/features/home-network/household";
import { ReturnEquipmentScreens } from "@quarvel/features/internet/names";
import { finishFlow } from "@quarvel/features/internet/page";
import { InternetStackScreenName } from "@quarvel/frame/navigation/screen-names";
import { useStayDuring } from "@quarvel/frame/navigation/stack";
import type { SwipeToHandle } from "@quarvel/ui/design-system/button";
import { useNavigation } from "@react-navigation/native";
import { useRef } from "react";
import { formResponseOf } from "../reports";
import { canCancel, type EquipmentItem, type ReturnEquipmentInfo, serialsOf } from "../returnEquipment";
import {
  cancelExtenderWifiCoverageService,
  getReturnEquipment,
  removeExtender,
} from "../returnEquipmentService";
import { text } from "../texts";

const STEPS = [
  ...Object.values(ReturnEquipmentScreens),
  InternetStackScreenName.SIMPLE_RETURN_EQUIPMENT_MODAL,
];

/** Returns the selected equipment; without a list, cancels the coverage service. */
export function useSubmitReturn(ban: string, info: ReturnEquipmentInfo, selectedList?: EquipmentItem[]) {
  const navigation = useNavigation();
  const ref = useRef<SwipeToHandle>(null);
  const { handleTieredError } = useTieredErrors();
  const stayDuring = useStayDuring();

  // The wrapper holds the customer on the page while the request runs, so that pressing Cancel
  // meanwhile doesn't hide the outcome.
  const { send, isSending } = useSend(() => stayDuring(submit(ban, info, selectedList)), {
    isFinal: true,
    onSent() {
      const confirmation = selectedList
        ? InternetStackScreenName.RETURN_CONFIRMATION_MODAL
        : InternetStackScreenName.RETURN_EQUIPMENT_CANCEL_SERVICE_CONFIRMATION;
      finishFlow(navigation, STEPS, confirmation, { returnEquipmentInfo: info, selectedList });
    },
    // The `open` words are for an outcome nobody knows; the others say that nothing was submitted.
    onFailed(error) {
      const refused = selectedList ? "notReturned" : "notCancelled";
      handleTieredError(error, false, undefined, {
        title: text(`equipmentReturn.${refused}`),
        text: text("equipmentReturn.tryAgain"),
        open: { title: text("equipmentReturn.unanswered"), text: text("equipmentReturn.checkFirst") },
      });
      // Without the reset the swipe would stay in its completed position and couldn't be used
      // again.
      ref.current?.resetButton();
    },
  });
  return { ref, isSending, onSwipeComplete: () => void send() };
}

async function submit(ban: string, info: ReturnEquipmentInfo, selectedList: EquipmentItem[] | undefined) {
  const review = selectedList ? info.createReturn?.returnEquipment : info.cancelEWCSReview;
  const pageLoad = review?.analytics?.pageLoad?.data;
  if (pageLoad) AnalyticsManager.sendRNPageLoad(pageLoad);

  const outcome = selectedList
    ? await returnExtenders(ban, serialsOf(selectedList))
    : await sendOrLook({
        name: { thing: `extender coverage ${ban}`, wish: "cancel" },
        send: () => cancelExtenderWifiCoverageService(ban),
        look: () => getReturnEquipment({ ban }),
        // The cancellation counts as made once a fresh answer no longer offers it.
        isMade: (left) => !canCancel(left),
      });

  const [error] = outcome;
  // A request that may have arrived can have changed the home even though it failed, so the
  // household data is refreshed then too. It is skipped when the error rules that out.
  if (!error || mayHaveArrived(error)) refreshDeviceAndProfileData();
  // An unknown outcome is reported as unsuccessful, because any error makes the last argument
  // false.
  const formResponse = formResponseOf(info, !selectedList, !error);
  if (formResponse) AnalyticsManager.sendRNFormResponse(formResponse);
  return outcome;
}

const returnExtenders = (ban: string, extenderSerialList: string[]) =>
  sendOrLook({
    name: { thing: `extenders ${ban} ${extenderSerialList.join(" ")}`, wish: "return" },
    send: () => removeExtender({ extenderSerialList }, ban),
    look: () => getReturnEquipment({ ban }),
    isMade({ createReturn, equipment }) {
      // While there is something to return, an answer without its list doesn't tell.
      if (!equipment) return createReturn ? undefined : true;
      // One remaining serial is enough to say no. With A and B sent, a list of B and C means not
      // made, although A is gone; a list of C alone means made.
      return !serialsOf(equipment).some((serial) => extenderSerialList.includes(serial));
    },
  });
