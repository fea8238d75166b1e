import { randomUUID } from "node:crypto";
import {
  API_AEM,
  API_EXPERIENCE,
  API_ROUTES,
  API_SANITY_IO,
  LOGIN_ROUTES,
  QUERY_API_ROUTES,
} from "@quarvel/core/config/routes";
import { customers } from "../data/customers";
import { accountsInfoOf, profileAccountsOf, signed } from "../data/login/accountsInfo";
import { handOffContent, handOffContentSpanish } from "../data/login/handOffContent";
import { loginTexts } from "../data/login/texts";
import { trialOf } from "../data/trial/trials";
import { page } from "../frame/page";
import {
  beforePasscode,
  type Call,
  defineGuestRoutes,
  defineRoutes,
  fail,
  type GuestCall,
  text,
} from "../frame/routes";
import { acceptPasscode, awaitsPasscode, SESSION_COOKIE, sessionCookie } from "../frame/session";

const { GENERAL, HANDOFF_MODAL, SKELETON_PAGE, USER_ACCOUNTS_INFO, USER_PROFILE } = API_ROUTES;
const { baseUrl: kobrixBase, ...kobrix } = QUERY_API_ROUTES.KOBRIX_FIRST_LAUNCH;

const SESSION_LENGTH_MS = 30 * 60_000;

const signInAgain = () => fail(401, { message: "There is no session" });

function accountsInfo(call: Call) {
  const info = accountsInfoOf(call.customer, awaitsPasscode(call));
  const trial = trialOf(call);
  return trial ? { ...info, trial: { ban: trial.ban, subscriberNumber: trial.subscriberNumber } } : info;
}

const loginAnimationPage = (language: "en" | "es") => () => ({
  "brenlow-cms-feed": {
    loginanimationpage: {
      contentFragments: {
        loginanimationpage: { master: { ...loginTexts[language].animation, skinAnimation: "" } },
      },
    },
  },
});

const handOff = (kind: keyof typeof handOffContent) => (call: GuestCall) =>
  (call.language === "es" ? handOffContentSpanish : handOffContent)[kind];

const guestRoutes = defineGuestRoutes({
  [`POST /${LOGIN_ROUTES.accessToken}`]: ({ browser, body, reply }) => {
    const signIn = browser.tokens.get(body?.token);
    const customer = customers.find(({ userId }) => userId === signIn?.userId);
    if (!signIn || !customer || body.tokenType !== "AT") return signInAgain();
    // Prepaid customers sign in with less proof: their session is a weaker one.
    const cs = customer.accounts.every(({ type }) => type === "prepaid") ? "L1" : "L2";
    reply.setCookie(SESSION_COOKIE, sessionCookie(browser, signIn, { cs, "login-type": "PASSWORD" }));
    return { status: "Success" };
  },

  [`POST ${kobrixBase}/${kobrix.generateNonce}`]: () => text(randomUUID()),
  [`POST ${kobrixBase}/${kobrix.extractCtn}`]: ({ body }) => text(numberIn(body?.data)),
  [`POST ${kobrixBase}/${kobrix.extractCtnV2}`]: ({ body }) =>
    text(JSON.stringify({ ctn: numberIn(body?.data), ctnType: "MSISDN" })),

  [`GET ${HANDOFF_MODAL.libertyModalApi}`]: handOff("rivevur"),
  [`GET ${HANDOFF_MODAL.vigilonModalApi}`]: handOff("vigilon"),

  [`GET /${API_AEM}/loginanimationpage.cmsfeed.js`]: loginAnimationPage("en"),
  [`GET /${API_SANITY_IO}/loginanimationpage`]: loginAnimationPage("en"),
  [`GET /es-us/${API_AEM}/loginanimationpage.cmsfeed.js`]: loginAnimationPage("es"),
  [`GET /es-us/${API_SANITY_IO}/loginanimationpage`]: loginAnimationPage("es"),

  [`GET /${LOGIN_ROUTES.passcodePage}`]: (call) => {
    const language = call.headers["accept-language"]?.startsWith("es") ? "es" : "en";
    const texts = loginTexts[language].passcode;
    return page(
      texts.title,
      `<h1>${texts.title}</h1>
<p>${texts.lead}</p>
<form>
<label for="passcode">${texts.label}</label>
<input id="passcode" type="password" inputmode="numeric" autocomplete="off" required autofocus>
<p role="alert"></p>
<button>${texts.submit}</button>
</form>
<script>
document.forms[0].onsubmit = async (event) => {
  event.preventDefault();
  const answer = await fetch(location.pathname, {
    method: "POST",
    headers: { "content-type": "application/json" },
    body: JSON.stringify({ passcode: document.getElementById("passcode").value }),
  });
  if (answer.ok) location.href = location.pathname + "?passcodeValidated=true";
  else document.querySelector("[role=alert]").textContent = ${JSON.stringify(texts.wrong)};
};
</script>`,
      language,
    );
  },
});

export default defineRoutes({
  ...guestRoutes,

  [`GET ${GENERAL.refresh}`]: () => ({ content: { status: "Success" } }),

  [`POST /${LOGIN_ROUTES.norvoSession}`]: ({ reply }) => {
    reply.setCookie("NORVOSESSIONID", randomUUID());
    return { expirationEpochTime: Date.now() + SESSION_LENGTH_MS };
  },

  [`GET ${USER_ACCOUNTS_INFO.userAccountsInfoApi}`]: beforePasscode(accountsInfo),
  [`GET ${USER_ACCOUNTS_INFO.userAccountsInfoApiV2}`]: beforePasscode((call) => ({
    token: signed(accountsInfo(call)),
  })),

  [`GET ${USER_PROFILE.userProfileAccountAssociations}`]: beforePasscode(({ customer }) =>
    profileAccountsOf(customer),
  ),
  [`GET ${USER_PROFILE.hydrator}`]: () => text("OK"),
  [`GET ${API_EXPERIENCE}/${SKELETON_PAGE.prefetch}`]: () => ({}),

  [`POST /${LOGIN_ROUTES.passcodePage}`]: beforePasscode((call) => {
    if (String(call.body?.passcode) !== call.customer.passcode) return fail(403);
    acceptPasscode(call);
    return {};
  }),
});

/** The number service's answer is "encrypted" here as the number itself behind a word. */
function numberIn(data: unknown): string {
  return /^line:(\d{10})$/.exec(String(data))?.[1] ?? "";
}
