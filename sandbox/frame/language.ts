import type { Call } from "./routes";

/** The language that the app asks for. */
export const languageOf = ({ headers }: Pick<Call, "headers">): "en" | "es" =>
  headers["native-locale"]?.startsWith("es") ? "es" : "en";
