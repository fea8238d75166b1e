/*
 * Draws the server's markup as one text with nested texts inside it. `runsOf` cuts the markup into
 * runs, each with its words, its boldness, its urgency and perhaps an address. A run with an
 * address becomes a pressable link, the others are plain words in the colour of their urgency.
 */
import { nativeFlowNavigationHandler } from "@quarvel/frame/navigation/native-flow";
import { Text, type TextProps } from "@quarvel/ui/design-system/text";
import { useColors } from "@quarvel/ui/design-system/tokens";
import { runsOf } from "./markup";

/**
 * Each size needs both a plain and a bold style. Links take the bold one, whatever the markup says
 * of them.
 */
const STYLES = {
  lg: { plain: "bodyLgRegular", bold: "bodyLgMedium" },
  xs: { plain: "bodyXsRegular", bold: "bodyXsMedium" },
  sm: { plain: "bodySmRegular", bold: "bodySmMedium" },
} as const;

interface StatusTextProps extends Pick<TextProps, "customStyle" | "testID"> {
  html: string | undefined;
  /** The account that its links are about. */
  accountNumber?: string;
  size?: keyof typeof STYLES;
  /**
   * Colours all the words but the links as urgent, even those outside an urgent span.
   */
  isUrgent?: boolean;
}

/** A line of the server's markup. The kit's HTML view loads late, and the buttons under it would jump. */
export function StatusText({ html = "", accountNumber, size = "sm", isUrgent, ...line }: StatusTextProps) {
  const { textBody, textUrgent, textLink } = useColors();
  const runs = runsOf(html);
  // Markup that holds tags but no words also ends here, so it leaves no empty line.
  if (runs.length === 0) return null;
  return (
    <Text styleName={STYLES[size].plain} {...line}>
      {runs.map(({ words, url, ...run }, index) =>
        url ? (
          <Text
            key={index}
            text={words}
            styleName={STYLES[size].bold}
            customStyle={{ color: textLink, textDecorationLine: "underline" }}
            accessibilityRole="link"
            onPress={() =>
              nativeFlowNavigationHandler.onUrlNavigation({ url, accountNumber, requiresAuth: true })
            }
          />
        ) : (
          <Text
            key={index}
            text={words}
            styleName={STYLES[size][run.isBold ? "bold" : "plain"]}
            customStyle={{ color: isUrgent || run.isUrgent ? textUrgent : textBody }}
          />
        ),
      )}
    </Text>
  );
}
