/*
 * Draws a row with a status icon beside a title, a subtitle and, when the card has an action, a
 * small button. The button's press goes through useNavigateToApp, which reports the click before
 * it opens anything. A card without a title draws nothing.
 */
import { SecurityStatusAlertIcon } from "@quarvel/features/security/pieces";
import type { CmsCard } from "@quarvel/frame/pages/card-factory/names";
import { PageCard } from "@quarvel/frame/pages/card-factory/page-card";
import { Button } from "@quarvel/ui/design-system/button";
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { View } from "react-native";
import type { MessageData } from "../cardData";
import { text } from "../texts";
import { useNavigateToApp } from "./useNavigateToApp";

/** What needs a look on this phone. */
export function MsdbDetailsMessageCard(card: CmsCard & MessageData) {
  const styles = useStyles();
  const { iconType, title, subtitle, action, analytics, positionIndex } = card;
  const press = useNavigateToApp(action, analytics?.impressionClick, positionIndex);
  // Must stay below the hooks: if a title came or went between renders, an earlier return would
  // change how many hooks run, which React forbids.
  if (!title) return null;
  return (
    <PageCard style={styles.row}>
      <SecurityStatusAlertIcon iconType={iconType} height={24} width={24} />
      <View style={styles.words}>
        <Text styleName="headingXsMedium" text={title} customStyle={styles.title} />
        <Text styleName="bodySmRegular" text={subtitle} customStyle={styles.subtitle} />
        {action && (
          <Button
            size="small"
            label={action.text || text("phoneProtection.openAction")}
            onPress={press}
            style={styles.button}
          />
        )}
      </View>
    </PageCard>
  );
}

/**
 * words takes the width that the icon leaves, so long text wraps; flex-start keeps the button from
 * stretching across that width.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  row: { flexDirection: "row", gap: Space.sm },
  words: { flex: 1, gap: Space._3Xs },
  title: { color: colors.textHeading },
  subtitle: { color: colors.textBodySubtle },
  button: { alignSelf: "flex-start", marginTop: Space.xs },
}));
