import { deviceConfig } from "@quarvel/core/config";
import { parseHtmlEntities } from "@quarvel/core/utils/pure";
import { Text } from "@quarvel/ui/design-system/text";
import { useColors } from "@quarvel/ui/design-system/tokens";

interface SupportUpsellLegalTextProps {
  legalText: string;
  linkText?: string;
  showButtonLink?: boolean;
  onPressLink: () => void;
}

/** Small print that ends in a link. Screen readers cannot reach into a text, so for them all of it is the link. */
export function SupportUpsellLegalText({
  legalText,
  linkText,
  showButtonLink = true,
  onPressLink,
}: SupportUpsellLegalTextProps) {
  const { textLegal, textLink } = useColors();
  const isOneButton = deviceConfig.useScreenReaderEnabled() && showButtonLink;
  const press = { accessibilityRole: "button", onPress: onPressLink } as const;
  return (
    <Text
      styleName="legalRegular"
      text={`${parseHtmlEntities(legalText)} `}
      customStyle={{ color: textLegal }}
      {...(isOneButton && press)}
    >
      {showButtonLink && (
        <Text
          styleName="legalMedium"
          text={linkText}
          customStyle={{ color: textLink, textDecorationLine: "underline" }}
          {...(!isOneButton && press)}
        />
      )}
    </Text>
  );
}
