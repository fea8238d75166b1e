import { getGeneratedTestID } from "@quarvel/core/utils/pure";
import { Text } from "@quarvel/ui/design-system/text";
import { FontSize, FontsFamily, LetterSpacing, LineHeight, useColors } from "@quarvel/ui/theme";

const paymentHeaderTitle = getGeneratedTestID("payment_header_title", "one_click_payment_navigation");

/** Fades in while the product's own title scrolls away. */
export function PdpHeaderTitle({ title, titleOpacity }: { title: string; titleOpacity: number }) {
  const { HIGH_EMPHASIS } = useColors();
  return (
    <Text
      animated
      styleName="headingSmBold"
      text={title}
      customStyle={{ color: HIGH_EMPHASIS, opacity: title ? titleOpacity : 0 }}
    />
  );
}

export function OneClickPaymentHeaderTitle({ title }: { title: string }) {
  const { HIGH_EMPHASIS } = useColors();
  return (
    <Text
      testID={paymentHeaderTitle}
      accessibilityRole="header"
      text={title}
      numberOfLines={1}
      ellipsizeMode="tail"
      allowFontScaling={false}
      customStyle={{
        maxWidth: 160,
        color: HIGH_EMPHASIS,
        fontFamily: FontsFamily.SANS_BOLD,
        fontSize: FontSize.M,
        lineHeight: LineHeight.M,
        letterSpacing: LetterSpacing.XL,
      }}
    />
  );
}
