import { connectedDevices } from "./input-devices.ts";

process.stdout.write(JSON.stringify({ sdlVersion: "", devices: connectedDevices() }));
