import { registerTexts } from "@quarvel/core/i18n";

const en = {
  dialog: {
    ok: "OK",
    notDownloaded: "Error downloading bill",
    inDownloads: "Your bill is in your phone's Downloads. No app here can show a PDF.",
    needsStorage: "You need to give storage permission to download the file",
  },
};

const es: typeof en = {
  dialog: {
    ok: "Aceptar",
    notDownloaded: "Error al descargar la factura",
    inDownloads:
      "Tu factura está en las Descargas de tu teléfono. Aquí no hay ninguna aplicación que muestre un PDF.",
    needsStorage: "Debes dar permiso de almacenamiento para descargar el archivo",
  },
};

export const text = registerTexts({ en, es });
