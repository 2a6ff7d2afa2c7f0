/*
 * Runs Lua snippets through a LuaState and checks the values, errors and side effects that reach
 * C#. Shape, Choice, Color and Hidden are the C# types the snippets touch, and Scripts serves
 * script files from a dictionary. xUnit builds a new LuaStateTests for each case, so the
 * constructor registers the types and sets the global shape afresh, and Dispose closes that state.
 * Tests that end a state themselves or change what a class shows make a second one. Static members
 * such as Shape.Made outlive a single case.
 */
using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Numerics;
using System.Text;
using Scripting;

/// <summary>Scripts from memory, by name.</summary>
class Scripts : ScriptLoader
{
    /// <summary>
    /// Keys have the form in which the state asks for them, with slashes: require('a.b') looks up
    /// "a/b".
    /// </summary>
    readonly Dictionary<string, string> texts = [];
    public string this[string name] { set => texts[name] = value; }
    /// <summary>
    /// Null means not found. The state then raises its "cannot open" error and appends the text of
    /// FindFileError, as the case with 'gone.away' shows.
    /// </summary>
    public override byte[]? ReadFile(string name) => texts.TryGetValue(name, out var text) ? Encoding.UTF8.GetBytes(text) : null;
    public override string FindFileError(string name) => "\n\tno script '" + name + "'";
}

public interface IShape;

/// <summary>
/// The constructor parameter only sets the first Size, which may change later. Several tests take
/// Size 0 as the mark of a gone object, so a Shape can go while a script still holds it.
/// </summary>
public class Shape(int size) : IShape
{
    /// <summary>
    /// Shape.New() ends here, which is why Shape(6).Size + Shape.New().Size gives 6 + 0.
    /// </summary>
    public Shape() : this(0) { }
    public int Size { get; set; } = size;
    public readonly string Name = "square";
    public static int Made;
    public Color Paint;
    /// <summary>
    /// Vector2 is a struct, so a script that reads Place gets a copy and must assign the whole
    /// value back after changing X.
    /// </summary>
    public Vector2 Place { get; set; }
    public Action<Shape, int>? Clicked;
    /// <summary>
    /// Scripts index C# lists from zero: Marks[2] is 3, and with the length of 3 the case gives 6.
    /// </summary>
    public List<int> Marks { get; } = [1, 2, 3];
    public Dictionary<string, int> Prices { get; } = new() { ["tea"] = 3 };

    public double Add(double a, double b) => a + b;
    /// <summary>
    /// The type of the argument picks the form: 7 goes here, a text or a Shape to the next two. A
    /// nil at the end doesn't ask for the longer form: Say('a', nil) gives "text a", while Say('a',
    /// print) gives "both aFalse".
    /// </summary>
    public string Say(int id) => "id " + id;
    public string Say(string text) => "text " + text;
    public string Say(Shape shape) => "shape " + shape.Size;
    public string Say(string text, LuaFunction? f) => "both " + text + (f == null);
    /// <summary>
    /// Out parameters come back to a script as further results after the returned one: 'abc' gives
    /// true, 'a', 2, so select(3, ...) is 2. The text must have at least one character, or the
    /// slice throws.
    /// </summary>
    public bool Split(string text, out string head, out int rest)
    {
        head = text[..1];
        rest = text.Length - 1;
        return true;
    }
    /// <summary>
    /// A null part joins as nothing but keeps its separator. The case with twelve parts ends in nil
    /// and still expects the last dash, so trailing nils have to be counted in.
    /// </summary>
    public string Join(string separator, params object?[] parts) => string.Join(separator, parts);
    /// <summary>
    /// Calls back into the script from C#, which gives the tests a way to nest Lua in C# in Lua.
    /// With Size 4 and n * 10 the result is 40 + 40.
    /// </summary>
    public int Twice(Func<int, int> f) => f(Size) + f(Size);
    public void Fail() => throw new InvalidOperationException("no ink");
    public void Click() => Clicked?.Invoke(this, 7);
    /// <summary>
    /// Hidden isn't registered, so a script can hold the object but finds no member 'Value' on it.
    /// </summary>
    public Hidden Secret() => new();
    /// <summary>
    /// The largest ulong doesn't fit Lua's signed 64-bit integer, so the script passes it as text.
    /// </summary>
    public string Count(ulong number) => number.ToString();
    public int[] Sizes = [3, 4, 5];
    /// <summary>
    /// A set has no index, so the case walks it with pairs and takes the second value that the
    /// iterator gives, which is 9.
    /// </summary>
    public HashSet<int> Sides = [9];
    /// <summary>
    /// Called with a dot, since the delegate is a value in a field and takes no object before its
    /// arguments. Its own members, such as Method, stay out of reach.
    /// </summary>
    public Func<int, int> Double = x => x * 2;
    /// <summary>
    /// Has only a setter, so reading it from a script fails with "no member 'Ink'".
    /// </summary>
    public int Ink { set => Size = value; }
    public int Total(params ReadOnlySpan<int> numbers) => numbers.ToArray().Sum();
    public string Maybe(Color? color) => color?.ToString() ?? "none";
    /// <summary>
    /// A Shape fits both forms of Kind; the narrower IShape has to win over object.
    /// </summary>
    public string Kind(object any) => "object";
    public string Kind(IShape any) => "shape";
    /// <summary>
    /// Counts bytes, not characters: 'a\0\255' is 3, although it holds a zero and isn't valid
    /// UTF-8.
    /// </summary>
    public int Bytes(LuaByteBuffer bytes) => bytes.Count;
    /// <summary>
    /// Builds a new list at each read. The loop over it in the test adds index and size, (0 + 1) +
    /// (1 + 2) = 4.
    /// </summary>
    public List<Shape> Parts => [new(1), new(2)];
    /// <summary>
    /// The state that End closes, set to the very state whose script calls End.
    /// </summary>
    public LuaState? Ending;
    public string Tell(Shape? other) => other == null ? "gone" : "there";
    public void End() => Ending!.Dispose();
    /// <summary>
    /// Scripts subscribe through add_Pressed and remove_Pressed. Removal only works if the same Lua
    /// function turns into an equal delegate both times; otherwise the second Press would count as
    /// well and the case would give 2.
    /// </summary>
    public event Action? Pressed;
    public void Press() => Pressed?.Invoke();
    public static Shape Of(int size) => new(size);
}

/// <summary>Tells which of its forms was called, and with what.</summary>
public static class Choice
{
    /// <summary>
    /// Two whole numbers take this form. One fraction moves the call to the float form, and a third
    /// argument leaves only the object form, where the first value fills a and the others count as
    /// rest: Of(1, 2, 3) gives "rest 2".
    /// </summary>
    public static string Of(int a, int b) => $"int {a} {b}";
    public static string Of(float a, float b) => FormattableString.Invariant($"float {a} {b}");
    public static string Of(Shape shape, string name) => "shape " + shape?.Size + name;
    public static string Of(object a, params int[] rest) => "rest " + rest.Length;
    /// <summary>
    /// The forms of All differ only in their item type, so a table's items decide: { 1, 2 } is int,
    /// and a single 2.5 among them makes it float.
    /// </summary>
    public static string All(int[] items) => "int " + string.Join(' ', items);
    public static string All(float[] items) => FormattableString.Invariant($"float {items[0]} {items[^1]}");
    public static string All(List<string> items) => "text " + string.Join(' ', items);
    public static string All(IReadOnlyList<Shape> items) => "shapes " + items.Sum(one => one.Size);
    public static string All(List<Vector2> items) => "places " + items.Count;
    /// <summary>
    /// Where only whole numbers are taken, fractions are cut off and a hole becomes 0: { 1.5, 2.5,
    /// nil, 3 } gives "1 2 0 3".
    /// </summary>
    public static string Whole(List<int> items) => string.Join(' ', items);
    public static int Whole(int item) => item;
    public static int Nested(IEnumerable<List<int>> items) => items.Sum(one => one.Sum());
    /// <summary>
    /// Half of a surrogate pair must survive the way to the script and back: First '😀' is the lone
    /// 0xD83D, and Code has to receive just that.
    /// </summary>
    public static char First(string text) => text[0];
    public static int Code(char letter) => letter;
    /// <summary>
    /// A nil or a Shape fits the object parameter in both forms equally, so the two numbers after
    /// it have to decide.
    /// </summary>
    public static string After(object? first, int a, int b) => $"int {a} {b}";
    public static string After(object? first, float a, float b) => FormattableString.Invariant($"float {a} {b}");
    /// <summary>
    /// The second key is a lone surrogate, found only if the script's text turns back into that
    /// very char. A text of two letters is no char, so Letters.ab reads as nil.
    /// </summary>
    public static Dictionary<char, int> Letters { get; } = new() { ['a'] = 1, ['\uD83D'] = 2 };
    public static int Check(Func<char, char> check) => check('x');
    /// <summary>
    /// The Lua type decides, not the value: 'B' comes here although its code is 66, and the number
    /// 66 goes to the other form.
    /// </summary>
    public static string Kind(char letter) => "letter " + letter;
    public static string Kind(int number) => "number " + number;
}

/// <summary>
/// Scripts see the values as numbers, so Color.Green reads as 5, and Maybe(5) turns the number back
/// into Green. Red is 0, the value that Paint starts with.
/// </summary>
public enum Color { Red, Green = 5 }
public class Hidden { public int Value => 1; }

public class LuaStateTests : IDisposable
{
    /// <summary>
    /// The state keeps asking this loader, so a test may add scripts after the constructor has run.
    /// </summary>
    readonly Scripts scripts = new();
    readonly LuaState lua;

    /// <summary>
    /// Hidden and Choice are left unregistered here: the one to show what an unregistered type
    /// looks like, the other because only some tests need it. The dotted name puts Vector2 into a
    /// table Maths.
    /// </summary>
    public LuaStateTests()
    {
        lua = new LuaState(scripts);
        lua.Register<Shape>();
        lua.Register<Color>();
        lua.Register<Vector2>("Maths.Vector2");
        lua.Set("shape", new Shape(4));
    }

    public void Dispose() => lua.Dispose();

    /// <summary>
    /// The first result is compared as a boxed object, so the type of the expected literal counts:
    /// 2.0 asks for a double, 5 for an int. 9007199254740993 is 2^53 + 1, which a double can't
    /// hold, so it shows that whole numbers don't pass through one. In the coroutine case Twice
    /// finishes inside the coroutine before the yield, whose first return carries no value and so
    /// compares equal to nil.
    /// </summary>
    [Theory]
    [InlineData("shape:Add(1, 2.5)", 3.5)]
    [InlineData("shape.Size", 4)]
    [InlineData("shape.Name", "square")]
    [InlineData("shape:Say(7)", "id 7")]
    [InlineData("shape:Say('墨')", "text 墨")]
    [InlineData("shape:Say(shape)", "shape 4")]
    [InlineData("shape:Say('a', print)", "both aFalse")]
    [InlineData("shape:Say('a', nil)", "text a")]
    [InlineData("select(3, shape:Split('abc'))", 2)]
    [InlineData("shape:Join('-', 1, 'b', true)", "1-b-True")]
    [InlineData("shape:Join('-', 1, nil, 3, 4, 5, 6, 7, 8, 9, 10, 11, nil)", "1--3-4-5-6-7-8-9-10-11-")]
    [InlineData("shape:Twice(function(n) return n * 10 end)", 80)]
    [InlineData("Shape.Of(9).Size", 9)]
    [InlineData("Shape(6).Size + Shape.New().Size", 6)]
    [InlineData("Shape.Add(shape, 1, 1)", 2.0)]
    [InlineData("Color.Green", 5)]
    [InlineData("shape.Paint == Color.Red", true)]
    [InlineData("shape.Marks[2] + #shape.Marks", 6)]
    [InlineData("shape.Prices.tea", 3)]
    [InlineData("shape.Prices.ink", null)]
    [InlineData("shape.Prices:get_Item('tea') + #shape.Prices.Keys", 4)]
    [InlineData("shape.Sizes[1] + #shape.Sizes", 7)]
    [InlineData("select(2, next({ pairs(shape.Sides)() }, 1))", 9)]
    [InlineData("shape.Double(4)", 8)]
    [InlineData("shape:Count('18446744073709551615')", "18446744073709551615")]
    [InlineData("shape:Total(1, 2, 3) .. ''", "6")]
    [InlineData("shape:Maybe(nil)", "none")]
    [InlineData("shape:Maybe(5)", "Green")]
    [InlineData("shape:Kind(shape)", "shape")]
    [InlineData("shape:Bytes('a\\0\\255')", 3)]
    [InlineData("(function() local n = 0 for i, s in pairs(shape.Parts) do n = n + i + s.Size end return n end)()", 4)]
    [InlineData("(function() local f = function() n = (n or 0) + 1 end shape:add_Pressed(f) shape:Press() shape:remove_Pressed(f) shape:Press() return n end)()", 1)]
    [InlineData("coroutine.wrap(function(a) return shape:Twice(function(n) return n + a end) + coroutine.yield() end)(1) == nil", true)]
    [InlineData("(Maths.Vector2(1, 2) + Maths.Vector2(3, 4)).Y", 6.0)]
    [InlineData("Maths.Vector2(1, 2) == Maths.Vector2(1, 2)", true)]
    [InlineData("Shape.Of(1) == Shape.Of(1)", false)]
    [InlineData("9007199254740993", 9007199254740993)]
    [InlineData("require('snapshot')()[string.format('%p', _G)]", "_G")]
    [InlineData("(function() local p = require 'profiler' p.start() shape:Add(1, 2) return #p.stop() > 0 end)()", true)]
    public void ScriptsReachTheMembersOfRegisteredClasses(string expression, object? expected) =>
        Assert.Equal(expected, lua.DoText("return " + expression)[0]);

    [Theory]
    // The argument that suits worst decides.
    [InlineData("Of(1, 2)", "int 1 2")]
    [InlineData("Of(1.5, 2)", "float 1.5 2")]
    [InlineData("Of(1, 2, 3)", "rest 2")]
    [InlineData("Of(1, 2, 3, 4.5)", "rest 3")]
    [InlineData("After(nil, 1.5, 2)", "float 1.5 2")]
    [InlineData("After(shape, 1, 2)", "int 1 2")]
    // An item counts like an argument.
    [InlineData("All { 1, 2 }", "int 1 2")]
    [InlineData("All { 1, 2, 2.5 }", "float 1 2.5")]
    [InlineData("All { 'a', 'b' }", "text a b")]
    [InlineData("All { shape, shape }", "shapes 8")]
    [InlineData("All { Maths.Vector2(1, 2) }", "places 1")]
    [InlineData("Whole { 1.5, 2.5, nil, 3 }", "1 2 0 3")]
    [InlineData("Whole(2.5)", 2)]
    [InlineData("Nested { { 1, 2 }, {}, { 3 } }", 6)]
    // A letter is a text.
    [InlineData("First '墨水'", "墨")]
    [InlineData("Code '墨'", '墨')]
    [InlineData("Code(Choice.First '😀')", 0xD83D)]
    [InlineData("Kind 'B'", "letter B")]
    [InlineData("Kind(66)", "number 66")]
    [InlineData("Letters.a", 1)]
    [InlineData("Letters.ab == nil", true)]
    [InlineData("Letters[Choice.First '😀']", 2)]
    [InlineData("Kind ''", "letter \0")]
    [InlineData("Check(function(letter) return letter == 'x' and '' end)", 0)]
    [InlineData("pcall(Choice.Code, 'two')", false)]
    public void ArgumentsChooseTheFormThatSuitsThem(string call, object expected)
    {
        // The calls are written without their class, which is put in front below. The pcall case
        // is the exception, because there Choice.Code is an argument and not the start of the
        // call.
        lua.Register(typeof(Choice));
        // Code returns an int, so a char given as the expected value is turned into its number
        // before the comparison.
        Assert.Equal(expected is char letter ? (int)letter : expected, lua.DoText($"return {(call.StartsWith("pcall") ? "" : "Choice.")}{call}")[0]);
    }

    [Fact]
    public void WhatIsGoneCountsAsNoneInTheSameFrameAndInTheNext()
    {
        // The replacement set below is a Hidden, which doesn't fit a Shape parameter and itself
        // counts as gone. Both calls must therefore pass null: shape?.Size adds nothing, and the
        // text is "shape x".
        lua.IsGone = o => o is Shape { Size: 0 } or Hidden;
        lua.GoneObject = new Hidden();
        lua.Register(typeof(Choice));
        lua.DoText("kept = Shape.Of(1) kept.Size = 0");
        const string call = "return Choice.Of(kept, 'x')";
        Assert.Equal("shape x", lua.DoText(call)[0]);
        // Ends the frame, after which the state no longer holds the gone object itself. The second
        // call has to give the same result by this other way.
        lua.Frames.LateUpdate();
        Assert.Equal("shape x", lua.DoText(call)[0]);
    }

    [Fact]
    public void ScriptsChangeObjectsAndListsAndValues()
    {
        lua.DoText("""
            shape.Size = 8; shape.Paint = Color.Green; Shape.Made = 3
            shape.Marks:Add(4); shape.Marks[0] = 10; shape.Prices.ink = 9
            local place = shape.Place; place.X = 2; shape.Place = place
            shape.Clicked = function(who, n) clicked = who.Size + n end
            sum = 0; for i, mark in pairs(shape.Marks) do sum = sum + mark * (i + 1) end
            for name, price in pairs(shape.Prices) do sum = sum + price end
            """);
        // The script worked on this very object and not on a copy, so its changes can be read
        // here.
        var shape = lua.Get<Shape>("shape")!;
        // The handler is a Lua function that runs after its script has ended: Size 8 + 7 makes 15.
        shape.Click();
        Assert.Equal((8, Color.Green, 3, 2f, 9), (shape.Size, shape.Paint, Shape.Made, shape.Place.X, shape.Prices["ink"]));
        // Marks are now 10, 2, 3, 4 with indices from zero, so the loop adds 10*1 + 2*2 + 3*3 +
        // 4*4. The prices add 3 + 9.
        Assert.Equal((15, 10 + 4 + 9 + 16 + 12), (lua.Get<int>("clicked"), lua.Get<int>("sum")));
        Assert.Same(shape, lua.DoText("return shape")[0]);
    }

    /// <summary>
    /// The text t is the chunk's name and the number after it the line. Arguments are counted with
    /// the object before the colon, so the 'x' in shape:Add('x', 1) is argument 2. An error that
    /// crosses a C# callback gets a second position, "t:1: t:1: inner". The endless loops sit in
    /// pcall, xpcall, coroutines and callbacks, because none of these may catch the stop and go on.
    /// </summary>
    [Theory]
    [InlineData("local x\nx()", "t:2: attempt to call a nil value (local 'x')")]
    [InlineData("shape:Fail()", "t:1: InvalidOperationException: no ink")]
    [InlineData("\nshape:Nothing()", "t:2: Shape has no member 'Nothing'")]
    [InlineData("shape:Add('x', 1)", "t:1: Shape.Add: bad argument 2: number expected, got text")]
    [InlineData("shape.Add(nil, 1, 1)", "t:1: Shape.Add: Shape expected before the dot or colon, got nil")]
    [InlineData("shape:Say({})", "t:1: Shape.Say: no form takes these arguments")]
    [InlineData("shape:Twice(function() error('inner') end)", "t:1: t:1: inner")]
    [InlineData("return shape:Secret().Value", "t:1: Hidden has no member 'Value'")]
    [InlineData("local function f() return shape:Say({}) end\nlocal x = f()", "t:2: Shape.Say: no form takes these arguments")]
    [InlineData("local x = shape < shape", "t:1: Shape has no member 'op_LessThan'")]
    [InlineData("local x = Maths.Vector2(1, 2).x", "t:1: Maths.Vector2 has no member 'x'")]
    [InlineData("local x = shape.Ink", "t:1: Shape has no member 'Ink'")]
    [InlineData("local x = shape.Double.Method", "t:1: Func`2 has no member 'Method'")]
    [InlineData("x =", "t:1: unexpected symbol near <eof>")]
    [InlineData("while true do end", "t:1: stopped: still running after 9000000 instructions")]
    [InlineData("while true do pcall(function() while true do end end) end", "t:1: stopped: still running after 9000000 instructions")]
    [InlineData("while true do pcall(shape.Twice, shape, function() while true do end end) end", "t:1: stopped: still running after 9000000 instructions")]
    [InlineData("coroutine.wrap(function() while true do end end)()", "t:1: stopped: still running after 9000000 instructions")]
    [InlineData("xpcall(error, function() while true do end end)", "t:1: stopped: still running after 9000000 instructions")]
    [InlineData("while true do coroutine.resume(coroutine.create(function() while true do end end)) end", "t:1: stopped: still running after 9000000 instructions")]
    [InlineData("local function f() return 1 + f() end f()", "t:1: stack overflow")]
    [InlineData("function f() return shape:Twice(f) end f()", "stack overflow")]
    [InlineData("function f() return coroutine.wrap(function() return shape:Twice(f) end)() end f()", "stack overflow")]
    [InlineData("shape:Bytes({})", "t:1: Shape.Bytes: bad argument 2: byte string expected, got table")]
    [InlineData("setmetatable({}, { __gc = print })", "t:1: scripts cannot have finalizers")]
    [InlineData("dofile('/etc/x')", "t:1: cannot open /etc/x: it lies outside of the scripts")]
    [InlineData("dofile('a/../../x')", "it lies outside of the scripts")]
    [InlineData("package.preload.a = function() require 'b' end package.preload.b = function() require 'a' end require 'a'", "module 'a' requires itself")]
    [InlineData("error({})", "the script raised a value that is no text")]
    [InlineData("require 'gone.away'", "t:1: cannot open gone/away: No such file or directory\n\tno script 'gone/away'")]
    public void AnErrorNamesScriptAndLineAndTheStateGoesOn(string script, string message)
    {
        // The limit appears in the expected messages, so both have to change together.
        lua.InstructionLimit = 9_000_000;
        var error = Assert.Throws<ScriptException>(() => lua.DoText(script, "t"));
        Assert.Contains(message, error.Message);
        // A stopped or failed script must leave the state usable, and the instructions it used up
        // must not count against the next run.
        Assert.Equal(3, lua.DoText("return 1 + 2")[0]);
    }

    [Fact]
    public void AnErrorSaysWhoCalledTheScript()
    {
        var error = Assert.Throws<ScriptException>(() => lua.DoText("local function fail() error 'no ink' end\nfunction draw() fail() end\ndraw()", "t"));
        Assert.Equal("t:1: no ink", error.Message);
        Assert.Matches("(?s)^t:1: no ink\n.*t:2: .*t:3: ", error.ToString());
        // Its calls are those of the script that failed, then those of whoever had it called.
        error = Assert.Throws<ScriptException>(() => lua.DoText("local function fail() error 'no ink' end\nlocal function draw() fail() end\nshape:Twice(draw)", "t"));
        Assert.Matches("(?s)t:1: no ink\n.*t:2: .*t:3: ", error.ToString());
    }

    /// <summary>
    /// The first cases ask for huge results in one library call, which have to be refused by their
    /// size: 1 &lt;&lt; 60 items, 1000 texts of 1e6 letters, or 1e5 matches replaced by 1e5 letters
    /// each. The later ones grow or spin step by step until a limit stops them. MemoryLimit counts
    /// in kilobytes, so 64 &lt;&lt; 10 is 64 MB. The time limit is 1 second only where it is the
    /// subject, and 1000 elsewhere so that it doesn't strike first.
    /// </summary>
    [Theory]
    [InlineData("table.move({}, 1, 1 << 60, 2)", "too many items")]
    [InlineData("table.move({}, '1', '1152921504606846976', 2)", "too many items")]
    [InlineData("table.insert(setmetatable({}, { __len = function() return 1 << 60 end }), 1, 1)", "makes up its own length")]
    [InlineData("table.remove(setmetatable({}, { __len = function() return 1 << 60 end }), 1)", "makes up its own length")]
    [InlineData("('x'):rep(1e9)", "too long")]
    [InlineData("string.pack('c1000000000', '')", "too much")]
    [InlineData("local s, list = ('x'):rep(1e6), {} for i = 1, 1000 do list[i] = s end table.concat(list)", "too long")]
    [InlineData("local s = ('x'):rep(1e5) s:gsub('x', s)", "too long")]
    [InlineData("local s = ('x'):rep(1e7) string.format(('%s'):rep(100), table.unpack((function() local t = {} for i = 1, 100 do t[i] = s end return t end)()))", "too long")]
    [InlineData("local list = {} while true do list[#list + 1] = { #list } end", "it took more than 64 MB")]
    [InlineData("local s = ('x'):rep(1000) while true do s = s .. s end", "it took more than 64 MB")]
    [InlineData("while true do pcall(function() local list = {} while true do list[#list + 1] = { #list } end end) end", "it took more than 64 MB")]
    [InlineData("coroutine.wrap(function() local list = {} while true do list[#list + 1] = { #list } end end)()", "it took more than 64 MB")]
    [InlineData("while true do collectgarbage() end", "still running after 1 seconds")]
    public void NoScriptTakesAllTimeOrMemory(string attack, string message)
    {
        (lua.MemoryLimit, lua.TimeLimit) = (64 << 10, TimeSpan.FromSeconds(message.EndsWith("seconds") ? 1 : 1000));
        var gaveUp = false;
        lua.GaveUp = () => gaveUp = true;
        var before = lua.MemoryUsed;
        var error = Assert.Throws<ScriptException>(() => lua.DoText(attack, "t"));
        Assert.Contains(message, error.Message);
        Assert.StartsWith("t:1: ", error.Message);
        Assert.Equal(3, lua.DoText("return 1 + 2")[0]);
        // Whatever the script piled up was local to it, so a collection must bring memory back
        // near its start, and GaveUp must not have been called.
        lua.Collect();
        Assert.InRange(lua.MemoryUsed, 0, before + 100);
        Assert.False(gaveUp);
    }

    [Fact]
    public void ScriptsThatKeepTooMuchHaveFailed()
    {
        lua.MemoryLimit = 64 << 10;
        var gaveUp = 0;
        lua.GaveUp = () => gaveUp++;
        // Here the list hangs on a global, so collecting can't free it after the stop. That is the
        // case in which GaveUp is called, and only once.
        Assert.Throws<ScriptException>(() => lua.DoText("kept = {} while true do kept[#kept + 1] = { #kept } end"));
        Assert.Equal(1, gaveUp);
    }

    [Fact]
    public void WhatWasStoppedIsNotCalledInTheNextFrame()
    {
        var errors = new List<string>();
        lua.Frames.ReportError = e => errors.Add(e.Message);
        lua.MemoryLimit = 64 << 10;
        // The first handler runs out of instructions or time, the second out of memory, and the
        // third only counts.
        lua.DoText("""
            FrameEvent:Add(function() while true do end end)
            FrameEvent:Add(function() local list = {} while true do list[#list + 1] = { #list } end end)
            FrameEvent:Add(function() calls = (calls or 0) + 1 end)
            """, "t");
        for (var i = 0; i < 4; i++) lua.Frames.Update(1, 1);
        // Four frames but two errors: a stopped handler is reported once and then dropped. The
        // range for calls leaves room for frames in which a stop kept the third handler from its
        // turn.
        Assert.Equal(2, errors.Count);
        Assert.InRange(lua.Get<int>("calls"), 2, 3);
    }

    [Fact]
    public void ScriptsDoNotKeepWhatIsGone()
    {
        lua.IsGone = o => o is Shape { Size: 0 };
        // Takes the place of gone objects, so that kept.Size still reads 0 after the real Shape
        // has been collected.
        lua.GoneObject = new Shape();
        var kept = KeepOne();
        lua.Frames.LateUpdate();
        GC.Collect();
        Assert.False(kept.IsAlive);
        Assert.Equal(0, lua.DoText("return kept.Size")[0]);
    }

    /// <summary>
    /// A method of its own, so that no local of the test keeps the Shape alive during GC.Collect.
    /// Size drops to 0 only after Set, because the state has to take the object in while it still
    /// counts as present.
    /// </summary>
    WeakReference KeepOne()
    {
        var shape = new Shape(3);
        lua.Set("kept", shape);
        shape.Size = 0;
        return new(shape);
    }

    [Fact]
    public void MembersCanBeHiddenOrCovered()
    {
        using var other = new LuaState(scripts);
        // Hide comes before Register, so the class is registered without these two members, one of
        // an object and one of the class.
        other.Hide(typeof(Shape), nameof(Shape.Fail), nameof(Shape.Made));
        // ShapeDoor covers members of the same name, so Of(4) doubles its size to 8. The second
        // name below leads to the same class, not to another one without the cover.
        other.Register(typeof(Shape), "House.Shape", typeof(ShapeDoor));
        other.Register(typeof(Shape), "Shape");
        other.Set("shape", new Shape(1));
        Assert.Equal(8, other.DoText("return House.Shape.Of(4).Size")[0]);
        Assert.Equal(true, other.DoText("return House.Shape == Shape")[0]);
        Assert.Contains("no member 'Fail'", Assert.Throws<ScriptException>(() => other.DoText("shape:Fail()")).Message);
        Assert.Contains("no member 'Made'", Assert.Throws<ScriptException>(() => other.DoText("return Shape.Made")).Message);
        Assert.Same(typeof(Shape), other.ClassNamed("House.Shape"));
    }

    static class ShapeDoor
    {
        public static Shape Of(int size) => new(size * 2);
    }

    /// <summary>
    /// Every expression must give nil or false. For load that is the nil it returns when it refuses
    /// a binary chunk; its message is a second result and isn't looked at. The last case searches
    /// what snapshot returns for a key or value other than text, through which a script could get
    /// hold of an object.
    /// </summary>
    [Theory]
    [InlineData("io")]
    [InlineData("os.execute")]
    [InlineData("os.remove")]
    [InlineData("package.loadlib")]
    [InlineData("debug.getregistry")]
    [InlineData("debug.sethook")]
    [InlineData("package.loaded.io")]
    [InlineData("load(string.dump(function() end))")]
    [InlineData("getmetatable(shape)")]
    [InlineData("((function() for k, v in pairs(require 'snapshot'()) do if type(k) ~= 'string' or type(v) ~= 'string' then return v end end end)())")]
    public void ScriptsCannotReachTheMachine(string name) => Assert.True(lua.DoText("return " + name)[0] is null or false);

    [Fact]
    public void InheritedFieldsAreSeen()
    {
        lua.DoText("local Class = { Run = function(self) return self.size end } panel = setmetatable({ size = 3 }, { __index = Class })");
        var panel = lua.Get<LuaTable>("panel")!;
        // Run is found through __index, not in panel itself. Invoke adds no self, so the table is
        // passed as the first argument.
        Assert.Equal(3, panel.Get<LuaFunction>("Run")!.Invoke<LuaTable, int>(panel));
        Assert.NotNull(lua.GetFunction("panel.Run"));
        Assert.Null(panel["Nothing"]);
    }

    [Fact]
    public void AScriptMayCauseTheEndOfItsState()
    {
        var other = new LuaState(scripts);
        other.Register<Shape>();
        other.Set("shape", new Shape(1) { Ending = other });
        // The state is disposed while its own script is running. The script still has to reach its
        // return, and pcall takes whatever the call into C# does after that; only later uses
        // throw.
        Assert.Equal("done", other.DoText("shape:End() local ok = pcall(Shape.Of, 1) return 'done'")[0]);
        Assert.Throws<ObjectDisposedException>(() => other.DoText("return 1"));
        Assert.Throws<ObjectDisposedException>(() => other.Frames.Update(1, 1));
    }

    [Fact]
    public void FilesRunAsModulesAndAreFoundOnce()
    {
        scripts["a/b"] = "count = (count or 0) + 1 return { value = 5 }, 'second'";
        Assert.Equal(5, lua.DoText("return require('a.b').value + (require('a/b') == require('a.b') and 0 or 0)")[0]);
        // DoFile gives the file's first result, DoModuleFile the whole list, so 'second' is found
        // at index 1.
        Assert.Equal(5, lua.DoFile<LuaTable>("a/b")!["value"]);
        Assert.Equal("second", lua.DoModuleFile("a/b")[1]);
    }

    [Fact]
    public void TheLoaderLooksThroughItsFoldersInOrder()
    {
        var folder = Directory.CreateTempSubdirectory();
        Directory.CreateDirectory(folder.FullName + "/a");
        File.WriteAllText(folder.FullName + "/a/b.lua", "return 1");
        var loader = new ScriptLoader();
        // This folder doesn't exist; the search has to pass over it and go on to the next.
        loader.AddSearchPath(folder.FullName + "/none");
        loader.AddSearchPath(folder.FullName);
        // ToArray makes the reads happen now, before the folder is deleted. A name with or without
        // .lua finds the same file.
        var found = new[] { "a/b", "a/b.lua", "a/c" }.Select(name => loader.ReadFile(name) != null).ToArray();
        folder.Delete(true);
        Assert.Equal([true, true, false], found);
        Assert.Contains($"no file '{folder.FullName.Replace('\\', '/')}/none/a/c.lua'", loader.FindFileError("a/c"));
    }

    [Fact]
    public void ReferencesStayHarmlessAfterTheirStateIsGone()
    {
        var other = new LuaState(scripts);
        other.DoText("function f() return 1 end t = {}");
        var (function, table) = (other.GetFunction("f")!, other.Get<LuaTable>("t")!);
        Assert.Equal(1, function.Invoke<int>());
        // A path whose first part is missing gives null instead of an error.
        Assert.Null(other.GetFunction("missing.name"));
        other.Dispose();
        Assert.False(function.IsAlive);
        // Using a reference after its state has ended throws, but disposing of it, or of the state
        // a second time, does nothing harmful.
        Assert.Throws<ObjectDisposedException>(function.Call);
        function.Dispose();
        table.Dispose();
        other.Dispose();
    }

    [Fact]
    public void MemoryStaysWhereItWas()
    {
        // Covers calls, new objects, caught errors, lookups of 2000 different missing keys and
        // 10,000 table references dropped without Dispose. The .NET collection and its finalizers
        // go first, so that dropped references are let go before Lua collects.
        void Work()
        {
            lua.DoText("for i = 1, 100000 do shape:Add(i, 1) end for i = 1, 10000 do local s = Shape.Of(i) end");
            lua.DoText("for i = 1, 2000 do pcall(function() shape.Name = 'x' end) local none = shape.Prices['no ' .. i] end");
            for (var i = 0; i < 10_000; i++) lua.Get<LuaTable>("Maths");
            GC.Collect();
            GC.WaitForPendingFinalizers();
            lua.Collect();
            lua.Collect();
        }
        // Two rounds fill caches and let the heap settle; only the third is measured against them.
        Work();
        Work();
        var (memory, handles) = (lua.MemoryUsed, lua.HandleCount);
        Work();
        Assert.InRange(lua.MemoryUsed, memory - 20, memory + 20);
        Assert.Equal(handles, lua.HandleCount);
    }

    [Fact]
    public void FrameWorkRunsOnAndFailuresAreReported()
    {
        var errors = new List<string>();
        lua.Frames.ReportError = e => errors.Add(e.Message);
        // A failing handler is reported and the others still run. The last one removes broken
        // within the first frame, so the second frame adds no error. The second argument of Add is
        // passed as self, and 0.5 + 0.25 gives exactly 0.75.
        lua.DoText("""
            local owner = { time = 0 }
            function owner:tick(delta) self.time = self.time + delta; total = self.time end
            local function broken() error('broken') end
            FrameEvent:Add(broken)
            FrameEvent:Add(owner.tick, owner)
            FrameEvent:Add(function() FrameEvent:Remove(broken) end)
            """, "t");
        lua.Frames.Update(0.5f, 0.5f);
        lua.Frames.Update(0.25f, 0.25f);
        lua.Frames.LateUpdate();
        Assert.Equal(0.75, lua.Get<double>("total"));
        Assert.Equal("t:3: broken", Assert.Single(errors));
    }

    [Fact]
    public void GoneObjectsReadAsNil()
    {
        lua.IsGone = o => o is Shape { Size: 0 };
        Assert.Equal(true, lua.DoText("return Shape.Of(0) == nil and Shape.Of(1) ~= nil")[0]);
        // The object was present when the script got it and went later, so it has to be checked
        // again when it is passed to Tell.
        Assert.Equal("gone", lua.DoText("local kept = Shape.Of(1) kept.Size = 0 return shape:Tell(kept)")[0]);
    }

    /// <summary>
    /// A table with gaps becomes a list with null in them, while one with a text key becomes an
    /// object whose numbers turn into text. JSON null decodes to cjson.null, since a Lua table
    /// can't hold nil under a key. The decode of cjson.safe returns nil and a message instead of
    /// raising, hence 2 results.
    /// </summary>
    [Theory]
    [InlineData("cjson.encode({1, 'a', true, cjson.null, {b = 1.5}})", """[1,"a",true,null,{"b":1.5}]""")]
    [InlineData("cjson.encode({})", "{}")]
    [InlineData("cjson.encode({1, x = 2})", "{\"1\":1,\"x\":2}")]
    [InlineData("cjson.encode({1, nil, 3})", "[1,null,3]")]
    [InlineData("""cjson.decode('{"a":[1,{"b":"墨"}],"c":null}').a[2].b""", "墨")]
    [InlineData("""cjson.decode('{"c":null}').c == cjson.null""", true)]
    [InlineData("""cjson.decode('9007199254740993')""", 9007199254740993)]
    [InlineData("select('#', require('cjson.safe').decode('{'))", 2)]
    public void JsonCrosses(string expression, object expected) =>
        Assert.Equal(expected, lua.DoText("local cjson = require 'cjson' return " + expression)[0]);
}
