-- A small machine with MAME's scripting interface, to run the match script on: lua test-machine.lua SCRIPT MODE.
-- Standard input says what arrives from Nebrix, a line each: "FRAME TEXT", when the game first gets to that frame.
-- The game's state depends on every control of every frame so far. Prints what the script sends, with the number of
-- frames emulated until then, and what each frame was.

local script, mode = arg[1], arg[2]
local emulated, newest, inbox = 0, 0, ""
local game = { frame = 0, hash = 1 }
local notifiers, loaded = {}, nil
local save_wanted, load_wanted, saved

local arriving = {}
local last_frame = 0
for line in io.lines() do
  local at, text = line:match("^(%d+) (.*)$")
  at = tonumber(at)
  arriving[at] = (arriving[at] or "") .. text .. "\n"
  last_frame = math.max(last_frame, at)
end

-- The player holds A in every third frame. What the keys say is read as MAME does, through their assignment.
local BITS = { Up = 1, Down = 2, Left = 4, Right = 8, A = 16, B = 32, C = 64, D = 128 }
local function is_pressed(sequence)
  return sequence.key == "P1 A" and (game.frame % 3 == 0)
end

local function new_port(player)
  local fields = {}
  for name in pairs(BITS) do
    local field = { name = "P" .. player .. " " .. name, sequence = { key = "P" .. player .. " " .. name } }
    function field:input_seq() return self.sequence end
    function field:set_input_seq(_, sequence) self.sequence = sequence end
    function field:set_value(value) self.forced = value end
    function field:clear_value() self.forced = nil end
    fields[name] = field
  end
  return { fields = fields }
end
local ports = { [":edge:joy:JOY1"] = new_port(1), [":edge:joy:JOY2"] = new_port(2) }

local function mask_of(player)
  local mask = 0
  for name, field in pairs(ports[":edge:joy:JOY" .. player].fields) do
    local value = field.forced or (is_pressed(field.sequence) and 1 or 0)
    if value == 1 then mask = mask | BITS[name] end
  end
  return mask
end

manager = {
  machine = {
    ioport = { ports = ports },
    input = { seq_pressed = function(_, sequence) return is_pressed(sequence) end },
    video = { throttled = true, rollback_video_hold = false },
    sound = { rollback_audio_discard = false },
  },
}
local machine = manager.machine
if mode ~= "plain" then
  function machine:buffer_save_scheduled() save_wanted, saved = true, nil end
  function machine:buffer_save_ready() return saved ~= nil and mode ~= "full" end
  function machine:buffer_save_take() return saved end
  function machine:buffer_load_scheduled(state) load_wanted = state end
end

emu = {
  input_seq = function(sequence) return { key = sequence and sequence.key } end,
  file = function()
    return {
      open = function() end,
      write = function(_, text) io.write("sent ", emulated, " ", text) end,
      read = function()
        local text = inbox
        inbox = ""
        return text
      end,
    }
  end,
  add_machine_frame_notifier = function(call) notifiers.frame = call end,
  add_machine_stop_notifier = function(call) notifiers.stop = call end,
  add_machine_post_load_notifier = function(call) loaded = call end,
}

dofile(script)
while newest < last_frame do
  emulated = emulated + 1
  game.frame = game.frame + 1
  local one, two = mask_of(1), mask_of(2)
  game.hash = (game.hash * 31 + one * 257 + two) % 1000003
  io.write("frame ", game.frame, " ", one, " ", two, " ", game.hash, "\n")
  if game.frame > newest then
    newest = game.frame
    inbox = inbox .. (arriving[newest] or "")
  end
  notifiers.frame()
  if save_wanted then save_wanted, saved = false, game.frame .. " " .. game.hash end
  if load_wanted then
    local frame, hash = load_wanted:match("(%d+) (%d+)")
    game.frame, game.hash, load_wanted = tonumber(frame), tonumber(hash), nil
    loaded()
  end
end
io.write("held ", tostring(machine.video.rollback_video_hold), "\n")
notifiers.stop()
io.write("held ", tostring(machine.video.rollback_video_hold), " ", tostring(machine.video.throttled), "\n")
for _, name in ipairs({ "JOY1", "JOY2" }) do
  local field = ports[":edge:joy:" .. name].fields.A
  io.write("released ", tostring(field.sequence.key), " ", tostring(field.forced), "\n")
end
