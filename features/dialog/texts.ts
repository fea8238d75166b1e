import { registerTexts } from "@quarvel/core/i18n";

const en = {
  dialog: {
    ok: "OK",
    notDownloaded: "Error downloading bill",
    needsStorage: "You need to give storage permission to download the file",
  },
};

const es: typeof en = {
  dialog: {
    ok: "Aceptar",
    notDownloaded: "Error al descargar la factura",
    needsStorage: "Debes dar permiso de almacenamiento para descargar el archivo",
  },
};

export const text = registerTexts({ en, es });
