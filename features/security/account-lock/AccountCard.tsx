/*
 * Draws one account with a switch for its lock and a row for each of its lines. The provider's
 * context holds two maps by account number, the saved status and the one being edited; the card
 * compares them to choose its words. Moving the switch changes the edited status through the
 * context, and nothing is saved from here.
 */
import { getFormattedUSSubscriberPhoneNumber } from "@quarvel/core/utils/pure";
import { DeviceImage } from "@quarvel/features/wireless/line";
import { Toggle } from "@quarvel/ui/design-system/toggle";
import { BorderRadius, getStylesWithColorsHook, Spacing } from "@quarvel/ui/theme";
import { useContext } from "react";
import { View } from "react-native";
import { DeviceDetailsContent } from "./DeviceDetailsContent";
import type { AccountLine } from "./rules";
import { SafeGuardProviderContext } from "./SafeGuardProvider";
import { StepText } from "./StepTexts";
import { accountCardTestIds } from "./testIds";
import { text } from "./texts";

interface AccountCardProps {
  /**
   * Also the key under which both status maps of the context are read.
   */
  accountNumber: string;
  ctnData: AccountLine[];
}

/**
 * An account with its lines. Its switch shows what the customer wants, and its words what holds until that is saved. One
 * whose lock is not known has none.
 */
export function AccountCard({ accountNumber: ban, ctnData }: AccountCardProps) {
  const styles = useStyles();
  const { safeGuardStatus, tempSafeGuardStatus, editSafeGuardStatus } = useContext(SafeGuardProviderContext);
  // Undefined when the edited map has no entry for this account; the card then shows a text in
  // place of the switch.
  const isLocked = tempSafeGuardStatus[ban]?.banSafeguardEnabled;
  // With the lock saved as on and switched off here, the two differ and the subtitle is
  // safeguard.unsaved.unlocked. Switching it back makes them equal, and the subtitle is
  // safeguard.locked again.
  const isSaved = safeGuardStatus[ban]?.banSafeguardEnabled === isLocked;
  // An unknown lock would come out as "unlocked" too, so this may be used only where isLocked is
  // defined, as in the switch below.
  const wish = isLocked ? "locked" : "unlocked";
  const title = text("safeguard.account", { ban });
  return (
    <View testID={accountCardTestIds.accountCardContainer} style={styles.card}>
      {isLocked === undefined ? (
        <StepText text={`${title}: ${text("safeguard.unavailable")}`} />
      ) : (
        <Toggle
          title={title}
          subtitle={text(isSaved ? `safeguard.${wish}` : `safeguard.unsaved.${wish}`)}
          value={isLocked}
          onValueChange={(isOn) => editSafeGuardStatus(ban, isOn)}
        />
      )}
      {ctnData.map(({ ctn, deviceImage, deviceDisplayName, nickName }) => (
        <View key={ctn} style={styles.line}>
          <DeviceImage imageUrl={deviceImage} style={styles.picture} />
          <DeviceDetailsContent
            listOfCardContent={[nickName, deviceDisplayName, getFormattedUSSubscriberPhoneNumber(ctn)].map(
              (displayValue = "") => ({ displayValue, accessibilityLabel: displayValue }),
            )}
          />
        </View>
      ))}
    </View>
  );
}

/**
 * The picture has a fixed size, so the texts of all lines start at the same distance from the
 * edge.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  card: {
    gap: Spacing.S,
    padding: Spacing.M,
    borderWidth: 1,
    borderColor: colors.OUTLINE,
    borderRadius: BorderRadius.L,
  },
  line: { flexDirection: "row", alignItems: "center", gap: Spacing.S },
  picture: { width: 48, height: 48 },
}));
