/*
 * Plays rows of a small emoticon table on a copy of the chat widget and reads the name of the
 * sprite its image shows. The constructor parses the table first, since Play looks a row up by
 * name and returns its length in seconds. Time passes only through FrameLoop.Step.
 */
namespace Client.Tests.World;

public sealed class EmoticonTests : IDisposable
{
    const string Rows = """
        <idspace id="DynamicEmoticon">
          <row id="1" name="queued" img_name="2_laugh" loop="2" total="9" per_time="0.1" queue="3,1,2"/>
          <row id="2" name="numbered" img_name="1_glasses" loop="1" total="4" per_time="0.25"/>
          <row id="3" name="single" img_name="3_cry" loop="1" total="0" per_time="0.25"/>
        </idspace>
        """;

    readonly EmptyWorld world = new();
    readonly PlayEmoticon player;
    readonly Image image;

    public EmoticonTests()
    {
        DataListManager.Inst.Parse(null, Rows);
        player = Objects.Copy(Resources.Load<SceneObject>("UI/Widget/Chat/DynamicEmoticon")!).Get<PlayEmoticon>()!;
        image = player.Transform.Find("Image_Emoticon")!.Object.Get<Image>()!;
    }

    public void Dispose() => world.Dispose();

    /// <param name="shown">The drawing in each twentieth of a second.</param>
    [Theory]
    [InlineData("queued", .8f, "emoji_emoticon_2_laugh_", "33331122331122222")]
    [InlineData("numbered", 1.2f, "emoji_emoticon_1_glasses_", "1111111111222223333344444")]
    [InlineData("single", .2f, "emoji_emoticon_3_cry_", "1111")]
    public void The_drawings_follow_each_other(string name, float length, string stem, string shown)
    {
        Assert.Equal(length, player.Play(name, false), .0001f);
        // Half a twentieth ahead, so that each look falls between two changes.
        FrameLoop.Step(.025f);
        foreach (var frame in shown)
        {
            Assert.Equal(stem + frame, image.Sprite!.Name);
            FrameLoop.Step(.05f);
        }
    }

    [Fact]
    public void One_without_end_goes_on_until_the_next_takes_its_place()
    {
        player.Play("queued", true);
        for (var i = 0; i < 500; i++) FrameLoop.Step(.033f);
        var before = image.Sprite;
        // Four frames are .132 s: longer than one drawing of .1 s and shorter than the round of .3
        // s, so the sprite must differ.
        for (var i = 0; i < 4; i++) FrameLoop.Step(.033f);
        Assert.NotEqual(before, image.Sprite);

        player.Play("single", false);
        for (var i = 0; i < 20; i++) FrameLoop.Step(.033f);
        Assert.Equal("emoji_emoticon_3_cry_1", image.Sprite!.Name);
    }

    [Fact]
    public void An_unknown_one_costs_a_line_and_leaves_the_present_one()
    {
        player.Play("numbered", false);
        using Logged log = new();
        Assert.Equal(0, player.Play("nobody", false));
        Assert.Single(log.Faults);
        for (var i = 0; i < 40; i++) FrameLoop.Step(.033f);
        Assert.Equal("emoji_emoticon_1_glasses_4", image.Sprite!.Name);
    }
}
