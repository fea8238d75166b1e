/*
 * Draws the plus button that starts a new group from the screen's header, in the colour the header
 * asks for.
 */
import { HeaderLookContext } from "@quarvel/frame/navigation/headers/app-header";
import { IconSize, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { useContext } from "react";
import { Pressable, StyleSheet } from "react-native";
import { text } from "../texts";

export function HeaderRight({ onPress }: { onPress(): void }) {
  // The older header is light, and names no colour.
  const onLight = useColors("iconLink");
  // The default applies to undefined alone, so a colour given by the header wins over the link
  // colour.
  const { color = onLight } = useContext(HeaderLookContext);
  return (
    <Pressable role="button" aria-label={text("deviceGroups.create")} onPress={onPress} style={styles.button}>
      <MyQuarvelIcons.PlusCircle size={IconSize._MD} color={color} />
    </Pressable>
  );
}

const styles = StyleSheet.create({ button: { padding: Space.sm, marginRight: Space._2Xs } });
