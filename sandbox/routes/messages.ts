import { QUERY_API_ROUTES } from "@quarvel/core/config/routes";
import type {
  ExtendedData,
  MessagesAnswer,
  StatusChangeEntry,
  UnreadAnswer,
} from "@quarvel/features/notifications/messages";
import { deliveryOf, inboxOf, MAIL_PATH, messageOf, statusOf, wordsOf } from "../data/messages/inbox";
import { inboxTexts } from "../data/messages/inboxTexts";
import { type Letter, type LetterName, letters } from "../data/messages/letters";
import { SITE_ROOT } from "../data/web/sitePages";
import { own } from "../frame/guards";
import { escapeHtml, page } from "../frame/page";
import { type Call, defineRoutes } from "../frame/routes";

const { baseUrl, messages, hasUnreadMessages, extendedData, updateStatus } = QUERY_API_ROUTES.MESSAGE_CENTER;

const OK = { statusCode: 200 };
const HOUR_MS = 3_600_000;

/** Presses in letters are counted there. */
const MAIL_LINKS_PATH = "/mail/v1/links";

const GREETINGS = { en: ["Hi", "Your Quarvel team"], es: ["Hola", "Tu equipo de Quarvel"] };

function mail(request: Call) {
  // A web view sends none of the app's headers, so the address names the language.
  const call: Call = { ...request, language: request.query.language === "es" ? "es" : "en" };
  const delivery = own(inboxOf(call).find(({ id }) => id === call.params.id));
  const { title = "", body, action = "" } = wordsOf(call, delivery);
  const { path = "" }: Letter = letters[delivery.letter];
  const [hello, regards] = GREETINGS[call.language];
  return page(
    title,
    `<p>${hello} ${escapeHtml(call.customer.firstName)},</p>
<p>${escapeHtml(body)}</p>
<p><a class="button" href="${path.startsWith(MAIL_LINKS_PATH) ? "" : SITE_ROOT[call.language]}${path}">${escapeHtml(action)}</a></p>
<p>${regards}</p>`,
    call.language,
  );
}

export default defineRoutes({
  [`GET ${baseUrl}/${messages}`]: (call): MessagesAnswer => {
    const inbox = inboxOf(call);
    const limit = Number(call.query.limit) || inbox.length;
    return {
      ...OK,
      messages: inbox.slice(0, limit).map((delivery) => messageOf(call, delivery)),
      hasMoreMessages: inbox.length > limit,
    };
  },

  [`GET ${baseUrl}/${hasUnreadMessages}`]: (call): UnreadAnswer => ({
    ...OK,
    hasUnreadMessage: inboxOf(call).some((delivery) => statusOf(delivery) === "sent"),
  }),

  [`GET ${baseUrl}/${extendedData}`]: ({ language }): ExtendedData => ({
    ...OK,
    texts: { inbox: inboxTexts[language] },
  }),

  [`POST ${baseUrl}/${updateStatus}`]: (call) => {
    const sources = inboxOf(call).flatMap((delivery) => delivery.sources);
    const entries: StatusChangeEntry[] = call.body.messages;
    for (const { contentId, status } of entries)
      own(sources.find(({ id }) => id === contentId)).status = status;
    // Nobody reads an answer.
    return null;
  },

  [`GET ${MAIL_PATH}/:id`]: mail,
  [`GET ${MAIL_LINKS_PATH}/pay`]: ({ reply, customer }) =>
    reply.redirect(`/acctmgmt/deeplink?action=oneClickPayment&ban=${customer.accounts[0]?.ban}`),

  /** Sends the customer a letter; several of them lie an hour apart. */
  "POST /sandbox/messages": (call) => {
    const { letter = "maintenance", count = 1 }: { letter?: LetterName; count?: number } = call.body;
    const inbox = inboxOf(call);
    for (let index = 0; index < count; index++) {
      const id = `${call.customer.userId}-${inbox.length + 1}`;
      inbox.push(deliveryOf(id, letter, call.now() - index * HOUR_MS, "sent"));
    }
    inbox.sort((one, other) => other.sentAt - one.sentAt);
    return { count: inbox.length };
  },
});
