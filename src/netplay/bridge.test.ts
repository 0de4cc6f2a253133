import { once } from "node:events";
import { type AddressInfo, createServer, type Socket } from "node:net";
import { afterEach, expect, test, vi } from "vitest";
import { soon } from "../common/test-soon.ts";
import { createKof2002InputBridgeV1, type InputBridge } from "./bridge.ts";

/** The other end, as the script in MAME. */
async function startScript(listeners: Parameters<typeof createKof2002InputBridgeV1>[0]) {
  const server = createServer().listen(0, "127.0.0.1");
  await once(server, "listening");
  bridge = createKof2002InputBridgeV1({ ...listeners, port: (server.address() as AddressInfo).port });
  const connect = async () => {
    const [socket]: Socket[] = await once(server, "connection");
    const heard: string[] = [];
    socket?.on("data", data => heard.push(data.toString()));
    return {
      say: (text: string) => socket?.write(text),
      heard: () => heard.join(""),
      end: () => socket?.end(),
    };
  };
  close = () => server.close();
  return connect;
}

let bridge: InputBridge | undefined;
let close = () => {};
afterEach(() => {
  bridge?.stop();
  close();
});

test("greets each connection once, answers every greeting and reads the controls", async () => {
  const onHandshake = vi.fn();
  const onLocalInput = vi.fn();
  const onApplied = vi.fn();
  const connect = await startScript({ onHandshake, onLocalInput, onApplied });
  const first = await connect();
  first.say("H|kof98|1\nH|kof2002|1\r\nH|kof2002|1\nI|12|300\nI|12\nI|x|1\nA|3|7\n");
  await soon(() => expect(first.heard()).toBe("K|kof2002|1\nK|kof2002|1\n"));
  await soon(() => expect(onApplied.mock.calls).toEqual([[{ frame: 3, mask: 7 }]]));
  expect(onHandshake.mock.calls).toEqual([[{ game: "kof2002", version: "1" }]]);
  expect(onLocalInput.mock.calls).toEqual([[{ frame: 12, mask: 44 }]]);

  first.end();
  const second = await connect();
  second.say("H|kof2002|1\n");
  await soon(() => expect(onHandshake).toHaveBeenCalledTimes(2));
});

test("passes on the rival's controls while it is connected, and stays silent once stopped", async () => {
  const connect = await startScript({});
  expect(bridge?.sendRemoteInput(1, 1)).toBe(false);
  const script = await connect();
  await soon(() => expect(bridge?.sendRemoteInput(-4, 7)).toBe(true));
  bridge?.sendRemoteInput(3, 257);
  await soon(() => expect(script.heard()).toBe("R|0|7\nR|3|1\n"));
  bridge?.stop();
  expect(bridge?.sendRemoteInput(4, 1)).toBe(false);
  expect(bridge?.state()).toMatchObject({ connected: false, stopped: true, attempts: 1 });
});
