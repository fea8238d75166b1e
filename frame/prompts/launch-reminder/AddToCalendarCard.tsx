/*
 * Shows a small card with an icon, a title and a description, and below them either a button or
 * the note that the day is saved. A press hands the reminder to remindOfLaunch, which marks its id
 * in storage once the event is saved. The card reads that mark through useIsReminderSaved, so it
 * keeps no state of its own.
 */
import { Button } from "@quarvel/ui/design-system/button";
import { BorderRadius, getStylesWithColorsHook, IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { Words } from "@quarvel/ui/page-pieces";
import { View } from "react-native";
import { type LaunchReminder, remindOfLaunch, useIsReminderSaved } from "./reminder";
import { text } from "./texts";

interface AddToCalendarCardProps {
  /** "Coming soon" */
  title?: string;
  description?: string;
  /**
   * Without a reminder there is no button. An empty buttonText counts like a missing one, and the
   * translated "Remind me" takes its place.
   */
  reminder?: LaunchReminder;
  /**
   * Not shown on the card, only handed on with the reminder when the button is pressed.
   */
  deviceName?: string;
}

/** Says that something can't be had yet, and offers its day for the calendar until it stands there. */
export function AddToCalendarCard({ title, description, reminder, deviceName }: AddToCalendarCardProps) {
  const styles = useStyles();
  // Called even without a reminder, as a hook must run on each render; the answer hangs on the
  // reminder's id, not on this card.
  const isSaved = useIsReminderSaved(reminder);
  return (
    <View style={styles.card}>
      <MyQuarvelIcons.Calendar1 size={IconSize._MD} colorKey="iconActive" />
      <View style={styles.words}>
        <Words styleName="headingXsMedium" text={title} />
        <Words styleName="bodySmRegular" color="textBody" text={description} />
        {isSaved ? (
          <View accessibilityLiveRegion="polite">
            <Words styleName="bodySmMedium" color="textSuccess" text={text("launchReminder.saved")} />
          </View>
        ) : (
          reminder && (
            <Button
              variant="frameless"
              size="small"
              label={reminder.buttonText || text("launchReminder.remindMe")}
              style={styles.link}
              onPress={() => void remindOfLaunch(reminder, deviceName)}
            />
          )
        )}
      </View>
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  card: {
    flexDirection: "row",
    gap: Space.sm,
    padding: Space.md,
    borderRadius: BorderRadius._16,
    backgroundColor: colors.uiFlagBackplate,
  },
  words: { flex: 1, alignItems: "flex-start", gap: Space._3Xs },
  // The label stands under the words.
  link: { marginLeft: -Space.lg },
}));
