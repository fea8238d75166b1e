import { duringSession, sessionSignal } from "@quarvel/core/session";
import { isAsyncThunkAction, isPending, type Middleware } from "@reduxjs/toolkit";

/** The session in which each running query, mutation or thunk began, by its request id. */
const beganIn = new Map<string, AbortSignal>();

type ServiceCall = Promise<unknown> & { requestId: string; unwrap: () => Promise<unknown> };

const keptServices = new Set<string>();
const NO_END = new AbortController().signal;

/** The service belongs to the phone: its outcomes arrive whoever has left meanwhile. */
export const letOutcomesArrive = (reducerPath: string) => void keptServices.add(reducerPath);

const sessionOf = ({ type }: { type: string }) =>
  keptServices.has(type.split("/")[0] ?? "") ? NO_END : sessionSignal();

/** What `initiate` answers with. The thunk inside it must settle, or its query could never be asked again. */
const isServiceCall = (result: unknown): result is ServiceCall =>
  result instanceof Promise && "unwrap" in result && ("refetch" in result || "reset" in result);

/**
 * Query services abort their requests when a customer leaves, and would report each as a failure. Neither a
 * reducer nor a waiting caller hears of it.
 */
export const dropLateOutcomes: Middleware = () => (next) => (action) => {
  if (isAsyncThunkAction(action)) {
    const { requestId } = action.meta;
    const session = beganIn.get(requestId);
    if (isPending(action)) beganIn.set(requestId, sessionOf(action));
    else beganIn.delete(requestId);
    return session?.aborted ? action : next(action);
  }

  const result = next(action);
  if (!isServiceCall(result)) return result;
  const session = beganIn.get(result.requestId) ?? sessionSignal();
  return Object.assign(duringSession(result, session), result, {
    unwrap: () => duringSession(result.unwrap(), session),
  });
};
