import { getGeneratedTestID } from "@quarvel/core/utils/pure";
import { HeaderLookContext } from "@quarvel/frame/navigation/headers/app-header";
import { pageTitle, Text } from "@quarvel/ui/design-system/text";
import { FontSize, FontsFamily, LetterSpacing, LineHeight, useColors } from "@quarvel/ui/theme";
import { useContext } from "react";

const paymentHeaderTitle = getGeneratedTestID("payment_header_title", "one_click_payment_navigation");

function useTitleColor() {
  const { HIGH_EMPHASIS } = useColors();
  return useContext(HeaderLookContext).color ?? HIGH_EMPHASIS;
}

/** Fades in while the product's own title scrolls away. */
export function PdpHeaderTitle({ title, titleOpacity }: { title: string; titleOpacity: number }) {
  const color = useTitleColor();
  return (
    <Text
      animated
      styleName="headingSmBold"
      text={title}
      customStyle={{ color, opacity: title ? titleOpacity : 0 }}
    />
  );
}

export function OneClickPaymentHeaderTitle({ title }: { title: string }) {
  const color = useTitleColor();
  return (
    <Text
      testID={paymentHeaderTitle}
      {...pageTitle}
      accessibilityRole="header"
      text={title}
      numberOfLines={1}
      ellipsizeMode="tail"
      allowFontScaling={false}
      customStyle={{
        maxWidth: 160,
        color,
        fontFamily: FontsFamily.SANS_BOLD,
        fontSize: FontSize.M,
        lineHeight: LineHeight.M,
        letterSpacing: LetterSpacing.XL,
      }}
    />
  );
}
