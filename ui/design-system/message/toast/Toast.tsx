/*
 * Turns a toast type into a BaseToast with its icon and border colour. Toast picks the component
 * from a map and hands on the remaining props. The type union and TOAST_TYPES are derived from
 * that same map, so they stay in step with it.
 */
import { type ColorKey, useColors } from "@quarvel/ui/design-system/tokens";
import { pickVariation } from "@quarvel/ui/design-system/variations";
import type { ReactNode } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import { type FixedNoticeType, NoticeIcon } from "../noticeIcons";
import { BaseToast, type BaseToastProps } from "./BaseToast";

type CustomToastProps = BaseToastProps & { customIcon?: ReactNode; customBorderStyle?: StyleProp<ViewStyle> };

/**
 * Makes one component per type at module load, so React sees the same component on every draw.
 */
const fixedToast = (type: FixedNoticeType, borderColorKey: ColorKey) =>
  function FixedToast(props: BaseToastProps) {
    // The factory gets a key, not a colour, because a hook can run only while a component draws.
    const borderColor = useColors(borderColorKey);
    // A caller's `borderStyle` replaces this whole object; the two are not merged, so a style with
    // only a width loses the type's colour.
    return <BaseToast icon={<NoticeIcon type={type} />} borderStyle={{ borderColor }} {...props} />;
  };

export const SuccessToast = fixedToast("success", "surfaceInverseSuccess");
export const InfoToast = fixedToast("information", "surfaceInverseInfo");
export const UrgentToast = fixedToast("urgent", "surfaceInverseUrgent");
export const WarningToast = fixedToast("warning", "surfaceInverseWarning");

/**
 * Without `customIcon` and `customBorderStyle` it has neither an icon nor a border style of its
 * own.
 */
export const CustomToast = ({ customIcon, customBorderStyle, ...props }: CustomToastProps) => (
  <BaseToast icon={customIcon} borderStyle={customBorderStyle} {...props} />
);

const toastTypesMap = {
  success: SuccessToast,
  information: InfoToast,
  urgent: UrgentToast,
  warning: WarningToast,
  custom: CustomToast,
};

export type ToastType = keyof typeof toastTypesMap;

/**
 * Follows the order of the map, which is also the order on the sample sheet.
 */
export const TOAST_TYPES = Object.keys(toastTypesMap) as ToastType[];

export type ToastProps = CustomToastProps & { type?: ToastType };

/** One short line that comes from below and goes by itself; its owner takes it away afterwards. */
export function Toast({ type, ...props }: ToastProps) {
  const TypedToast = pickVariation(toastTypesMap, type, "success");
  return <TypedToast {...props} />;
}
