/*
 * Draws a tinted panel of text lines and, where the tip has a drawer, a link that opens a bottom
 * sheet with further entries. Tip holds the one piece of state, whether the sheet is open: the
 * link sets it and the sheet's close handler clears it. BottomDrawer gets a plain array, whether
 * the record gives the entries directly or under `values`, and an empty one when it gives none.
 */
import { Summary } from "@quarvel/features/assistant/bubbles";
import { Modal } from "@quarvel/ui/design-system/modal";
import { Text } from "@quarvel/ui/design-system/text";
import {
  BorderRadius,
  BorderWidth,
  getStylesWithColorsHook,
  IconSize,
} from "@quarvel/ui/design-system/tokens";
import { useState } from "react";
import { View } from "react-native";
import { LinkButton, layout, Panel } from "../answer/layout";
import type { DrawerEntry, TipRecord } from "../records";
import { text } from "../texts";

/** A few lines aside, with a drawer that tells more. */
export function Tip({ tip: { message = [], drawer } }: { tip: TipRecord }) {
  const [isVisible, setIsVisible] = useState(false);
  // `message` may be one string or a list of them. Wrapping it and flattening once makes a list of
  // either, and a missing one draws no lines.
  return (
    <Panel isTinted>
      {[message].flat().map((line, index) => (
        <Summary key={index} text={line} />
      ))}
      {drawer && (
        <>
          <LinkButton
            label={drawer.linkText || text("assistantBlocks.details")}
            onPress={() => setIsVisible(true)}
          />
          <Modal
            variation="bottomSheet"
            isVisible={isVisible}
            onCloseModal={() => setIsVisible(false)}
            headerText={drawer.header}
            customHeaderTextStyleName="heading2XlBold"
          >
            <BottomDrawer list={(Array.isArray(drawer.list) ? drawer.list : drawer.list?.values) ?? []} />
          </Modal>
        </>
      )}
    </Panel>
  );
}

function BottomDrawer({ list }: { list: DrawerEntry[] }) {
  const styles = useStyles();
  const marker = (words: string) => (
    <Text styleName="bodyBaseMedium" text={words} maxFontSizeMultiplier={1.3} customStyle={styles.marker} />
  );
  // An entry with a title shows it in the circle. One without gets a bullet only beside other
  // entries, so a lone untitled entry stands as plain text.
  return (
    <View
      testID="bottom-drawer"
      role="group"
      accessibilityLabel={text("assistantBlocks.drawer.label")}
      accessibilityHint={text("assistantBlocks.drawer.hint")}
      style={layout.sheet}
    >
      {list.map(({ title, description }, index) => (
        <View key={index} style={[layout.row, styles.entry]}>
          {title ? <View style={styles.circle}>{marker(title)}</View> : list.length > 1 && marker("• ")}
          <View style={layout.fill}>
            <Summary text={description} />
          </View>
        </View>
      ))}
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  entry: { alignItems: "flex-start" },
  marker: { color: colors.textHeading },
  circle: {
    minWidth: IconSize._LG,
    minHeight: IconSize._LG,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: BorderRadius.full,
    borderWidth: BorderWidth.md,
    borderColor: colors.iconNeutral,
  },
}));
