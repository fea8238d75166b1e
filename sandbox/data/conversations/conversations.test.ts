/*
 * Tests the chat, the assistant and the agents through the server's routes, mostly by comparing
 * what a customer or guest gets to hear. One server serves all tests, and a new browser for each
 * caller keeps their worlds apart. Where a test has to prepare or read what no answer shows, it
 * takes the world of the same browser with worldOf and works on that state directly. Time is moved
 * through sandbox routes, so no test really waits.
 */
import { randomUUID } from "node:crypto";
import { ASSISTANT_ROUTES, CHAT_ROUTES } from "@quarvel/core/config/routes";
import { NativeUrl } from "@quarvel/core/types";
import type { AgentFrame, HistoryRecord } from "@quarvel/features/chat/wire";
import { afterAll, describe, expect, it } from "vitest";
import { BROWSER_COOKIE, browserOf } from "../../frame/browsers";
import { dayOf } from "../../frame/clock";
import { own } from "../../frame/guards";
import { createServer } from "../../frame/server";
import { SESSION_COOKIE, sessionCookie } from "../../frame/session";
import { worldOf } from "../../frame/world";
import { BILLING_CENTER } from "../bills/services";
import { customers } from "../customers";
import { book, ledgerOf } from "../ledger/ledger";
import { TEST_CARDS } from "../ledger/testCards";
import { addToCart } from "../shop/cart";
import { deviceNamed } from "../shop/catalogue/devices";
import { deviceItem, tradeInItem } from "../shop/catalogue/items";
import { placeOrder } from "../shop/orders";
import { allLinesOf, lineState } from "../wireless/lines";
import { lockOf } from "../wireless/lock";
import { stampOf } from "./assistantWriter";
import { SUBJECTS, type Subject, subjectOf } from "./subjects";

/**
 * Requests are injected in process, so the server never has to listen on a port.
 */
const server = await createServer({ app: { devServer: "http://127.0.0.1:9" } });
afterAll(() => server.close());

/**
 * Shared by all callers. Conversations are kept per browser, so the same id in two browsers means
 * two conversations, while two callers in one browser meet in the same one.
 */
const conversationId = "the-conversation";

/**
 * A client with the cookies of one browser. Passing the browser of an earlier caller continues in
 * its world, as after a sign-in or a change of user; leaving it out starts a fresh one.
 */
function caller(userId?: string, browser = browserOf(randomUUID())) {
  const customer = userId && own(customers.find((known) => known.userId === userId));
  // A guest sends the session cookie too, but with an empty value.
  const session = customer ? sessionCookie(browser, customer, { cs: "L2" }) : "";
  const headers = { cookie: `${BROWSER_COOKIE}=${browser.id};${SESSION_COOKIE}=${session}` };
  /** The answer, or the status of a refusal. */
  async function ask(url: string, body?: object) {
    // Only a request with a body carries the conversation's id, and a body may override it.
    // Without a body the request becomes a GET.
    const payload = body && { conversationId, ...body };
    const answer = await server.inject({ url, method: body ? "POST" : "GET", payload, headers });
    // A refusal comes back as its bare number, so that a test can compare with 403 directly.
    return answer.statusCode === 200 ? answer.json() : answer.statusCode;
  }
  const read = async (url: string) => (await server.inject({ url, headers })).body;
  return {
    browser,
    ask,
    read,
    // Moves the sandbox's time instead of waiting: wait(600) sends 600,000 milliseconds.
    wait: (seconds: number) => ask("/sandbox/chat", { advanceMs: seconds * 1000 }),
  };
}

describe("the bots", () => {
  const subjects = Object.keys(SUBJECTS) as Subject[];

  // Chips and suggestions send a title as the message. If a title were taken for another subject,
  // its own chip would lead astray.
  it("take each title, in both languages, for its own subject", () => {
    for (const subject of subjects)
      for (const title of Object.values(SUBJECTS[subject].title))
        expect(subjectOf(title, subjects)).toBe(subject);
  });

  // Each row has an English text, a Spanish one and the subject that both must give; undefined
  // means that no subject may claim them. The two texts need not be translations of each other.
  // Many rows are there for contrast with a neighbor: canceling the internet goes to an agent
  // while canceling AutoPay does not, and a lost phone is "stolen" while lost service on a phone
  // is nothing known. A change to the matching that mends one row can therefore easily break
  // another.
  it.each<[string, string, Subject | undefined]>([
    ["wifi password", "contraseña del wifi", "wifi"],
    ["turn off autopay", "desactivar AutoPay", "autopay"],
    ["Show my payment history", "historial de pagos", "paymentHistory"],
    ["upgrade", "renovar", "upgrade"],
    ["slow internet", "internet lento", "slow"],
    ["restart", "reiniciar", "restart"],
    ["add a line", "agregar una línea", "lines"],
    ["activate my new phone", "activar mi teléfono nuevo", "lines"],
    ["suspend a line", "suspender una línea", "lines"],
    ["cancel my line", "cancelar mi línea", "agent"],
    ["cancel my internet", "dar de baja mi internet", "agent"],
    ["cancel AutoPay on my account", "cancelar AutoPay en mi cuenta", "autopay"],
    ["moving house", "me mudo", "agentsWork"],
    ["SIM", "cambiar mi SIM", "agentsWork"],
    ["voicemail password", "clave del buzón de voz", "agentsWork"],
    ["change my email", "cambiar mi correo", "agent"],
    ["change my password", "cambiar mi contraseña", "agent"],
    ["unlock my account", "desbloquear mi cuenta", "lock"],
    ["refund", "reembolso", "agent"],
    ["complaint", "queja", "agent"],
    ["repair", "reparación", "agentsWork"],
    ["Refer a friend", "Recomienda a un amigo", "agent"],
    ["block spam calls", "bloquear llamadas", "spamCalls"],
    ["usage history", "historial de uso", "usage"],
    ["usage of last month", "uso del mes pasado", "usage"],
    ["I lost my phone", "perdí mi teléfono", "stolen"],
    ["Is the store closed today?", "¿Está cerrada la tienda?", "stores"],
    ["I lost service on my phone", "Perdí la señal en mi teléfono", undefined],
    ["I can’t send texts from my phone", "No puedo enviar mensajes", undefined],
    ["Cancel", "Cancelar", undefined],
    ["How do I set up guest Wi-Fi?", "Wi-Fi para invitados", "homeNetwork"],
    ["Who is on my wi fi?", "¿Quién está en mi wi fi?", "homeNetwork"],
    ["Pause my child’s device", "Pausar el equipo de mi hijo", "homeNetwork"],
    ["parental controls", "control parental", "homeNetwork"],
    ["Where is my daughter’s phone?", "¿Dónde está el teléfono de mi hija?", "findPhone"],
    ["Where’s Theo’s phone?", "¿Dónde está el teléfono de Theo?", "findPhone"],
    ["Where is my new phone?", "¿Dónde está mi teléfono nuevo?", "order"],
    ["Turn off notifications", "Desactivar las notificaciones", "notifications"],
    ["What’s the status of my case?", "¿Cómo va mi caso?", "supportCase"],
    ["I want a phone case", "Quiero una funda", undefined],
    [
      "When does the technician come to repair my internet?",
      "¿Cuándo viene el técnico a reparar mi internet?",
      "appointment",
    ],
    ["Pause my service", "Pausar mi servicio", "agent"],
    ["My order arrived, now cancel my old plan", "Ya hice el pago, quiero cancelar mi internet", "agent"],
    ["We’re on vacation in May", "Estamos de vacaciones en mayo", "agent"],
    ["Pause my line while I’m on vacation", "Pausar mi línea, me voy de vacaciones", "lines"],
    ["Suspend my line’s service", "Suspender el servicio de mi línea", "lines"],
    ["Please suspend the service of my line", "Suspenda el servicio de mi línea, por favor", "lines"],
    [
      "I want to suspend the service of my lost phone",
      "Quiero suspender el servicio de mi celular perdido",
      "stolen",
    ],
    ["Pause the service on my phone", "Suspender el servicio de mi teléfono", "agentsWork"],
    ["Suspend the internet for my kid", "Pausen el internet en la tableta", "agentsWork"],
    ["Suspend the service, my phone was stolen", "Suspendan el servicio, me robaron el celular", "stolen"],
    ["Pause the internet on the tablet", "Pausar el internet en la tableta", "homeNetwork"],
    [
      "Where’s my phone? I ordered it last week",
      "¿Dónde está mi teléfono? Hice el pedido la semana pasada",
      "order",
    ],
    ["Cancel the plan I ordered yesterday", "Cancelar el plan de mi pedido de ayer", "order"],
    ["What do I owe?", "¿Cuánto debo?", "bill"],
    ["When is it due?", "¿Cuándo vence?", "bill"],
    ["There’s a late fee", "Hay un recargo", "bill"],
    ["I was charged twice", "Me cobraron dos veces", "bill"],
    ["Why is there a charge? I did not charge it", "¿Cuánto debo? ¿Debo llamar a alguien?", "bill"],
    ["My internet is down", "Se cayó el internet", "outage"],
    ["voice mail", "buzón de voz", "agentsWork"],
    ["no signal on my phone", "no tengo señal", undefined],
    ["My internet is down due to a storm", "¿Qué debo hacer si no tengo internet?", "outage"],
    ["Reset my router", "¿Cómo reinicio el router?", "restart"],
    ["My phone won’t charge", "Mi teléfono no carga", undefined],
    ["Where is my phone number?", "¿Dónde está el número de mi teléfono?", undefined],
    ["How many devices are on my plan?", "¿Cuántos equipos hay en mi plan?", undefined],
    ["Where can I buy a new phone?", "¿Dónde puedo comprar un teléfono nuevo?", "upgrade"],
    ["Where do I activate my new phone?", "¿Dónde activo mi teléfono nuevo?", "lines"],
    ["Where is my order for a new phone?", "¿Dónde está mi pedido de un teléfono nuevo?", "order"],
    ["What data package do I have?", "¿Qué paquete de datos tengo?", "dataLeft"],
    ["Where is my package?", "¿Dónde está mi paquete?", "order"],
    ["Pay my bill while on vacation", "Estoy de vacaciones, ¿cómo pago mi factura?", "pay"],
    ["Turn off my internet while on vacation", "Apagar mi internet por vacaciones", "agent"],
    ["Stop billing me during my vacation", "Pausar la facturación por vacaciones", "agent"],
    ["In my case the internet is down", "En mi caso no funciona el internet", "outage"],
    ["I got a notification about an outage", "Recibí una notificación de una interrupción", "outage"],
    [
      "I got a notification, how do I turn it off?",
      "Me llegó una notificación, ¿cómo la desactivo?",
      "notifications",
    ],
    [
      "I got a notification about AutoPay, how do I turn it off?",
      "Me llegó una notificación de AutoPay, ¿cómo lo desactivo?",
      "autopay",
    ],
    ["Turn off a notification", "Desactivar una notificación", "notifications"],
    ["Set up a notification for my bill", "Quiero una notificación cuando venza mi factura", "notifications"],
    ["Set up my phone’s voicemail", "¿Cómo activo el buzón de voz de mi teléfono?", "agentsWork"],
    [
      "My Wi-Fi is down, I need a visit from a technician",
      "Mi wifi no funciona, necesito una visita del técnico",
      "outage",
    ],
    ["Guest Wi-Fi", "Wi-Fi para visitas", "homeNetwork"],
  ])("take “%s” and “%s” for %s", (english, spanish, subject) => {
    // Compared as a pair, so a failure shows which of the two languages went wrong.
    expect([english, spanish].map((text) => subjectOf(text, subjects))).toEqual([subject, subject]);
  });

  // The undefined at the end is the guest, who is offered things as well.
  it.each(["jane", "dana", "ravi", "luis", "nell", "otto", undefined])(
    "have words for all that they offer %s",
    async (userId) => {
      const { ask } = caller(userId);
      const welcome = await ask(CHAT_ROUTES.message, { requestMessage: "", initialMessage: true });
      // The chips lie in the card as a JSON string and have to be parsed first. All labels then go
      // into the same conversation, so each must be understood even while a step of the script
      // before it may still be listening.
      for (const { labels } of JSON.parse(welcome.agentResponse.values[0].slot0.value).values) {
        const answer = await ask(CHAT_ROUTES.message, { requestMessage: labels });
        // A refused request is a number here and fails for lack of the property.
        expect(answer, labels).toHaveProperty("agentResponse");
        expect(answer.intent, labels).not.toBe("fallback");
        // Only the welcome may carry this flag, since in a later answer it would silence the bot.
        expect(answer.jsondata?.welcomeIntro, labels).toBeUndefined();
      }
      for (const { title } of (await ask(ASSISTANT_ROUTES.forYou)).data) {
        const answer = await ask(ASSISTANT_ROUTES.question, { searchTerm: title });
        expect(answer, title).toHaveProperty("agentResponse");
        // An answer may consist of cards without a response; it then counts as understood.
        expect(answer.agentResponse.response ?? "", title).not.toContain("didn’t get that");
      }
    },
  );

  // Both subjects would normally give advice about the gateway, which is useless during an outage.
  // The trouble has to win, and the card with that advice must stay away.
  it("tell of the outage at Otto’s home, instead of praising or restarting its gateway", async () => {
    const { ask } = caller("otto");
    const outage = expect.stringContaining("There's an outage in your area.");
    for (const searchTerm of [SUBJECTS.slow.title.en, SUBJECTS.restart.title.en]) {
      const { agentResponse } = await ask(ASSISTANT_ROUTES.question, { searchTerm });
      expect(agentResponse).toMatchObject({ response: outage });
      expect(agentResponse).not.toHaveProperty("adaptiveCards");
    }
    // The chat needs two turns for this. The first only asks to wait, and the step that looks for
    // trouble answers once a payload arrives, whatever is in it.
    await ask(CHAT_ROUTES.message, { requestMessage: "slow" });
    const checked = await ask(CHAT_ROUTES.message, { requestMessage: "", payload: { checked: true } });
    expect(checked.agentResponse).toMatchObject({ response: outage });
  });

  // Each pattern has to fit the chat's answer and the assistant's alike. Some rows show how an
  // account is picked: Wes hears of 312 Mesa Drive when he names no address, but of 310 when he
  // asks for that one, and Jane's phone and internet bills are kept apart. The Spanish question
  // about a trade-in expects English words, because the language of the answer is that of the call
  // and not of the question.
  it.each([
    { userId: "otto", says: "My internet is down", hears: /outage in your area/ },
    { userId: "wes", says: "I want to suspend my internet", hears: /find someone for you/ },
    { userId: "ravi", says: "The wifi is not working", hears: /gateway at 52 Juniper Court is online/ },
    { userId: "dana", says: "Cancel my scheduled payment", hears: /You have no scheduled payment/ },
    { userId: "jane", says: "Stop my next payment", hears: /AutoPay pays your bill on its due day/ },
    { userId: "dana", says: "I can’t afford my bill", hears: /You owe \$91\.12.* later day, up to / },
    { userId: "wes", says: "I need more time to pay", hears: /You owe .* for Velora, 312 Mesa Drive,/ },
    { userId: "omar", says: "how much data do I have left", hears: /None of your lines is in use/ },
    { userId: "jane", says: "¿Cómo va mi canje?", hears: /You trade in a phone when/ },
    { userId: "jane", says: "how much data do I have left", hears: /Tablet: .* of 10 GB left/ },
    {
      userId: "jane",
      says: "Pay my phone bill",
      hears: /^AutoPay pays .*184\.37.* for Wireless on .* also pay/,
    },
    { userId: "jane", says: "Pay my internet bill", hears: /^You owe .*80\.00.* for Internet, due on / },
    { userId: "wes", says: "Pay for 310 Mesa Drive", hears: /for Velora, 310 Mesa Drive/ },
    { userId: "jane", says: "When is my internet bill due?", hears: /^You owe .* for Internet, due on / },
    { userId: "ravi", says: "My data usage of last month", hears: /home internet has no data limit/ },
    {
      userId: "luis",
      says: "upgrade",
      hears: /^You have no line to upgrade. A new phone can come with a new line/,
    },
    {
      userId: "jane",
      says: "Why is my bill higher?",
      hears: /up by \$3\.99\. New: Call Blocker Plus for Jane/,
    },
  ])("answer $userId’s “$says” from their own world", async ({ userId, says, hears }) => {
    const { ask } = caller(userId);
    const chat = await ask(CHAT_ROUTES.message, { requestMessage: says });
    const assistant = await ask(ASSISTANT_ROUTES.question, { searchTerm: says });
    // The assistant is asked after the chat in the same world, so the first answer must not change
    // what the second one tells.
    for (const { agentResponse } of [chat, assistant]) expect(agentResponse.response).toMatch(hears);
  });

  // Jane has a bill for Wireless and one for Internet. Every step after the first must stay with
  // Wireless, although only the first message names the phone.
  it("stay with the account that was named, for its earlier bills and its payment", async () => {
    const { ask } = caller("jane");
    // The whole answer becomes one string, so that values inside the cards can be searched as
    // well.
    const say = async (requestMessage: string) =>
      JSON.stringify(await ask(CHAT_ROUTES.message, { requestMessage }));
    // Takes the matches in the order in which they appear, the tips before the payment. If one is
    // missing, the empty default makes a later expectation fail.
    const [tips = "", pay = ""] =
      (await say("Explain my phone bill")).match(/bill\/tips\/\d+|pay\/account\/\d+/g) ?? [];
    // Here \s also accepts a no-break space between the month and the day.
    const [earlier = ""] = (await say(tips)).match(/Explain my bill of \w+\s\d+ for Wireless/) ?? [];
    expect(await say(earlier)).toMatch(/Wireless, \w+/);
    expect(await say(pay)).toContain("for Wireless");
  });

  // Once the payment has gone through, nothing is owed on the bill any more, but its increase must
  // still be explained. Looking only at open bills would fail here.
  it("explain the bill that has changed, also once it is paid", async () => {
    const { ask } = caller("jane");
    await ask(CHAT_ROUTES.message, { requestMessage: "pay" });
    const payload = { cardNumber: "4242424242424242" };
    // The script for paying still listens after "pay", so a payload without words reaches it as
    // the filled-in form.
    const paid = await ask(CHAT_ROUTES.message, { requestMessage: "", payload });
    expect(paid.agentResponse.response).toMatch(/went through/);
    const says = "Why is my bill higher?";
    const chat = await ask(CHAT_ROUTES.message, { requestMessage: says });
    const assistant = await ask(ASSISTANT_ROUTES.question, { searchTerm: says });
    for (const { agentResponse } of [chat, assistant])
      expect(agentResponse.response).toMatch(/^Your Wireless bill went up/);
  });

  // Both bots must give the link itself, not a request to sign in. The answer is searched as a
  // string because the link may stand anywhere in it.
  it("lead a guest to the stores, without a sign-in", async () => {
    const { ask } = caller();
    const asked = "Where is the nearest store?";
    const chat = await ask(CHAT_ROUTES.message, { requestMessage: asked });
    const assistant = await ask(ASSISTANT_ROUTES.question, { searchTerm: asked });
    for (const answer of [chat, assistant]) expect(JSON.stringify(answer)).toContain(NativeUrl.FIND_STORE);
  });

  it("say where an order is until it has come", async () => {
    const { ask } = caller("jane");
    // Asked once before and once after the clock moves, with the same words, so time alone
    // accounts for the difference.
    const answer = async () =>
      JSON.stringify(await ask(ASSISTANT_ROUTES.question, { searchTerm: SUBJECTS.order.title.en }));
    expect(await answer()).toMatch(/Wireless earbuds.*Order on its way/);
    // Four days in milliseconds: 4 × 24 × 3600 × 1000 = 345,600,000.
    await ask("/sandbox/clock", { advanceMs: 4 * 24 * 3600 * 1000 });
    expect(await answer()).toMatch(/Wireless earbuds.*Order delivered/);
  });

  // Before there is a trade-in, the bots can only say when one is possible. Afterwards the chat,
  // the assistant and the page of orders must all name the phone and the day in the same words.
  it("say how and until when an order's old phone is handed in, as the order does", async () => {
    const { ask, read, browser } = caller("jane");
    const asked = "How do I send you my old phone?";
    const answers = async () => [
      (await ask(CHAT_ROUTES.message, { requestMessage: asked })).agentResponse.response,
      (await ask(ASSISTANT_ROUTES.question, { searchTerm: asked })).agentResponse.response,
    ];
    for (const words of await answers()) expect(words).toMatch(/when you choose a new one/);

    // The shop's functions are called directly and expect more than a world, so language and
    // headers are added. The spread keeps the parts of Jane's world, which is how the order shows
    // up in the server's answers.
    const world = { ...own(worldOf(browser, "jane")), language: "en", headers: {} } as const;
    const items = [deviceItem(deviceNamed("Lumo 12")!), tradeInItem("offer", "Lumo 10", 48_000)];
    // An order is placed from the ids of cart entries, so the items go into the cart first, under
    // one of Jane's numbers.
    placeOrder(world, [addToCart(world, { kind: "number", ctn: "5550100143" }, items).id]);
    for (const words of [...(await answers()), await read("/acctmgmt/orders")])
      expect(words).toMatch(/Send us your Lumo 10 by \w+\s\d+, in the prepaid box/);
  });

  // Runs the whole way: the advice, the suspension, the links that lead back, and the state of
  // each line at the end.
  it("suspend the line of a stolen phone, and nobody else’s, and lead back from there, also who is insured", async () => {
    const { ask, browser } = caller("jane");
    const { agentResponse } = await ask(ASSISTANT_ROUTES.question, { searchTerm: "My phone was stolen!" });
    // The map doesn't find a suspended line.
    const [map, insured] = agentResponse.components[0].button.values;
    expect(map).toMatchObject({ labels: "See where it is", url: NativeUrl.DEVICE_LOCATIONS });
    // A tapped chip is sent as the client would send it, its label as the words and the whole chip
    // as the payload.
    const answer = await ask(ASSISTANT_ROUTES.question, { searchTerm: insured.labels, payload: insured });
    // The refresh event belongs to the answer, since the status of the account has just changed.
    expect(answer).toMatchObject({
      agentResponse: { response: expect.stringContaining("Jane’s line is suspended") },
      jsondata: { refresh: "ACCOUNT_STATUS_CHANGED_EVENT" },
    });
    // Jane needs both ways on: a claim for the insured phone, and reactivating the line should the
    // phone turn up.
    for (const page of ["file-a-claim", "reactivate"])
      expect(JSON.stringify(answer)).toContain(`/acctmgmt/wireless/${page}`);
    // Read from the world and not from the answer, as words alone wouldn't prove that anything was
    // suspended.
    const world = own(worldOf(browser, "jane"));
    const states = allLinesOf(world).map((line) => lineState(world, line));
    // In the order of her lines: the first is suspended, and the other two are untouched.
    expect(states).toEqual(["suspendedByChoice", "active", "active"]);
  });

  it("tell of a payment that waits for its day, and lead to where it can be canceled", async () => {
    const { ask, browser } = caller("dana");
    const world = own(worldOf(browser, "dana"));
    const [account] = world.customer.accounts;
    // Books a payment for a later day directly in the ledger. Its 4000 cents are the $40.00 that
    // the answers have to name.
    book(world, own(account), { day: dayOf(world, 5), cents: 4000, paidWith: { kind: "points" } });
    // Somebody who asks for more time must hear of the arrangement too, not just somebody who
    // wants to cancel it.
    for (const searchTerm of ["Cancel my scheduled payment", SUBJECTS.moreTime.title.en]) {
      const { agentResponse } = await ask(ASSISTANT_ROUTES.question, { searchTerm });
      expect(agentResponse.response).toContain("You have arranged to pay $40.00 on ");
      expect(agentResponse.navigationalLinks[0].url).toContain(BILLING_CENTER);
    }
  });

  it("lead to the lock who asks for a new phone on a locked account", async () => {
    const { ask, browser } = caller("jane");
    const [account] = own(worldOf(browser, "jane")).customer.accounts;
    // Sets the lock on the account's own state, which the server then reads for the same browser.
    // It has to happen before the first question.
    lockOf(own(worldOf(browser, "jane")), own(account)).isLocked = true;
    const chat = await ask(CHAT_ROUTES.message, { requestMessage: "upgrade" });
    const assistant = await ask(ASSISTANT_ROUTES.question, { searchTerm: "upgrade" });
    // The lock's page must be linked as well as named, or the customer would be told of an
    // obstacle without a way past it.
    for (const answer of [chat, assistant]) {
      expect(answer.agentResponse.response).toContain("Account lock is on");
      expect(JSON.stringify(answer)).toContain(NativeUrl.ACCOUNT_LOCK);
    }
  });

  // Dana owes money on a late bill. The check at the start of the upgrade has to catch this, so
  // that no phones are shown to her.
  it("offer no new phone to who has to pay a late bill first", async () => {
    const { ask } = caller("dana");
    const chat = await ask(CHAT_ROUTES.message, { requestMessage: "upgrade" });
    const assistant = await ask(ASSISTANT_ROUTES.question, { searchTerm: "upgrade" });
    for (const { agentResponse } of [chat, assistant])
      expect(agentResponse.response).toContain("None of your phones is ready");
  });

  // A guest's conversation has no owner. The first signed-in customer who goes on with it becomes
  // the owner, and from then on it is closed to others.
  it("answer what a guest asked for after the sign-in, and from then on to that customer alone", async () => {
    const guest = caller();
    const asked = await guest.ask(CHAT_ROUTES.message, { requestMessage: "history" });
    expect(asked.agentResponse.response).toContain("sign in");

    // Keeps the guest's browser and the shared id, so it is the same conversation with another
    // user or with none.
    const goOn = (userId?: string) =>
      caller(userId, guest.browser).ask(CHAT_ROUTES.message, { requestMessage: "done" });
    // Jane has to come first, because her message makes the conversation hers. Its words are
    // "done", yet she gets the history that the guest had asked for.
    expect((await goOn("jane")).agentResponse.loadPrevConv).toBe(true);
    // Another customer gets 403; somebody without a session gets 401.
    expect([await goOn("ravi"), await goOn()]).toEqual([403, 401]);
  });
});

describe("what is kept", () => {
  it.each([
    { asks: "her threads", path: `${ASSISTANT_ROUTES.threads}?userId=jane` },
    { asks: "one of them", path: `${ASSISTANT_ROUTES.threads}/thread-1` },
    { asks: "her history", path: `${CHAT_ROUTES.history}/thread-1` },
    { asks: "her agent's transcript", path: `${ASSISTANT_ROUTES.transcript}?chatSessionId=thread-2` },
  ])("refuses Ravi when he asks for Jane’s: $asks", async ({ path }) => {
    // Jane's own request proves that the path works. Without it, a 403 for Ravi could hide a
    // mistake in the path.
    expect(await caller("jane").ask(path)).toBeTypeOf("object");
    expect(await caller("ravi").ask(path)).toBe(403);
  });

  it("comes as three pages of history that fit together", async () => {
    const { ask } = caller("jane");
    // The first request names no page and gets the newest part; the others ask for pages 1 and 2.
    const pages = await Promise.all(
      ["", "?page=1", "?page=2"].map((query) => ask(`${CHAT_ROUTES.history}/now${query}`)),
    );
    // The index tells which page to ask for next, so the last page has none.
    expect(pages.map(({ currentIndex }) => currentIndex)).toEqual([1, 2, undefined]);
    // The pages run from new to old. Reversing them puts all times into one ascending row.
    const times = pages
      .reverse()
      .flatMap(({ response }) => response.conversation.map(({ timestamp }: HistoryRecord) => timestamp));
    // A record that stood on two pages, or out of its order, would make the two lists differ.
    expect(times).toEqual([...new Set(times)].sort());
    // Without a fixed count, three empty pages would pass the comparison above.
    expect(times).toHaveLength(30);
  });

  it("lists a new thread first, without the card number typed into it", async () => {
    const { ask } = caller("jane");
    // The card number stands in the middle of a question, to show that the words around it are
    // kept.
    await ask(ASSISTANT_ROUTES.question, { searchTerm: `Is ${TEST_CARDS.pays} mine?` });
    const threads = await ask(`${ASSISTANT_ROUTES.threads}?userId=jane`);
    expect(threads).toHaveLength(6);
    // A single … takes the place of the number.
    expect(threads[0].initialUtterance).toBe("Is … mine?");
  });

  // The same moment, noon in UTC, in three zones. Chicago is six hours behind, so it reads 06:00.
  // Kolkata has an offset with half an hour in it, which rules out whole-hour arithmetic. UTC
  // itself is written as +00:00 and not as Z.
  it.each([
    ["America/Chicago", "2027-03-10T06:00:00-06:00"],
    ["Asia/Kolkata", "2027-03-10T17:30:00+05:30"],
    ["UTC", "2027-03-10T12:00:00+00:00"],
  ])("is stamped with the time in %s", (zone, stamp) => {
    expect(stampOf({ headers: { "native-tz": zone } }, Date.parse("2027-03-10T12:00:00Z"))).toBe(stamp);
  });
});

describe("the agents", () => {
  it("come after the queue, type, hear a repeated message once, hold and leave", async () => {
    const { ask, wait } = caller("dana");
    // Where the client has read up to. Each answer gives the next position, so no entry is fetched
    // twice.
    let position = 0;
    // Lets the time pass, then returns the kinds of the new entries, with "typing" at the end if
    // the agent is typing at that moment.
    async function newsAfter(seconds: number) {
      await wait(seconds);
      const news = await ask(`${CHAT_ROUTES.agent}?conversationId=${conversationId}&position=${position}`);
      position = news.nextPosition;
      return [
        ...news.entries.map(({ responseType }: AgentFrame) => responseType),
        ...(news.isTyping ? ["typing"] : []),
      ];
    }
    // The text serves as the message's id too, so writing the same text twice means sending one
    // message again.
    const write = (userMessage: string) => ask(CHAT_ROUTES.agent, { userMessage, messageID: userMessage });
    // Ten minutes in the queue and 200 seconds of typing are long enough to stop in the middle of
    // either.
    await ask("/sandbox/chat", { queueMs: 600_000, typingMs: 200_000 });

    expect(await ask(CHAT_ROUTES.connect, {})).toMatchObject({ statusCode: "200", state: "queued" });
    // No time has passed, so the queue has nothing to tell yet.
    expect(await newsAfter(0)).toEqual([]);
    // The 600 seconds are exactly the queue's length: the agent has just joined and is still
    // typing.
    expect(await newsAfter(600)).toEqual(["agentConnected", "typing"]);
    // Both copies are sent at once, so the repeat arrives without the first having been waited
    // for.
    await Promise.all([write("hello"), write("hello")]);
    // One message is what the agent was typing, the other answers "hello". Hearing the repeat as
    // well would add another.
    expect(await newsAfter(1000)).toEqual(["agent", "agent"]);
    await write("hold on");
    expect(await newsAfter(1000)).toEqual(["agent", "asyncAgentHold"]);
    await write("bye");
    // After a hold, the agent connects again before speaking and leaving.
    expect(await newsAfter(1000)).toEqual(["agentConnected", "agent", "agentExited"]);
  });

  it("pass the assistant's customer on, and start afresh at the next hand-over", async () => {
    const { ask, wait } = caller("jane");
    const connect = () => ask(ASSISTANT_ROUTES.connect, { agentDetails: { agentGroupID: 1 } });
    const stateAt = async (index: number) =>
      (await ask(`${ASSISTANT_ROUTES.transcript}?chatSessionId=${conversationId}&index=${index}`)).state;
    await connect();
    // The messages are sent in turn, because the transfer has to come before the goodbye. What the
    // agents do in reply lies in the future until the wait below.
    for (const searchTerm of ["transfer", "bye"]) await ask(ASSISTANT_ROUTES.agentMessage, { searchTerm });
    await wait(60);
    // Asks for each position of the transcript by itself, as a client does that follows it entry
    // by entry.
    const states = await Promise.all([0, 1, 2, 3, 4, 5, 6, 7].map(stateAt));
    // Two agents in a row: assigned and active up to the transfer, then the same again until the
    // conversation is closed.
    expect(states.join(" ")).toBe("ASSIGNED ACTIVE ACTIVE TRANSFER ASSIGNED ACTIVE ACTIVE CLOSED");

    // The first hand-over filled positions 0 to 7, so the second begins at 8. Starting from 0
    // would replay the old agents.
    expect((await connect()).original.nextPosition).toBe(8);
    // No time has passed since the second request, so it is still in the queue.
    expect(await stateAt(8)).toBe("QUEUED");
  });

  it("are away after “closed”, until the customer asks for one anew", async () => {
    const { ask } = caller();
    const codeAfter = async (requestMessage: string) => {
      await ask(CHAT_ROUTES.message, { requestMessage });
      return (await ask(CHAT_ROUTES.connect, {})).statusCode;
    };
    // The elements are evaluated from left to right, in one conversation: "closed" first gives
    // 803, and asking for an agent then brings 200 again.
    expect([await codeAfter("closed"), await codeAfter("agent")]).toEqual(["803", "200"]);
  });

  // The name of the card picks it from TEST_CARDS. The declined one must leave the balance as it
  // was.
  it.each([
    { card: "pays", paidCents: 2550 },
    { card: "declined", paidCents: 0 },
  ] as const)("book $paidCents cents of a form with the card that $card", async ({ card, paidCents }) => {
    const { ask, browser } = caller("dana");
    const world = own(worldOf(browser, "dana"));
    const ledger = ledgerOf(world, own(world.customer.accounts[0]));
    // Copied as a number before the payment; the balance read at the end comes from the ledger as
    // it is then.
    const before = ledger.balanceCents;
    await ask(CHAT_ROUTES.connect, {});
    // The form has the amount as text in dollars: "25.50" must become 2550 cents.
    await ask(CHAT_ROUTES.agent, {
      userMessage: "",
      formData: { payment_amount: "25.50", card_number: TEST_CARDS[card] },
    });
    expect(before - ledger.balanceCents).toBe(paidCents);
  });
  // The form names no account, so the agent has to remember which bill the message before it was
  // about.
  it("take the payment for the bill that was named", async () => {
    const { ask, browser } = caller("jane");
    const world = own(worldOf(browser, "jane"));
    const balances = () => world.customer.accounts.map((account) => ledgerOf(world, account).balanceCents);
    // The balances come in the order of the accounts, her lines first and her home second. The
    // defaults satisfy the types.
    const [lines = 0, home = 0] = balances();
    await ask(CHAT_ROUTES.connect, {});
    await ask(CHAT_ROUTES.agent, { userMessage: "I want to pay my phone bill" });
    const formData = { payment_amount: "100", card_number: TEST_CARDS.pays };
    await ask(CHAT_ROUTES.agent, { userMessage: "", formData });
    // 100 dollars are 10,000 cents, taken from the first account alone.
    expect(balances()).toEqual([lines - 10_000, home]);
  });
});

it("writes a search into the contact page as text", async () => {
  // The query would end a script and open a tag if it reached the page as it is.
  const { body } = await server.inject(
    `/support/contact-us/?query=${encodeURIComponent("</script><b>roaming")}`,
  );
  // Each angle bracket appears as a numeric entity, so a browser shows the words instead of
  // reading them as markup.
  expect(body).toContain("&#60;/script&#62;&#60;b&#62;roaming");
  // The page has no bold text of its own, so this tag could come only from the query.
  expect(body).not.toContain("<b>");
});

// A single word, a phrase and a term of the trade, each with the page that its search must find.
it.each([
  { query: "appointment", leadsTo: "/support/appointments" },
  { query: "Stop spam calls", leadsTo: "/wireless/call-blocking/start" },
  { query: "esim", leadsTo: "/support/set-up-your-esim" },
])("a search for “$query” leads to its page", async ({ query, leadsTo }) => {
  const { body } = await server.inject(`/support/contact-us/?query=${encodeURIComponent(query)}`);
  // Looks for the complete attribute, so a longer path that merely begins the same way doesn't
  // count.
  expect(body).toContain(`href="${leadsTo}"`);
});
