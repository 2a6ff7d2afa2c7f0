/*
 * Tests the helpers that C# offers to Lua scripts: text formatting, type lookup, placement, word
 * filtering, label cutting, file access and login data. Most tests run a short Lua chunk through
 * Run and compare its result or the ScriptException it raises. The file tests also hold the rule
 * that scripts reach only the game's own folders and not the player's files.
 */
using System.IO;
using Platform.Core;
using Platform.Devices;
using Platform.Interface;
using Scripting;

namespace Client.Tests.Scripts;

public sealed class UtilityTests : ScriptTest
{
    /// <summary>
    /// Each expression is run behind "return", and its first result is compared. In the long
    /// format, {1,4} pads 7 to four places, {{}} becomes {}, F2 rounds 1.239 to 1.24, and D3 takes
    /// the Lua float from 14 / 2 as the whole number 007. Without arguments a text with a loose
    /// brace comes back unchanged.
    /// </summary>
    [Theory]
    [InlineData("LuaStringUtil.StringFormat('{0} {')", "{0} {")]
    [InlineData("LuaStringUtil.StringFormat('{0}, {1,4}{{}} {2:F2} {3:D3}', 'a', 7, 1.239, 14 / 2)", "a,    7{} 1.24 007")]
    [InlineData("LuaStringUtil.StringFormat('{0,-3}|{1}', 'a', 1.5)", "a  |1.5")]
    [InlineData("LuaStringUtil.StringFormat('{{0:D300}} {0}', 1)", "{0:D300} 1")]
    [InlineData("pcall(LuaStringUtil.StringFormat, '{{{0:D300}}}', 1)", false)]
    [InlineData("LuaUtil.StringFormat('{1}{0}', { 'a', 'b' })", "ba")]
    [InlineData("(function() local list = LuaUtil.NewList() list:Add(2) return LuaUtil.StringFormat('{0}', list) end)()", "2")]
    [InlineData("LuaUtil.Int64Prsent('1', '4')", 0.25)]
    [InlineData("LuaUtil.Int64Prsent('1', '0')", double.PositiveInfinity)]
    [InlineData("LuaUtil.GetType('System.IO.File')", null)]
    [InlineData("LuaUtil.GetType('Battle.BattleManager') ~= nil", true)]
    [InlineData("LuaUtil.AddComponent(SceneObject('x'), 'Platform.Interface.Image') ~= nil", true)]
    [InlineData("LuaUtil.FileExist(LuaUtil.GetPersistentPath() .. '/none')", false)]
    [InlineData("math.type(tonumber(LuaUtil.GetTimeNow()))", "float")]
    [InlineData("LuaUtil.CreateImage(true).TakesHits", false)]
    [InlineData("(function() local n = 0 local function f() n = n + 1 end SDKUtil.Inst:SDKInit(SDKUtil.InitFinishCB(f)) SDKUtil.Inst:SDKInit(f) return n end)()", 2)]
    [InlineData("GameUtil.IsPointInPolygon(Vec2(0.5, 0.5), { Vec2(0, 0), Vec2(1, 0), Vec2(1, 1), Vec2(0, 1) })", true)]
    [InlineData("GameUtil.IsPointInPolygon(Vec2(1.5, 0.5), { Vector2(0, 0), Vector2(1, 0), Vector2(1, 1) })", false)]
    [InlineData("Vec2(1.5, 2).X", 1.5)]
    [InlineData("select(2, DataListManager.Inst:GetData('HeroCard', 1001):TryGetValue('Radius', 0.1))", 0.5)]
    [InlineData("(function() local d = SceneObject('d'):Add(Dropdown) d:AddOptions { 'a', 'b' } return #d.Options end)()", 2)]
    [InlineData("PushInfo().Time.Month", 1)]
    [InlineData("StringCompare.GetOneIndex '吖'", "B")]
    [InlineData("StringCompare.GetGbkX '币'", "F")]
    public void ScriptsGetWhatLuaLacks(string expression, object? expected) => Assert.Equal(expected, Run("return " + expression));

    /// <summary>
    /// Bad input has to reach the script as an error that starts with chunk name and line, "test:1:
    /// ". That includes excessive widths and precisions, which must fail instead of building a huge
    /// text.
    /// </summary>
    [Theory]
    [InlineData("LuaStringUtil.StringFormat('{0:D300000000}', 1)")]
    [InlineData("LuaStringUtil.StringFormat('{0,999999}', 1)")]
    [InlineData("LuaStringUtil.StringFormat('{0, -999999:F2}', 1)")]
    [InlineData("LuaStringUtil.StringFormat('{1}', 1)")]
    [InlineData("LuaStringUtil.StringFormat('{0', 1)")]
    [InlineData("LuaUtil.Int64Prsent('x', '1')")]
    [InlineData("LuaUtil.AddComponent(SceneObject('x'), 'Sprite')")]
    [InlineData("LuaUtil.AddComponent(SceneObject('x'), 'System.Object')")]
    [InlineData("LuaUtil.GetLuaByteBuffer('x')")]
    [InlineData("SDKUtil.InitFinishCB(5)")]
    public void MistakesAreErrorsWithTheirLine(string call) =>
        Assert.StartsWith("test:1: ", Assert.Throws<ScriptException>(() => Run(call)).Message);

    [Fact]
    public void PlacementNeedsAnObject()
    {
        var o = new SceneObject("o");
        Lua.Set("o", o);
        Run("LuaUtil.SetPos(o, 1, 2, 3) LuaUtil.SetLocalPos(o.Transform, 4, 5, 6)");
        // The object has no parent, so its local position is also its position in the world, and
        // the second call overrides the first.
        Assert.Equal(new(4, 5, 6), o.Transform.Position);
        // Nil is logged, not thrown, and the object that was just reset stays where it is.
        Run("LuaUtil.ResetTransform(o) LuaUtil.SetPos(nil, 1, 2, 3)");
        Assert.Equal(default, o.Transform.Position);
        // Called from C#, where the cast picks the overload for a Transform.
        LuaUtil.ResetTransform((Transform?)null);
        Assert.Equal(["SceneObject is null", "Transform is null"], Log);
    }

    [Theory]
    [InlineData("This BadWord", true, "this ***word")]
    [InlineData("xxBADxx 敏感", true, "xx***xx **")]
    [InlineData("Fine Words", false, "Fine Words")]
    [InlineData("", false, "")]
    [InlineData(null, false, "")]
    public void ForbiddenWordsBecomeStars(string? text, bool found, string masked)
    {
        // Words are listed under their first character in lower case. "bad" stands before
        // "badword", so "BadWord" becomes "***word".
        LuaUtil.commonBadWords = new() { ['b'] = ["bad", "badword"], ['敏'] = ["敏感"] };
        // A text with a hit comes back in lower case, as "This" turns into "this"; one without
        // keeps its capitals, and null becomes empty.
        Assert.Equal((found, masked), (LuaUtil.CheckWordHandle(text, out var result), result));
        if (text != null) Assert.Equal(found, LuaUtil.CheckWord(text));
    }

    /// <summary>
    /// With isCross false the cut falls after a whole word and well before the end; with it true
    /// more words fit, or none at all.
    /// </summary>
    [Theory]
    [InlineData("words", false, "words")]
    [InlineData("a long line that never fits into so small a label", false, "a long...")]
    [InlineData("far too long here", true, "far too long here...")]
    [InlineData("far too long for these three characters", true, "...")]
    public void WordsAreCutToTheirLabel(string words, bool isCross, string shown)
    {
        // The label needs a real font, because the cut depends on measured widths.
        var label = SceneObject.Create<RectTransform>("Label").Add<Label>();
        label.Font = new Font("Kai", Path.Combine(EmptyWorld.Content, "Fonts/Kai.ttf"));
        // Room for as many characters.
        label.Text = "n:a long line t";
        ((RectTransform)label.Transform).Size = new(label.PreferredWidth, label.FontSize * 1.5f);
        // The result holds only the words and the dots, without the name "n".
        Assert.Equal(shown, LuaUtil.SetTextWithEllipsis(label, "n", words, isCross));
    }

    [Fact]
    public void FilesStayInTheGamesOwnFolders()
    {
        Run("LuaUtil.CreateDirectory(LuaUtil.GetPersistentPath() .. '/own/deep')");
        Assert.True(Directory.Exists(App.DataFolder + "/own/deep"));
        // The paths include one that leaves by "..", and one that merely begins with the folder's
        // name, since 'x' is appended without a slash. A plain comparison of prefixes would let
        // that one pass.
        foreach (var call in new[]
        {
            "LuaUtil.CreateDirectory('/tmp/outside')", "LuaUtil.FileExist(LuaUtil.GetPersistentPath() .. '/../x')", "LuaUtil.FileExist(LuaUtil.GetPersistentPath() .. 'x')",
            "AssetsUtil.DeleteAsset('/etc/hosts')", "HotFix.AssetsUtil.WriteFile('/tmp/x', 'y')", "AssetsUtil.WriteLocalAsset('../x', 'y')", "AssetsUtil.ReadPersistResRes('../../x')",
            "DataListManager.Inst:Parse('/etc/hosts', nil)", "DataListManager.Inst:ParseCSV('/etc/hosts')", "DataListManager.ReadFile('/etc/hosts')", "PhotoPickManager.Inst:PickPhotoCallback('/etc/hosts')",
        }) Assert.Contains("outside of the game's own folders", Assert.Throws<ScriptException>(() => Run(call)).Message);
    }

    /// <summary>
    /// The same few files under several spellings: other capitals, detours through "..", an
    /// invisible joiner and the long s, which is S in capitals. The spelling must not matter.
    /// </summary>
    [Theory]
    [InlineData("account")]
    [InlineData("account.broken1")]
    [InlineData("cache/../Account")]
    [InlineData("settings.json")]
    [InlineData("home/home.db")]
    [InlineData("HOME/files/1")]
    [InlineData("Res/../home/gate-key.pem")]
    [InlineData("ho\u200dme/home.db")]
    [InlineData("\u017fettings.json")]
    public void WhatIsThePlayersStaysHis(string path)
    {
        // The file is really created, so a refusal can't be mistaken for a file that is not found.
        var file = Path.GetFullPath(Path.Combine(App.DataFolder, path.ToLowerInvariant()));
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.WriteAllText(file, "his");
        // Reading, parsing, writing, deleting, cutting a picture and even asking whether the file
        // exists must all be refused.
        foreach (var call in new[]
        {
            "DataListManager.ReadFile(file)", "DataListManager.Inst:Parse(file, nil)", "AssetsUtil.DeleteAsset(file)", "AssetsUtil.WriteFile(file, 'mine')",
            "AssetsUtil.WriteLocalAsset(file, 'mine')", $"AssetsUtil.ReadPersistResRes('../{path}')", "PhotoPickManager.Inst:PickPhotoCallback(file)",
            "SceneObject('x'):Add(PictureCutter):Cut(file, 9, print)", "LuaUtil.FileExist(file)",
        }) Assert.Contains("outside of the game's own folders", Assert.Throws<ScriptException>(() => Run($"local file = LuaUtil.GetPersistentPath() .. '/{path}' {call}")).Message);
        // None of the refused calls may have touched the contents before it failed.
        Assert.Equal("his", File.ReadAllText(file));
    }

    [Fact]
    public void ScriptsNeverReadTheSecretOfALogin()
    {
        StoredSettings.Set("LocalAccountSecret", "0123456789abcdef0123456789abcdef");
        // The value was stored just above, yet the script gets an empty text instead of an error.
        Assert.Equal("", Run("return CFG.GetPlayerPrefsValue 'LocalAccountSecret'"));
        SDKUtil.Inst.UserExternalCall("""{"code":10,"UserId":"Lin","Token":"quiet"}""");
        // C# code still reads the token, so only the scripts' view of it is empty.
        Assert.Equal("quiet", SDKUtil.Inst.Token);
        Assert.Equal("Lin", Run("return SDKUtil.Inst.UserId"));
        // Lua can reach the getter as a property, as a method and through the type, and each way
        // must give the same empty text.
        foreach (var way in new[] { "SDKUtil.Inst.Token", "SDKUtil.Inst:get_Token()", "SDKUtil.get_Token(SDKUtil.Inst)" }) Assert.Equal("", Run("return " + way));
    }
}
