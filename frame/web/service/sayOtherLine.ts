import { registerTexts } from "@quarvel/core/i18n";
import { showToast, ToastIconType } from "@quarvel/ui/library/toast";

const text = registerTexts({
  en: { siteInFocus: { otherLine: "This page may show another of your lines." } },
  es: { siteInFocus: { otherLine: "Esta página podría mostrar otra de tus líneas." } },
});

/** For a page of one line, while the site can't be told which. */
export const sayOtherLine = () =>
  showToast({ title: text("siteInFocus.otherLine"), iconType: ToastIconType.WARNING });
