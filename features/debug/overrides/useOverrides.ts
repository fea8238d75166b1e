import { EnvConfigManager } from "@quarvel/core/environment";
import { saveRuntimeDebugData } from "@quarvel/features/debug/environment";
import { useCallback, useState } from "react";

/** The values that a tester has put in place of the delivered ones. */
export function useOverrides(kind: "debugFeatureFlags" | "debugExperiments") {
  const [overrides, setOverrides] = useState<Record<string, unknown>>(
    EnvConfigManager.runtimeDebugData[kind],
  );

  const replace = useCallback(
    (next: Record<string, unknown>) => {
      saveRuntimeDebugData({ [kind]: next });
      setOverrides(next);
    },
    [kind],
  );

  /** Without a value the delivered one holds again. */
  const override = useCallback(
    (key: string, value?: unknown) => {
      const { [key]: _, ...others } = EnvConfigManager.runtimeDebugData[kind] as Record<string, unknown>;
      replace(value === undefined ? others : { ...others, [key]: value });
    },
    [kind, replace],
  );

  return { overrides, override, replace };
}
