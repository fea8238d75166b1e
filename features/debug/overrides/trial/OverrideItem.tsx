/*
 * Turns one key of the trial configuration into a dropdown with three states.
 */
import type { TryQuarvelConfig } from "@quarvel/core/config";
import { DropdownRow, type Option } from "@quarvel/features/debug/rows";
import { FontSize } from "@quarvel/ui/theme";

/**
 * Undefined is a state of its own, distinct from false: "Off" forces the value, "Not overridden"
 * leaves it alone.
 */
export const OVERRIDE_OPTIONS: readonly Option<boolean | undefined>[] = [
  { label: "Not overridden", value: undefined },
  { label: "On", value: true },
  { label: "Off", value: false },
];

interface OverrideItemProps {
  title: string;
  configKey: string;
  config: TryQuarvelConfig;
  onChange: (configKey: string, value: boolean | undefined) => void;
  /**
   * Other labels for the same values. The current label is found by strict equality, so a missing
   * key shows the undefined option and a value outside the options shows an empty label.
   */
  data?: typeof OVERRIDE_OPTIONS;
}

/** One of the values by which testers change how a trial goes. */
export const OverrideItem = ({
  title,
  configKey,
  config,
  onChange,
  data = OVERRIDE_OPTIONS,
}: OverrideItemProps) => (
  <DropdownRow
    testID={`${configKey}-dropdown`}
    title={title}
    titleStyle={{ fontSize: FontSize.S }}
    value={data.find(({ value }) => value === config[configKey])?.label ?? ""}
    data={data}
    onChange={(value) => onChange(configKey, value)}
  />
);
