/*
 * Draws the card at the head of a home's network in one of two forms, chosen by isPreinstall.
 * Before the installation it shows the setup's title and button, and no status; afterwards it
 * shows the network's title with its status. A restart under way, read from the store by ban, is
 * passed to the status and hides the notice. Both buttons hand their action and the ban to
 * runCardAction.
 */
import { useAppSelector } from "@quarvel/core/store";
import { CommonCardContainer, runCardAction } from "@quarvel/features/home-network/cards";
import { statusOf, UnitStatus } from "@quarvel/features/home-network/hardware";
import { selectIsGatewayRebooting } from "@quarvel/features/home-network/restart";
import { Button } from "@quarvel/ui/design-system/button";
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, IconSize, Space, useIsTextLarge } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelPictograms } from "@quarvel/ui/icons/ds";
import { View } from "react-native";
import type { GatewayCardData } from "../lander";

/** The home's network and how it is doing; before the installation, the way into it. */
export function ISLGatewayCard({
  ban = "",
  title,
  subtitle,
  online,
  notice,
  noticeCta,
  setup,
  isPreinstall,
}: GatewayCardData & { isPreinstall: boolean }) {
  const styles = useStyles();
  // With large text the picture stands above the words instead of beside them, and the title takes
  // a smaller style, so that long words have the full width.
  const isTextLarge = useIsTextLarge();
  const rebooting = useAppSelector(selectIsGatewayRebooting(ban));
  // Outside the preinstall form, or without a setup, this destructures an empty object: the
  // invitation is then the card's own title, and the missing action leaves out the last button. A
  // setup without a title also falls back to the card's title, while its button still shows if it
  // has an action.
  const { title: invitation = title, label, action } = (isPreinstall && setup) || {};
  return (
    <CommonCardContainer customContainerStyle={styles.card}>
      <View style={[styles.head, !isTextLarge && styles.sideBySide]}>
        <MyQuarvelPictograms.Router size={IconSize._5XL} />
        <View style={[styles.words, !isTextLarge && styles.rest]}>
          <Text
            styleName={isTextLarge ? "headingSmBold" : "headingLgBold"}
            text={invitation}
            accessibilityRole="header"
            customStyle={styles.title}
          />
          <Text styleName="bodySmRegular" text={subtitle} customStyle={styles.subtle} />
          {!isPreinstall && (
            <View style={styles.status}>
              <UnitStatus status={statusOf({ online })} rebooting={rebooting} />
            </View>
          )}
        </View>
      </View>
      {!!notice && !rebooting && (
        <Text styleName="bodyBaseRegular" text={notice} customStyle={styles.notice} />
      )}
      {noticeCta && (
        <Button
          variant="secondary"
          label={noticeCta.label}
          onPress={() => runCardAction(noticeCta.action, ban)}
        />
      )}
      {action && <Button label={label} onPress={() => runCardAction(action, ban)} />}
    </CommonCardContainer>
  );
}

/**
 * sideBySide and rest belong together: in the row, flex: 1 gives the words the width that the
 * picture leaves. Both are dropped for large text, where the head is a column.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  card: { gap: Space.md },
  head: { gap: Space.md },
  sideBySide: { flexDirection: "row", alignItems: "center" },
  words: { alignItems: "flex-start", gap: Space._3Xs },
  rest: { flex: 1 },
  // A network's name has no blanks to break at.
  title: { maxWidth: "100%", color: colors.textHeading },
  subtle: { color: colors.textBodySubtle },
  status: { minHeight: Space.xl, justifyContent: "flex-end" },
  notice: { color: colors.textBody },
}));
