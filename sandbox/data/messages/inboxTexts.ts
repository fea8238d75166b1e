/*
 * Supplies the inbox screen's tab, swipe and empty-list wording in English and Spanish.
 */
import type { InboxTexts } from "@quarvel/features/notifications/messages";
import type { Language } from "../../frame/language";

/**
 * Names in double square brackets, such as [[NUM_OF_UNREAD]], are placeholders that leave here
 * unfilled, so a translation has to keep them letter for letter. In noMessagesBody the doubled
 * backslash yields a backslash and an "n", two characters and not a line break.
 */
export const inboxTexts: Record<Language, InboxTexts> = {
  en: {
    buttonAllMessages: "All ([[TOTAL_MESSAGES]])",
    buttonUnreadMessages: "Unread ([[NUM_OF_UNREAD]])",
    pullToRefreshTextLastUpdated: "Last updated [[LAST_UPDATE]]",
    swipeRead: "Mark read",
    swipeUnread: "Mark unread",
    swipeDelete: "Delete",
    noMessagesTitle: "No messages yet",
    noMessagesBody: "Our texts, emails and notifications\\nwill be waiting for you here.",
    noUnreadMessagesTitle: "You’re all caught up",
    noUnreadMessagesBody: "You have no unread messages.",
  },
  es: {
    buttonAllMessages: "Todos ([[TOTAL_MESSAGES]])",
    buttonUnreadMessages: "Sin leer ([[NUM_OF_UNREAD]])",
    pullToRefreshTextLastUpdated: "Última actualización: [[LAST_UPDATE]]",
    swipeRead: "Leído",
    swipeUnread: "Sin leer",
    swipeDelete: "Eliminar",
    noMessagesTitle: "Aún no tienes mensajes",
    noMessagesBody: "Nuestros textos, correos y avisos\\nte esperarán aquí.",
    noUnreadMessagesTitle: "Estás al día",
    noUnreadMessagesBody: "No tienes mensajes sin leer.",
  },
};
