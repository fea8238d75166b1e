/*
 * Turns the differently shaped button entries of an answer into chips. EntryChips picks a renderer
 * by shape: a nested list or a list of texts becomes plain chips, a list of records becomes a
 * paginated set, and a single label becomes a calendar or an ordinary chip. Pressing one sends a
 * reply through the answer context, opens a url or shows the calendar.
 */
import { openUrl } from "@quarvel/features/assistant/conversation";
import { View } from "react-native";
import { useAnswer } from "../answer/AnswerContext";
import { layout } from "../answer/layout";
import { useRemembered } from "../answer/useRemembered";
import type { ButtonEntry, ChipRecord, KeyValue } from "../records";
import { text } from "../texts";
import { CalendarButton } from "./CalendarButton";
import { Chip } from "./Chip";

/** The quick replies of an answer, in one wrapping row whatever shapes they came in. */
export function ChipButtons({ entries }: { entries: ButtonEntry[] }) {
  return (
    <View style={layout.chips}>
      {entries.map((entry, index) => (
        <EntryChips key={index} entry={entry} index={index} />
      ))}
    </View>
  );
}

function EntryChips({ entry, index }: { entry: ButtonEntry; index: number }) {
  // Of nested lists, the service means the one at the entry's own position.
  if (Array.isArray(entry)) return <LabelsArrayButton labels={entry[index] ?? []} />;
  // The labels are taken out so that a single chip can get them back as a string, whatever type
  // they had.
  const { labels, ...chip } = entry;
  if (Array.isArray(labels)) {
    if (areTexts(labels)) return <LabelsArrayButton labels={labels} step={chip.step} />;
    return <KeyValueButtonPaginated entry={entry} records={labels} />;
  }
  const single = { ...chip, labels: String(labels ?? "") };
  return chip.type === "Calendar" ? <CalendarButton item={single} /> : <NoComponentsButton item={single} />;
}

/**
 * An empty list passes too, so it renders no chips and never reaches the paginated branch.
 */
const areTexts = (labels: unknown[]): labels is string[] =>
  labels.every((label) => typeof label !== "object");

function NoComponentsButton({ item: { labels = "", type, url, step } }: { item: ChipRecord }) {
  const { reply } = useAnswer();
  // A Link without a url falls through and replies with its label like any other chip.
  if (type === "Link" && url) return <Chip label={labels} role="link" onPress={() => openUrl(url)} />;
  return (
    <Chip label={labels} onPress={() => reply(labels, step ? { step, type, label: labels } : undefined)} />
  );
}

function LabelsArrayButton({ labels, step }: { labels: string[]; step?: string }) {
  return labels.map((label, index) => (
    <NoComponentsButton key={index} item={{ labels: String(label), type: "Button", step }} />
  ));
}

const PAGE_SIZE = 4;

function KeyValueButtonPaginated({ entry, records }: { entry: { step?: string }; records: KeyValue[] }) {
  const { reply } = useAnswer();
  const [shown, setShown] = useRemembered(entry, "shown", () => PAGE_SIZE);
  // With 10 records, shown goes 4, 8, 12. At 12 nothing is left, slice simply stops at the end,
  // and the next press returns to 4.
  const hasMore = shown < records.length;

  return (
    <>
      {records.slice(0, shown).map((record, index) => {
        // Only the first key and value of a record count; an empty record gives undefined and is
        // left out.
        const [buttonKeyValue, value] = Object.entries(record)[0] ?? [];
        if (value === undefined) return null;
        // The value goes out unconverted here, while the label and the words are its string form.
        const payload = { step: entry.step, type: "Button", value, buttonKeyValue, buttonMetaData: entry };
        return <Chip key={index} label={String(value)} onPress={() => reply(String(value), payload)} />;
      })}
      {records.length > PAGE_SIZE && (
        <Chip
          variant="tertiary"
          label={text(hasMore ? "assistantBlocks.showMore" : "assistantBlocks.showLess")}
          onPress={() => setShown(hasMore ? shown + PAGE_SIZE : PAGE_SIZE)}
        />
      )}
    </>
  );
}
