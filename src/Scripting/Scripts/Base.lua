-- Runs first in every state: takes from scripts what they must not have, and gives them what older ones expect.
-- Scripts may replace any global later on, so everything used below is taken first.
local host = ...
local failed, stopped = host.failed, host.stopped
local type, error, tostring, next, rawget = type, error, tostring, next, rawget
local pack, unpack, concat, move, remove, sort = table.pack, table.unpack, table.concat, table.move, table.remove, table.sort
local format, gsub, gmatch, sub, find = string.format, string.gsub, string.gmatch, string.sub, string.find
local rep, packBytes, insert, sortList, select, tonumber = string.rep, string.pack, table.insert, table.sort, select, tonumber
local rawpcall, rawxpcall, compileText, setmeta = pcall, xpcall, load, setmetatable
local globals, clock, native = _G, os.clock, debug

_G.unpack = unpack
table.getn = function(list) return #list end
math.pow = function(base, exponent) return base ^ exponent end

-- Message handler of every call from the program: a text with the call stack below it.
local function trace(problem)
    if type(problem) ~= 'string' and type(problem) ~= 'number' then problem = 'the script raised a value that is no text' end
    return native.traceback(problem, 2)
end

-- A failed call into the program returns the mark and a message: the error is raised here, on the script's own frame.
local guards = {}
local function guard(f, parameters, results)
    local key = parameters * 100 + results
    local make = guards[key]
    if not make then
        local names, values = {}, { 'r1', 'r2' }
        for i = 1, parameters do names[i] = 'a' .. i end
        if parameters < 0 then names[1] = '...' end
        for i = 3, results do values[i] = 'r' .. i end
        make = compileText(format('local failed, error = ... return function(f) return function(%s) local %s = f(%s) '
            .. 'if r1 == failed then error(r2, 2) end return %s end end',
            concat(names, ','), concat(values, ','), concat(names, ','), concat(values, ',', 1, results)), '=[program]')(failed, error)
        guards[key] = make
    end
    return make(f)
end
host.guard = guard

-- A script that was stopped for running on and on cannot catch that.
local function isStop(problem) return type(problem) == 'string' and sub(problem, -1) == stopped end
local function pass(ok, ...)
    if not ok and isStop((...)) then error((...), 0) end
    return ok, ...
end
function pcall(f, ...) return pass(rawpcall(f, ...)) end
function xpcall(f, handler, ...)
    return pass(rawxpcall(f, function(problem)
        if isStop(problem) then return problem end
        return handler(problem)
    end, ...))
end

local create, resume, close, status = coroutine.create, coroutine.resume, coroutine.close, coroutine.status
local enter, leave = guard(host.enterCoroutine, 1, 0), guard(host.leaveCoroutine, 0, 0)
local function left(...)
    leave()
    return pass(...)
end
function coroutine.resume(co, ...)
    enter(co)
    return left(resume(co, ...))
end
local function closeWatched(co)
    local state = status(co)
    if state ~= 'suspended' and state ~= 'dead' then error('only a coroutine that waits can be closed', 2) end
    enter(co)
    return left(close(co))
end
coroutine.close = closeWatched
local function results(co, ok, ...)
    if ok then return ... end
    closeWatched(co)
    error((...), 0)
end
function coroutine.wrap(f)
    local co = create(f)
    return function(...)
        enter(co)
        return results(co, left(resume(co, ...)))
    end
end

-- Nothing can stop a native call, so none may get work for ages or make gigabytes at once. Only patterns have no limit.
local mostText, mostItems, mostCode = 1 << 26, 10000000, 1 << 22
local function checkText(size, level)
    if size > mostText then error('the text would be too long', level or 3) end
end
function string.rep(text, count, separator)
    checkText((#tostring(text) + #tostring(separator or '')) * (tonumber(count) or 0.0))
    return rep(text, count, separator)
end
function string.format(form, ...)
    local size = 0
    for i = 1, select('#', ...) do
        local value = (select(i, ...))
        if type(value) == 'table' then
            local meta = native.getmetatable(value)
            value = meta and rawget(meta, '__name')
        end
        if type(value) == 'string' then size = size + #value end
    end
    checkText(size)
    return format(form, ...)
end
function string.pack(form, ...)
    if find(form, '%d%d%d%d%d%d') then error('the format asks for too much', 2) end
    local size = 0
    for i = 1, select('#', ...) do
        local value = (select(i, ...))
        if type(value) == 'string' then size = size + #value end
    end
    checkText(size)
    return packBytes(form, ...)
end
function string.gsub(text, pattern, with, most)
    if type(with) == 'table' then
        local map = with
        with = function(key) return map[key] end
    elseif type(with) ~= 'function' and #tostring(text) * #tostring(with) > mostText then
        local _, count = gsub(text, pattern, '%0', most)
        local _, copies = gsub(with, '%%', '')
        checkText(count * #tostring(with) + copies * #tostring(text))
    end
    return gsub(text, pattern, with, most)
end
function table.concat(list, separator, from, to)
    from, to = from or 1, to or #list
    local items, size = list, 0
    -- Fields that a metatable invents may differ the next time.
    if native.getmetatable(list) then items = {} end
    for i = from, to do
        local item = list[i]
        if item == nil then break end
        if type(item) == 'string' then size = size + #item end
        if items ~= list then items[i] = item end
    end
    checkText(size + #tostring(separator or '') * (to - from + 0.0))
    return concat(items, separator, from, to)
end
local function checkList(list)
    local meta = type(list) == 'table' and native.getmetatable(list)
    if meta and rawget(meta, '__len') ~= nil then error('a table that makes up its own length is no list', 3) end
    -- Few fields in the right places pass for a list of any length.
    if type(list) == 'table' and #list > mostItems then error('too many items', 3) end
end
function table.insert(list, ...)
    checkList(list)
    return insert(list, ...)
end
function table.remove(list, ...)
    checkList(list)
    return remove(list, ...)
end
function table.sort(list, ...)
    checkList(list)
    return sortList(list, ...)
end
function table.move(list, from, to, ...)
    if (tonumber(to) or 0.0) - (tonumber(from) or 0) > mostItems then error('too many items', 2) end
    return move(list, from, to, ...)
end
local collect = collectgarbage
function collectgarbage(what)
    if what == nil or what == 'collect' or what == 'count' then return collect(what) end
    return 0
end

-- The interpreter runs finalizers in the middle of other work, where nothing could stop them.
function setmetatable(object, meta)
    if type(meta) == 'table' and rawget(meta, '__gc') ~= nil then error('scripts cannot have finalizers', 2) end
    return setmeta(object, meta)
end

local write = guard(host.print, 1, 0)
function print(...)
    local parts = pack(...)
    for i = 1, parts.n do parts[i] = tostring(parts[i]) end
    write(concat(parts, '\t'))
end

-- Files come through the loader, as text only.
local loadFile = guard(host.load, 1, 1)
function load(chunk, name, _, ...)
    if type(chunk) == 'function' then
        local parts = {}
        for part in chunk do
            if part == '' then break end
            parts[#parts + 1] = part
        end
        chunk = concat(parts)
    end
    if type(chunk) == 'string' and #chunk > mostCode then error('too long for a script', 2) end
    return compileText(chunk, name or chunk, 't', ...)
end
loadstring = load
function loadfile(name)
    local ok, chunk = rawpcall(loadFile, name)
    if ok then return chunk end
    return nil, chunk
end
local function open(name)
    local ok, chunk = rawpcall(loadFile, name)
    if ok then return chunk end
    error(chunk, 3)
end
function dofile(name)
    local chunk = open(name)
    return chunk()
end

local loaded, preload, loading = package.loaded, package.preload, {}
function require(name)
    if loaded[name] ~= nil then return loaded[name] end
    if loading[name] then error(format("module '%s' requires itself", name), 2) end
    local chunk = preload[name] or open((gsub(gsub(name, '%.lua$', ''), '%.', '/')))
    loading[name] = true
    local _ <close> = setmeta({}, { __close = function() loading[name] = nil end })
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
host.handles = setmeta({}, { __mode = 'v' })
local operators = {
    __add = 'op_Addition', __sub = 'op_Subtraction', __mul = 'op_Multiply', __div = 'op_Division',
    __unm = 'op_UnaryNegation', __lt = 'op_LessThan', __le = 'op_LessThanOrEqual',
}

local function members(name, lookup, static, textKeys)
    local calls, gets, sets, missing, misses = {}, {}, {}, {}, 0
    -- True when that brought something new: false stands for what a known member does not have.
    local function learn(key)
        if calls[key] ~= nil or missing[key] or type(key) ~= 'string' then return false end
        local call, parameters, results, get, set = lookup(key, static)
        if call or get or set then
            calls[key] = call and guard(call, parameters, results) or false
            gets[key] = get and guard(get, 1, 1) or false
            sets[key] = set and guard(set, 2, 0) or false
            return true
        end
        -- Keys of dictionaries come here, too, and there is no end to them.
        if misses == 500 then missing, misses = {}, 0 end
        missing[key], misses = true, misses + 1
        return false
    end
    local function indexed(key) return not static and (textKeys or type(key) ~= 'string') end
    local function read(object, key)
        local call = calls[key]
        if call then return call end
        local get = gets[key]
        if get then return get(object) end
        if learn(key) then return read(object, key) end
        if indexed(key) and (calls.get_Item or learn('get_Item')) then return calls.get_Item(object, key) end
        error(format("%s has no member '%s'", name, tostring(key)), 2)
    end
    local function write(object, key, value)
        local set = sets[key]
        if set then return set(object, value) end
        if learn(key) then return write(object, key, value) end
        if indexed(key) and (calls.set_Item or learn('set_Item')) then return calls.set_Item(object, key, value) end
        error(format("%s has no member '%s' to set", name, tostring(key)), 2)
    end
    return read, write, function(key)
        learn(key)
        return gets[key]
    end
end

-- Returns the metatable of the class's objects and the table that stands for the class itself.
function host.newClass(name, lookup, release, kind, textKeys)
    lookup = guard(lookup, 2, 5)
    local class = { __type = kind }
    local read, write = members(name, lookup, true)
    setmeta(class, {
        __index = read, __newindex = write, __metatable = false,
        __call = function(_, ...) return class.New(...) end,
    })

    local meta = { __name = name, __gc = release, __metatable = false }
    local has
    meta.__index, meta.__newindex, has = members(name, lookup, false, textKeys)
    function meta.__tostring(object) return object:ToString() end
    function meta.__eq(a, b) return a:Equals(b) end
    function meta.__len(object) return has('Count') and object.Count or object.Length end
    function meta.__call(object, ...) return object:Invoke(...) end
    function meta.__concat(a, b) return tostring(a) .. tostring(b) end
    function meta.__pairs(object)
        local steps, index, keyed = object:GetEnumerator(), -1, has('Keys')
        return function()
            if not steps:MoveNext() then return nil end
            index = index + 1
            local item = steps.Current
            if keyed then return item.Key, item.Value end
            return index, item
        end
    end
    for event, operator in next, operators do
        meta[event] = function(a, b) return class[operator](a, b) end
    end
    return meta, class
end

-- A global by its dotted name. Only tables on the way may have inherited fields: a strict _G would refuse to be asked.
function host.find(name)
    local value
    for part in gmatch(name, '[^.]+') do
        if value == nil then value = rawget(globals, part)
        elseif type(value) == 'table' then value = value[part]
        else return nil end
        if value == nil then return nil end
    end
    return value
end
function host.index(object, key) return object[key] end

-- Work for every frame: Event:Add(f[, self]) and Event:Remove(f[, self]).
local report = guard(host.report, 1, 0)
local function event()
    -- Replaced with every change, so that listeners may come and go while it is walked.
    local entries = {}
    local running
    local list = {}
    local function drop(i)
        entries[i].gone = true
        entries = move(entries, 1, #entries, 1, {})
        remove(entries, i)
    end
    function list:Add(f, owner)
        entries = move(entries, 1, #entries, 1, {})
        entries[#entries + 1] = { f = f, owner = owner }
    end
    function list:Remove(f, owner)
        for i = #entries, 1, -1 do
            if entries[i].f == f and entries[i].owner == owner then
                return drop(i)
            end
        end
    end
    -- It would only be stopped again, in every frame.
    local function dropStopped(entry)
        for i = #entries, 1, -1 do
            if entries[i] == entry then return drop(i) end
        end
    end
    return list, function(delta, unscaled)
        -- Whoever had to be stopped may have ended the whole walk.
        if running then dropStopped(running) end
        running = nil
        local now = entries
        for i = 1, #now do
            local entry, ok, message = now[i], true, nil
            running = entry
            if entry.gone then
            elseif entry.owner == nil then ok, message = rawxpcall(entry.f, trace, delta, unscaled)
            else ok, message = rawxpcall(entry.f, trace, entry.owner, delta, unscaled) end
            running = nil
            if not ok then
                if find(message, stopped, 1, true) then dropStopped(entry) end
                report(message)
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
        local ok, result = rawpcall(f, value)
        if ok then return result end
        return nil, result
    end
end
loaded['cjson.safe'] = { null = host.null, encode = safe(loaded.cjson.encode), decode = safe(loaded.cjson.decode) }

loaded.pb = { load = guard(host.pbLoad, 1, 0), encode = guard(host.pbEncode, 2, 1), decode = guard(host.pbDecode, 2, 1) }
pb = loaded.pb

-- What is alive: the address of every table, function and coroutine that can be reached, with the way to it.
-- Only texts leave it: the values themselves would open the interpreter to scripts.
preload.snapshot = function()
    local function label(key)
        if type(key) == 'string' or type(key) == 'number' then return tostring(key) end
        return '[' .. type(key) .. ']'
    end
    return function()
        local found, queue = {}, { { native.getregistry(), 'registry' }, { globals, '_G' } }
        while #queue > 0 do
            local value, path = unpack(remove(queue))
            local kind = type(value)
            local address = (kind == 'table' or kind == 'function' or kind == 'thread') and format('%p', value)
            if address and not found[address] then
                found[address] = path
                if kind == 'table' then
                    for key, item in next, value do
                        queue[#queue + 1] = { item, path .. '.' .. label(key) }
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
    local running, results = {}, {}
    return {
        start = function()
            running, results = {}, {}
            native.sethook(function(event)
                local info = native.getinfo(2, 'S')
                local where = info.short_src .. ':' .. info.linedefined
                if event == 'return' then
                    local started = remove(running)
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
            sort(list, function(a, b) return a[3] > b[3] end)
            return list
        end,
    }
end

return trace
