/*
 * Checks how AtlasManager finds, shares and rebuilds atlases, and how an atlas picks a sprite by
 * name and language. The first tests read the game's own content; the later ones build a small
 * atlas in memory with the helper at the end. Desk supplies the interface root that atlases hang
 * under, and Logged collects the faults that a failed lookup has to leave.
 */
using System.IO;
using System.Linq;
using Client.Tests.Ui;

namespace Client.Tests;

public sealed class AtlasTests : IDisposable
{
    readonly Desk desk = new();
    readonly Logged log = new();

    public AtlasTests() => App.ContentFolder = EmptyWorld.Content;

    public void Dispose()
    {
        log.Dispose();
        desk.Dispose();
    }

    [Fact]
    public void Every_sheet_of_the_game_has_its_atlas()
    {
        var names = Directory.GetFiles(Path.Combine(EmptyWorld.Content, "UIAtlas"), "*.sheet").Select(Path.GetFileNameWithoutExtension).ToArray();
        Assert.NotEmpty(names);
        Assert.All(names, static name =>
        {
            var atlas = AtlasManager.GetAtlas(name!)!;
            Assert.True(atlas.GetSpriteCount() > 0 && atlas.Transform.Parent == UGUIRoot.Inst.AtlasPrefabNode);
            // Looking up a sprite by its own name must return that very object, so two sprites of
            // one name in a sheet would fail here.
            Assert.All(atlas.spriteList, sprite => Assert.Same(sprite, atlas.GetSprite(sprite.Name)));
        });
        Assert.Empty(log.Faults);
    }

    [Fact]
    public void An_atlas_is_made_once_and_anew_when_its_object_is_gone()
    {
        AtlasManager.CheckAtlas("camp");
        var first = AtlasManager.GetAtlas("camp")!;
        AtlasManager.CheckAtlas("task");
        // CheckAtlas may need some frames for its work, so this waits for the second atlas. The
        // extra fifth of a second lets a surplus one show up in the count.
        Frames.Until(static () => Objects.FindComponents<UGUIAtlas>(true).Count() > 1);
        Frames.Run(.2f);
        Assert.Same(first, AtlasManager.GetAtlas("camp"));
        Assert.Equal(2, Objects.FindComponents<UGUIAtlas>(true).Count());
        // The manager must notice that its atlas is gone and not hand out the destroyed one.
        Objects.DestroyNow(first.Object);
        Assert.True(AtlasManager.GetAtlas("camp")!.GetSpriteCount() > 0);
    }

    [Fact]
    public void One_that_is_missing_or_no_atlas_costs_a_line()
    {
        Assert.Null(AtlasManager.GetAtlas("nothing"));
        using TempFolder other = new();
        // This template can be loaded but has no atlas on it, unlike the name above, which has no
        // file. Each costs one fault.
        other.Write("UIAtlas/plain.template", "object plain");
        App.ContentFolder = other.Path;
        Assert.Null(AtlasManager.GetAtlas("plain"));
        Assert.Equal(2, log.Faults.Count);
    }

    [Theory]
    [InlineData(LocalizationType.CN, "icon", "icon")]
    [InlineData(LocalizationType.EN, "icon", "icon_EN")]
    [InlineData(LocalizationType.EN, "icon_EN", "icon_EN")]
    [InlineData(LocalizationType.EN, "lone", null)]
    [InlineData(LocalizationType.EN, "lone_EN", "lone_EN")]
    public void The_language_may_have_a_picture_of_its_own(LocalizationType language, string asked, string? found)
    {
        LocalizationUtil.SetLocalizationType(language);
        var atlas = Atlas("icon_EN", "icon", "lone_EN");
        // In English icon gives way to icon_EN. The name lone isn't found although lone_EN exists,
        // as there is no plain picture of that name; asked for in full, lone_EN is found.
        Assert.Equal(found, atlas.GetSprite(asked)?.Name);
        atlas.ClearAll();
        // The same answer after ClearAll shows that the sprites themselves stay.
        Assert.Equal(found, atlas.GetSprite(asked)?.Name);
        // The language is shared by all tests, so it goes back to Chinese.
        LocalizationUtil.SetLocalizationType(LocalizationType.CN);
    }

    [Fact]
    public void A_raw_image_shows_its_part_of_the_sheet_and_then_a_whole_texture_again()
    {
        var atlas = Atlas("left", "right");
        var image = SceneObject.Create<RectTransform>("picture", UGUIRoot.Inst.PanelContainer).Add<RawImage>();
        atlas.SetSprite(image, "right");
        atlas.SetSprite(image, "unknown");
        // The right sprite covers pixels 4 to 8 across and 0 to 4 down the other axis of an 8 by 8
        // texture, hence .5, 0, 1, .5. The unknown name leaves this part as it was and logs one
        // fault.
        Assert.Equal(new Vector4(.5f, 0, 1, .5f), image.Uv);
        Assert.Single(log.Faults);
        UI.UpdateRawImageImage(image, "UIAtlas/camp");
        Assert.Equal(new Vector4(0, 0, 1, 1), image.Uv);
    }

    // Next to each other on one texture, in pixels of 4.
    static UGUIAtlas Atlas(params string[] names)
    {
        var atlas = new SceneObject("atlas").Add<UGUIAtlas>();
        var texture = new Texture("sheet", 8, 8, new byte[8 * 8 * 4]);
        // Sprite i starts at x = i * 4. Two fit into the width of 8; a third begins at its edge,
        // which does no harm where just names are looked up.
        foreach (var (i, name) in names.Index()) atlas.AddSprite(new(texture, new(i * 4, 0), new(4, 4), null, name));
        return atlas;
    }
}
