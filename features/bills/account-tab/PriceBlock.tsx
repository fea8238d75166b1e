/*
 * Draws the amount due as a regular currency sign and a bold figure, nested in one Text so that
 * they run on in one line.
 */
import type { BillService } from "@quarvel/features/bills/model";
import { bareAmount, currencyOf } from "@quarvel/features/bills/wording";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { useColors } from "@quarvel/ui/theme";
import { Text } from "react-native";
import { priceColor } from "./rules";

export function PriceBlock({ service, isHero = false }: { service: BillService; isHero?: boolean }) {
  // `priceColor` gives the name of a theme colour, such as GREEN for a credit, and the theme turns
  // it into the colour itself.
  const customStyle = { color: useColors()[priceColor(service)] };
  return (
    <Text>
      <TextWithStyle text={currencyOf(service.amount)} styleName="bodyLgRegular" customStyle={customStyle} />
      <TextWithStyle
        text={bareAmount(service.amount?.amountDue)}
        styleName={isHero ? "heading2XlBold" : "headingXlBold"}
        customStyle={customStyle}
      />
    </Text>
  );
}
