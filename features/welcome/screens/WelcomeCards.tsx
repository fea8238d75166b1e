/*
 * Lists two pressable cards, one for the trial and one for the shop, that a visitor can use
 * without an account. Each passes its title as label and its texts and chevron as children to
 * WelcomeCard, which supplies the frame and the press behaviour. Presses go through the URL
 * handler, not to a named route.
 */
import { translate } from "@quarvel/core/i18n";
import { LinkType } from "@quarvel/frame/navigation/links";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { Text } from "@quarvel/ui/design-system/text";
import { BorderRadius, BoxShadow, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import type { ReactNode } from "react";
import { Pressable, StyleSheet, View } from "react-native";

/**
 * Called during render, it only returns the handler; the navigation happens when that handler runs
 * at the press.
 */
const open = (url: string) => () => urlNavigationHandler.handleNavigate({ type: LinkType.URL, url });

/** What a visitor can do without signing in. */
export function WelcomeCards() {
  const colors = useColors();
  return (
    <View style={styles.cards}>
      <WelcomeCard onPress={open("/trial")} label={translate("welcome.trialTitle")}>
        <View style={styles.texts}>
          <Text
            styleName="headingMdBold"
            text={translate("welcome.trialTitle")}
            customStyle={{ color: colors.textHeading }}
          />
          <Text
            styleName="bodySmRegular"
            text={translate("welcome.trialText")}
            customStyle={{ color: colors.textBodySubtle }}
          />
          <Text
            styleName="bodySmMedium"
            text={translate("welcome.trialLink")}
            customStyle={{ color: colors.textLink }}
          />
        </View>
        <MyQuarvelIcons.ChevronRight colorKey="iconLink" />
      </WelcomeCard>
      <WelcomeCard onPress={open("/shop")} label={translate("welcome.shopTitle")}>
        <View style={styles.texts}>
          <Text
            styleName="headingXsMedium"
            text={translate("welcome.shopTitle")}
            customStyle={{ color: colors.textHeading }}
          />
          <Text
            styleName="bodySmRegular"
            text={translate("welcome.shopText")}
            customStyle={{ color: colors.textBodySubtle }}
          />
        </View>
        <MyQuarvelIcons.ChevronRight colorKey="iconLink" />
      </WelcomeCard>
    </View>
  );
}

/**
 * The shared frame of both cards, a row whose contents the caller decides.
 */
function WelcomeCard({
  onPress,
  label,
  children,
}: {
  onPress: () => void;
  /**
   * Screen readers announce this in place of the texts inside, so here they read the title but not
   * the lines below it.
   */
  label: string;
  children: ReactNode;
}) {
  // The colours come from a hook, so they are joined to the fixed styles at render. The style is a
  // function because the card dims to 0.8 while pressed.
  const { uiContainersNested, uiContainersStroke } = useColors();
  return (
    <Pressable
      accessibilityRole="link"
      accessibilityLabel={label}
      onPress={onPress}
      style={({ pressed }) => [
        styles.card,
        BoxShadow.shadowSm,
        { backgroundColor: uiContainersNested, borderColor: uiContainersStroke, opacity: pressed ? 0.8 : 1 },
      ]}
    >
      {children}
    </Pressable>
  );
}

/**
 * In the row, flex 1 gives the texts all the width the chevron leaves, which keeps the chevron at
 * the right edge and makes long texts wrap.
 */
const styles = StyleSheet.create({
  cards: { gap: Space.sm, paddingHorizontal: Space.lg, paddingVertical: Space.md },
  card: {
    flexDirection: "row",
    alignItems: "center",
    gap: Space.sm,
    padding: Space.md,
    borderWidth: 1,
    borderRadius: BorderRadius._16,
  },
  texts: { flex: 1, gap: Space._3Xs },
});
