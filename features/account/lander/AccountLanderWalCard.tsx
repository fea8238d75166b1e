/*
 * Draws one pressable row with the lock state of a wireless account, which opens the page behind
 * the card's url. Icon, words and colour all follow from isLocked, except that a status text in
 * the data replaces the words. A press reports the click first and then navigates with the account
 * number.
 */
import { LinkType } from "@quarvel/frame/navigation/links";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { PageCard } from "@quarvel/frame/pages/card-factory/page-card";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { Text } from "@quarvel/ui/design-system/text";
import { IconSize, Space, useColors, useIsTextLarge } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { StyleSheet, View } from "react-native";
import type { AccountLockData } from "./cardData";
import {
  accountLanderWalCardChevronTestId,
  accountLanderWalCardIconLockedTestId,
  accountLanderWalCardIconUnlockedTestId,
} from "./testIds";
import { text } from "./texts";

/**
 * Keeps unknown apart from unlocked: undefined gives no words, false gives the unlocked ones. A
 * plain truth test would call an unknown state unlocked.
 */
const stateOf = (isLocked?: boolean) =>
  isLocked === undefined ? undefined : text(`accountLander.${isLocked ? "locked" : "unlocked"}`);

/** Whether the wireless account is locked, and the way to change that. */
export default function AccountLanderWalCard({
  title,
  isLocked,
  statusText,
  accountNumber,
  url,
  analytics,
}: AccountLockData) {
  const colors = useColors();
  const isTextLarge = useIsTextLarge();
  // A card without a title draws nothing. The check stands after the hooks because React needs
  // them to run in the same order on each render.
  if (!title) return null;
  const Icon = isLocked ? MyQuarvelIcons.Lock : MyQuarvelIcons.Unlock;

  // The account number is passed as a page parameter, so the lock page opens for the account this
  // card is about and not for some other one of the customer's.
  function open() {
    reportClick(analytics?.linkClick);
    urlNavigationHandler.handleNavigate({
      url,
      type: LinkType.NATIVE,
      requiresAuth: true,
      pageParams: { accountNumber },
    });
  }

  // An empty status text falls back to the words for the state, just as a missing one does. The
  // colour still comes from isLocked, whatever the text says.
  return (
    <PageCard onPress={open} style={styles.row}>
      <Icon
        size={IconSize._MD}
        colorKey="iconNeutral"
        testID={isLocked ? accountLanderWalCardIconLockedTestId : accountLanderWalCardIconUnlockedTestId}
      />
      <View style={[styles.words, !isTextLarge && styles.sideBySide]}>
        <Text
          styleName="headingXsMedium"
          text={title}
          customStyle={[styles.title, { color: colors.textHeading }]}
        />
        <Text
          styleName="bodySmRegular"
          text={statusText || stateOf(isLocked)}
          customStyle={{ color: isLocked ? colors.textSuccess : colors.textBodySubtle }}
        />
      </View>
      <MyQuarvelIcons.ChevronRight
        size={IconSize._MD}
        colorKey="iconLink"
        testID={accountLanderWalCardChevronTestId}
      />
    </PageCard>
  );
}

/**
 * The title may shrink, so beside the status a long one wraps instead of pushing it out of the
 * row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: Space.sm },
  words: { flex: 1, justifyContent: "space-between" },
  sideBySide: { flexDirection: "row", alignItems: "center", gap: Space._2Xs },
  title: { flexShrink: 1 },
});
