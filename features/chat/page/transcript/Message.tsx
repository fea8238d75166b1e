/*
 * Turns an entry of the other side into what is seen and what is spoken. `bubblesOf` settles the
 * texts once for both, so the bubbles of `Message` and the words of `spokenWordsOf` agree. Entries
 * that are neither the customer's nor an agent's message become an `AgentNotice`, whose line is
 * the spoken text itself.
 */
import { plainText } from "@quarvel/core/utils/pure";
import { formNameOf } from "@quarvel/features/chat/agent-forms";
import { ChatLogo, HtmlMessage, TimeStamps } from "@quarvel/features/chat/bubbles";
import { hasOnlyNewerCards } from "@quarvel/features/chat/cards";
import {
  isUnableToConnect,
  kindsOf,
  type TranscriptEntry,
  textsOf,
} from "@quarvel/features/chat/conversation";
import { useThemeContext } from "@quarvel/features/chat/theme";
import { spokenWhenShown } from "@quarvel/platform/accessibility";
import { useFontScale } from "@quarvel/platform/appearance";
import { Text } from "@quarvel/ui/design-system/text";
import { BorderWidth, Space } from "@quarvel/ui/design-system/tokens";
import { StyleSheet, View } from "react-native";
import { text } from "../texts";

/**
 * Multiplied by the font scale in `AgentName`, so that enlarged words still fit: at a scale of 1.5
 * the line is 51 high.
 */
const SENDER_HEIGHT = 34;

/**
 * The entry's own texts come first; the two fallbacks are tried only when there are none. An empty
 * list is a normal result, as for an entry that consists of cards or a form.
 */
function bubblesOf(entry: TranscriptEntry): string[] {
  const { agentResponse, agentName, isEscalation } = entry;
  const texts = textsOf(entry);
  if (texts.length > 0) return texts;
  if (isUnableToConnect(agentResponse?.statusCode)) return [text("chatPage.noAgent")];
  // The notice about unknown cards is kept for entries that would otherwise look empty: one with
  // an agent's name, an escalation or a form does not get it.
  const isUnseen = !agentName && !isEscalation && !formNameOf(entry) && hasOnlyNewerCards(agentResponse);
  return isUnseen ? [text("chatPage.unknownCards")] : [];
}

/** Screen readers pause between lines, such as a list's points. */
const spoken = (markup: string) => plainText(markup.replace(/<\/?(li|h\d|div)\b/gi, "\n$&"));

/** What the other side says, or that it comes, goes or pauses; nothing of the customer's own. */
export function spokenWordsOf(entry: TranscriptEntry): string | undefined {
  const { responseType, agentName } = entry;
  if (responseType === "user") return undefined;
  if (responseType === "agent") return bubblesOf(entry).map(spoken).join(" ");
  // The name is only used by the fallback below, where the response type is part of the text's
  // key: "agentExited" reads `chatPage.agentExited`. A new type without words of its own therefore
  // needs such a text.
  const name = agentName || text("chatPage.agent");
  return plainText(textsOf(entry).join(" ")) || text(`chatPage.${responseType}`, { name });
}

/** The sender line and the bubbles of the bot's or an agent's entry. */
export function Message({ entry, isNewest }: { entry: TranscriptEntry; isNewest: boolean }) {
  const { colors } = useThemeContext();
  // The number of texts decides about the announcement too: a bubble is marked as announced only
  // if it is the sole one of the newest entry. The wait time further down is rounded up to whole
  // minutes, so 61 seconds show as 2.
  const texts = bubblesOf(entry);
  // Without any bubble the sender line still stands above a "Tip" or a "list", but not above other
  // kinds of cards.
  const hasSender =
    texts.length > 0 || kindsOf(entry.agentResponse).some((kind) => kind === "Tip" || kind === "list");
  return (
    <>
      {hasSender && <AgentName entry={entry} />}
      {texts.map((responseText, index) => (
        <HtmlMessage key={index} responseText={responseText} isAnnounced={isNewest && texts.length === 1} />
      ))}
      {entry.state === "queued" && !!entry.waitTime && (
        <Text
          text={text("chatPage.waitTime", { minutes: Math.ceil(entry.waitTime / 60) })}
          styleName="bodySmMedium"
          customStyle={{ color: colors.textcolor }}
        />
      )}
    </>
  );
}

function AgentName({ entry }: { entry: TranscriptEntry }) {
  const { agentName, isAgentAsync, timestamp, isChatHistory } = entry;
  return (
    <View style={{ height: SENDER_HEIGHT * useFontScale() }}>
      <ChatLogo agentName={agentName} isAgentAsync={isAgentAsync} />
      <TimeStamps timestamp={timestamp} isChatHistory={isChatHistory} extendStyle={styles.time} />
    </View>
  );
}

/** An agent comes, goes or pauses: a line across the page. */
export function AgentNotice({ entry, isNewest }: { entry: TranscriptEntry; isNewest: boolean }) {
  const { colors } = useThemeContext();
  // One element placed twice; both copies grow equally and so keep the words in the middle.
  const rule = <View style={[styles.rule, { backgroundColor: colors.borderColor }]} />;
  return (
    <View {...(isNewest && spokenWhenShown)} style={styles.notice}>
      {rule}
      <Text
        text={spokenWordsOf(entry)}
        styleName="bodyXsMedium"
        customStyle={[styles.noticeWords, { color: colors.textcolor }]}
      />
      {rule}
    </View>
  );
}

const styles = StyleSheet.create({
  time: { position: "absolute", left: Space._2Xl, bottom: 0 },
  notice: { flexDirection: "row", alignItems: "center", gap: Space.sm },
  noticeWords: { flexShrink: 1, textAlign: "center" },
  rule: { flexGrow: 1, minWidth: Space.md, height: BorderWidth.md },
});
