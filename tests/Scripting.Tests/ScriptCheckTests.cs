using System.Text;
using Scripting;

public class ScriptCheckTests
{
    [Fact]
    public void NamesSyntaxErrorsAndMissingMembersWithTheirLine()
    {
        using var lua = new LuaState(new ScriptLoader());
        lua.Register<Shape>();
        string[] Check(string text) => [.. ScriptCheck.Run(lua, "a.lua", Encoding.UTF8.GetBytes(text))];

        Assert.Equal(["a.lua:2: unexpected symbol near '='"], Check("x = 1\n= 2"));
        Assert.Equal(["a.lua:5: Shape has no member 'Nope'"], Check("""
            -- Shape.InComment
            local a = Shape.Of(1) --[[ Shape.More
            ]] local b = 'Shape.InText'
            a.Nope = Other.Nope
            Shape:Nope()
            """));
        Assert.Empty(Check("local Shape = {}\nShape.Nope = 1"));
    }
}
