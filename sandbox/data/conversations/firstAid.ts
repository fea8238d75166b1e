/*
 * Answers a customer who is in trouble or wants something done about a lost phone, data, spam
 * calls, the account lock or a payment. The functions take a `Turn`, look up what they need with
 * the household, ledger, wireless and protection helpers, and return one `Advice`, worded in both
 * languages for `say` to choose from. Cases that rule out the usual answer return first, so the
 * last return may rely on what they have checked. `suspendStolen` carries out a change itself and
 * needs the `ctn` that a button of `phoneStolen` sends. `moreTime` and `beforeUpgrade` hand some
 * cases over to their neighbours.
 */
import { NativeUrl } from "@quarvel/core/types";
import { accountOfLine, ownAccount } from "../../frame/guards";
import type { GuestCall } from "../../frame/routes";
import { BILLING_CENTER } from "../bills/services";
import { dayText, dollars } from "../bills/words";
import { homesOf } from "../household/households";
import { ledgerOf, scheduledPaymentOf } from "../ledger/ledger";
import { paymentLimitsOf } from "../ledger/paymentPage";
import { blocksCalls, phonesOf, protectionOf } from "../protection/protection";
import { lockState, locksOf } from "../protection/view";
import { hasPhoneToUpgrade, isReadyToUpgrade } from "../upgrade/eligibility";
import { allLinesOf, lineOf, lineState, suspendByChoice, type WirelessLine } from "../wireless/lines";
import { accountCycleUsage, cycleOf, cycleUsage } from "../wireless/usage";
import { billedAccountOf } from "./effects";
import { whatIsOwed } from "./owed";
import { choice, type Turn } from "./script";
import type { Subject } from "./subjects";
import { troubleAtHome } from "./troubleAtHome";

/** What both bots say to somebody in need, each in its own shape. */
export interface Advice {
  words: string;
  /** What can be chosen now, with the `choice` that it makes, or the place that it opens. */
  options?: ({ title: string } & ({ step: string } | { url: string }))[];
  link?: { title: string; url: string };
  /**
   * The subjects to go on with. They are keys of `SUBJECTS`, so renaming one there breaks these
   * lists when compiling, not in the chat.
   */
  leadsTo: Subject[];
  /** Tells the app what has changed. */
  refresh?: string;
}

/**
 * Goes from no home at all, through trouble that `troubleAtHome` has words for, to a gateway that
 * is said to be online. That last answer denies any outage, so it must stay behind the check for
 * trouble.
 */
export function internetDown({ call, say }: Turn): Advice {
  // Only the first home is looked at. An empty list leaves `home` undefined, which the next check
  // catches.
  const [home] = homesOf(call);
  if (!home)
    return {
      words: say(
        "You have no home internet with us. If it is your phone’s data, turn airplane mode on and off again.",
        "No tienes internet del hogar con nosotros. Si son los datos del teléfono, activa y desactiva el modo avión.",
      ),
      leadsTo: ["lines", "agent"],
    };
  const link = { title: say("See my internet", "Ver mi internet"), url: NativeUrl.INTERNET_DASHBOARD_PAGE };
  const trouble = troubleAtHome(call);
  if (trouble) return { words: trouble, link, leadsTo: ["agent"] };
  const street = ownAccount(call.customer, home.ban).internet?.address.street;
  return {
    words: say(
      `Your gateway at ${street} is online, and I see no outage near you. If one device has no internet, turn its Wi-Fi off and on again.`,
      `Tu puerta de enlace de ${street} está en línea y no veo interrupciones cerca. Si un equipo no tiene internet, apaga y enciende su Wi-Fi.`,
    ),
    link,
    leadsTo: ["slow", "agent"],
  };
}

/**
 * Any state but "active" counts as off: such a line gets no suspend button in `phoneStolen` and no
 * row in `dataLeft`.
 */
const isOn = (call: Turn["call"], line: WirelessLine) => lineState(call, line) === "active";

/**
 * The first of two steps. Each active line becomes a button whose value is made by `choice`: a
 * `ctn` of 555 gives "stolen/suspend/555", and `suspendStolen` then finds 555 in its `text`.
 * Nothing is suspended here, since the map has to be used while the line still works.
 */
export function phoneStolen({ call, say }: Turn): Advice {
  const lines = allLinesOf(call).filter((line) => isOn(call, line));
  if (lines.length === 0)
    return {
      words: say(
        "I’m sorry. None of your lines is in use, so nobody can call or use data with your number.",
        "Lo siento. Ninguna de tus líneas está en uso: nadie puede llamar ni usar datos con tu número.",
      ),
      leadsTo: ["agent"],
    };
  return {
    words: say(
      "I’m sorry to hear that. See where it is first: the map can’t find it once its line is suspended. Then tell me which phone it is, and I suspend the line right away: nobody can call or use data with it, and you keep your number.",
      "Lo siento. Mira primero dónde está: el mapa no lo encuentra cuando su línea está suspendida. Luego dime qué teléfono es y suspenderé la línea de inmediato: nadie podrá llamar ni usar datos con ella, y conservas tu número.",
    ),
    options: [
      { title: say("See where it is", "Ver dónde está"), url: NativeUrl.DEVICE_LOCATIONS },
      ...lines.map(({ name, ctn }) => ({
        title: say(`Suspend ${name}’s line`, `Suspender la línea de ${name}`),
        step: choice("stolen", "suspend", ctn),
      })),
    ],
    leadsTo: ["agent"],
  };
}

/**
 * The second step after `phoneStolen`. `text` must be the `ctn` of one of the caller's lines, not
 * something typed freely. The line is suspended before any words are made, so the answer only
 * reports what has already been done.
 */
export function suspendStolen({ call, say, text: ctn }: Turn): Advice {
  const line = lineOf(call, ctn);
  suspendByChoice(call, line);
  // Decides two things that must agree: the sentence about a claim and the link to file one.
  // Without protection the customer hears how to turn the line on again, and there is no link.
  const isInsured = !!line.protection;
  const done = say(`${line.name}’s line is suspended.`, `La línea de ${line.name} está suspendida.`);
  const next = isInsured
    ? say(
        "Your protection covers theft: file a claim for a new phone.",
        "Tu protección cubre robos: presenta un reclamo y recibe otro teléfono.",
      )
    : say(
        "When you have your phone back, or another one, you can turn it on again at once.",
        "Cuando recuperes tu teléfono o tengas otro, puedes volver a activarla al momento.",
      );
  return {
    words: `${done} ${next}`,
    // A wrong name is soon pressed.
    options: [
      {
        title: say("Turn it back on", "Volver a activarla"),
        url: `${call.site}/acctmgmt/wireless/reactivate`,
      },
    ],
    link: isInsured
      ? {
          title: say("File a claim", "Presentar un reclamo"),
          url: `${call.site}/acctmgmt/wireless/file-a-claim`,
        }
      : undefined,
    leadsTo: ["lock", "upgrade", "agent"],
    refresh: "ACCOUNT_STATUS_CHANGED_EVENT",
  };
}

export function accountLock({ call, say }: Turn): Advice {
  if (locksOf(call).total === 0)
    return {
      words: say(
        "The lock is for wireless accounts with a monthly bill, and you have none.",
        "El bloqueo es para cuentas móviles con factura mensual, y no tienes ninguna.",
      ),
      leadsTo: ["agent"],
    };
  // The state comes with curly braces in its text, which would show in a chat message. Only the
  // braces go, and what they enclose stays: "a {b} c" becomes "a b c".
  const state = lockState(call).replace(/[{}]/g, "");
  return {
    words: say(
      `${state}. While the lock is on, nobody can move your numbers, swap a SIM or buy in your name.`,
      `${state}. Mientras el bloqueo esté activo, nadie puede transferir tus números, cambiar una SIM ni comprar en tu nombre.`,
    ),
    link: { title: say("Open the account lock", "Abrir el bloqueo de cuenta"), url: NativeUrl.ACCOUNT_LOCK },
    leadsTo: ["agent"],
  };
}

/** For who asks for a new phone though none of their lines can have one: a lock can be taken off, the rest takes time. */
export function beforeUpgrade(turn: Turn): Advice | undefined {
  const { call, say } = turn;
  const lines = allLinesOf(call);
  // Undefined means that this has nothing to say and the caller may go on. One ready line is
  // enough for that. The check for an empty list is needed because `some` is false for it, and a
  // customer without lines would otherwise get advice here.
  if (lines.length === 0 || lines.some((line) => isReadyToUpgrade(call, line))) return undefined;
  // The lock is looked at first because the customer can take it off at once, while
  // `nothingToUpgrade` has no such remedy to offer.
  if (locksOf(call).locked > 0) {
    const words = say(
      "Account lock is on. Turn it off to upgrade, then on again.",
      "El bloqueo de cuenta está activado. Desactívalo para cambiar de equipo y luego vuelve a activarlo.",
    );
    // `words` has to follow the spread: it replaces the general text of `accountLock`, while the
    // link and the subjects are kept.
    return { ...accountLock(turn), words };
  }
  return nothingToUpgrade(turn);
}

export function nothingToUpgrade({ call, say }: Turn): Advice {
  // A phone that is not ready yet only needs time, so that answer has no link. Without any such
  // phone, adding a line is the way to a new one.
  if (hasPhoneToUpgrade(call))
    return {
      words: say(
        "None of your phones is ready for an upgrade yet.",
        "Ninguno de tus teléfonos se puede renovar todavía.",
      ),
      leadsTo: ["lines", "agent"],
    };
  return {
    words: say(
      "You have no line to upgrade. A new phone can come with a new line.",
      "No tienes ninguna línea para renovar. Un teléfono nuevo puede venir con una línea nueva.",
    ),
    link: { title: say("Add a line", "Agregar una línea"), url: `${call.site}/buy/add-a-line` },
    leadsTo: ["agent"],
  };
}

export function spamCalls({ call, say }: Turn): Advice {
  const phones = phonesOf(call);
  const blocking = phones.filter((line) => blocksCalls(protectionOf(call, line))).length;
  // Has to come before the sentences are used, or the customer would read of 0 blocked out of 0
  // phones.
  if (phones.length === 0)
    return {
      words: say(
        "None of your phones is in use, so no calls come in.",
        "Ninguno de tus teléfonos está en uso: no entran llamadas.",
      ),
      leadsTo: ["agent"],
    };
  // Used for exactly one phone, where `blocking` is 0 or 1 and can stand for no or yes. With more
  // phones the count itself is told, as in "2 of your 3 phones".
  const ofOne = blocking
    ? say(
        "Spam and fraud calls are blocked on your phone.",
        "El spam y el fraude se bloquean en tu teléfono.",
      )
    : say("Spam or fraud calls still ring on your phone.", "Aún suenan llamadas de spam o fraude.");
  const ofSeveral = say(
    `Spam and fraud calls are blocked on ${blocking} of your ${phones.length} phones.`,
    `El spam y el fraude se bloquean en ${blocking} de tus ${phones.length} teléfonos.`,
  );
  const advice = say(
    "You choose under Mobile security. Your call assistant can also ask callers what they want.",
    "Elige en Seguridad móvil. Tu asistente de llamadas también puede preguntar qué desean.",
  );
  return {
    words: `${phones.length === 1 ? ofOne : ofSeveral} ${advice}`,
    link: {
      title: say("Open the call assistant", "Abrir el asistente de llamadas"),
      url: NativeUrl.PERSONAL_ASSISTANT,
    },
    leadsTo: ["agent"],
  };
}

/**
 * Takes a guest's turn and touches nothing but `say`, so it also answers somebody who has not
 * signed in. Reading `call.customer` here would break that.
 */
export const findStore = ({ say }: Turn<GuestCall>): Advice => ({
  words: say(
    "The list of our stores says which are open now, and leads you there.",
    "La lista de nuestras tiendas dice cuáles están abiertas ahora y cómo llegar.",
  ),
  link: { title: say("See stores", "Ver tiendas"), url: NativeUrl.FIND_STORE },
  leadsTo: ["agent"],
});

/**
 * Makes one sentence for each line in use, or one for all lines that share their data, then adds
 * the day until which it counts. Customers without a line in use get a sentence about their home
 * internet instead, if they have one.
 */
export function dataLeft({ call, say }: Turn): Advice {
  // Rounds to one decimal, and `Number` then drops a closing zero: 2.34 becomes "2.3 GB", and 5
  // becomes "5 GB" rather than "5.0 GB".
  const gb = (amount: number) => `${Number(amount.toFixed(1))} GB`;
  // With 10 GB and 7.5 used it says that 2.5 GB of 10 GB are left. Reaching the limit exactly
  // counts as used up, and so does going over it: 12 of 10 never shows as a negative rest.
  const left = (name: string, limitGb: number, usedGb: number) =>
    usedGb < limitGb
      ? say(
          `${name}: ${gb(limitGb - usedGb)} of ${gb(limitGb)} left.`,
          `${name}: quedan ${gb(limitGb - usedGb)} de ${gb(limitGb)}.`,
        )
      : say(`${name}: all ${gb(limitGb)} are used.`, `${name}: ya se usaron los ${gb(limitGb)}.`);
  const lines = allLinesOf(call).filter((line) => isOn(call, line));
  // A set, because every line on a shared plan yields the same sentence. Three lines that share 20
  // GB, with 8 used, say once that 12 GB are left for all together. The set keeps the order in
  // which sentences were added, so the rows follow the lines.
  const words = new Set(
    lines.map((line) => {
      const { dataGb, isShared } = line.plan;
      const account = accountOfLine(call.customer, line.ctn);
      // Must be settled before `left` is called, which calculates with the limit and needs a
      // number.
      if (dataGb === "unlimited")
        return say(
          `${line.name}: unlimited, ${gb(cycleUsage(call, line).dataGb)} used so far.`,
          `${line.name}: ilimitados, ${gb(cycleUsage(call, line).dataGb)} usados hasta hoy.`,
        );
      return isShared
        ? left(
            say("All your lines together", "Todas tus líneas juntas"),
            dataGb,
            accountCycleUsage(call, account).dataGb,
          )
        : left(line.name, dataGb, cycleUsage(call, line).dataGb);
    }),
  );
  // Undefined when no line is in use. The two returns that follow take this case, with and without
  // a home, so `first` surely exists below them.
  const [first] = lines;
  if (!first && homesOf(call).length === 0)
    return {
      words: say("None of your lines is in use.", "Ninguna de tus líneas está en uso."),
      leadsTo: ["lines"],
    };
  if (!first)
    return {
      words: say(
        "Your home internet has no data limit. Use all you like.",
        "Tu internet del hogar no tiene límite de datos. Usa todo lo que quieras.",
      ),
      leadsTo: ["slow"],
    };
  // One closing day is told for the whole answer, taken from the cycle of the first active line's
  // account. Added to the set last, it becomes the last paragraph.
  const { lastDay } = cycleOf(call, accountOfLine(call.customer, first.ctn));
  const until = dayText(lastDay, call.language);
  words.add(say(`This counts until ${until}.`, `Esto cuenta hasta el ${until}.`));
  return { words: [...words].join("\n\n"), leadsTo: ["lines", "bill"] };
}

/** A payment that waits for its day can be taken back on the site alone. */
export function scheduledPayment({ call, say }: Turn): Advice {
  const ledgers = call.customer.accounts.map((account) => ledgerOf(call, account));
  // Takes the first planned payment in the order of the accounts, not the one with the earliest
  // day. Ledgers without one give an empty result that `find(Boolean)` skips.
  const planned = ledgers.map(scheduledPaymentOf).find(Boolean);
  if (planned) {
    const [amount, day] = [dollars(planned.cents), dayText(planned.day, call.language)];
    return {
      words: say(
        `You have arranged to pay ${amount} on ${day}. Until then you can cancel it on our site.`,
        `Acordaste pagar ${amount} el ${day}. Hasta entonces puedes cancelarlo en nuestro sitio.`,
      ),
      link: {
        title: say("See scheduled payments", "Ver pagos programados"),
        url: call.site + BILLING_CENTER,
      },
      leadsTo: ["bill", "agent"],
    };
  }
  // Reached only when no payment is planned. One account with AutoPay is enough for this answer.
  if (ledgers.some(({ autopayMethodId }) => autopayMethodId))
    return {
      words: say(
        "You have scheduled no payment. AutoPay pays your bill on its due day, until you turn it off.",
        "No programaste ningún pago. AutoPay paga tu factura el día que vence, hasta que lo desactives.",
      ),
      link: { title: say("Manage AutoPay", "Administrar AutoPay"), url: NativeUrl.AUTOPAY },
      leadsTo: ["pay", "agent"],
    };
  return {
    words: say("You have no scheduled payment.", "No tienes ningún pago programado."),
    leadsTo: ["pay", "agent"],
  };
}

/**
 * Offers a later day only after the cases that make it pointless or impossible: nothing owed, a
 * payment already planned, or an account that may not schedule. The sentence from `whatIsOwed`
 * opens the answers, except where `scheduledPayment` takes over.
 */
export function moreTime(turn: Turn): Advice {
  const { call, say } = turn;
  const account = billedAccountOf(call, turn.text);
  const ledger = ledgerOf(call, account);
  const owes = whatIsOwed(turn, account);
  // Zero or a credit. `whatIsOwed` uses the same limit, so its sentence already says that there is
  // nothing to pay.
  if (ledger.balanceCents <= 0) return { words: owes, leadsTo: ["bill", "agent"] };
  if (scheduledPaymentOf(ledger)) return scheduledPayment(turn);
  const { maySchedule, latestDay } = paymentLimitsOf(call, account);
  if (!maySchedule)
    return {
      words: `${owes} ${say("An agent can find a way with you.", "Un agente puede buscar una solución contigo.")}`,
      leadsTo: ["agent", "pay"],
    };
  // The day told is the limit for cards. The link passes on the account's `ban`, so the payment
  // page can tell which account is meant.
  const last = dayText(latestDay.card, call.language);
  return {
    words: `${owes} ${say(
      `You can choose a later day, up to ${last}, and your service stays on. A late fee may apply.`,
      `Puedes elegir otro día, hasta el ${last}, y tu servicio sigue activo. Puede aplicarse un cargo por demora.`,
    )}`,
    link: {
      title: say("Choose a later day", "Elegir otro día"),
      url: `${NativeUrl.PAYMENT}?needs=moreTime&ban=${account.ban}`,
    },
    leadsTo: ["bill", "agent"],
  };
}
