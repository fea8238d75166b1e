import { type ServiceResult, until } from "@quarvel/core/utils/pure";
import type { ThunkAction, UnknownAction } from "@reduxjs/toolkit";
import { type RootState, store } from "./store";

interface Request<Answer> {
  unwrap: () => Promise<Answer>;
  unsubscribe: () => void;
}

/** An endpoint of a query service. */
interface Query<Arg, Answer> {
  initiate: (
    arg: Arg,
    options: { forceRefetch: true },
  ) => ThunkAction<Request<Answer>, RootState, unknown, UnknownAction>;
}

/** Asks the back end now, whatever is known already. The screens that show the answer follow. */
export async function askAnew<Arg, Answer>(
  { initiate }: Query<Arg, Answer>,
  arg: NoInfer<Arg>,
): Promise<ServiceResult<Answer>> {
  const request = store.dispatch(initiate(arg, { forceRefetch: true }));
  // It subscribes until then: an answer that nobody keeps is dropped after a while, and a new request for it with it.
  return until(request.unwrap()).finally(request.unsubscribe);
}
