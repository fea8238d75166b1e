/*
 * Registers these bubbles' wording; typing es as typeof en makes a missing Spanish key a compile
 * error.
 */
import { registerTexts } from "@quarvel/core/i18n";

const en = { chatBubbles: { specialist: " Quarvel’s Support specialist", agent: "Agent" } };
const es: typeof en = { chatBubbles: { specialist: " Especialista de soporte de Quarvel", agent: "Agente" } };

export const text = registerTexts({ en, es });
