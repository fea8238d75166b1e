/*
 * Registers the fields' own words; typeof en makes Spanish carry the same keys.
 */
import { registerTexts } from "@quarvel/core/i18n";

const en = { chatFields: { help: "Help with this field", choose: "Select" } };
const es: typeof en = { chatFields: { help: "Ayuda con este campo", choose: "Seleccionar" } };

export const text = registerTexts({ en, es });
