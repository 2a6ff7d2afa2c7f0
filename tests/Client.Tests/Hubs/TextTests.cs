/*
 * Checks how the client picks its language and which pictures and texts go with it, and under
 * which letter a character is filed. The constructor points the data folder at a temporary one and
 * feeds in a small picture table. Table turns short rows into XML for DataListManager, so most
 * tests need no real content. Texts can be looked up only after their tables are parsed and
 * TEXT.BindTable has run, in this order.
 */
using System.Linq;

namespace Client.Tests;

public sealed class TextTests : IDisposable
{
    readonly EmptyWorld world = new();
    readonly TempFolder folder = new();

    public TextTests()
    {
        App.DataFolder = folder.Path;
        // The row has a picture for EN alone. CN therefore gets the name itself and HK an empty
        // path.
        Table("UITextureLocalization", "<r id='1' name='UI/Title' EN='UI/Title_EN'/>");
    }

    public void Dispose()
    {
        world.Dispose();
        folder.Dispose();
    }

    [Theory]
    [InlineData("zh_CN.UTF-8", LocalizationType.CN)]
    [InlineData("zh_TW.UTF-8", LocalizationType.CN)]
    [InlineData("en_US.UTF-8", LocalizationType.EN)]
    [InlineData("fr_FR.UTF-8", LocalizationType.EN)]
    [InlineData("C", LocalizationType.EN)]
    public void A_newcomer_is_greeted_in_the_language_of_the_system(string system, LocalizationType greeting)
    {
        Assert.SkipUnless(OperatingSystem.IsLinux(), "elsewhere no variable names the language");
        // The variable belongs to the whole process, so it is put back even if an assertion fails.
        // A null removes it again.
        var before = Environment.GetEnvironmentVariable("LC_ALL");
        Environment.SetEnvironmentVariable("LC_ALL", system);
        try
        {
            LocalizationUtil.InitLocalization();
            // The greeting is also stored as the number of its enum value, so a later start finds
            // it as if it had been chosen.
            Assert.Equal((greeting, (int)greeting), (LocalizationUtil.CurLocalizationType, StoredSettings.GetInt("CurLanguage")));
        }
        finally
        {
            Environment.SetEnvironmentVariable("LC_ALL", before);
        }
    }

    [Fact]
    public void The_players_choice_counts_before_the_language_of_the_system()
    {
        LocalizationUtil.SetLocalizationType(LocalizationType.EN);
        LocalizationUtil.InitLocalization();
        Assert.Equal((LocalizationType.EN, "EN", 3), (LocalizationUtil.CurLocalizationType, LocalizationUtil.CurLocalizationTypeString, StoredSettings.GetInt("CurLanguage")));
        // Also one that only a later game knows.
        StoredSettings.Set("CurLanguage", 77);
        // The enum has no name for 77, so its text is the bare number. The value is kept and not
        // replaced by a default.
        LocalizationUtil.InitLocalization();
        Assert.Equal(((LocalizationType)77, "77"), (LocalizationUtil.CurLocalizationType, LocalizationUtil.CurLocalizationTypeString));
    }

    [Fact]
    public void An_unreadable_list_of_languages_leaves_the_default()
    {
        // The text breaks off within an attribute, so no XML parser can accept it.
        folder.Write("XML/Local/LanguageMapping.xml", "<idspace id=");
        App.ContentFolder = folder.Path;
        using Logged log = new();
        LocalizationUtil.InitLocalization();
        Assert.Equal((LocalizationType.CN, 1), (LocalizationUtil.CurLocalizationType, log.Faults.Count));
    }

    [Theory]
    [InlineData(LocalizationType.EN, "icon_EN", true, "UI/Title_EN")]
    [InlineData(LocalizationType.EN, "icon_CN", false, "UI/Title_EN")]
    [InlineData(LocalizationType.EN, "EN", false, "UI/Title_EN")]
    [InlineData(LocalizationType.HK, "icon_EN", false, "")]
    [InlineData(LocalizationType.CN, "icon_CN", false, "UI/Title")]
    public void Each_language_has_its_own_pictures(LocalizationType type, string sprite, bool isOwn, string title)
    {
        LocalizationUtil.SetLocalizationType(type);
        // The underscore belongs to the ending: under EN, icon_EN matches but a bare EN doesn't.
        // Under CN not even icon_CN does.
        Assert.Equal(isOwn, LocalizationUtil.IsCurrentPostfix(sprite));
        Assert.Equal(title, LocalizationUtil.GetUITextureLocalization("UI/Title"));
        // A name without a row comes back unchanged, unlike a row without a picture for the
        // language, which gives an empty text under HK.
        Assert.Equal("UI/Other", LocalizationUtil.GetUITextureLocalization("UI/Other"));
    }

    [Fact]
    public void Texts_are_found_by_name_and_number()
    {
        // The rows hold a backslash and an n, which must come out as a line break. The {0} stays
        // for the caller to fill.
        foreach (var name in new[] { "String_UI", "String_Message", "String_Floating" }) Table(name, "<r id='7' name='Go' text='{0}!\\n'/>");
        Table("String_SystemChat", "<r id='1' name='A' text='a'/><r id='2' name='A' text='b'/>");
        Assert.Throws<ArgumentException>(TEXT.BindTable);
        // The doubled name A makes BindTable throw, yet what was read still serves, even the first
        // of the two rows. Unknown numbers and names give an empty text.
        Assert.Equal(("{0}!\n", "{0}!\n", "", "", "a"), (TEXT.LABEL(7), TEXT.FLOAT("Go"), TEXT.LABEL(8), TEXT.MESSAGE("Stop"), TEXT.CHATSYSTEM(1)));
    }

    [Fact]
    public void The_games_own_texts_can_be_bound()
    {
        // The real tables must be loaded before there is anything to bind.
        ResManager.Inst.InitResData();
        TEXT.BindTable();
        Assert.NotEqual("", TEXT.LABEL("Login"));
    }

    [Fact]
    public void Index_letters_follow_the_boundaries_as_they_stand()
    {
        Assert.Equal("Az9-", StringCompare.UtilIndexCode("Az9-"));
        Assert.Null(StringCompare.UtilIndexCode(""));
        (char, char)[] codes = [('\u0100', '\u0100'), ('\u5415', '\u5415'), ('\u5416', 'B'), ('\u5692', 'B'), ('\u5693', 'D'), ('\u59B7', 'D'),
            ('\u59B8', 'F'), ('\u65ED', 'F'), ('\u65EE', 'G'), ('\u94E9', 'G'), ('\u94EA', '\u94EA'), ('\uFFFF', '\uFFFF')];
        // Both ends of each range are tried: U+5416 to U+5692 give B, and U+5693 already gives D.
        // U+5415 and U+94EA lie just outside the ranges and come back as they are.
        Assert.Equal(codes.Select(c => c.Item2), codes.Select(c => StringCompare.GetGbkX(c.Item1)));
    }

    static void Table(string name, string rows) => DataListManager.Inst.Parse("", $"<idspace id='{name}'>{rows}</idspace>");
}
