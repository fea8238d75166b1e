/*
 * Lays confirmed changes over the settings from the card.
 */
import { getToggleById, withConfirmedChanges } from "@quarvel/features/security/call-blocking";
import { useMemo } from "react";
import type { CallSetting, CallSettingsData } from "../cardData";

/** What happens to a line's calls as its card says, with the choices that were confirmed since. */
export function useLatestSettings({
  settings = NONE,
  lineNumber: ctn = "",
}: CallSettingsData): CallSetting[] {
  // With option A selected on the card and B confirmed since, B alone comes out selected. Options
  // are copied, so the card's data stays as it was. If no toggle is found, none is selected.
  return useMemo(() => {
    const toggles = settings.flatMap(({ id, options = [] }) =>
      options.filter(({ isSelected }) => isSelected).map(({ action }) => ({ id, action })),
    );
    const latest = withConfirmedChanges({ ctn, toggles });
    return settings.map(({ options, ...setting }) => {
      const chosen = getToggleById(setting.id, latest)?.action;
      return {
        ...setting,
        options: options?.map((option) => ({ ...option, isSelected: option.action === chosen })),
      };
    });
  }, [settings, ctn]);
}

/**
 * One shared array, because a new [] on each render would defeat the memo.
 */
const NONE: CallSetting[] = [];
