/*
 * Renders a text as plain pieces and pressable links in turn. findUrlsInText returns ranges in
 * order and without overlap, and the text between them is sliced from the original, so no
 * character is lost or doubled.
 */
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook } from "@quarvel/ui/design-system/tokens";
import { Fragment, useMemo } from "react";
import { findUrlsInText, type LinkSwitches, type TextLink } from "./findUrlsInText";

interface WrapUrlsWithPressableProps extends LinkSwitches {
  fullText: string;
  /**
   * The position counts from 0 among the links shown, not among characters.
   */
  onUrlPress: (link: TextLink, position: number) => void;
  testID?: string;
}

/** A text whose addresses and phone numbers can be pressed. */
export function WrapUrlsWithPressable(props: WrapUrlsWithPressableProps) {
  const { fullText, onUrlPress, includePhoneNumbers, includeEmailAddresses, testID } = props;
  const styles = useStyles();
  // The switches are listed one by one because an object built on each render would defeat the
  // memo.
  const links = useMemo(
    () => findUrlsInText(fullText, { includePhoneNumbers, includeEmailAddresses }),
    [fullText, includePhoneNumbers, includeEmailAddresses],
  );
  // In 17 characters with a link from 4 to 13, the pieces are 0 to 4, the link, and 13 to the end.
  // Without links, the first slice has no end and gives the whole text.
  return (
    <Text styleName="bodyBaseRegular" testID={testID}>
      {fullText.slice(0, links[0]?.start)}
      {links.map((link, position) => (
        <Fragment key={link.start}>
          <Text
            styleName="bodyBaseRegular"
            text={link.url}
            accessibilityRole="link"
            accessibilityLabel={link.url}
            onPress={() => onUrlPress(link, position)}
            customStyle={styles.link}
          />
          {fullText.slice(link.end, links[position + 1]?.start)}
        </Fragment>
      ))}
    </Text>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  link: { color: colors.textLink, textDecorationLine: "underline" },
}));
