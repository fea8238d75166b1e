/*
 * Turns a notice type into a BaseSnackbar with the fitting icon. Snackbar looks the type up in a
 * map of components and passes the other props on; the map also yields the type union and the
 * exported list, so a new type is added there.
 */
import { pickVariation } from "@quarvel/ui/design-system/variations";
import type { ReactNode } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import { type FixedNoticeType, NoticeIcon } from "../noticeIcons";
import { BaseSnackbar, type BaseSnackbarProps } from "./BaseSnackbar";

type CustomSnackbarProps = BaseSnackbarProps & {
  customIcon?: ReactNode;
  customBorderStyle?: StyleProp<ViewStyle>;
};

/**
 * Called at module load, not while drawing, so each type stays the same component and React
 * doesn't mount it anew.
 */
const fixedSnackbar = (type: FixedNoticeType) =>
  function FixedSnackbar(props: BaseSnackbarProps) {
    // Props come after the icon, so a caller's own `icon` wins.
    return <BaseSnackbar icon={<NoticeIcon type={type} />} {...props} />;
  };

export const SuccessSnackbar = fixedSnackbar("success");
export const InfoSnackbar = fixedSnackbar("information");
export const UrgentSnackbar = fixedSnackbar("urgent");
export const WarningSnackbar = fixedSnackbar("warning");

/**
 * Takes `customIcon` and `customBorderStyle` out of the props; the fixed types draw nothing from
 * them.
 */
export const CustomSnackbar = ({ customIcon, customBorderStyle, ...props }: CustomSnackbarProps) => (
  <BaseSnackbar icon={customIcon} borderStyle={customBorderStyle} {...props} />
);

const snackbarTypesMap = {
  success: SuccessSnackbar,
  information: InfoSnackbar,
  urgent: UrgentSnackbar,
  warning: WarningSnackbar,
  custom: CustomSnackbar,
};

type SnackbarType = keyof typeof snackbarTypesMap;

/**
 * Object.keys returns plain strings, hence the cast; the order is that of the map.
 */
export const SNACKBAR_TYPES = Object.keys(snackbarTypesMap) as SnackbarType[];

export type SnackbarProps = CustomSnackbarProps & { type?: SnackbarType };

/** A notice with room for a title, a link and a close button. */
export function Snackbar({ type, ...props }: SnackbarProps) {
  const TypedSnackbar = pickVariation(snackbarTypesMap, type, "success");
  return <TypedSnackbar {...props} />;
}
