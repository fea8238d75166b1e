import { ctnOverrides } from "@quarvel/core/utils/overrides";
import { useState } from "react";

/** A line that the back end is asked about in place of the customer's. */
export function useCtnDebug() {
  const [ctnInput, setCtnInput] = useState("");
  const [ctn, setCtn] = useState(ctnOverrides.getPrimaryCtn);

  function addCtn() {
    if (!ctnOverrides.addCtn(ctnInput)) return;
    setCtnInput("");
    setCtn(ctnOverrides.getPrimaryCtn());
  }
  function removeCtn(removed: string) {
    if (ctnOverrides.removeCtn(removed)) setCtn(undefined);
  }
  function resetCtns() {
    ctnOverrides.clear();
    setCtn(undefined);
  }
  return { ctnInput, setCtnInput, ctn, addCtn, removeCtn, resetCtns };
}
