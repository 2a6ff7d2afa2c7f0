/*
 * Checks the static helpers of the interface: finding labels by name, finding template paths, and
 * fitting to notches and window sizes. Several of them keep their results in static fields, so the
 * tests set these before use and put them back afterwards.
 */
using static Client.Tests.Ui.Desk;

namespace Client.Tests.Ui;

public sealed class FacadeTests
{
    [Fact]
    public void Elements_are_found_by_the_second_piece_of_their_names()
    {
        using EmptyWorld world = new();
        SceneObject root = new("Panel_Root"), inner = new("Text_Title_1", root.Transform);
        inner.SetActive(false);
        var first = inner.Add<Label>();
        var second = new SceneObject("B_Name", root.Transform).Add<Label>();
        var last = new SceneObject("C_Name", second.Transform).Add<Label>();
        new SceneObject("Plain", root.Transform).Add<Label>();
        // Title comes from an inactive object, so hidden ones count. B_Name and C_Name share the
        // key Name, and the one deeper in the tree wins. Plain has no second piece and is left
        // out.
        Assert.Equal(new Dictionary<string, Label> { ["Title"] = first, ["Name"] = last }, UI.GetTextElement(root.Transform));
    }

    [Fact]
    public void Templates_lie_where_the_mapping_says()
    {
        using Desk desk = new();
        Table("UIMapping", "name=\"Row_Hero\" path=\"UI/Heroes/\"", "name=\"Row_Item\" path=\"\"");
        // The given folder is the fallback, both for a row with an empty path and for a name
        // without a row.
        Assert.Equal(["UI/Heroes/Row_Hero", "UI/ListItem/Row_Item", "UI/ListItem/Row_Other"],
            [UI.GetPath("UI/ListItem/", "Row_Hero"), UI.GetPath("UI/ListItem/", "Row_Item"), UI.GetPath("UI/ListItem/", "Row_Other")]);
    }

    sealed class Notch(int height) : NotchTools
    {
        public override bool hasNotchInScreen_CurrentState() => true;
        public override int getNotchPixelSize_height() => height;
    }

    /// <summary>
    /// A height of 80 gives 85, a height of 0 gives 90, and a size listed in the table, here 132,
    /// replaces the device's own as it stands.
    /// </summary>
    [Theory]
    [InlineData(80, null, 85)]
    [InlineData(0, null, 90)]
    [InlineData(80, 132, 132)]
    public void A_notch_takes_the_room_that_its_table_or_the_device_names(int height, int? listed, float inset)
    {
        using Desk desk = new();
        UIAdapterUtil.adapterLeftSize.X = -1;
        // The row is named after the model reported on the machine that runs the test, so it
        // matches anywhere.
        if (listed != null) Table("NotchAdapter", $"name=\"{PhoneNativeUtil.GetPhoneModel()}\" size=\"{listed}\"");
        var before = NotchTools.Current;
        NotchTools.Current = new Notch(height);
        UIAdapterUtil.InitAdapterSize();
        // Put back before the assertion, so that a failure doesn't leave the false notch to later
        // tests.
        NotchTools.Current = before;
        Assert.Equal((inset, -inset), (UIAdapterUtil.adapterLeftSize.X, UIAdapterUtil.adapterRightSize.X));
        UIAdapterUtil.adapterLeftSize.X = UIAdapterUtil.adapterRightSize.X = -1;
    }

    [Fact]
    public void A_background_covers_the_screen_also_after_the_window_changed()
    {
        using Desk desk = new(2340, 1080);
        var rect = (RectTransform)SceneObject.Create<RectTransform>("Back", UGUIRoot.Inst.PanelContainer).Transform;
        rect.Object.Add<UIBGScale>().IsIPhoneXFullScreen = true;
        FrameLoop.Step(0.02f);
        // The interface stays 1080 units high, so 1024 by 768 later gives 1080 * 1024 / 768 = 1440
        // in width. The picture keeps a shape near 16 to 9 and therefore reaches beyond the
        // screen.
        Assert.Equal((new Vector2(2340, 1080), new Vector2(2342, 1317)), (UIAdapterUtil.GetFullScreenSize(), rect.Size));
        Screen.Window.Resize(1024, 768, false);
        FrameLoop.Step(0.02f);
        Assert.Equal((new Vector2(1440, 1080), new Vector2(2562, 1440)), (UIAdapterUtil.GetFullScreenSize(), rect.Size));
    }
}
