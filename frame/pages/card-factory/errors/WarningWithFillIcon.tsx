import { setTestID } from "@quarvel/core/utils/pure";
import { type Length, SvgText } from "@quarvel/ui/icons/picture";
import { nonDifferingColorsDeprecated } from "@quarvel/ui/theme";

export const paymentMethodWarningFillIconTestId = setTestID("wbbPaymentInfo", "PaymentInfo", "SvgXml");

/** A disc out of which an exclamation mark is cut. */
export const iconData = (color: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="64" height="64" viewBox="0 0 64 64"><path fill-rule="evenodd" fill="${color}" d="M32 6a26 26 0 1 0 0 52a26 26 0 0 0 0-52ZM32 17a3 3 0 0 1 3 3v14a3 3 0 0 1-6 0v-14a3 3 0 0 1 3-3ZM32 41a3.5 3.5 0 1 1 0 7a3.5 3.5 0 0 1 0-7Z"/></svg>`;

interface WarningWithFillIconProps {
  color?: string;
  width?: Length;
  height?: Length;
}

/** Also called as a plain function, so it uses no hooks. */
export function WarningWithFillIcon({
  color = nonDifferingColorsDeprecated.ALWAYS_ORANGE,
  width = 64,
  height = 64,
}: WarningWithFillIconProps) {
  return (
    <SvgText
      xml={iconData(color)}
      width={width}
      height={height}
      testID={paymentMethodWarningFillIconTestId}
    />
  );
}
