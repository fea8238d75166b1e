import type { Language } from "../../frame/language";
import { signInTexts } from "../sign-in/texts";

export const SITE_SIGN_IN_PATH = "/acctmgmt/signin";

/** The site's own sign-in, on the pages of a session that has ended. Anybody may use it, and the app isn't told. */
export function siteSignIn(language: Language): string {
  const texts = signInTexts[language];
  return `<h2>${texts.title}</h2>
<form id="signIn">
<label for="userId">${texts.userId}</label>
<input id="userId" name="userId" autocomplete="username" autocapitalize="none" spellcheck="false" required>
<label for="password">${texts.password}</label>
<input id="password" name="password" type="password" autocomplete="current-password" required>
<p role="alert"></p>
<button>${texts.submit}</button>
</form>
<script>
document.getElementById("signIn").onsubmit = async (event) => {
  event.preventDefault();
  const form = event.target;
  const answer = await fetch("${SITE_SIGN_IN_PATH}", {
    method: "POST",
    headers: { "content-type": "application/json" },
    body: JSON.stringify(Object.fromEntries(new FormData(form))),
  }).catch(() => undefined);
  if (answer?.ok) return location.reload();
  form.querySelector("[role=alert]").textContent =
    answer?.status === 401 ? ${JSON.stringify(texts.wrong)} : ${JSON.stringify(texts.failed)};
};
</script>`;
}
