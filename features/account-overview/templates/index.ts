export { default as CardWithImageTemplate } from "./image/CardWithImageTemplate";
export { InnerImage, TextWithImage } from "./image/TextWithImage";
export { DotIndicator } from "./promo/DotIndicator";
export type { MsdbCardData } from "./security/MsdbCardRoot";
export type { StatusCardData } from "./status/StatusCardTemplate";
export { TemplateView } from "./TemplateView";
export type { Promo, TemplateCard, TemplateContent, UpgradeDevice } from "./templateCard";
export { CardContentTextView, CardTitleTextView, EyebrowTextView, TaggedText } from "./textViews";
