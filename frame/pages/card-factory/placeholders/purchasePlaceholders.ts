/*
 * Exports placeholders whose drawing code sits behind dynamic imports: the loader given to
 * lazyComponent imports a module and picks one component from it by name.
 */
import { lazyComponent } from "@quarvel/frame/navigation/screen-registry";

// They are named at every start and drawn in a purchase alone: so they are loaded there.

const addALine = () => import("./addALinePlaceholders");
/**
 * Used as a type alone, so it loads nothing; a name that the module does not export fails to
 * compile.
 */
type AddALine = Awaited<ReturnType<typeof addALine>>;
/**
 * The placeholders made here share one module, which is evaluated once however many of them are
 * drawn.
 */
const placeholder = (name: keyof AddALine) =>
  lazyComponent<object>(() => addALine().then((all) => all[name]));

export const AalAddonsPdpAccessoriesCardSkeleton = placeholder("AalAddonsPdpAccessoriesCardSkeleton");
export const AalAddonsPdpDeviceCardSkeleton = placeholder("AalAddonsPdpDeviceCardSkeleton");
export const AalAddonsPdpInsuranceCardSkeleton = placeholder("AalAddonsPdpInsuranceCardSkeleton");
export const AalCardWithPromoCarouselSkeleton = placeholder("AalCardWithPromoCarouselSkeleton");
export const AalCtaSummaryCardSkeleton = placeholder("AalCtaSummaryCardSkeleton");
export const AalDevicedetailsCardSkeleton = placeholder("AalDevicedetailsCardSkeleton");
export const AalImageCarouselCardSkeleton = placeholder("AalImageCarouselCardSkeleton");
export const AalLegalDetailsCardSkeleton = placeholder("AalLegalDetailsCardSkeleton");
/**
 * Has a loader of its own because it comes from another module than the rest.
 */
export const CheckoutSkeleton = lazyComponent(() =>
  import("./pagePlaceholders").then((all) => all.CheckoutSkeleton),
);
export const DefaultAalPdpCardSkeleton = placeholder("DefaultAalPdpCardSkeleton");
