import {
  isNotSent,
  mayHaveArrived,
  RefusedInside,
  refusalInside,
  statusOfFailure,
} from "@quarvel/core/network";
import { useSend } from "@quarvel/core/sending";
import type { ServiceResult } from "@quarvel/core/utils/pure";
import type { ServiceAddress } from "@quarvel/features/shop/address";
import { failureWords, type Reason } from "@quarvel/frame/failure-words";
import { useRef, useState } from "react";
import type { DeliveredCart, DeliveryAddressRecord } from "./records";
import { useLazyDeliveryAddressQuery } from "./state";

export enum ChangeDeliveryAddressTransactionState {
  IDLE = 0,
  PENDING = 1,
  FAILURE = 2,
  FAILURE_INVALID_ADDRESS = 3,
  SUCCESS = 4,
}

const State = ChangeDeliveryAddressTransactionState;

/** How the service refuses an address that nothing can be sent to. */
const UNPROCESSABLE = 422;

interface Failure {
  state: ChangeDeliveryAddressTransactionState;
  /** The service may have taken the new address all the same. */
  isOpen: boolean;
  /** Why it was refused, if that is known. */
  reason?: Reason;
}

const asTyped = ({ glid, addressLine1, addressLine2, city, state, zip }: ServiceAddress) => {
  const street = [addressLine1, addressLine2].filter(Boolean).join(", ");
  const cityStateZipCode = [city, [state, zip].filter(Boolean).join(" ")].filter(Boolean).join(", ");
  return { id: glid || `${street}, ${cityStateZipCode}`, street, cityStateZipCode };
};

/**
 * The former address stays in force until the service has taken the new one. After a lost answer nobody knows which of
 * the two it is: `onChanged` then gets none. It is told also where the sheet has gone meanwhile.
 */
export function useChangeDeliveryAddress(
  cart: DeliveredCart,
  onChanged: (address: DeliveryAddressRecord | undefined) => void,
  close: () => void,
) {
  const [send] = useLazyDeliveryAddressQuery();
  const isUnknown = useRef(false);

  async function change(address: ServiceAddress): Promise<ServiceResult<DeliveryAddressRecord, Failure>> {
    const request = send({ ...cart, address });
    const { data, error: failure } = await request;
    // What is still subscribed is kept, and would answer for the same address the next time.
    request.unsubscribe();
    const refusal = refusalInside(data);
    const error = failure ?? (refusal && new RefusedInside(refusal));
    // A failure that was told elsewhere comes without an error, and without data.
    if (data && !error) {
      const taken = { ...asTyped(address), ...data.deliveryAddress };
      isUnknown.current = false;
      onChanged(taken);
      return [undefined, taken];
    }
    // What never left says nothing of an earlier try.
    const isOpen = mayHaveArrived(error) || (isUnknown.current && isNotSent(error));
    if (isOpen) {
      isUnknown.current = true;
      onChanged(undefined);
    }
    const isInvalid = statusOfFailure(error) === UNPROCESSABLE;
    const state = isInvalid ? State.FAILURE_INVALID_ADDRESS : State.FAILURE;
    return [{ state, isOpen, reason: failureWords("refused", error) }, undefined];
  }

  const [hasChanged, setHasChanged] = useState(false);
  const sending = useSend(change, {
    // The sheet slides away: another press would change the address once more.
    isFinal: true,
    onSent() {
      setHasChanged(true);
      close();
    },
  });
  const progress = sending.isSending ? State.PENDING : (sending.error?.state ?? State.IDLE);
  return {
    changeAddress: sending.send,
    state: hasChanged ? State.SUCCESS : progress,
    isOpen: !!sending.error?.isOpen,
    reason: sending.error?.reason,
    reset() {
      setHasChanged(false);
      sending.reset();
    },
  };
}
