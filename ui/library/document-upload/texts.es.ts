/*
 * Supplies the Spanish upload words under the keys of `en`, with `{name}` kept for the file's
 * name.
 */
import type { en } from "./texts.en";

export const es: typeof en = {
  documentUpload: {
    title: "Agregar un archivo",
    description: "Elige una foto o un documento para tu caso.",
    gallery: "Galería de fotos",
    documents: "Documentos",
    remove: "Quitar {name}",
  },
};
