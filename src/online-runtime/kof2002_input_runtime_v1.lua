-- Runs inside MAME during an online match of The King of Fighters 2002. It reports the local player's controls
-- to Nebrix, drives player 2 with the rival's, and corrects wrong predictions: it loads the machine's state from
-- before the first wrong frame and replays the frames since then. The local player is always player 1.

local RUNTIME = "NEBRIX_KOF2002_MAME_INPUT_RUNTIME_V1"
local PORT = 17642
local HELLO = "H|kof2002|1\n"
local ACKNOWLEDGEMENT = "K|kof2002|1"
local STATUS_PATH = (os.getenv("NEBRIX_ROOT") or "C:/Nebrix") .. "/Data/mame_input_runtime_v1_lua_status.txt"

-- Saved states reach back this many frames, the inputs four more.
local ROLLBACK_HISTORY_LIMIT = 64
local INPUT_HISTORY_LIMIT = ROLLBACK_HISTORY_LIMIT + 4
-- Playing frames again costs time. However late the rival's controls come, there are no more than so many for each new
-- frame, and so many in a row: nobody can hold up the other player's game.
local REPLAYS_PER_FRAME = 4
local MOST_REPLAYS = 2 * ROLLBACK_HISTORY_LIMIT
-- The rival numbers the frames. A machine that started earlier is ahead, but never by ten minutes.
local REMOTE_AHEAD_LIMIT = 36000
-- No line of Nebrix is nearly as long. Who connects may be another program.
local LONGEST_LINE = 1024
-- MAME loads a state within a frame or two; after this many the load is given up.
local LOAD_WAIT_LIMIT = 60

local CONTROLS = {
  { key = "up", bit = 1, name = "Up" },
  { key = "down", bit = 2, name = "Down" },
  { key = "left", bit = 4, name = "Left" },
  { key = "right", bit = 8, name = "Right" },
  { key = "a", bit = 16, name = "A" },
  { key = "b", bit = 32, name = "B" },
  { key = "c", bit = 64, name = "C" },
  { key = "d", bit = 128, name = "D" },
}
local STATE_FUNCTIONS = {
  "buffer_save_scheduled",
  "buffer_save_ready",
  "buffer_save_take",
  "buffer_load_scheduled",
}

-- The status file ------------------------------------------------------------------------------------------

local function yes_no(value)
  return value and "SI" or "NO"
end

local function write_status(mode, lines)
  local file = io.open(STATUS_PATH, mode)
  if not file then return end
  for _, line in ipairs(lines) do file:write(line[1], "=", tostring(line[2]), "\n") end
  file:close()
end

local function report(key, value)
  write_status("a", { { key, value } })
end

-- The controls ---------------------------------------------------------------------------------------------

-- The fields of both players by control, once all are found.
local fields
local remote_apply_frames = 0

local function player_fields(player)
  local port = manager.machine.ioport.ports[":edge:joy:JOY" .. player]
  local by_name, found = {}, {}
  for _, field in pairs(port and port.fields or {}) do
    local readable, name = pcall(function() return field.name end)
    if readable then by_name[name] = field end
  end
  for _, control in ipairs(CONTROLS) do found[control.key] = by_name["P" .. player .. " " .. control.name] end
  return found
end

local function build_fields()
  local players = { player_fields(1), player_fields(2) }
  for _, control in ipairs(CONTROLS) do
    if not (players[1][control.key] and players[2][control.key]) then
      report("FIELDS_READY", "NO")
      report("FIELD_MISSING", control.key)
      return false
    end
  end
  fields = players
  report("FIELDS_READY", "SI")
  return true
end

-- What the player presses, as assigned in MAME, whatever values are forced on the fields.
local function local_mask()
  local mask = 0
  for _, control in ipairs(CONTROLS) do
    local read, pressed = pcall(function()
      return manager.machine.input:seq_pressed(fields[1][control.key]:input_seq("standard"))
    end)
    if read and pressed then mask = mask | control.bit end
  end
  return mask
end

local function apply(player, mask)
  for _, control in ipairs(CONTROLS) do
    local value = mask & control.bit ~= 0 and 1 or 0
    pcall(function() fields[player][control.key]:set_value(value) end)
  end
end

local function apply_local(mask)
  apply(1, mask)
end

local function apply_remote(mask)
  apply(2, mask)
  remote_apply_frames = remote_apply_frames + 1
end

local function release(player)
  for _, field in pairs(fields and fields[player] or {}) do
    pcall(function() field:clear_value() end)
  end
end

-- During a rollback the script plays player 1 again, so the player's own keys and pad must not reach it.
local saved_sequences

local function restore_local_isolation()
  if not saved_sequences then return end
  for key, sequence in pairs(saved_sequences) do
    pcall(function() fields[1][key]:set_input_seq("standard", sequence) end)
  end
  release(1)
  saved_sequences = nil
end

local function isolate_local_inputs()
  if saved_sequences then return true end
  local copies = {}
  local copied = pcall(function()
    for key, field in pairs(fields[1]) do copies[key] = emu.input_seq(field:input_seq("standard")) end
  end)
  if not copied then return false end
  saved_sequences = copies
  local emptied = pcall(function()
    for _, field in pairs(fields[1]) do field:set_input_seq("standard", emu.input_seq()) end
  end)
  if not emptied then restore_local_isolation() end
  return emptied
end

-- Picture, sound and speed while frames are replayed ---------------------------------------------------------

local function guard(device, property, value)
  return { device = device, property = property, value = value, begun = 0, restored = 0, errors = 0 }
end

local audio_discard = guard("sound", "rollback_audio_discard", true)
local video_hold = guard("video", "rollback_video_hold", true)
local catch_up = guard("video", "throttled", false)
local GUARDS = { audio_discard, video_hold, catch_up }

local function begin_guard(self)
  if self.active then return true end
  local switched, before = pcall(function()
    local device = manager.machine[self.device]
    local old = device[self.property]
    device[self.property] = self.value
    return old
  end)
  if not switched then
    self.errors = self.errors + 1
    return false
  end
  self.active, self.before, self.begun = true, before, self.begun + 1
  return true
end

local function restore_guard(self)
  if not self.active then return end
  if pcall(function() manager.machine[self.device][self.property] = self.before end) then
    self.active, self.restored = false, self.restored + 1
  else
    self.errors = self.errors + 1
  end
end

local function restore_presentation()
  for index = #GUARDS, 1, -1 do restore_guard(GUARDS[index]) end
end

local function hold_presentation()
  local held = true
  for _, each in ipairs(GUARDS) do held = begin_guard(each) and held end
  if not held then restore_presentation() end
end

-- Frames and their histories, by frame number ----------------------------------------------------------------

local frame_no = 0
local local_frames = 0
local remote_samples_received = 0
local remote_mask, remote_latest_frame = 0, 0
local state_history, local_history, actual_remote, used_remote = {}, {}, {}, {}
local oldest_state, oldest_input = 1, 0
local last_remote_used = 0

-- The received mask of a frame; until it is known, the rival is taken to hold the last one.
local function remote_for(frame, last)
  local mask = actual_remote[frame] or last
  used_remote[frame] = mask
  return mask
end

local function apply_remote_normal(frame)
  last_remote_used = remote_for(frame, last_remote_used)
  apply_remote(last_remote_used)
end

-- Each frame arrives several times. What the rival said of it first stands, so that nobody takes a move back.
local function take_sample(frame, mask)
  if frame > frame_no + REMOTE_AHEAD_LIMIT then return end
  remote_samples_received = remote_samples_received + 1
  if actual_remote[frame] or frame == remote_latest_frame then return end
  if frame >= oldest_input then actual_remote[frame] = mask end
  if frame < remote_latest_frame then return end
  remote_latest_frame, remote_mask = frame, mask
  -- Where the frame can no longer be corrected, as that of a machine far behind, the rival's moves still count.
  if frame <= frame_no then last_remote_used = mask end
end

local function prune_histories(frame)
  while oldest_state < frame - ROLLBACK_HISTORY_LIMIT do
    state_history[oldest_state] = nil
    oldest_state = oldest_state + 1
  end
  while oldest_input < frame - INPUT_HISTORY_LIMIT do
    local_history[oldest_input], actual_remote[oldest_input], used_remote[oldest_input] = nil, nil, nil
    oldest_input = oldest_input + 1
  end
end

-- The connection to Nebrix -----------------------------------------------------------------------------------

local socket
local socket_open, handshake_acked = false, false
local rx_buffer = ""
local write_errors, read_errors = 0, 0

local function socket_write(text)
  if not socket_open then return end
  if not pcall(function() socket:write(text) end) then write_errors = write_errors + 1 end
end

local function open_socket()
  socket = emu.file("", 7)
  -- MAME answers a refused open with its reason instead of raising it.
  local called, problem = pcall(function() return socket:open("socket.127.0.0.1:" .. PORT) end)
  socket_open = called and not problem
  report("SOCKET_OPEN", yes_no(socket_open))
  if not socket_open then
    report("SOCKET_ERROR", problem)
    return
  end
  handshake_acked = false
  socket_write(HELLO)
end

local function process_line(line)
  if line == ACKNOWLEDGEMENT then
    if not handshake_acked then report("HANDSHAKE_ACK", "SI") end
    handshake_acked = true
    return
  end
  local frame, mask = line:match("^R|(%d+)|(%d+)$")
  if frame then take_sample(tonumber(frame), math.min(tonumber(mask), 255)) end
end

local function read_socket()
  if not socket_open then return end
  repeat
    local read, chunk = pcall(function() return socket:read(4096) end)
    if not read then
      read_errors = read_errors + 1
      break
    end
    rx_buffer = rx_buffer .. (chunk or "")
  until not chunk or #chunk < 4096
  local start = 1
  local line_end = rx_buffer:find("\n", start, true)
  while line_end do
    process_line((rx_buffer:sub(start, line_end - 1):gsub("\r$", "")))
    start = line_end + 1
    line_end = rx_buffer:find("\n", start, true)
  end
  rx_buffer = rx_buffer:sub(start, start + LONGEST_LINE)
end

-- Rollback ---------------------------------------------------------------------------------------------------

-- Whether this MAME can keep machine states in memory; unknown before the first frame.
local rollback_supported
local rollback_phase = "normal"
local rollback_requests, rollback_count, max_rollback_depth, rollback_errors = 0, 0, 0, 0
local pending_save_frame
local load_pending, load_waited = false, 0
local prep_stage, prep_base = 0, 0
local mismatch_frame, rollback_present = 0, 0
local replay_frame, replay_last_remote = 0, 0
local replays_left = MOST_REPLAYS

local function rollback_error()
  rollback_errors = rollback_errors + 1
  return false
end

local function detect_rollback_api()
  if rollback_supported ~= nil then return end
  rollback_supported = true
  for _, name in ipairs(STATE_FUNCTIONS) do
    local read, member = pcall(function() return manager.machine[name] end)
    rollback_supported = rollback_supported and read and type(member) == "function"
  end
  report("ROLLBACK_API", yes_no(rollback_supported))
  report("ROLLBACK_HISTORY_LIMIT", ROLLBACK_HISTORY_LIMIT)
end

local function schedule_save(frame)
  if pending_save_frame then return false end
  local called, answer = pcall(function() return manager.machine:buffer_save_scheduled() end)
  if not called or answer == false then return rollback_error() end
  pending_save_frame = frame
  return true
end

-- True when no save is outstanding any more.
local function take_scheduled_save()
  if not pending_save_frame then return true end
  local asked, ready = pcall(function() return manager.machine:buffer_save_ready() end)
  if not asked then return rollback_error() end
  if not ready then return false end
  local taken, state = pcall(function() return manager.machine:buffer_save_take() end)
  if not taken or type(state) ~= "string" or state == "" then return rollback_error() end
  state_history[pending_save_frame] = state
  pending_save_frame = nil
  return true
end

local function schedule_load(state)
  load_pending, load_waited = true, 0
  local called, answer = pcall(function() return manager.machine:buffer_load_scheduled(state) end)
  if not called or answer == false then
    load_pending = false
    return rollback_error()
  end
  rollback_phase = "waiting_load"
  return true
end

-- A rollback to a frame also plays the frame before it once more, while MAME gets ready to load.
local function is_base(frame)
  return frame >= 1
    and state_history[frame] ~= nil
    and local_history[frame] ~= nil
    and (frame == 1 or local_history[frame - 1] ~= nil)
end

local function earliest_mismatch(present)
  for frame = oldest_state + 1, present do
    local actual, used = actual_remote[frame], used_remote[frame]
    if actual and used and actual ~= used and is_base(frame - 1) then return frame end
  end
end

local function begin_rollback(frame, present)
  local depth = present - frame + 1
  if depth > replays_left then return false end
  if not isolate_local_inputs() then return rollback_error() end
  replays_left = replays_left - depth
  hold_presentation()
  mismatch_frame, rollback_present = frame, present
  prep_base, prep_stage = frame - 1, 1
  rollback_phase = "prep"
  rollback_requests = rollback_requests + 1
  max_rollback_depth = math.max(max_rollback_depth, depth)
  apply_local(local_history[frame - 2] or 0)
  apply_remote(used_remote[frame - 2] or 0)
  return true
end

local function end_rollback()
  rollback_phase = "normal"
  restore_local_isolation()
  restore_presentation()
end

local function abandon_rollback()
  rollback_error()
  load_pending = false
  end_rollback()
end

local function prepare_load()
  if prep_stage == 1 then
    apply_local(local_history[prep_base] or 0)
    apply_remote(used_remote[prep_base] or 0)
    prep_stage = 2
    return
  end
  prep_stage = 0
  local state = state_history[prep_base]
  if not (state and schedule_load(state)) then abandon_rollback() end
end

local function wait_for_load()
  load_waited = load_waited + 1
  if load_waited > LOAD_WAIT_LIMIT then abandon_rollback() end
end

local function apply_replay(frame)
  replay_frame = frame
  replay_last_remote = remote_for(frame, replay_last_remote)
  apply_local(local_history[frame] or 0)
  apply_remote(replay_last_remote)
end

-- States that the user loads are none of the script's business.
local function on_post_load()
  if not load_pending then return end
  load_pending, pending_save_frame = false, nil
  rollback_count = rollback_count + 1
  frame_no = mismatch_frame - 1
  for frame = mismatch_frame, rollback_present do state_history[frame] = nil end
  replay_last_remote = used_remote[frame_no] or 0
  rollback_phase = "replay"
  apply_replay(mismatch_frame)
end

local function replay_step()
  frame_no = replay_frame
  if not take_scheduled_save() then return abandon_rollback() end
  local saving = schedule_save(frame_no)
  if frame_no < rollback_present then
    if not saving then return abandon_rollback() end
    return apply_replay(frame_no + 1)
  end
  last_remote_used = used_remote[frame_no] or replay_last_remote
  end_rollback()
  apply_remote_normal(frame_no + 1)
end

-- The frames -------------------------------------------------------------------------------------------------

local function read_local_frame()
  local_frames = local_frames + 1
  return local_mask()
end

local function send_frame(kind, mask)
  socket_write(kind .. "|" .. frame_no .. "|" .. mask .. "\n")
end

-- Without saved states the newest known controls of the rival are all there is.
local function plain_frame()
  apply_remote(remote_mask)
  send_frame("I", read_local_frame())
  send_frame("A", remote_mask)
end

local function rollback_frame()
  used_remote[frame_no] = used_remote[frame_no] or (frame_no == 1 and 0 or last_remote_used)
  local mask = read_local_frame()
  local_history[frame_no] = mask
  take_scheduled_save()
  send_frame("I", mask)
  replays_left = math.min(replays_left + REPLAYS_PER_FRAME, MOST_REPLAYS)
  local mismatch = earliest_mismatch(frame_no)
  if mismatch and begin_rollback(mismatch, frame_no) then return end
  schedule_save(frame_no)
  apply_remote_normal(frame_no + 1)
  send_frame("A", used_remote[frame_no])
  prune_histories(frame_no)
end

local function normal_frame()
  frame_no = frame_no + 1
  if not socket_open then open_socket() end
  read_socket()
  if not handshake_acked then socket_write(HELLO) end
  if rollback_supported then rollback_frame() else plain_frame() end
end

local PHASES = { normal = normal_frame, prep = prepare_load, waiting_load = wait_for_load, replay = replay_step }

local function on_frame()
  if not fields and not build_fields() then return end
  detect_rollback_api()
  PHASES[rollback_phase]()
end

local function on_stop()
  restore_local_isolation()
  restore_presentation()
  release(2)
  write_status("a", {
    { "FRAME_FINAL", frame_no },
    { "LOCAL_FRAMES", local_frames },
    { "REMOTE_APPLY_FRAMES", remote_apply_frames },
    { "REMOTE_SAMPLES_RECEIVED", remote_samples_received },
    { "ROLLBACK_SUPPORTED", yes_no(rollback_supported) },
    { "ROLLBACK_REQUESTS", rollback_requests },
    { "ROLLBACK_COUNT", rollback_count },
    { "MAX_ROLLBACK_DEPTH", max_rollback_depth },
    { "ROLLBACK_ERRORS", rollback_errors },
    { "VIDEO_HOLD_BEGIN_COUNT", video_hold.begun },
    { "VIDEO_HOLD_RESTORE_COUNT", video_hold.restored },
    { "VIDEO_HOLD_ERRORS", video_hold.errors },
    { "VIDEO_HOLD_ACTIVE_FINAL", yes_no(video_hold.active) },
    { "CATCHUP_BEGIN_COUNT", catch_up.begun },
    { "CATCHUP_RESTORE_COUNT", catch_up.restored },
    { "CATCHUP_ERRORS", catch_up.errors },
    { "CATCHUP_ACTIVE_FINAL", yes_no(catch_up.active) },
    { "AUDIO_ROLLBACK_MUTE_COUNT", audio_discard.begun },
    { "AUDIO_ROLLBACK_RESTORE_COUNT", audio_discard.restored },
    { "AUDIO_ROLLBACK_MUTE_ERRORS", audio_discard.errors },
    { "AUDIO_ROLLBACK_MUTE_ACTIVE_FINAL", yes_no(audio_discard.active) },
    { "WRITE_ERRORS", write_errors },
    { "READ_ERRORS", read_errors },
    { "STOPPED", "SI" },
  })
end

write_status("w", { { "RUNTIME", RUNTIME }, { "SYSTEM", "kof2002" }, { "LOCALHOST_ONLY", "SI" }, { "PORT", PORT } })
report("SCRIPT_LOADED", "SI")

-- MAME ends a subscription that nothing holds any more, and may give a script globals of its own.
local subscriptions = {}
_G.NEBRIX_KOF2002_RUNTIME_SUBSCRIPTIONS_KEEPALIVE_V1 = subscriptions
local registered = pcall(function()
  subscriptions.post_load = emu.add_machine_post_load_notifier(on_post_load)
end)
report("POSTLOAD_NOTIFIER_REGISTERED", yes_no(registered))
subscriptions.frame = emu.add_machine_frame_notifier(on_frame)
report("FRAME_NOTIFIER_REGISTERED", "SI")
subscriptions.stop = emu.add_machine_stop_notifier(on_stop)
report("STOP_NOTIFIER_REGISTERED", "SI")
