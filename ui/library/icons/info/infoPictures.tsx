/*
 * Turns the finished SVG texts into functions that draw them, each taking only an optional style.
 */
import { SvgText } from "@quarvel/ui/icons/picture";
import type { ReactElement } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import { checkSlipSvgBankAccount, checkSlipSvgRouting, cvv3DigitsSvg, cvv4DigitsSvg } from "./infoDocuments";

/**
 * The width and height must repeat those of the drawing to keep its proportions; a caller's style
 * comes later and can override them.
 */
const picture =
  (xml: string, testID: string, width: number, height: number) =>
  (style: StyleProp<ViewStyle> = {}): ReactElement => (
    <SvgText xml={xml} testID={testID} style={[{ width, height }, style]} />
  );

export const cvv3Digits = picture(cvv3DigitsSvg, "cvv3Digits_testID", 157, 99);
export const cvv4Digits = picture(cvv4DigitsSvg, "cvv4Digits_testID", 157, 99);
export const checkSlipRouting = picture(checkSlipSvgRouting, "checkSlipDark_testID", 314, 140);
export const checkSlipBankAccount = picture(checkSlipSvgBankAccount, "checkSlipBankAccount_testID", 314, 140);
