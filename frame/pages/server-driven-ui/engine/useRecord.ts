import { isEqual, smartMerge } from "@quarvel/core/utils/pure";
import type { LayoutData } from "@quarvel/frame/pages/server-driven-ui/format";
import { useCallback, useState } from "react";

/** A record that is changed by merging. Hooks and effects write at every draw: what changes nothing must not draw again. */
export function useRecord(initial: LayoutData = {}): [LayoutData, (values: LayoutData) => void] {
  const [record, setRecord] = useState(initial);
  const merge = useCallback((values: LayoutData) => {
    setRecord((before) => {
      const after = smartMerge(before, values);
      return isEqual(before, after) ? before : after;
    });
  }, []);
  return [record, merge];
}
