/*
 * Runs ScriptCheck over short Lua texts and over the scripts of the content folder, and compares
 * the messages that come back, each in the form "file:line: text". Both tests work on a LuaState
 * of their own. The first one registers Shape and Door before any check, so that their members can
 * be looked up.
 */
using System;
using System.IO;
using System.Linq;
using System.Text;
using Helpers;
using Scripting;

public class Door
{
    public static Door Inst { get; } = new();
    public void Open() { }
}

public class ScriptCheckTests
{
    [Fact]
    public void NamesSyntaxErrorsMissingMembersAndUnknownNamesWithTheirLine()
    {
        using var lua = new LuaState(new ScriptLoader());
        lua.Register<Shape>();
        lua.Register<Door>("House.Door");
        // Names the texts by position, a.lua, b.lua and so on, and checks them in one run, so one
        // text can use what another defines.
        string[] Check(params string[] texts) =>
            [.. ScriptCheck.Run(lua, texts.Index().ToDictionary(t => (char)('a' + t.Index) + ".lua", t => Encoding.UTF8.GetBytes(t.Item)))];

        Assert.Equal(["a.lua:2: unexpected symbol near '='"], Check("x = 1\n= 2"));
        // Panel draws no message because b.lua defines it. Names in comments and strings,
        // parameters and self draw none either.
        Assert.Equal(["a.lua:5: nothing defines 'Other'", "a.lua:6: Shape has no member 'Nope'", "a.lua:7: House.Door has no member 'Close'"], Check("""
            -- Shape.InComment
            local a = Shape.Of(1) --[[ Shape.More
            ]] local b = 'Shape.InText'
            for i, part in pairs(a.Parts) do part.Size = i end
            a.Nope = 'x'..Other.Nope
            Shape:Nope()
            House.Door.Inst:Open() House.Door.Inst:Close()
            function Panel.New(module, param) return function(p) p.x = param.y .. module.z .. self.w .. string.rep('a', 2) end end
            """, "Panel = {}"));
        // The local table hides the registered type of the same name, so Nope is not looked up
        // there.
        Assert.Empty(Check("local Shape = {}\nShape.Nope = 1"));
        // The local Form is followed back to its type, so the message names Shape.
        Assert.Equal(["a.lua:1: nothing defines 'OpenPanel'", "a.lua:2: string has no member 'fromat'", "a.lua:4: Shape has no member 'Off'"], Check("""
            OpenPanel()
            local text = string.fromat('%d', 1)
            local Form = Shape
            Form.Off(1)
            """));
        // The script's own function makes trim a member of string, and a table built by a script
        // may be read at a field it was never given.
        Assert.Empty(Check("""
            for i = 1, 0x1F do if i == 3 then goto done end end ::done::
            function string.trim(text) return (text:gsub('%s', '')) end
            local a, b <const> = string.trim('x'), 1e5
            Own = { size = 2, [3] = a } print(Own.size .. Own.other, b, self, ...)
            """));
    }

    [Fact]
    public void EveryScriptOfTheContentCompiles()
    {
        var folder = Repository.Content;
        using var lua = new LuaState(new ScriptLoader());
        var scripts = Directory.EnumerateFiles(folder, "*.lua", SearchOption.AllDirectories)
            .ToDictionary(file => Path.GetRelativePath(folder, file), File.ReadAllBytes);
        Assert.Empty(ScriptCheck.Run(lua, scripts));
    }
}
