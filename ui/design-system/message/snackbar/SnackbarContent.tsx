/*
 * Stacks title, message and, if asked, the link in one column of the snackbar. It trims the raw
 * texts itself, because BaseSnackbar passes its props on as they came. BaseSnackbar draws the link
 * beside the column exactly when `linkTextBottomPosition` is false here, so it never stands in
 * both places.
 */
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { View } from "react-native";
import { SnackbarLink, type SnackbarLinkProps } from "./SnackbarLink";
import { sanitizeText } from "./sanitizeText";

export type SnackbarContentProps = SnackbarLinkProps & {
  title?: string;
  textMessage?: string;
  /** The link stands under the message instead of beside it. */
  linkTextBottomPosition?: boolean;
};

export function SnackbarContent({
  title,
  textMessage,
  linkTextBottomPosition = false,
  ...link
}: SnackbarContentProps) {
  const styles = useStyles();
  // A missing title becomes an empty string, so Text and its label never get undefined.
  const heading = sanitizeText(title);
  const message = sanitizeText(textMessage);
  return (
    <View style={styles.column}>
      <Text
        text={heading}
        accessibilityLabel={heading}
        styleName="headingXsMedium"
        ellipsizeMode="clip"
        customStyle={styles.title}
      />
      <Text
        text={message}
        accessibilityLabel={message}
        styleName="bodySmRegular"
        ellipsizeMode="clip"
        customStyle={styles.message}
      />
      {linkTextBottomPosition && <SnackbarLink {...link} />}
    </View>
  );
}

/**
 * Built through a hook because the text colours come from the theme. `flex: 1` lets the column
 * fill what the other parts of the row leave.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  column: { flex: 1 },
  title: { color: colors.textInverseHeading, marginTop: Space._3Xs, marginBottom: Space._2Xs },
  message: { color: colors.textInverseBody },
}));
