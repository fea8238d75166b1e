import { delay } from "@quarvel/core/utils/pure";
import { useEffect, useRef, useState } from "react";
import { registerSheet } from "./sheetManager";

interface SheetEvents {
  onOpen?: (payload: unknown) => void;
  onClose?: (payload: unknown) => void;
  /** Waits so long before it opens. */
  delayMs: number;
}

/** Makes a sheet answer to its id, and keeps what it was opened and closed with. */
export function useSheet(id: string, events: SheetEvents) {
  const [isVisible, setIsVisible] = useState(false);
  const [payload, setPayload] = useState<unknown>();
  const latest = useRef(events);
  latest.current = events;
  const last = useRef({ isOpen: false, payload: undefined as unknown, waiting: [] as (() => void)[] });
  /** The last call that wanted the sheet open, unless it was taken back. */
  const wish = useRef<object>(undefined);

  const settle = () => {
    const { waiting } = last.current;
    last.current.waiting = [];
    for (const resolve of waiting) resolve();
  };
  const turn = (isOpen: boolean, given: unknown) => {
    last.current.isOpen = isOpen;
    last.current.payload = given;
    setIsVisible(isOpen);
    return new Promise<void>((resolve) => last.current.waiting.push(resolve));
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: everything else is read when it is needed
  useEffect(() => {
    const unregister = registerSheet(id, {
      async show(given) {
        setPayload(given);
        const ownWish = {};
        wish.current = ownWish;
        if (latest.current.delayMs) await delay(latest.current.delayMs);
        if (wish.current === ownWish && !last.current.isOpen) await turn(true, given);
      },
      async hide(given) {
        wish.current = undefined;
        if (last.current.isOpen) await turn(false, given);
      },
    });
    return () => {
      wish.current = undefined;
      unregister();
      settle();
    };
  }, [id]);

  return {
    isVisible,
    payload,
    close: () => void turn(false, undefined),
    /** For the window that holds the sheet: it has fully come, or gone. */
    onShown() {
      settle();
      latest.current.onOpen?.(last.current.payload);
    },
    onHidden() {
      settle();
      latest.current.onClose?.(last.current.payload);
    },
  };
}
