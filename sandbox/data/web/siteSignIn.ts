import { LOGIN_ROUTES } from "@quarvel/core/config/routes";
import type { GuestCall } from "../../frame/routes";
import { customerOf, SESSION_COOKIE } from "../../frame/session";
import { loginTexts } from "../login/texts";
import { signInTexts } from "../sign-in/texts";

export const SITE_SIGN_IN_PATH = "/acctmgmt/signin";

/** The site's own sign-in, on the pages of a session that has ended. Anybody may use it, and the app isn't told. */
export function siteSignIn({ browser, cookies, language }: GuestCall): string {
  const texts = signInTexts[language];
  const { passcode } = loginTexts[language];
  // Pages take whoever still has to type their account's passcode for a guest.
  const lacksPasscode = customerOf(browser, cookies[SESSION_COOKIE]) !== undefined;
  const { title, submit, wrong } = lacksPasscode ? passcode : texts;
  const [path, refusal] = lacksPasscode ? [`/${LOGIN_ROUTES.passcodePage}`, 403] : [SITE_SIGN_IN_PATH, 401];
  const fields = lacksPasscode
    ? `<label for="passcode">${passcode.label}</label>
<input id="passcode" name="passcode" type="password" inputmode="numeric" autocomplete="off" required>`
    : `<label for="userId">${texts.userId}</label>
<input id="userId" name="userId" autocomplete="username" autocapitalize="none" spellcheck="false" required>
<label for="password">${texts.password}</label>
<input id="password" name="password" type="password" autocomplete="current-password" required>`;
  return `<h2>${title}</h2>
<form id="signIn">
${fields}
<p role="alert"></p>
<button>${submit}</button>
</form>
<script>
document.getElementById("signIn").onsubmit = async (event) => {
  event.preventDefault();
  const form = event.target;
  const answer = await fetch("${path}", {
    method: "POST",
    headers: { "content-type": "application/json" },
    body: JSON.stringify(Object.fromEntries(new FormData(form))),
  }).catch(() => undefined);
  if (answer?.ok) return location.reload();
  form.querySelector("[role=alert]").textContent =
    answer?.status === ${refusal} ? ${JSON.stringify(wrong)} : ${JSON.stringify(texts.failed)};
};
</script>`;
}
