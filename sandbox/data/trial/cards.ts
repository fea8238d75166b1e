/*
 * Builds the words, links and report data of each card on the trial dashboard, in the language of
 * the call. Every entry of `trialCards` is a function of the call wrapped in `forGuests`, and none
 * depends on another. Those that change with the trial look it up through `trialOf`, which goes by
 * a request header, and they only read it: `expiresAt` is set when the activation code is handed
 * out, not here. Links are put together from `call.site`, mostly by `leadTo`, so that address and
 * report agree.
 */
import type {
  BringYourOwnCardData,
  FaqCardData,
  HowToCardData,
  InviteOthersCardData,
  LicenseAgreementCardData,
  MainTrialCardData,
  SecurityCardData,
  SeePlanCardData,
  TipsCardData,
  UsageCardData,
} from "@quarvel/features/trial/names";
import { type Language, speaking } from "../../frame/language";
import { forGuests, type GuestCall } from "../../frame/routes";
import { linkClick } from "../services/reports";
import { SEE_PLANS_PICTURE, TRIAL_PICTURES_PATH } from "./pictures";
import { TRIAL_DATA_GB, trialOf, usedGbOf } from "./trials";

/**
 * Used in report data only; no card links to it. An ending such as `/call` tells one part of the
 * dashboard from another.
 */
const DASHBOARD = "/myquarvelapp/virtual/tryquarvel/dashboard";

/**
 * With `call` as the path, `locationUrl` ends in `/dashboard/call`. The callers give the name in
 * English whatever the language, so a page is reported under one name.
 */
const pageLoad = (name: string, path: string) => ({
  friendlyPageName: `Try Quarvel ${name}`,
  locationUrl: `${DASHBOARD}/${path}`,
  pageFunction: "Service",
  lineOfBusiness: "Wireless",
  flowCode: "TRYQUARVEL",
});

/** Whole addresses: only such are routed to the app's own pages. */
const leadTo = ({ site }: GuestCall, name: string, path: string, label?: string) => ({
  label,
  url: site + path,
  analyticsLinkClick: linkClick(name, site + path),
});

/**
 * Empty for any language but Spanish, so it can stand before a path that begins with a slash:
 * `/es-us/trial` or plain `/trial`.
 */
const siteRoot = (language: Language) => (language === "es" ? "/es-us" : "");

/**
 * Strictly earlier, so a trial still counts as running in the very millisecond of its `expiresAt`.
 * While that isn't set, because there is no trial or its code hasn't been handed out, the present
 * time takes its place.
 */
const hasEnded = (call: GuestCall) => (trialOf(call)?.expiresAt ?? call.now()) < call.now();

/** Each card of the dashboard. Without a trial there is no usage to tell. */
export const trialCards = {
  main: forGuests((call): MainTrialCardData => {
    const say = speaking(call);
    // May be undefined. The card is given all the same, with its titles and the link to the plans,
    // but without number, date and `shareMyNumberData`.
    const trial = trialOf(call);
    // Both share blocks below carry these words, under differently written keys
    // (`shareScreenSubTitle` and `shareSubtitle`), so they are made once.
    const shareTitle = say("Share your trial number", "Comparte tu número de prueba");
    const shareSubtitle = say("Let people know how to reach you", "Avisa cómo pueden llamarte");
    const analyticsLinkClick = linkClick("Share my number", DASHBOARD);
    // The pattern takes the first six digits and leaves the rest after the hyphen: 5550100377
    // becomes (555) 010-0377. Without a trial the fallback isn't shown, since `shareMyNumberData`
    // is then left out.
    const number = trial?.subscriberNumber.replace(/(...)(...)/, "($1) $2-") ?? "";
    // `trialNumberData` keeps the mark `[[trialNumber]]` in its text, while `shareMyNumberData`
    // has the number written in already. `expirationDate` stays undefined until the activation
    // code has been handed out, because the trial has no end before that.
    return {
      content: {
        trialNumber: trial?.subscriberNumber,
        expirationDate: trial?.expiresAt ? new Date(trial.expiresAt).toISOString() : undefined,
        trialNumberData: {
          title: say("Your trial number", "Tu número de prueba"),
          shareMyNumber: say("Share my number", "Compartir mi número"),
          shareMyNumberText: say(
            "I'm trying out Quarvel. You can also reach me at [[trialNumber]].",
            "Estoy probando Quarvel. También puedes llamarme al [[trialNumber]].",
          ),
          shareScreenTitle: shareTitle,
          shareScreenSubTitle: shareSubtitle,
          analyticsLinkClick,
        },
        shareMyNumberData: trial && {
          shareText: say(
            `I'm trying out Quarvel. You can also reach me at ${number}.`,
            `Estoy probando Quarvel. También puedes llamarme al ${number}.`,
          ),
          shareTitle,
          shareSubtitle,
          analyticsLinkClick,
        },
        plansCta: leadTo(call, "See plans", "/buy/plans", say("See plans", "Ver planes")),
      },
    };
  }),

  usage: forGuests((call): UsageCardData | undefined => {
    const trial = trialOf(call);
    // The other cards have something to say to a guest without a trial; this one is left out.
    if (!trial) return undefined;
    // Reckoned once, so the figure and the sentence agree. It starts at 0.4 GB and grows by 1.7 a
    // day: with 27 of the 30 days left, 3 have passed, which gives 5.5 and "5.5 of 100 GB".
    // `usedGbOf` stops at `TRIAL_DATA_GB`, so the total is never exceeded.
    const usedGb = usedGbOf(call, trial);
    return {
      title: speaking(call)("Data", "Datos"),
      usedGb,
      totalGb: TRIAL_DATA_GB,
      usage: speaking(call)(`${usedGb} of ${TRIAL_DATA_GB} GB`, `${usedGb} de ${TRIAL_DATA_GB} GB`),
    };
  }),

  howTo: forGuests((call): HowToCardData => {
    const say = speaking(call);
    // One name and one path serve both the click and the page load, so the two reports of an item
    // can't drift apart. Each item spreads the pair in at its end.
    const reports = (name: string, path: string) => ({
      analyticsLinkClick: linkClick(name, `${DASHBOARD}/${path}`),
      analyticsPageLoad: pageLoad(name, path),
    });
    // A fixed list: nothing in it depends on the trial, only on the language.
    return {
      title: say("Try this next", "Prueba esto ahora"),
      items: [
        {
          id: "callTrialNumberModal",
          icon: "Phone",
          title: say("Call your trial number", "Llama a tu número de prueba"),
          subtitle: say("Hear how clear it sounds", "Escucha lo claro que suena"),
          steps: [
            say("Take another phone.", "Toma otro teléfono."),
            say("Call your trial number with it.", "Llama con él a tu número de prueba."),
            say(
              "Answer here: your phone shows that the call came over Quarvel.",
              "Contesta aquí: tu teléfono muestra que la llamada llegó por Quarvel.",
            ),
          ],
          ...reports("Call your trial number", "call"),
        },
        {
          id: "textTrialNumberModal",
          icon: "Message2",
          title: say("Text from your new line", "Escribe desde tu nueva línea"),
          subtitle: say("Friends see your trial number", "Tus amigos ven tu número de prueba"),
          steps: [
            say("Begin a new message.", "Comienza un mensaje nuevo."),
            say(
              "Press your number above the text and choose the Quarvel line.",
              "Presiona tu número sobre el texto y elige la línea de Quarvel.",
            ),
            say("Send it.", "Envíalo."),
          ],
          ...reports("Text from your new line", "text"),
        },
        {
          id: "switchNetworkModal",
          icon: "MobileTower",
          title: say("Switch between networks", "Cambia de una red a otra"),
          subtitle: say("Compare them where you are", "Compáralas donde estés"),
          steps: [
            say("Open your phone's settings.", "Abre los ajustes de tu teléfono."),
            say("Choose Cellular, then Cellular Data.", "Elige Celular y luego Datos celulares."),
            say("Choose the line that your data should use.", "Elige la línea que deben usar tus datos."),
          ],
          ...reports("Switch between networks", "switch"),
        },
        {
          id: "getMostOfYourTrialModal",
          icon: "Star",
          title: say("Get the most of your trial", "Aprovecha tu prueba al máximo"),
          subtitle: say("At home, at work and on the way", "En casa, en el trabajo y en camino"),
          steps: [
            say("Turn Wi-Fi off where you usually use it.", "Apaga el Wi-Fi donde sueles usarlo."),
            say("Watch a film on the way to work.", "Mira una película camino al trabajo."),
            say("Share your connection with a laptop.", "Comparte tu conexión con una computadora."),
          ],
          ...reports("Get the most of your trial", "most"),
        },
      ],
    };
  }),

  security: forGuests((call): SecurityCardData => {
    const say = speaking(call);
    // Only the first subtitle turns on `hasEnded`. The language root is part of the path given to
    // `leadTo`, so the link and its report both hold the site, then `/es-us` for Spanish, then
    // `/support/call-protection`.
    return {
      icon: "MobileSecurity",
      title: say("Protected from spam", "Con protección contra el spam"),
      subtitle: hasEnded(call)
        ? say("Included in every plan", "Incluida en todos los planes")
        : say("Included in your trial", "Incluida en tu prueba"),
      data: {
        icon: "MobileSecurity",
        title: say("Fewer unwanted calls", "Menos llamadas no deseadas"),
        subtitle: say(
          "Our network stops fraud calls before your phone rings, and marks calls that are likely spam.",
          "Nuestra red detiene las llamadas fraudulentas antes de que suene tu teléfono y marca las que pueden ser spam.",
        ),
        linkText: say("More about it", "Más información"),
      },
      cta: leadTo(call, "More about protection", `${siteRoot(call.language)}/support/call-protection`),
      analyticsLinkClick: linkClick("Protected from spam", `${DASHBOARD}/security`),
      analyticsPageLoad: pageLoad("Security", "security"),
      closeXAnalyticsLinkClick: linkClick("Close", DASHBOARD),
      closeDrawerAnalyticsLinkClick: linkClick("Close drawer", DASHBOARD),
    };
  }),

  byod: forGuests((call): BringYourOwnCardData => {
    const say = speaking(call);
    // `leadTo` gets no label here, so the `label` of this link is undefined, as it is in
    // `security` and `seePlan`; only `main` gives one.
    return {
      icon: "Smartphone",
      title: say("Keep this phone", "Quédate con este teléfono"),
      subtitle: say("Bring it, and your own number", "Tráelo, con tu propio número"),
      cta: leadTo(call, "Bring your own device", "/buy/byod"),
    };
  }),

  tips: forGuests((call): TipsCardData => {
    const say = speaking(call);
    // The hotspot tip is spread in as a list of one or none: once the trial has ended it drops out
    // of the middle, and the other two keep their order. Its 100 GB is written into the words, so
    // it has to be kept equal to `TRIAL_DATA_GB` by hand.
    return {
      title: say("Good to know", "Bueno saberlo"),
      items: [
        {
          icon: "Simcard",
          title: say("Your own number stays", "Tu número sigue igual"),
          subtitle: say(
            "Calls and texts to it arrive as before.",
            "Sus llamadas y mensajes llegan como antes.",
          ),
        },
        ...(hasEnded(call)
          ? []
          : [
              {
                icon: "Hotspot",
                title: say("Hotspot included", "Zona Wi-Fi incluida"),
                subtitle: say("It counts towards your 100 GB.", "Cuenta para tus 100 GB."),
              },
            ]),
        {
          icon: "Trash",
          title: say("Remove the eSIM afterwards", "Borra la eSIM al final"),
          subtitle: say(
            "In your phone's settings, whenever you like.",
            "En los ajustes del teléfono, cuando quieras.",
          ),
        },
      ],
    };
  }),

  faq: forGuests((call): FaqCardData => {
    const say = speaking(call);
    // The 30 days are plain words here and in `inviteOthers`. They have to agree with
    // `TRIAL_DAYS`, from which the real end of a trial is reckoned.
    return {
      title: say("Questions", "Preguntas"),
      subtitle: say("What others have asked", "Lo que otros han preguntado"),
      items: [
        {
          header: say("What happens after 30 days?", "¿Qué pasa después de 30 días?"),
          descriptiveText: say(
            "The line stops working, and your own goes on as before. You owe nothing.",
            "La línea deja de funcionar y la tuya sigue como siempre. No debes nada.",
          ),
        },
        {
          header: say("Can I keep my trial number?", "¿Puedo conservar mi número de prueba?"),
          descriptiveText: say(
            "Yes, when you choose a plan before the trial ends.",
            "Sí, si eliges un plan antes de que termine la prueba.",
          ),
        },
        {
          header: say("Does it work abroad?", "¿Funciona en el extranjero?"),
          descriptiveText: say(
            "No. Abroad, use your own line.",
            "No. En el extranjero, usa tu propia línea.",
          ),
        },
      ],
    };
  }),

  inviteOthers: forGuests((call): InviteOthersCardData => {
    const say = speaking(call);
    // A whole address, since it travels inside `shareText` to somebody else. A Spanish-speaking
    // guest passes on the `/es-us/trial` page.
    const address = `${call.site}${siteRoot(call.language)}/trial`;
    return {
      icon: "PersonPlus",
      title: say("Invite a friend", "Invita a un amigo"),
      subtitle: say("They can try our network too", "También puede probar nuestra red"),
      shareText: say(
        `I'm trying out Quarvel for free. You can too: ${address}`,
        `Estoy probando Quarvel gratis. Tú también puedes: ${address}`,
      ),
      shareTitle: say("Invite a friend", "Invita a un amigo"),
      shareSubtitle: say("30 days for free", "30 días gratis"),
      analyticsLinkClick: linkClick("Invite a friend", DASHBOARD),
    };
  }),

  seePlan: forGuests((call): SeePlanCardData => {
    const say = speaking(call);
    // With no trial, or one whose code hasn't been handed out, the end lies infinitely far off,
    // which picks the title for a trial still running. The empty object is needed because
    // undefined can't be destructured.
    const { expiresAt = Number.POSITIVE_INFINITY } = trialOf(call) ?? {};
    return {
      title:
        call.now() < expiresAt
          ? say("Happy so far? See plans", "¿Te gusta? Ver planes")
          : say("Did you like it? See plans", "¿Te gustó? Ver planes"),
      image: `${call.site}${TRIAL_PICTURES_PATH}/${SEE_PLANS_PICTURE}`,
      cta: leadTo(call, "See plans", "/buy/plans"),
    };
  }),

  licenseAgreement: forGuests((call): LicenseAgreementCardData => {
    // Kept without the site, because the report takes the bare path while `termLink` puts the site
    // before it.
    const terms = `${siteRoot(call.language)}/legal/network-trial`;
    return {
      linkTitle: speaking(call)("Terms of the trial", "Términos de la prueba"),
      termLink: call.site + terms,
      longLegalLinkClick: linkClick("Terms of the trial", terms),
      longLegalModalPageLoad: pageLoad("Terms", "terms"),
      longLegalModalCloseXLinkClick: linkClick("Close", DASHBOARD),
      longLegalModalCloseDrawerLinkClick: linkClick("Close drawer", DASHBOARD),
    };
  }),
};
