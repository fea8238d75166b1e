import { WAITING_ROOM_ROUTES } from "@quarvel/core/config/routes";
import type { WaitingRoomStatus } from "@quarvel/features/shop/waiting-room";
import { speaking } from "../frame/language";
import { page } from "../frame/page";
import { defineGuestRoutes, type GuestCall } from "../frame/routes";

const roomOf = ({ state }: GuestCall) => state("waiting room", () => ({ isOpen: false, waitMs: 3000 }));

function line(call: GuestCall) {
  const language = call.query.lang === "es" ? "es" : "en";
  const say = speaking({ language });
  const title = say("You're in line", "Estás en la fila");
  const { waitMs } = roomOf(call);
  return page(
    title,
    `<style>
.bar { height: 8px; overflow: hidden; border-radius: 4px; background: color-mix(in srgb, var(--line) 25%, transparent); }
.bar div { height: 100%; background: var(--active); animation: wait ${waitMs}ms linear; }
@keyframes wait { from { width: 0 } to { width: 100% } }
</style>
<h1>${title}</h1>
<p>${say("Many people are shopping right now. Stay on this page and we'll take you on when it's your turn.", "Hay mucha gente comprando. Quédate en esta página y continuarás cuando sea tu turno.")}</p>
<div class="bar"><div></div></div>
<script>setTimeout(() => window.ReactNativeWebView?.postMessage("queuePassed"), ${waitMs});</script>`,
    language,
  );
}

export default defineGuestRoutes({
  [`GET ${WAITING_ROOM_ROUTES.status}`]: (call): WaitingRoomStatus => ({ isOpen: roomOf(call).isOpen }),
  [`GET ${WAITING_ROOM_ROUTES.page}`]: line,

  /** { isOpen: true, waitMs: 3000 } */
  "POST /sandbox/waiting-room": (call) => Object.assign(roomOf(call), call.body),
});
