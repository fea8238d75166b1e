import { type DependencyList, useEffect, useRef, useState } from "react";

type Fetchers<Data extends unknown[]> = {
  [Index in keyof Data]: (signal: AbortSignal) => Promise<Data[Index]>;
};

export interface Fetching<Data> {
  data?: Data;
  isLoading: boolean;
  hasError: boolean;
  /** What it failed with. */
  error?: unknown;
  retry: () => void;
}

export interface RenewableFetching<Data> extends Fetching<Data> {
  /** Asks anew for what shows already. It stays until the answer is there, and if none comes. */
  renew: (options?: { isQuiet: boolean }) => void;
  /** Not during a quiet one: nobody waits for it. */
  isRenewing: boolean;
}

const LOADING = { isLoading: true, hasError: false, isRenewing: false };

/** Runs the fetchers together, anew whenever a dependency changes. One that rejects fails them all. */
export function useFetchAll<Data extends unknown[]>(
  fetchers: [...Fetchers<Data>],
  dependencies: DependencyList = [],
): RenewableFetching<Data> {
  const [state, setState] = useState<Omit<RenewableFetching<Data>, "retry" | "renew">>(LOADING);
  const [attempt, setAttempt] = useState(0);

  const current = useRef<AbortController>(undefined);
  const fetchAll = ({ signal }: AbortController) =>
    Promise.all(fetchers.map(async (fetcher) => fetcher(signal))) as Promise<Data>;

  // biome-ignore lint/correctness/useExhaustiveDependencies: what counts as a change is the caller's to say
  useEffect(() => {
    const run = new AbortController();
    current.current = run;
    const end = (data?: Data, error?: unknown) =>
      run.signal.aborted || setState({ data, error, isLoading: false, hasError: !data, isRenewing: false });
    setState(LOADING);
    fetchAll(run).then(end, (error) => end(undefined, error));
    return () => run.abort();
  }, [attempt, ...dependencies]);

  function renew({ isQuiet = false } = {}) {
    const run = current.current;
    if (!run || !state.data || state.isRenewing) return;
    const end = (data?: Data) =>
      run.signal.aborted || setState((shown) => ({ ...shown, data: data ?? shown.data, isRenewing: false }));
    setState((shown) => ({ ...shown, isRenewing: !isQuiet }));
    fetchAll(run).then(end, () => end());
  }

  return { ...state, retry: () => setAttempt((count) => count + 1), renew };
}
