import { renderCard, type Scenes } from "@quarvel/testing/screens";

export default { tiles: () => renderCard("BUTTONS_COMBINED_CARD") } satisfies Scenes;
