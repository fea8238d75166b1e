import { appConfig } from "@quarvel/core/config";
import type { EnvironmentPreset } from "@quarvel/core/environment";
import { featureFlagsManager } from "@quarvel/core/flags";
import { loginModule } from "@quarvel/frame/login/module";
import { useState } from "react";
import { type EditedEnvironment, editedPartOf, saveEnvironment } from "./saving";

/** A session belongs to the site that gave it: another must not be shown its tokens. */
async function leaveSession() {
  if (loginModule.isLoggedIn()) await loginModule.logout();
}

/** The environment that a tester puts together before saving it. */
export function useEnvironment() {
  const [edited, setEdited] = useState<EditedEnvironment>(() => editedPartOf(appConfig));

  async function saveEnv(changes: Partial<EnvironmentPreset> = {}) {
    await leaveSession();
    saveEnvironment(edited, changes);
  }

  async function setEnvValues(preset: EnvironmentPreset) {
    // No flag of the old environment may survive.
    featureFlagsManager.clearCache();
    setEdited(editedPartOf(preset));
    await saveEnv(preset);
  }

  return {
    edited,
    edit: (changes: Partial<EditedEnvironment>) => setEdited({ ...edited, ...changes }),
    saveEnv,
    setEnvValues,
  };
}
