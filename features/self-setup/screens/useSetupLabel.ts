/*
 * Looks up one label by its key, in the store first; because of ||, an empty string there also
 * gives way to the selfSetup text.
 */
import { useAppSelector } from "@quarvel/core/store";
import { selectCSILabels } from "@quarvel/features/support/state";
import { text } from "../texts";

type Key = "mainTitle" | "cancelCta" | "confirmLeave" | "exitRestartWarning" | "continueSetup" | "exitSetup";

/** The server's word, else the app's own. */
export const useSetupLabel = (key: Key) => useAppSelector(selectCSILabels)?.[key] || text(`selfSetup.${key}`);
