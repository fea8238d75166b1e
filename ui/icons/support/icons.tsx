/*
 * Turns the support documents into elements for React Native. filledIcon makes functions that take
 * a fill and a style, while internetIcon and HeartsIcon choose a light or dark document instead.
 * They take positional arguments, so they are called and not written as JSX tags.
 */
import { getWidthAndHeight } from "@quarvel/ui/icons/frame";
import { SvgText } from "@quarvel/ui/icons/picture";
import type { ReactElement } from "react";
import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import * as documents from "./documents";

/** The style may size the icon. */
const filledIcon =
  (document: (fill: string) => string, testID: string, width = 32, height = width) =>
  (fill: string, style?: StyleProp<ViewStyle>): ReactElement => (
    <SvgText
      xml={document(fill)}
      {...getWidthAndHeight(StyleSheet.flatten(style), width, height)}
      {...{ style, fill, testID }}
    />
  );

/**
 * Only a width is given, so the height follows it: the icon is 22 by 22 by default, though its
 * canvas is 28.
 */
export const wrenchIcon = filledIcon(documents.wrench, "wrenchIcon", 22);
export const thumbsUpIcon = filledIcon(documents.thumbsUp, "thumbsUpIcon", 26, 30);
export const calendarNewIcon = filledIcon(documents.calendarNew, "calendarGreenChkIcon", 22);
export const vanIcon = filledIcon(documents.van, "vanIcon");
export const caseManagementIcon = filledIcon(documents.caseManagement, "caseManagementIcon");
export const giftIcon = filledIcon(documents.gift, "giftIcon");
export const noWifiIcon = filledIcon(documents.noWifiIconSvg, "noWifiIcon");

export function internetIcon(isLarge = false, isDark = false): ReactElement {
  const size = isLarge ? 50 : 29;
  // The document and the element get the same size, 29 or 50, so both must change together.
  const xml = (isDark ? documents.internetIconDark : documents.internetIconLight)(size);
  return <SvgText xml={xml} width={size} height={size} testID="smbIcon" />;
}

/**
 * The document is a square with the width as its side; the height goes to the element alone.
 */
export const HeartsIcon = (isDark: boolean, width: number, height: number): ReactElement => (
  <SvgText xml={documents.hearts(width, isDark)} width={width} height={height} />
);
