-- Runs first in every state: takes from scripts what they must not have, and gives them what older ones expect.
local host = ...
local failed, stopped = host.failed, host.stopped
local type, select, error, tostring, setmetatable = type, select, error, tostring, setmetatable
local rawpcall, rawxpcall, compileText = pcall, xpcall, load
local native = debug

unpack = table.unpack

-- A failed call into the program returns the mark and a message: the error is raised here, on the script's own frame.
local guards = {}
local function guard(f, parameters, results)
    local key = parameters * 100 + results
    local make = guards[key]
    if not make then
        local names, values = {}, { 'r1', 'r2' }
        for i = 1, parameters do names[i] = 'a' .. i end
        for i = 3, results do values[i] = 'r' .. i end
        make = compileText(('local failed, error = ... return function(f) return function(%s) local %s = f(%s) '
            .. 'if r1 == failed then error(r2, 2) end return %s end end'):format(
            table.concat(names, ','), table.concat(values, ','), table.concat(names, ','),
            table.concat(values, ',', 1, results)))(failed, error)
        guards[key] = make
    end
    return make(f)
end
host.guard = guard

local find = string.find
local function pass(ok, ...)
    -- A script that was stopped for running on and on cannot catch that.
    if not ok and type((...)) == 'string' and find((...), stopped, 1, true) then error((...), 0) end
    return ok, ...
end
function pcall(f, ...) return pass(rawpcall(f, ...)) end
function xpcall(f, handler, ...) return pass(rawxpcall(f, handler, ...)) end

local create, wrap, watch = coroutine.create, coroutine.wrap, guard(host.watch, 1, 0)
function coroutine.create(f)
    local co = create(f)
    watch(co)
    return co
end
function coroutine.wrap(f)
    return wrap(function(...)
        watch((coroutine.running()))
        return f(...)
    end)
end

local write = guard(host.print, 1, 0)
function print(...)
    local parts = table.pack(...)
    for i = 1, parts.n do parts[i] = tostring(parts[i]) end
    write(table.concat(parts, '\t'))
end

-- Files come through the loader, as text only.
local loadFile, compile = guard(host.load, 1, 1), guard(host.compile, 2, 1)
function load(chunk, name, _, ...)
    if type(chunk) == 'function' then
        local parts = {}
        for part in chunk do
            if part == '' then break end
            parts[#parts + 1] = part
        end
        chunk = table.concat(parts)
    end
    return compileText(chunk, name or chunk, 't', ...)
end
loadstring = load
function loadfile(name)
    local ok, chunk = pcall(loadFile, name)
    if ok then return chunk end
    return nil, chunk
end
function dofile(name) return loadFile(name)() end

local loaded, preload = package.loaded, package.preload
function require(name)
    if loaded[name] ~= nil then return loaded[name] end
    local chunk = preload[name] or loadFile((name:gsub('%.lua$', ''):gsub('%.', '/')))
    local result = chunk(name)
    if loaded[name] == nil then loaded[name] = result == nil and true or result end
    return loaded[name]
end
package = { loaded = loaded, preload = preload }
os = { time = os.time, date = os.date, clock = os.clock, difftime = os.difftime }
debug = { traceback = native.traceback }
io = nil
loaded.package, loaded.os, loaded.debug, loaded.io = package, os, debug, nil

-- Classes of the program. Members are looked up once, at their first use, and kept.
host.handles = setmetatable({}, { __mode = 'v' })
local operators = {
    __add = 'op_Addition', __sub = 'op_Subtraction', __mul = 'op_Multiply', __div = 'op_Division',
    __unm = 'op_UnaryNegation', __lt = 'op_LessThan', __le = 'op_LessThanOrEqual',
}

local function members(name, lookup, static)
    local calls, gets, sets, missing = {}, {}, {}, {}
    local function learn(key)
        if missing[key] or type(key) ~= 'string' then return false end
        local call, parameters, results, get, set = lookup(key, static)
        calls[key] = call and guard(call, parameters, results)
        gets[key] = get and guard(get, 1, 1)
        sets[key] = set and guard(set, 2, 0)
        missing[key] = not (call or get or set) or nil
        return not missing[key]
    end
    local function read(object, key)
        local call = calls[key]
        if call then return call end
        local get = gets[key]
        if get then return get(object) end
        if learn(key) then return read(object, key) end
        if calls.get_Item or learn('get_Item') then return calls.get_Item(object, key) end
        error(("%s has no member '%s'"):format(name, tostring(key)), 2)
    end
    local function write(object, key, value)
        local set = sets[key]
        if set then return set(object, value) end
        if learn(key) and sets[key] then return write(object, key, value) end
        if calls.set_Item or learn('set_Item') then return calls.set_Item(object, key, value) end
        error(("%s has no member '%s' to set"):format(name, tostring(key)), 2)
    end
    return read, write
end

-- Returns the metatable of the class's objects and the table that stands for the class itself.
function host.newClass(name, lookup, release, kind)
    lookup = guard(lookup, 2, 5)
    local class = { __type = kind }
    local read, write = members(name, lookup, true)
    setmetatable(class, {
        __index = read, __newindex = write, __metatable = false,
        __call = function(_, ...) return class.New(...) end,
    })

    local meta = { __name = name, __gc = release, __metatable = false }
    meta.__index, meta.__newindex = members(name, lookup, false)
    function meta.__tostring(object) return object:ToString() end
    function meta.__eq(a, b) return a:Equals(b) end
    function meta.__len(object) return object.Count end
    function meta.__pairs(object)
        local steps, index = object:GetEnumerator(), -1
        return function()
            if not steps:MoveNext() then return nil end
            index = index + 1
            local item = steps.Current
            if type(item) == 'userdata' and object.Keys then return item.Key, item.Value end
            return index, item
        end
    end
    for event, operator in next, operators do
        meta[event] = function(a, b) return class[operator](a, b) end
    end
    return meta, class
end

-- Work for every frame: Event:Add(f[, self]) and Event:Remove(f[, self]).
local function event()
    local entries = {}
    local list = {}
    function list:Add(f, owner) entries[#entries + 1] = { f, owner } end
    function list:Remove(f, owner)
        for i = #entries, 1, -1 do
            if entries[i][1] == f and entries[i][2] == owner then
                entries[i].gone = true
                table.remove(entries, i)
                return
            end
        end
    end
    return list, function(report, delta, unscaled)
        if #entries == 0 then return end
        -- Listeners may come and go while the list is walked.
        for _, entry in ipairs({ unpack(entries) }) do
            if not entry.gone then
                local ok, message
                if entry[2] == nil then ok, message = xpcall(entry[1], native.traceback, delta, unscaled)
                else ok, message = xpcall(entry[1], native.traceback, entry[2], delta, unscaled) end
                if not ok then report(message) end
            end
        end
    end
end
FrameEvent, host.frame = event()
LateFrameEvent, host.lateFrame = event()
FixedStepEvent, host.fixedStep = event()

-- Modules.
loaded.cjson = { null = host.null, encode = guard(host.jsonEncode, 1, 1), decode = guard(host.jsonDecode, 1, 1) }
local function safe(f)
    return function(value)
        local ok, result = pcall(f, value)
        if ok then return result end
        return nil, result
    end
end
loaded['cjson.safe'] = { null = host.null, encode = safe(loaded.cjson.encode), decode = safe(loaded.cjson.decode) }

loaded.pb = { load = guard(host.pbLoad, 1, 0), encode = guard(host.pbEncode, 2, 1), decode = guard(host.pbDecode, 2, 1) }
pb = loaded.pb

-- What is alive: every table, function and coroutine that can be reached, with the way to it.
preload.snapshot = function()
    return function()
        local found, queue = {}, { { native.getregistry(), 'registry' }, { _G, '_G' } }
        while #queue > 0 do
            local value, path = table.unpack(table.remove(queue))
            local kind = type(value)
            if (kind == 'table' or kind == 'function' or kind == 'thread') and not found[value] then
                found[value] = path
                if kind == 'table' then
                    for key, item in next, value do
                        queue[#queue + 1] = { item, path .. '.' .. tostring(key) }
                        queue[#queue + 1] = { key, path .. ' key' }
                    end
                elseif kind == 'function' then
                    for i = 1, 255 do
                        local name, item = native.getupvalue(value, i)
                        if not name then break end
                        queue[#queue + 1] = { item, path .. '^' .. name }
                    end
                end
            end
        end
        return found
    end
end

-- Where the time goes: start(), then stop() gives { where, calls, seconds } for each function, slowest first.
preload.profiler = function()
    local clock, running, results = os.clock, {}, {}
    return {
        start = function()
            running, results = {}, {}
            native.sethook(function(event)
                local info = native.getinfo(2, 'S')
                local where = info.short_src .. ':' .. info.linedefined
                if event == 'return' then
                    local started = table.remove(running)
                    local result = results[where]
                    if started and result then result[3] = result[3] + clock() - started end
                else
                    results[where] = results[where] or { where, 0, 0 }
                    results[where][2] = results[where][2] + 1
                    if event == 'call' then running[#running + 1] = clock() end
                end
            end, 'cr')
        end,
        stop = function()
            native.sethook()
            local list = {}
            for _, result in next, results do list[#list + 1] = result end
            table.sort(list, function(a, b) return a[3] > b[3] end)
            return list
        end,
    }
end
