import { type EffectCallback, type RefObject, useCallback, useEffect, useRef, useState } from "react";

export function useIsFirstRender(): boolean {
  const isFirst = useRef(true);
  useEffect(() => {
    isFirst.current = false;
  }, []);
  return isFirst.current;
}

/** For an answer that may come after its component has gone. */
export function useIsMounted(): RefObject<boolean> {
  const isMounted = useRef(true);
  useEffect(() => {
    // React may take a component's effects back and run them anew.
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);
  return isMounted;
}

/** The value of the previous render; nothing at first. */
export function usePrevious<Value>(value: Value): Value | undefined {
  const previous = useRef<Value>(undefined);
  useEffect(() => {
    previous.current = value;
  });
  return previous.current;
}

/** Runs after every render but the first. */
export function useUpdateEffect(effect: EffectCallback): void {
  const isFirst = useRef(true);
  useEffect(() => {
    if (!isFirst.current) return effect();
    isFirst.current = false;
    return undefined;
  });
}

/** Timers that end with the screen that set them. */
export function useSafeTimeout() {
  const timers = useRef(new Set<ReturnType<typeof setTimeout>>());

  useEffect(() => {
    const pending = timers.current;
    return () => pending.forEach(clearTimeout);
  }, []);

  const setSafeTimeout = useCallback((callback: () => void, ms: number) => {
    const timer = setTimeout(() => {
      timers.current.delete(timer);
      callback();
    }, ms);
    timers.current.add(timer);
    return timer;
  }, []);

  return { setSafeTimeout };
}

/** Shows a loader long enough to be read: both the action and the delay have to end. */
export function useMinimumLoadingTime<Data>({
  asyncAction,
  delay = 1000,
}: {
  asyncAction: () => Promise<Data>;
  delay?: number;
}): { isLoading: boolean; data: Data | null } {
  const [state, setState] = useState<{ isLoading: boolean; data: Data | null }>({
    isLoading: true,
    data: null,
  });

  useEffect(() => {
    let isWanted = true;
    setState({ isLoading: true, data: null });
    const minimum = new Promise((resolve) => setTimeout(resolve, delay));
    Promise.all([asyncAction(), minimum]).then(
      ([data]) => isWanted && setState({ isLoading: false, data }),
      // Service functions answer with their failure; one that rejects all the same leaves the loader up.
      () => undefined,
    );
    return () => {
      isWanted = false;
    };
  }, [asyncAction, delay]);

  return state;
}
