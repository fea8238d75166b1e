/*
 * Runs a loader on mount and turns its answer into one of three states: loading, failed, or there
 * with a text.
 */
import { getAtPath, until } from "@quarvel/core/utils/pure";
import { useCallback, useEffect, useRef, useState } from "react";

type LegalTextState = { kind: "loading" | "failed" } | { kind: "there"; text: string };

/** Loads a text when it is first shown, and again after a failure. */
export function useLegalText(load: () => Promise<unknown>) {
  const [state, setState] = useState<LegalTextState>({ kind: "loading" });
  const latest = useRef(load);
  // Renewed at each render, so that retry calls the newest load while keeping one identity; a new
  // closure from the caller does not set off the effect again.
  latest.current = load;

  const retry = useCallback(async () => {
    setState({ kind: "loading" });
    const [, answer] = await until(latest.current());
    // The answer is either the text itself or an object that holds it. What is no string, or only
    // blanks, counts as failed, and so does a rejected load.
    const text = typeof answer === "string" ? answer : getAtPath(answer, "content.longLegal");
    setState(typeof text === "string" && text.trim() ? { kind: "there", text } : { kind: "failed" });
  }, []);
  useEffect(() => {
    void retry();
  }, [retry]);
  return { state, retry };
}
