/** What a service function answers: exactly one of the two is set, and callers look at the error first. */
export type ServiceResult<Payload, Failure = Error> =
  [error: Failure, payload: undefined] | [error: undefined, payload: Payload];

/** Waits for a pending result and answers with a pair; never rejects. */
export async function until<Payload, Failure = Error>(
  pending: PromiseLike<Payload>,
): Promise<ServiceResult<Payload, Failure>> {
  try {
    return [undefined, await pending];
  } catch (reason) {
    // A rejection without a reason must still read as a failure.
    return [(reason || new Error("Failed without a reason")) as Failure, undefined];
  }
}

export async function untilSuccess<Failure = Error>(
  pending: PromiseLike<unknown>,
): Promise<ServiceResult<true, Failure>> {
  const [error] = await until<unknown, Failure>(pending);
  return error ? [error, undefined] : [undefined, true];
}

export const delay = (ms: number) => new Promise<void>((resolve) => setTimeout(resolve, ms));

/** For who fetches several things at once, and wants all or none: a failure rejects. */
export async function orReject<Payload>(result: Promise<ServiceResult<Payload>>): Promise<Payload> {
  const [error, payload] = await result;
  if (error) throw error;
  return payload as Payload;
}
