/*
 * Draws an agent's form as a bottom sheet, from its fields and rules to the record that is sent.
 * Edits go into a draft that outlives the sheet; on submit the form's schema judges the values,
 * and only if it finds no problem does `control.send` get the record. What the control then says
 * of the payment decides whether the sheet offers a cancel that the agent hears of or a silent
 * end, and whether the fields give way to a confirmation.
 */
import { isEqual } from "@quarvel/core/utils/pure";
import { useCardMemory } from "@quarvel/features/chat/conversation";
import { EarlierPayments, FormPaid, useEarlierPayments } from "@quarvel/features/payments/earlier-payments";
import { HiddenFromReplay } from "@quarvel/platform/replay";
import { InlineMessage } from "@quarvel/ui/design-system/message";
import { type ActionButton, Modal, ModalActionButtons } from "@quarvel/ui/design-system/modal";
import { Text } from "@quarvel/ui/design-system/text";
import { Space } from "@quarvel/ui/design-system/tokens";
import { type Resolver, useForm } from "react-hook-form";
import { StyleSheet, View } from "react-native";
import { FormField } from "./FormField";
import { SendFailure } from "./SendFailure";
import type { Problem } from "./schema";
import type { SheetForm } from "./sheetForm";
import { TitleBar } from "./TitleBar";
import { text } from "./texts";
import type { AgentFormControl } from "./useAgentForm";

type Texts = Record<string, string>;

interface FormSheetProps<Values extends Texts> {
  form: SheetForm<Values>;
  control: AgentFormControl;
}

export function FormSheet<Values extends Texts>({ form, control }: FormSheetProps<Values>) {
  const { title } = form.words();
  const isSending = control.state === "sending";
  // An agent who has a payment, or may have one, isn't told that it was called off.
  const hasPaid = !isSending && control.payment !== undefined;
  // While nothing is known of a payment, leaving sends the cancel record. With a payment "made" or
  // "unknown", it only ends the form.
  const cancel = hasPaid ? control.end : () => control.send(form.cancelRecord);
  const leave = {
    text: text(hasPaid ? "agentForms.end" : "agentForms.cancel"),
    disabled: isSending,
    onPress: cancel,
  };
  return (
    <Modal
      variation="bottomSheet"
      isVisible={control.isOpen}
      accessibilityHeaderLabel={title}
      customHeader={<TitleBar title={title} onClose={cancel} style={styles.titleBar} />}
      onCloseModal={cancel}
      closesOnBackdrop={false}
      // A slip of the finger must not cost what was typed.
      onSwipeClose={() => {}}
      onBackClose={control.putAside}
      testID={form.testID}
    >
      {hasPaid && control.payment === "made" ? (
        <View style={[styles.column, styles.end]}>
          <FormPaid formId={control.formId} />
          <ModalActionButtons primaryButton={leave} />
        </View>
      ) : (
        <Fields form={form} control={control} leave={leave} />
      )}
    </Modal>
  );
}

/** Drawn only while the sheet shows, so that what was typed goes with it once it is sent. */
function Fields<Values extends Texts>({
  form,
  control,
  leave,
}: FormSheetProps<Values> & { leave: ActionButton }) {
  const { header, subHeader } = form.words();
  // Starts from the empty values and later from what was typed, so a sheet put aside and opened
  // again is still filled.
  const [draft, keepDraft] = useCardMemory<Texts>(control.draftId, form.empty);
  const {
    control: fields,
    handleSubmit,
    getValues,
    clearErrors,
    watch,
    formState,
  } = useForm<Texts>({
    defaultValues: draft,
    resolver: resolverOf(form),
    mode: "onTouched",
  });
  const isSending = control.state === "sending";
  const payment = form.isPayment ? {} : undefined;
  const earlierPayments = useEarlierPayments({ payment, askedAt: control.askedAt, isSending });
  // After a lost answer `SendFailure` already says that the payment is uncertain; a second notice
  // of the same kind is left out.
  const isToldAlready = control.error && control.payment === "unknown" && earlierPayments?.kind === "unknown";
  // Before the first submit, errors show only at their fields.
  const isRefused = formState.isSubmitted && Object.keys(formState.errors).length > 0;

  function onEdit() {
    const values = getValues();
    // Choosing the same value again keeps the same draft object, which goes to `control.send`
    // along with the record.
    if (!isEqual(values, draft)) keepDraft(values);
    // The edited field is judged by itself. Others whose rules read it, too, may be right now.
    const problems = form.schema(values as Values);
    // With card number and security code, for example, a new number can make the code right: its
    // error goes though it was not edited itself.
    clearErrors(Object.keys(values).filter((name) => !(name in problems)));
  }

  return (
    <HiddenFromReplay style={styles.column}>
      {header && (
        <View style={styles.intro}>
          <Text text={header} styleName="bodyBaseRegular" />
          <Text text={subHeader} styleName="subtitleSmBold" />
        </View>
      )}
      {form.fields(watch() as Values).map((entry) => {
        // A lone field becomes a row of one, a pair shares its row in equal cells.
        const row = [entry].flat();
        return (
          <View key={row[0]?.name} style={styles.row}>
            {row.map((field) => (
              <View key={field.name} style={styles.cell}>
                <FormField field={field} control={fields} isLocked={isSending} onEdit={onEdit} />
              </View>
            ))}
          </View>
        );
      })}
      <View style={styles.end}>
        {isRefused && <InlineMessage isSpoken preset="urgent" message={text("agentForms.checkFields")} />}
        <SendFailure control={control} />
        {!isToldAlready && <EarlierPayments notice={earlierPayments} onLeave={control.putAside} />}
        <ModalActionButtons
          primaryButton={{
            text: text("agentForms.submit"),
            showSpinner: isSending,
            disabled: earlierPayments?.kind === "underWay",
            // `handleSubmit` returns a handler, hence the second call; the inner function runs
            // only when the resolver reports no errors.
            onPress: () => handleSubmit((values) => control.send(form.record(values as Values), draft))(),
          }}
          secondaryButton={leave}
        />
      </View>
    </HiddenFromReplay>
  );
}

/**
 * Adapts a form's schema to react-hook-form. Each problem's code is both the error's type and the
 * key of its text: "required" becomes `agentForms.problems.required`.
 */
const resolverOf =
  <Values extends Texts>({ schema }: SheetForm<Values>): Resolver<Texts> =>
  (values) => {
    const problems = Object.entries(schema(values as Values)) as [string, Problem][];
    // The schema must leave out fields that are right: any entry counts as an error and stops the
    // submit.
    if (problems.length === 0) return { values, errors: {} };
    const errors = problems.map(([name, problem]) => [
      name,
      { type: problem, message: text(`agentForms.problems.${problem}`) },
    ]);
    return { values: {}, errors: Object.fromEntries(errors) };
  };

const styles = StyleSheet.create({
  // Out of the sheet's own padding, to its edges.
  titleBar: { marginHorizontal: -Space.lg, marginTop: -Space.sm },
  column: { width: "90%", alignSelf: "center" },
  intro: { gap: Space._2Xs, marginBottom: Space.md },
  row: { flexDirection: "row", gap: Space.sm },
  cell: { flex: 1 },
  end: { gap: Space.md, marginTop: Space.xs },
});
