import { type DependencyList, useEffect, useState } from "react";

type Fetchers<Data extends unknown[]> = {
  [Index in keyof Data]: (signal: AbortSignal) => Promise<Data[Index]>;
};

export interface Fetching<Data> {
  data?: Data;
  isLoading: boolean;
  hasError: boolean;
  retry: () => void;
}

const LOADING = { isLoading: true, hasError: false };

/** Runs the fetchers together, anew whenever a dependency changes. One that rejects fails them all. */
export function useFetchAll<Data extends unknown[]>(
  fetchers: [...Fetchers<Data>],
  dependencies: DependencyList = [],
): Fetching<Data> {
  const [state, setState] = useState<Omit<Fetching<Data>, "retry">>(LOADING);
  const [attempt, setAttempt] = useState(0);

  // biome-ignore lint/correctness/useExhaustiveDependencies: what counts as a change is the caller's to say
  useEffect(() => {
    const run = new AbortController();
    const end = (data?: Data) => run.signal.aborted || setState({ data, isLoading: false, hasError: !data });
    setState(LOADING);
    Promise.all(fetchers.map(async (fetcher) => fetcher(run.signal))).then(
      (data) => end(data as Data),
      () => end(),
    );
    return () => run.abort();
  }, [attempt, ...dependencies]);

  return { ...state, retry: () => setAttempt((count) => count + 1) };
}
