/*
 * Draws an agent item: its words, notifications, a warning and, on the last row, a button that
 * asks for an agent. AgentBubble sets the order, AgentNotification picks a status card or plain
 * words by state, and AgentStatus turns the waiting time into the icon's progress and a line of
 * text through useProgress and timeLeft.
 */
import { AgentIcon, Summary, SystemBubbleHeader } from "@quarvel/features/assistant/bubbles";
import {
  type AgentItem,
  type AgentNotificationRecord,
  connectRequest,
  isWaitingForAgent,
  NotificationType,
  sendMessage,
} from "@quarvel/features/assistant/conversation";
import { Button } from "@quarvel/ui/design-system/button";
import { InlineMessage } from "@quarvel/ui/design-system/message";
import { Text } from "@quarvel/ui/design-system/text";
import { BorderRadius, getStylesWithColorsHook, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { View } from "react-native";
import { text } from "../texts";
import { useProgress } from "./useProgress";

interface AgentBubbleProps {
  item: AgentItem;
  /**
   * Confines the connect button to the last row, so an older offer loses it once another answer
   * follows.
   */
  isLastItem: boolean;
  /**
   * Drops the header and pulls the bubble up towards the row above, but only for an agent's own
   * message.
   */
  isContinued: boolean;
}

/** What a live agent writes, and what the contact centre says about the connection. */
export function AgentBubble({ item, isLastItem, isContinued }: AgentBubbleProps) {
  const styles = useStyles();
  const { summary, notifications, isAgentMessage, agentName, agentErrorNotification, connectMeLabel } =
    item.response;
  // Made once and placed in one of two spots: ahead of the notifications when the contact centre
  // speaks, under the header when the agent does.
  const words = summary.map((line, index) => <Summary key={index} text={line} />);
  return (
    <View style={[styles.bubble, isContinued && isAgentMessage && styles.continued]}>
      {!isAgentMessage && words}
      {notifications.map((notification, index) => (
        <AgentNotification key={index} notification={notification} item={item} />
      ))}
      {isAgentMessage && !isContinued && (
        <SystemBubbleHeader isAgent text={agentName || text("assistantScreens.agent.name")} />
      )}
      {isAgentMessage && words}
      {agentErrorNotification && (
        <InlineMessage preset="warning" showBackplate message={agentErrorNotification.message} />
      )}
      {isLastItem && connectMeLabel !== "" && (
        <Button
          variant="secondary"
          label={connectMeLabel}
          onPress={() => sendMessage(connectRequest())}
          style={styles.connect}
        />
      )}
    </View>
  );
}

interface AgentNotificationProps {
  notification: AgentNotificationRecord;
  item: AgentItem;
}

function AgentNotification({ notification, item }: AgentNotificationProps) {
  // AGENT_ERROR and SYSTEM_ERROR fall to the default and draw nothing here; the bubble has its own
  // place for agentErrorNotification.
  switch (notification.state) {
    case NotificationType.AGENT_CONNECTING:
    case NotificationType.AGENT_QUEUED:
    case NotificationType.AGENT_CONNECTED:
    case NotificationType.AGENT_CLOSED:
      return <AgentStatus notification={notification} item={item} />;
    case NotificationType.SYSTEM_NOTE:
    case NotificationType.SYSTEM_NOTE_FOOTER:
      return <Summary text={notification.message.trim()} />;
    default:
      return null;
  }
}

function AgentStatus({ notification: { state, message }, item }: AgentNotificationProps) {
  const styles = useStyles();
  const { iconNeutralSubtle } = useColors();
  // Counting from the item's timestamp and not from the mount keeps a row that the list unmounts
  // and mounts again from starting over. It is active only while connecting or queued.
  const wait = useProgress({
    active: isWaitingForAgent(state),
    totalSeconds: item.response.waitTime,
    since: Number(item.timestamp),
  });
  // A connected agent fills the icon whatever the wait had reached.
  return (
    <View style={styles.status}>
      <AgentIcon
        progress={state === NotificationType.AGENT_CONNECTED ? 1 : wait.progress}
        iconColor={state === NotificationType.AGENT_CLOSED ? iconNeutralSubtle : undefined}
      />
      <View style={styles.statusWords}>
        <Text styleName="bodyBaseMedium" text={message} customStyle={styles.message} />
        {/* A timer is not read out at each tick, as the rest of the conversation's changes are. */}
        <Text
          role="timer"
          aria-live="off"
          styleName="bodySmRegular"
          text={timeLeft(wait)}
          customStyle={styles.time}
        />
      </View>
    </View>
  );
}

function timeLeft({ remainingSeconds: seconds, remainingMinutes: minutes }: ReturnType<typeof useProgress>) {
  // No known time leaves the line without text.
  if (seconds === undefined) return undefined;
  // Zero is tested before the seconds, which would otherwise announce 0 seconds left.
  if (seconds === 0) return text("assistantScreens.agent.anyMoment");
  // 45 is told in seconds; from 60 on the minutes from useProgress are used.
  return seconds < 60
    ? text("assistantScreens.agent.secondsLeft", { seconds })
    : text("assistantScreens.agent.minutesLeft", { minutes });
}

const useStyles = getStylesWithColorsHook((colors) => ({
  bubble: { gap: Space.sm },
  continued: { marginTop: -Space.sm },
  connect: { alignSelf: "flex-start" },
  status: {
    flexDirection: "row",
    alignItems: "center",
    gap: Space.sm,
    paddingVertical: Space.sm,
    paddingHorizontal: Space.md,
    borderRadius: BorderRadius._16,
    backgroundColor: colors.uiContainersNestedGray,
  },
  statusWords: { flex: 1, gap: Space._3Xs },
  message: { color: colors.textHeading },
  time: { color: colors.textBodySubtle, fontVariant: ["tabular-nums"] },
}));
