/*
 * Shows a message in the flow of a page: an optional icon beside a column of header, text and
 * link. The preset decides the icon and the colours through useInlineMessagePresets, but border
 * and ground are put on only with `showBackplate`. With `isSpoken` the same words also go to the
 * hook that reads aloud.
 */
import { useReadAloud } from "@quarvel/core/utils/hooks";
import { createIdsMap } from "@quarvel/core/utils/pure";
import { spokenWhenShown } from "@quarvel/platform/accessibility";
import { Text } from "@quarvel/ui/design-system/text";
import {
  BorderRadius,
  BorderWidth,
  getStylesWithColorsHook,
  IconSize,
  Space,
} from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIconByName } from "@quarvel/ui/icons/ds";
import { View } from "react-native";
import { type InlineMessagePreset, useInlineMessagePresets } from "./inlineMessagePresets";

/**
 * The container's id comes out as "container_inlineMessage", which tests look up.
 */
export const inlineMessageTestIds = createIdsMap(["container", "icon"], "inlineMessage");

export type InlineMessageProps = {
  variation?: string;
  preset?: InlineMessagePreset;
  header?: string;
  message?: string;
  link?: { text: string; onPress?: () => void };
  /** Puts the message on the preset's coloured ground. */
  showBackplate?: boolean;
  /** For what has become of a press: screen readers say it as soon as it stands there. */
  isSpoken?: boolean;
};

/** Says how something stands, right where it belongs. */
export function InlineMessage({
  preset,
  header,
  message,
  link,
  showBackplate = false,
  isSpoken = false,
}: InlineMessageProps) {
  const styles = useStyles();
  // A missing or unknown preset gives an empty object, so all four values are undefined: no icon
  // is drawn, and a backplate gets no colours from here.
  const { borderColor, backplateColor, iconName, iconColorKey } = useInlineMessagePresets(preset);
  // Empty parts are dropped before joining: "Saved" and "Thanks" give "Saved. Thanks", and a
  // message without a header gets no leading full stop. Silence is passed as undefined because a
  // hook can't be called conditionally.
  useReadAloud(isSpoken ? [header, message].filter(Boolean).join(". ") : undefined);
  return (
    <View
      {...(isSpoken && spokenWhenShown)}
      testID={inlineMessageTestIds.container}
      style={[
        styles.container,
        showBackplate && [styles.backplate, { borderColor, backgroundColor: backplateColor }],
      ]}
    >
      {iconName && (
        <MyQuarvelIconByName
          name={iconName}
          colorKey={iconColorKey}
          size={IconSize._MD}
          testID={inlineMessageTestIds.icon}
        />
      )}
      <View style={styles.words}>
        <Text text={header} styleName="subtitleMedium" customStyle={styles.header} />
        <Text text={message} styleName="bodySmRegular" />
        {link && (
          <Text
            text={link.text}
            styleName="bodySmMedium"
            accessibilityRole="link"
            onPress={link.onPress}
            customStyle={styles.link}
          />
        )}
      </View>
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  container: { flexDirection: "row", alignItems: "flex-start", gap: Space.sm },
  backplate: { padding: Space.md, borderWidth: BorderWidth.md, borderRadius: BorderRadius._12 },
  words: { flex: 1, gap: Space._3Xs },
  header: { color: colors.textHeading },
  link: { alignSelf: "flex-start", color: colors.textLink, paddingVertical: Space._2Xs },
}));
