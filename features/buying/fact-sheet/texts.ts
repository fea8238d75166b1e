/*
 * Registers the words of the fact sheet in English and Spanish and exports `text`, which finds one
 * by its dotted path, such as `text("buyingFactSheet.header.noAddress")`. Headers, labels and the
 * explanation fall back on these words where the back end sends none.
 */
import { registerTexts } from "@quarvel/core/i18n";

/**
 * Both languages carry the same tree of keys, so a new key belongs in each. The keys under
 * `explanation` must equal the fields of `PpuModalLabels`, because one name is used to look up
 * both. `buyingFactSheet.name` is the visible header of the explanation as well as the
 * accessibility label of the full-screen sheet and its page.
 */
export const text = registerTexts({
  en: {
    sfsErrorFallbackCard: {
      title: "The fact sheet didn't load",
      body: "We can read it to you on the phone.",
      button: "Call us",
    },
    buyingFactSheet: {
      name: "Service fact sheet",
      expand: "Show the fact sheet in full screen",
      header: {
        address: "Fact sheet for",
        noAddress: "Taxes depend on where you live.",
        noAddressLink: "What is a fact sheet?",
      },
      explanation: {
        descriptionTitleLabel: "What is a fact sheet?",
        descriptionBodyLabel: "It lists what the service costs and gives, in the same form at every carrier.",
        subDescriptionFeesLabel: "All fees, also those that come once",
        SubDescriptionAddressLabel: "For the address of your account",
      },
    },
  },
  es: {
    sfsErrorFallbackCard: {
      title: "La hoja informativa no se cargó",
      body: "Podemos leértela por teléfono.",
      button: "Llámanos",
    },
    buyingFactSheet: {
      name: "Hoja informativa del servicio",
      expand: "Ver la hoja informativa en pantalla completa",
      header: {
        address: "Hoja informativa para",
        noAddress: "Los impuestos dependen de dónde vives.",
        noAddressLink: "¿Qué es una hoja informativa?",
      },
      explanation: {
        descriptionTitleLabel: "¿Qué es una hoja informativa?",
        descriptionBodyLabel:
          "Indica lo que cuesta y ofrece el servicio, con el mismo formato en todas las compañías.",
        subDescriptionFeesLabel: "Todos los cargos, también los únicos",
        SubDescriptionAddressLabel: "Para la dirección de tu cuenta",
      },
    },
  },
});
