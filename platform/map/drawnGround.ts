const COLORS = {
  light: { land: "#eef1ec", block: "#e4e9e3", park: "#cfe5cc", water: "#bcdcec", street: "#ffffff" },
  dark: { land: "#1a242b", block: "#202c34", park: "#1f3a30", water: "#16394c", street: "#31414b" },
};

/** One square of town, drawn so that its edges fit each other. */
function town({ land, block, park, water, street }: (typeof COLORS)["light"]): string {
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 256 256">
<rect width="256" height="256" fill="${land}"/>
<path d="M14 14h46v44H14zM78 14h70v44H78zM166 14h76v28h-76zM14 78h46v76H14zM166 172h76v70h-76zM78 188h70v54H78z" fill="${block}"/>
<path d="M84 80h56q8 0 8 8v58q0 8-8 8H84q-6 0-6-8V86q0-6 6-6z" fill="${park}"/>
<path d="M186 82c28-8 46 8 44 30s-22 40-44 30-22-52 0-60z" fill="${water}"/>
<path d="M0 68h256M0 164h256M69 0v256M157 0v256" stroke="${street}" stroke-width="7" fill="none"/>
<path d="M0 0h256M0 0v256M0 256h256M256 0v256" stroke="${street}" stroke-width="14" fill="none"/>
<path d="M14 206h46M112 14v44M204 172v70M166 58h76" stroke="${street}" stroke-width="3" fill="none"/>
</svg>`;
}

/** No names and no real streets: a calm ground, as a CSS picture, for where the map has no tiles. */
export const drawnGround = (isDark: boolean) =>
  `url("data:image/svg+xml,${encodeURIComponent(town(COLORS[isDark ? "dark" : "light"]))}")`;
