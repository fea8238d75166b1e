import { storage } from "@quarvel/core/storage";
import { loginModule } from "@quarvel/frame/login/module";

const SPAM_SETTINGS_VISITED = "spamSettingsVisited";

/** Terms bind the one who has agreed to them, and not whoever signs in on this phone next. */
const termsKey = () => `termsAndConditionsAccepted_${loginModule.getCredentials().userId}`;

/** What both dashboards remember on the device. */
export const MsdbStorage = {
  getSpamSettingsVisited: () => storage.getBoolean(SPAM_SETTINGS_VISITED, false),
  setSpamSettingsVisited: (value: boolean) => storage.set(SPAM_SETTINGS_VISITED, value),
  getTermsAndConditionsAccepted: () => storage.getBoolean(termsKey(), false),
  setTermsAndConditionsAccepted: (value: boolean) => storage.set(termsKey(), value),
};
