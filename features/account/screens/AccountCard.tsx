/*
 * Draws one account as a bordered card: its type and number on the left, and its count of lines
 * beside them when it has some. The type picks a translation key through a table, and the colours
 * come from the theme on each render.
 */
import { translate } from "@quarvel/core/i18n";
import { type UserAccount, UserAccountType } from "@quarvel/frame/login/types";
import { Text } from "@quarvel/ui/design-system/text";
import { BorderRadius, BoxShadow, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { StyleSheet, View } from "react-native";

/**
 * Three account types share the broadband text. The Record check makes a type without an entry a
 * compile error, and the literal values keep the translation key below exact.
 */
const TYPE_TEXT = {
  [UserAccountType.WIRELESS]: "wireless",
  [UserAccountType.BAP_WIRELESS]: "business",
  [UserAccountType.WIRELINE]: "broadband",
  [UserAccountType.OSTREL]: "broadband",
  [UserAccountType.WBB]: "broadband",
} as const satisfies Record<UserAccountType, string>;

export function AccountCard({ account }: { account: UserAccount }) {
  const colors = useColors();
  // A missing list of subscribers counts as none, and the card then shows no count.
  const lineCount = account.subscribers?.length ?? 0;
  // One line has its own wording; 3 lines fill the count into the plural text.
  const lines =
    lineCount === 1 ? translate("account.oneLine") : translate("account.lines", { count: lineCount });
  return (
    <View
      style={[
        styles.card,
        BoxShadow.shadowSm,
        { backgroundColor: colors.uiContainersNested, borderColor: colors.uiContainersStroke },
      ]}
    >
      <View style={styles.texts}>
        <Text
          styleName="headingSmMedium"
          text={translate(`account.types.${TYPE_TEXT[account.type]}`)}
          customStyle={{ color: colors.textHeading }}
        />
        <Text
          styleName="bodySmRegular"
          text={translate("account.accountNumber", { ban: account.ban })}
          customStyle={{ color: colors.textBodySubtle }}
        />
      </View>
      {lineCount > 0 && (
        <Text styleName="bodySmRegular" text={lines} customStyle={{ color: colors.textBodySubtle }} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    gap: Space.xs,
    padding: Space.md,
    borderWidth: 1,
    borderRadius: BorderRadius._16,
  },
  texts: { flexGrow: 1, gap: Space._3Xs },
});
