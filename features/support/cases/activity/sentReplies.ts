import { type ChangeName, settle } from "@quarvel/core/sending";
import { sessionValue } from "@quarvel/core/session";
import { plainText } from "@quarvel/core/utils/pure";
import { ActivityTemplate } from "@quarvel/features/support/case-names";
import { keepInCase } from "@quarvel/features/support/case-service";
import type { SupportCase } from "@quarvel/features/support/state";

const { AGENT_RESPONSE, INFO_NEEDED } = ActivityTemplate;
const FROM_AGENTS: string[] = [AGENT_RESPONSE, INFO_NEEDED];

/** What a customer has sent, and what stood in the case before. */
export interface Reply {
  name: ChangeName;
  caseNumber: string;
  message: string;
  fileUri?: string;
  fileName?: string;
  known: string[];
}

/** Those that no answer has confirmed, by the thing that their name holds. */
const sentReplies = sessionValue(() => new Map<string, Reply>());

/** The names of all files that were sent since the sign-in. */
const sentFiles = sessionValue(() => new Set<string>());

const activitiesIn = (supportCase?: SupportCase) =>
  supportCase?.caseDetails?.caseInfoDetails?.activities ?? [];

/** The same words with the same file are the same reply until the case shows it or an answer confirms it. */
export function beginReply(
  supportCase: SupportCase,
  message: string,
  fileUri?: string,
  fileName?: string,
): Reply {
  const { caseNumber } = supportCase;
  const thing = ["reply", caseNumber, fileUri, message].join(" ");
  const reply = sentReplies.value.get(thing) ?? {
    name: { thing, wish: "send" },
    caseNumber,
    message,
    fileUri,
    fileName,
    known: activitiesIn(supportCase).map(({ id }) => id),
  };
  sentReplies.value.set(thing, reply);
  if (fileName) sentFiles.value.add(fileName);
  return reply;
}

export const endReply = ({ name }: Reply) => void sentReplies.value.delete(name.thing);

/** The service may keep a note with codes, and with other line breaks than it was typed with. */
const wordsOf = (note: string) => plainText(note).replace(/\s+/g, " ").trim();

/**
 * Whether a loaded list tells of it. Only the agents' activities have names that are agreed on. The case may call a file
 * otherwise than the phone does, but not by the name of another one that was sent.
 */
export function hasArrived(reply: Reply, caseList: SupportCase[] = []): boolean {
  const { caseNumber, message, fileName: ownName, known } = reply;
  const now = caseList.find((each) => each.caseNumber === caseNumber);
  return activitiesIn(now).some(
    ({ id, template, comments = "", files = [] }) =>
      !FROM_AGENTS.includes(template) &&
      !known.includes(id) &&
      wordsOf(comments) === wordsOf(message) &&
      !files.some(({ fileName }) => fileName !== ownName && sentFiles.value.has(fileName)),
  );
}

/** Who misses a reply in its case writes it again. */
export function keepReply(reply: Reply): void {
  const { name, caseNumber, message, fileName } = reply;
  const files = fileName ? [{ id: fileName, fileName, fileType: fileName.split(".").at(-1) }] : undefined;
  const activity = { id: name.thing, template: ActivityTemplate.CUSTOMER_RESPONSE, comments: message, files };
  keepInCase({
    caseNumber,
    thing: name.thing,
    isMade: (now) => hasArrived(reply, [now]),
    lay: (details) => ({
      ...details,
      caseInfoDetails: {
        ...details?.caseInfoDetails,
        activities: [activity, ...(details?.caseInfoDetails?.activities ?? [])],
      },
    }),
  });
}

/** The replies that a loaded case shows. The same words after that are another reply. */
export function settleArrived(supportCase: SupportCase): Reply[] {
  const replies = [...sentReplies.value.values()].filter((reply) => hasArrived(reply, [supportCase]));
  for (const reply of replies) {
    settle(reply.name);
    endReply(reply);
  }
  return replies;
}
