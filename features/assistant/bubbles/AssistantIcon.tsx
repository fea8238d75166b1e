/*
 * Draws the filled AI icon in the brand blue. Callers may change its size, by default slightly
 * under the large icon size, but not its colour.
 */
import { IconSize, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { searchConversationUiTestIds } from "./testIds";

/** The mark beside whatever the assistant says. */
export function AssistantIcon({ size = IconSize._LG - Space._3Xs }: { size?: number }) {
  const color = useColors("fixedBrandBlue");
  return (
    <MyQuarvelIcons.AiFilled testID={searchConversationUiTestIds.vozidiChatIcon} size={size} color={color} />
  );
}
