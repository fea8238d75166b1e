import { statusOfFailure } from "@quarvel/core/network";
import { useSend } from "@quarvel/core/sending";
import type { ServiceResult } from "@quarvel/core/utils/pure";
import type { ServiceAddress } from "@quarvel/features/shop/address";
import { useState } from "react";
import type { DeliveryAddressRecord } from "./records";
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
}

/** The former address stays in force until the service has confirmed the new one. */
export function useChangeDeliveryAddress(
  cartId: string | undefined,
  onChanged: (address: DeliveryAddressRecord) => void,
) {
  const [send] = useLazyDeliveryAddressQuery();

  async function change(address: ServiceAddress): Promise<ServiceResult<DeliveryAddressRecord, Failure>> {
    const { data, error } = await send({ cartId, address });
    const changed = error ? undefined : data?.deliveryAddress;
    if (changed?.id) return [undefined, changed];
    const isInvalid = statusOfFailure(error) === UNPROCESSABLE;
    return [{ state: isInvalid ? State.FAILURE_INVALID_ADDRESS : State.FAILURE }, undefined];
  }

  const [hasChanged, setHasChanged] = useState(false);
  const sending = useSend(change, {
    // The sheet slides away: another press would change the address once more.
    isFinal: true,
    onSent(address) {
      setHasChanged(true);
      onChanged(address);
    },
  });
  const progress = sending.isSending ? State.PENDING : (sending.error?.state ?? State.IDLE);
  return { changeAddress: sending.send, state: hasChanged ? State.SUCCESS : progress };
}
