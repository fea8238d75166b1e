/*
 * Lets the customer import contacts from the phone and see or remove those already handed over.
 * The page waits until both the labels and the handed contacts are there. Pressing the import or
 * add button asks for permission, reads the address book into `book`, and thereby opens the
 * selector. The rows chosen there go to the upload; success clears `book`, which closes the
 * selector, while failure leaves it open with a toast.
 */
import { wordsOver } from "@quarvel/core/i18n";
import {
  failureToast,
  type ScreenLabels,
  useGetLabelsAndAnalyticsByScreenIdQuery,
} from "@quarvel/features/call-assistant/common";
import { ScreenIds } from "@quarvel/features/call-assistant/names";
import { useOwnPage } from "@quarvel/frame/navigation/own-page";
import { PagePlaceholder } from "@quarvel/frame/pages/plain-page";
import { PageError } from "@quarvel/frame/pages/skeleton-page/page";
import { openPermissionsNeededAlert } from "@quarvel/frame/prompts/permissions";
import { allContacts, hasSomeContactsOnly } from "@quarvel/platform/contacts";
import { type PermissionStatus, permission } from "@quarvel/platform/permissions";
import { showToast, ToastIconType, useToastMessageInsideModal } from "@quarvel/ui/library/toast";
import { useEffect, useMemo, useState } from "react";
import { ContactsSelector } from "./ContactsSelector";
import { keptNumber, rowsOf, sortByFirstName } from "./contactRules";
import type { ContactRow, ContactsLabels } from "./records";
import { ownLabels, text } from "./texts";
import { useContactsListAnalytics } from "./useContactsListAnalytics";
import { SomeMissing, useHandedContacts } from "./useHandedContacts";
import { EmptyContactsListScreen, SelectedContactsScreen } from "./views";

/**
 * What one opening of the address book has read. Its presence in the state is also what makes the
 * selector visible.
 */
interface AddressBook {
  rows: ContactRow[];
  hasSomeOnly: boolean;
}

/**
 * SomeMissing carries the underlying failure in its cause, so the toast is still built from that
 * failure, with a title and message for a partial upload. Other errors go to failureToast without
 * words of their own.
 */
const uploadFailure = (error: unknown) =>
  error instanceof SomeMissing
    ? failureToast(error.cause, {
        title: text("callAssistantContacts.someMissing"),
        message: text("callAssistantContacts.sendTheRest"),
      })
    : failureToast(error);

/** A step in which the customer hands contacts over to the assistant, and takes them back. */
export function ContactsEntryPoint({ onDone }: { onDone: () => void }) {
  const { data, error, isError, refetch } = useGetLabelsAndAnalyticsByScreenIdQuery(ScreenIds.CONTACTS);
  const sent = (data as ScreenLabels<ContactsLabels> | undefined)?.labels;
  const labels = useMemo(() => sent && wordsOver(ownLabels(), sent), [sent]);
  // The selector is a modal, so upload failures are shown through the functions that it hands over
  // by setToasts. Removal happens on the page beneath, and its failures go to the ordinary
  // showToast.
  const [toasts, setToasts] = useToastMessageInsideModal();
  const [status, setStatus] = useState<PermissionStatus>();
  const [book, setBook] = useState<AddressBook>();
  const { goOn } = useOwnPage();
  const handed = useHandedContacts({
    upload: {
      onSent: () => setBook(undefined),
      // The ticks stay for another try.
      onFailed: (error) => toasts.current.genericShowToast?.(uploadFailure(error)),
    },
    remove: { tellFailure: (error) => showToast(failureToast(error)) },
  });
  // Undefined means not loaded yet, an empty list means that nobody was handed over: the first
  // keeps the page waiting, the second shows the empty screen.
  const { contacts } = handed;

  // Runs once, on mount. Until the answer comes the status is undefined, so analytics see the book
  // as neither unavailable nor granted.
  useEffect(() => void permission.check("contacts").then(setStatus), []);
  useContactsListAnalytics({
    data: labels,
    isLoadingContactsList: !contacts,
    hasSelectedContacts: !!contacts?.length,
    isUnavailable: status === "unavailable",
    isPermissionGranted: status === "granted",
    isContactsListSelectorModalVisible: !!book,
  });
  // Numbers are normalised to the form in which the selector looks them up: a kept "15551234567"
  // becomes "+15551234567", which equals what "(555) 123-4567" in the address book gives.
  const known = useMemo(
    () => new Set(contacts?.map(({ phoneNumber }) => keptNumber(phoneNumber))),
    [contacts],
  );

  async function openBook() {
    const answer = await permission.request("contacts");
    setStatus(answer);
    // Has to come before the test for "granted", or a phone without an address book would get the
    // alert about permissions.
    if (answer === "unavailable") {
      return showToast({ title: text("callAssistantContacts.noBook"), iconType: ToastIconType.INFO });
    }
    if (answer !== "granted") return openPermissionsNeededAlert(text("callAssistantContacts.notAllowed"));
    // The book is set once both reads are done, so the selector opens with its rows and its hint
    // on limited access together.
    const [rows, hasSomeOnly] = await Promise.all([
      allContacts(["phoneNumbers"]).then((contacts) => sortByFirstName(rowsOf(contacts))),
      hasSomeContactsOnly(),
    ]);
    // A long one takes its time, and the customer may have followed a notification.
    goOn(() => setBook({ rows, hasSomeOnly }));
  }

  // Errors count only while labels or contacts are missing; with both present the page is drawn
  // whatever the flags say.
  if (!labels || !contacts) {
    if (!isError && !handed.isError) return <PagePlaceholder />;
    const retry = () => {
      // Labels are fetched again only if they failed, whereas the contacts are loaded on each
      // retry.
      if (isError) void refetch();
      void handed.load();
    };
    return <PageError title={text("callAssistantContacts.notLoaded")} error={error} onRetry={retry} />;
  }
  // The number of contacts decides which of the two screens renders. The selector stands beside
  // both, because either can open it.
  return (
    <>
      <EmptyContactsListScreen
        data={labels.empty}
        shouldRender={contacts.length === 0}
        onPressPositiveButton={openBook}
        onPressNegativeButton={onDone}
      />
      <SelectedContactsScreen
        data={labels.contactsListScreen}
        shouldRender={contacts.length > 0}
        selectedContacts={contacts}
        onDone={onDone}
        onPressAddMore={openBook}
        onDeleteContact={({ id = "" }) => void handed.remove.send(id)}
        showLoader={handed.remove.isSending}
      />
      <ContactsSelector
        isVisible={!!book}
        labels={labels.contactsListModal}
        rows={book?.rows ?? []}
        hasSomeOnly={book?.hasSomeOnly ?? false}
        known={known}
        isSending={handed.upload.isSending}
        onCancel={() => setBook(undefined)}
        onDone={handed.upload.send}
        setToastMessagesFuncs={setToasts}
      />
    </>
  );
}
