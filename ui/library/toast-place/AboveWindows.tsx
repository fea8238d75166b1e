import { Live } from "@quarvel/core/config";
import { type ReactNode, useEffect, useState } from "react";

/** What draws in each window over the app, the newest last. */
const windows = new Live<readonly ((content: ReactNode) => void)[]>([]);

/** Draws what concerns the whole app in the newest window over it: below that nobody would see it. */
export function AboveWindows({ children }: { children: ReactNode }) {
  const newest = windows.useValue().at(-1);
  useEffect(() => {
    newest?.(children);
    return () => newest?.(null);
  }, [newest, children]);
  return newest ? null : children;
}

/** A window's place for it. */
export function TopOfWindow() {
  const [content, setContent] = useState<ReactNode>(null);
  useEffect(() => {
    windows.value = [...windows.value, setContent];
    return () => {
      windows.value = windows.value.filter((other) => other !== setContent);
    };
  }, []);
  return content;
}
