/*
 * Maps a preset's name to the border, ground and icon of an inline message. The table holds colour
 * keys rather than colours: the hook looks up border and ground in the current colours and leaves
 * the icon's key for whoever draws the icon.
 */
import { type ColorKey, useColors } from "@quarvel/ui/design-system/tokens";
import type { IconName } from "@quarvel/ui/icons/ds";
import { useMemo } from "react";

export const InlineMessagePresets = {
  Success: "success",
  Warning: "warning",
  Informative: "informative",
  Urgent: "urgent",
  Default: "default",
} as const;

export type InlineMessagePreset = (typeof InlineMessagePresets)[keyof typeof InlineMessagePresets];

type Appearance = {
  border: ColorKey;
  backplate: ColorKey;
  /**
   * Left out by `default`, whose messages therefore have no icon.
   */
  iconName?: IconName;
  iconColorKey: ColorKey;
};

/**
 * The Record type demands an entry for each preset, so a new name without a look doesn't compile.
 */
const PRESETS: Record<InlineMessagePreset, Appearance> = {
  success: {
    border: "uiMessagesInlineStrokeSuccess",
    backplate: "uiMessagesInlineBackplateSuccess",
    iconName: "CheckCircleFilled",
    iconColorKey: "iconSuccess",
  },
  warning: {
    border: "uiMessagesInlineStrokeWarning",
    backplate: "uiMessagesInlineBackplateWarning",
    iconName: "ExclamationTriangleFilled",
    iconColorKey: "iconWarning",
  },
  informative: {
    border: "uiMessagesInlineStrokeInformative",
    backplate: "uiMessagesInlineBackplateInformative",
    iconName: "InformationCircleFilled",
    iconColorKey: "iconInfo",
  },
  urgent: {
    border: "uiMessagesInlineStrokeUrgent",
    backplate: "uiMessagesInlineBackplateUrgent",
    iconName: "ExclamationCircleFilled",
    iconColorKey: "iconUrgent",
  },
  default: {
    border: "uiMessagesInlineStrokeCustom",
    backplate: "uiMessagesInlineBackplateCustom",
    iconColorKey: "iconNeutral",
  },
};

type InlineMessageLook = {
  borderColor?: string;
  backplateColor?: string;
  iconName?: string;
  iconColorKey?: ColorKey;
};

/** The look of a preset; a preset that does not exist, as the server may name one, has none. */
export function useInlineMessagePresets(preset: string | undefined): InlineMessageLook {
  const colors = useColors();
  return useMemo(() => {
    // `hasOwn` ignores inherited names: a plain lookup of "constructor" would find a function and
    // pass it off as a preset.
    if (!preset || !Object.hasOwn(PRESETS, preset)) return {};
    // `icon` collects what is left: for "warning" that is iconName "ExclamationTriangleFilled" and
    // iconColorKey "iconWarning".
    const { border, backplate, ...icon } = PRESETS[preset as InlineMessagePreset];
    return { borderColor: colors[border], backplateColor: colors[backplate], ...icon };
  }, [preset, colors]);
}
