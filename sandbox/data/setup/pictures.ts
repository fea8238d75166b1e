/**
 * Draws the onboarding pictures. A scene is only a fragment on a grid of 390 by 400;
 * onboardingPicture looks it up by name and wraps it in a whole SVG document. The fragment may
 * lean on that wrapper: the phone's screen is filled with the gradient "d", which is defined
 * there.
 */
const SCENES: Record<string, string> = {
  phone: `<g transform="translate(147 108) rotate(8 48 96)"><rect width="96" height="192" rx="17" fill="#13232D"/><rect x="5" y="5" width="86" height="182" rx="13" fill="url(#d)"/><path d="M5 83c0 16 10 26 26 26h34c16 0 26 10 26 26v39c0 7-6 13-13 13H18c-7 0-13-6-13-13z" fill="#fff" opacity=".25"/><rect x="35" y="11" width="26" height="7" rx="3.500" fill="#13232D"/></g>`,
  map: `<g fill="none" stroke="#fff" stroke-opacity=".8" stroke-width="6"><path d="M20 150h350M20 250h350M110 90v230M270 90v230M20 320 370 90"/></g><path d="M195 110c-36 0-62 26-62 60 0 44 62 102 62 102s62-58 62-102c0-34-26-60-62-60z" fill="#0B4A6E"/><circle cx="195" cy="170" r="24" fill="#fff"/>`,
  bell: `<path d="M195 106c-42 0-68 30-68 72v36l-20 34h176l-20-34v-36c0-42-26-72-68-72z" fill="#0B4A6E"/><path d="M169 262c2 16 12 25 26 25s24-9 26-25z" fill="#009FDB"/>`,
  ribbon: `<g transform="translate(123 106) scale(1.500)" fill="none" stroke-width="11" stroke-linecap="round"><path d="M66.500 74.500A34 34 0 1 1 82 46" stroke="#0B4A6E"/><path d="M46 50c12 0 14 4 18 12s8 16 22 16" stroke="#009FDB"/></g>`,
};

/** The panels' pictures: one scene each on the ribbon, which fills its place whatever shape that has. */
export function onboardingPicture(name: string): string | undefined {
  const scene = SCENES[name];
  // Two nested drawings, because they scale differently: the ribbon is stretched to the frame,
  // while the scene keeps its proportions and stays centred. In a single one, either the scene
  // would be distorted or the ribbon would leave gaps.
  return (
    scene &&
    `<svg xmlns="http://www.w3.org/2000/svg" width="390" height="400"><defs><linearGradient id="g" x1="0" y1="0" x2="1" y2="1"><stop stop-color="#DDF0F9"/><stop offset="1" stop-color="#BFE3F4"/></linearGradient><linearGradient id="d" x1="0" y1="0" x2="1" y2="1"><stop stop-color="#009FDB"/><stop offset="1" stop-color="#49EEDC"/></linearGradient></defs><svg width="100%" height="100%" viewBox="0 0 390 400" preserveAspectRatio="none"><path d="M0 0h390v400c0-30-20-44-52-44H52C18 356 0 338 0 308z" fill="url(#g)"/></svg><svg width="100%" height="100%" viewBox="0 0 390 400">${scene}</svg></svg>`
  );
}
