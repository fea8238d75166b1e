/*
 * Drives `useSend` and `oneAtATime` with a fake service whose answers are given by hand, so that a
 * redraw, an unmounting or the end of a session falls between a press and its answer. The recorded
 * calls show what was sent, and the mocks what was told. Where a callback must stay silent, a
 * pause lets the answer through first.
 */
import { endSession } from "@quarvel/core/session";
import { delay, type ServiceResult } from "@quarvel/core/utils/pure";
import { useEffect } from "react";
import { expect, it, vi } from "vitest";
import { render, renderHook } from "vitest-browser-react";
import { oneAtATime, useSend } from ".";

/**
 * Nothing settles by itself: `calls[n]` holds the resolvers of the very promise that the nth
 * `save` returned, counted from 0.
 */
function slowService() {
  const calls: ({ name: string } & PromiseWithResolvers<ServiceResult<string>>)[] = [];
  const save = (name: string) => {
    const call = { name, ...Promise.withResolvers<ServiceResult<string>>() };
    calls.push(call);
    return call.promise;
  };
  return { calls, save };
}

it("sends once for two presses, and after a failure again with what is typed by then", async () => {
  const { calls, save } = slowService();
  const onSent = vi.fn();
  const form = await renderHook((name = "Home") =>
    useSend(() => save(String(name)), { onSent, isFinal: true }),
  );
  const { send, reset } = form.result.current;
  const state = () => form.result.current.state;

  void send();
  // The lock is taken before `send` first waits, and `reset` leaves it alone while sending, so the
  // next press never reaches `save`.
  reset();
  void send();
  await expect.poll(state).toBe("sending");
  calls[0]?.reject(new Error("thrown, not answered"));
  await expect.poll(state).toBe("failed");

  // `send` is still the function of the first drawing; it sends "Attic" because it reads the
  // latest change from a ref.
  await form.rerender("Attic");
  const second = send();
  calls[1]?.resolve([undefined, "saved"]);
  await second;
  // `isFinal` has left the lock at "sent", so this press adds no third call.
  void send();
  expect(calls.map(({ name }) => name)).toEqual(["Home", "Attic"]);
  expect(onSent.mock.calls).toEqual([["saved"]]);
});

it("sends for a field that does so by itself once it is full", async () => {
  const { calls, save } = slowService();
  function CodeField({ code, onFull }: { code: string; onFull: () => void }) {
    useEffect(() => {
      // A child's effect runs before its parent's, so `useSend` must have stored the new change in
      // a layout effect; otherwise "471" would be sent here.
      if (code.length === 4) onFull();
    }, [code, onFull]);
    return null;
  }
  const Form = ({ code }: { code: string }) => (
    <CodeField code={code} onFull={useSend(() => save(code)).send} />
  );

  const form = await render(<Form code="471" />);
  await form.rerender(<Form code="4711" />);
  expect(calls.map(({ name }) => name)).toEqual(["4711"]);
});

it.each(["screen", "customer"])("tells nothing once the %s has gone", async (who) => {
  const { calls, save } = slowService();
  const onSent = vi.fn();
  const form = await renderHook(() => useSend(save, { onSent }));
  void form.result.current.send("Home");
  // Unmounting drops the callbacks, while the end of the session keeps the awaited outcome from
  // ever settling.
  if (who === "screen") await form.unmount();
  else endSession();
  calls[0]?.resolve([undefined, "saved"]);
  await delay(0);
  expect(onSent).not.toHaveBeenCalled();
});

it.each([
  { gone: "screen", told: 1 },
  { gone: "customer", told: 0 },
])("tells $told time(s) that a change failed whose $gone has gone", async ({ gone, told }) => {
  const { calls, save } = slowService();
  const tellFailure = vi.fn();
  const onFailed = vi.fn();
  const form = await renderHook(() => useSend(save, { onFailed, tellFailure }));
  void form.result.current.send("School nights");
  if (gone === "screen") await form.unmount();
  else endSession();
  calls[0]?.resolve([new Error("refused"), undefined]);
  await delay(0);
  expect(tellFailure).toHaveBeenCalledTimes(told);
  expect(onFailed).not.toHaveBeenCalled();
});

it("locks a service function for each key until it has answered, and never for the next customer", async () => {
  const { calls, save } = slowService();
  const pay = oneAtATime(save, (account) => account);
  // Both share `calls[0]`; a second call of its own would stay unanswered, and `both` would never
  // resolve.
  const both = Promise.all([pay("wireless"), pay("wireless")]);
  void pay("fiber");
  calls[0]?.resolve([undefined, "paid"]);
  expect((await both).map(([, answer]) => answer)).toEqual(["paid", "paid"]);

  void pay("wireless");
  endSession();
  // The first "fiber" is still unanswered, so this one is sent only because the lock ended with
  // the session.
  void pay("fiber");
  expect(calls.map(({ name }) => name)).toEqual(["wireless", "fiber", "wireless", "fiber"]);
});
