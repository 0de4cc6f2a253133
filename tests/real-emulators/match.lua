-- Gives Debian's MAME what the MAME of online matches has: its notifiers, machine states in memory, and the switches
-- for picture and sound. Also presses the player's controls, and notes which of the rival's the game has seen.

local root = os.getenv("NEBRIX_ROOT") .. "/"
-- { script = "…", port = 17642, step = 37 }
local settings = dofile(root .. "player.lua")
local states = root .. "states/kof2002/"
local machine = manager.machine
local save_wanted, load_wanted, on_frame, on_post_load

local function read_state(name)
  local file = io.open(states .. name .. ".sta", "rb")
  if not file then return end
  local state = file:read("a")
  file:close()
  return state
end

-- The test's game counts its frames and keeps the second player's port, where a pressed control is 0.
local function game_frame()
  return machine.devices[":maincpu"].spaces["program"]:read_u32(0x100004)
end

local function seen_rival()
  return ~machine.devices[":maincpu"].spaces["program"]:read_u8(0x100000) & 0xff
end

-- The script asks for the eight controls in the order of their bits.
local asked = 0
local input = {}
function input:seq_pressed()
  local bit = 1 << asked % 8
  asked = asked + 1
  return game_frame() // 8 * settings.step & bit ~= 0
end

local extended = { input = input, video = { throttled = true }, sound = {} }
function extended:buffer_save_scheduled() save_wanted = true end
function extended:buffer_save_ready() return read_state("saved") ~= nil end
function extended:buffer_save_take()
  local state = read_state("saved")
  os.remove(states .. "saved.sta")
  return state
end
function extended:buffer_load_scheduled(state) load_wanted = state end
_G.manager = { machine = setmetatable(extended, { __index = function(_, name) return machine[name] end }) }

-- Two players on one machine need two ports.
local new_file = emu.file
emu.file = function(...)
  local file = new_file(...)
  return {
    open = function(_, name) return file:open((name:gsub("17642", settings.port))) end,
    read = function(_, length) return file:read(length) end,
    write = function(_, text) return file:write(text) end,
  }
end

emu.add_machine_frame_notifier = function(call) on_frame = call end
emu.add_machine_post_load_notifier = function(call) on_post_load = call end
emu.add_machine_stop_notifier = emu.register_stop

local log = io.open(root .. "frames.txt", "w")
emu.register_frame(function()
  log:write(game_frame(), " ", seen_rival(), "\n")
  on_frame()
  machine.video.throttled = extended.video.throttled
  if save_wanted then
    save_wanted = false
    machine:save("saved")
  end
  if load_wanted then
    local file = io.open(states .. "loaded.sta", "wb")
    file:write(load_wanted)
    file:close()
    load_wanted = nil
    machine:load("loaded")
    -- The state is loaded before the next frame; the controls that are set now are not part of it.
    on_post_load()
  end
end)

dofile(settings.script)
