/*
 * Registers the words of the help block in English and Spanish, under the keys that its header and
 * tiles ask for.
 */
import { registerTexts } from "@quarvel/core/i18n";

/**
 * The keys after `subtitle` must equal the labels of the tiles.
 */
const en = {
  moreHelp: {
    title: "Need more help?",
    subtitle: "Choose the way that suits you.",
    askZelvo: "Ask Zelvo",
    chatNow: "Chat with us",
    findAStore: "Find a store",
    callUs: "Call us",
    troubleshoot: "Troubleshoot",
  },
};

/**
 * Typed after the English texts, so a key that is missing here, or exists only here, fails to
 * compile.
 */
const es: typeof en = {
  moreHelp: {
    title: "¿Necesitas más ayuda?",
    subtitle: "Elige la forma que prefieras.",
    askZelvo: "Pregunta a Zelvo",
    chatNow: "Chatea con nosotros",
    findAStore: "Busca una tienda",
    callUs: "Llámanos",
    troubleshoot: "Resolver problemas",
  },
};

export const text = registerTexts({ en, es });
