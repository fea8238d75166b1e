/*
 * Pairs the toast documents with palette keys, default sizes and test ids. Each function hands
 * KeyedSvgText a function that gives the document, a colorKey and, where the caller may choose
 * one, a color. The size stands first in the style list and the caller's style after it, so the
 * caller can override it. TrashIconRed is the exception and sets no size.
 */
import { getGeneratedTestID } from "@quarvel/core/utils/pure";
import { KeyedSvgText } from "@quarvel/ui/icons/frame";
import type { ReactElement } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import {
  bellIconSvg,
  clockIconSvg,
  errorAlertIconSvg,
  errorRoundIconSvg,
  infoIconSvg,
  successRoundIconSvg,
  trashIconSvg,
  warningTriangleIconSvg,
} from "./documents";

type Style = StyleProp<ViewStyle>;

/**
 * In a style list later entries win, side by side: a caller's { width: 30 } after this gives 30 by
 * 24.
 */
const SIDE = { width: 24, height: 24 };

// These are called, not drawn: also inside conditions and toast renderers. So they only return an element
// and leave the palette to it.

type ErrorAlertIconOptions = { customStyle?: Style; height?: number; width?: number };

/**
 * Takes one options object, which must be given even when empty. Width and height go into both the
 * document and the style, whereas a size in customStyle reaches the style alone.
 */
export const ErrorAlertIcon = ({
  customStyle,
  height = 19,
  width = 22,
}: ErrorAlertIconOptions): ReactElement => (
  <KeyedSvgText
    document={(color) => errorAlertIconSvg(color, height, width)}
    colorKey="ORANGE_REV"
    style={[{ width, height }, customStyle]}
    testID="tradeinInfoIcon"
  />
);

/**
 * Height comes before width. To set only the fill, a caller passes undefined for the parameters
 * before it, which brings in their defaults.
 */
export const ToastWarningIcon = (
  style: Style = {},
  accessibilityLabel?: string,
  height = 24,
  width = 24,
  fill?: string,
): ReactElement => (
  <KeyedSvgText
    document={() => warningTriangleIconSvg}
    color={fill}
    colorKey="ORANGE_REV"
    style={[{ width, height }, style]}
    testID={getGeneratedTestID("toast_warning_icon")}
    accessibilityLabel={accessibilityLabel}
  />
);

/**
 * Shares its test id with ToastSuccessIcon, so the id alone doesn't tell a test which of the two
 * is shown.
 */
export const ToastErrorIcon = (style: Style = {}, fill?: string): ReactElement => (
  <KeyedSvgText
    document={errorRoundIconSvg}
    color={fill}
    colorKey="RED_REV"
    style={[SIDE, style]}
    testID="iconTestId"
  />
);

/**
 * The same document, size and palette key as ToastErrorIcon, but with a label for screen readers
 * and a generated test id.
 */
export const ToastRoundErrorIcon = (
  style: Style = {},
  accessibilityLabel?: string,
  fill?: string,
): ReactElement => (
  <KeyedSvgText
    document={errorRoundIconSvg}
    color={fill}
    colorKey="RED_REV"
    style={[SIDE, style]}
    testID={getGeneratedTestID("toast_error_icon")}
    accessibilityLabel={accessibilityLabel}
  />
);

/**
 * The document is a ready string with its green inside, so it is wrapped in a function to fit the
 * property.
 */
export const ToastSuccessIcon = (style: Style = {}): ReactElement => (
  <KeyedSvgText
    document={() => successRoundIconSvg}
    colorKey="GREEN"
    style={[SIDE, style]}
    testID="iconTestId"
  />
);

export const ToastInfoIcon = (style: Style = {}): ReactElement => (
  <KeyedSvgText document={infoIconSvg} colorKey="BLUE_REV" style={[SIDE, style]} />
);

export const ToastClockIcon = (style: Style = {}): ReactElement => (
  <KeyedSvgText document={clockIconSvg} colorKey="ORANGE_REV" style={[SIDE, style]} />
);

export const ToastBellIcon = (style: Style = {}): ReactElement => (
  <KeyedSvgText document={bellIconSvg} colorKey="BLUE_REV" style={[SIDE, style]} />
);

/**
 * The fill comes first here and the style second, the other way round than in ToastErrorIcon.
 */
export const TrashIcon = (fill?: string, style?: Style, accessibilityLabel?: string): ReactElement => (
  <KeyedSvgText
    document={trashIconSvg}
    color={fill}
    colorKey="HIGH_EMPHASIS"
    style={[SIDE, style]}
    testID="trashIcon_testID"
    accessibilityLabel={accessibilityLabel}
  />
);

type TrashIconRedOptions = { customStyle?: Style; color?: string };

/**
 * With no 24 by 24 base in the style, a size has to come from customStyle. It carries an id where
 * TrashIcon has a testID.
 */
export const TrashIconRed = ({ customStyle = {}, color }: TrashIconRedOptions): ReactElement => (
  <KeyedSvgText document={trashIconSvg} color={color} colorKey="RED" style={customStyle} id="trashIconSvg" />
);

export const TrashIconToast = (style: Style = {}): ReactElement => (
  <KeyedSvgText document={trashIconSvg} colorKey="RED_REV" style={[SIDE, style]} id="trashIconToastSvg" />
);
