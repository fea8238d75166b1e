/*
 * Picks by language the few texts that the coverage map needs from outside. The table is a record
 * over the languages, so a newly added language fails to compile until it has texts here.
 */
import type { MapExtendedData, NetworkMapTexts } from "@quarvel/features/coverage-map";
import type { Language } from "../../frame/language";

/** Only what the app has no words of its own for. */
const TEXTS: Record<Language, NetworkMapTexts> = {
  en: {
    cellTowerCard: { disclaimer: "Note: Tower locations are approximate." },
    searchResultAddressCard: {
      addressLabel: "Address",
      disclaimer: "Note: Coverage is approximate and may be weaker indoors.",
    },
  },
  es: {
    cellTowerCard: { disclaimer: "Nota: La ubicación de las torres es aproximada." },
    searchResultAddressCard: {
      addressLabel: "Dirección",
      disclaimer: "Nota: La cobertura es aproximada y puede ser menor en interiores.",
    },
  },
};

/**
 * Each call hands out the same table object, not a copy, so a change made by a receiver would show
 * in later answers.
 */
export const mapExtendedData = (language: Language): MapExtendedData => ({ texts: TEXTS[language] });
