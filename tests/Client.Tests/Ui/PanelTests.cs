/*
 * Checks UIManager's bookkeeping: depths, the world camera behind full-screen panels, the mask for
 * nearly square screens, the frame rate wish, and what becomes of panels when scenes change.
 * Panels are Probe templates written by AddPanels and are opened and closed by event, with a Probe
 * hook where a test has to act in the middle of an open or close. A scene change is UI.OnEndScene
 * followed by UI.OnStartScene; in between, some panels are kept aside and can't be found by name.
 * The last test mixes all this at random and compares the manager's state with the panels that are
 * open.
 */
using System.Linq;
using CustomEventSystem;
using static Client.Tests.Ui.Desk;

namespace Client.Tests.Ui;

public sealed class PanelTests : IDisposable
{
    readonly Desk desk = new();

    public PanelTests() => AddPanels(desk);

    /// <summary>
    /// Each panel stands for one trait: needing the mask, being that mask, closing with an
    /// animation, covering the world, returning after a scene change, and outliving the closing of
    /// all.
    /// </summary>
    static void AddPanels(Desk desk)
    {
        desk.Add("Panel_A", "isIPadMask: true");
        desk.Add("Panel_IPadMask");
        desk.Add("Panel_B", "animationMode: PanelScale");
        desk.Add("Panel_Full", "isFullScreen: true");
        desk.Add("Panel_Kept", "isAutoOpenAfterLoading: true", "isHighFpsPanel: true");
        desk.Add("Panel_Loading");
    }

    public void Dispose() => desk.Dispose();

    [Fact]
    public void Whatever_opens_lies_above_what_was_open_unless_a_table_gives_it_its_depth()
    {
        Table("UIDepth", "name=\"Panel_Full\" depth=\"5000\"");
        List<int> depths = [];
        foreach (var name in (string[])["Panel_A", "Panel_B", "Panel_B", "Panel_Full", "Panel_A"])
        {
            Show(name);
            depths.Add(Panel(name).GetPanelDepth());
        }
        // Depths grow by 25. Panel_B shown twice in a row stays at 2050 because it is already on
        // top. The 5000 from the table isn't counted on from, so Panel_A moves up to 2075 and not
        // above 5000.
        Assert.Equal([2025, 2050, 2050, 5000, 2075], depths);
        Assert.Equal(2075, Panel("Panel_A").Object.Get<Canvas>()!.SortingOrder);
    }

    [Fact]
    public void A_panel_that_closes_itself_at_once_leaves_the_world_on_and_can_be_opened_again()
    {
        // The panel closes from inside its own opening, before the manager has finished showing
        // it.
        Probe.Hook = static (panel, hook) => { if (hook == "open") Close(panel.panelKey); };
        Show("Panel_Full");
        Assert.False(Panel("Panel_Full").Object.ActiveSelf);
        Show("Panel_Full");
        // The camera must not be switched off for a panel that is already gone.
        Assert.True(Eye.Enabled);
        Probe.Hook = null;
        Show("Panel_Full");
        Assert.False(Eye.Enabled);
        // The main interface is moved far aside and not deactivated; closing brings it back to
        // zero.
        Assert.Equal(9999, UGUIRoot.Inst.MainUIContainer.LocalPosition.X);
        Close("Panel_Full");
        Assert.True(Eye.Enabled);
        Assert.Equal(default, UGUIRoot.Inst.MainUIContainer.LocalPosition);
    }

    [Fact]
    public void Mistakes_cost_one_line_and_the_panel_can_still_be_closed()
    {
        using Logged log = new();
        Probe.Hook = static (_, hook) => throw new InvalidOperationException(hook);
        Show("Panel_Full");
        Assert.True(Panel("Panel_Full").IsVisible());
        Close("Panel_Full");
        // The throwing hook keeps Probe from starting its closing animation, so the manager itself
        // has to make sure that the panel goes.
        Assert.False(Panel("Panel_Full").Object.ActiveSelf);
        Assert.True(Eye.Enabled);
        Show("Panel_Nowhere");
        EventManager.Dispatch(EventConst.OPEN_UI, 7);
        // One line each for the failed open, the failed close, the missing template and the number
        // given in place of a name.
        Assert.Equal(4, log.Lines.Count);
    }

    [Fact]
    public void The_loading_panel_outlives_the_end_of_all_others_and_is_taken_up_again()
    {
        Show("Panel_Loading");
        Show("Panel_Full");
        var loading = Panel("Panel_Loading");
        EventManager.Dispatch(EventConst.CLOSE_ALL_UI, true);
        Assert.True(Eye.Enabled);
        Assert.Equal([loading], Open);
        Close("Panel_Loading");
        Assert.Empty(Open);
        Show("Panel_Loading");
        // The same object is shown again, not a new copy.
        Assert.Equal([loading], Open);
    }

    [Fact]
    public void Some_panels_come_back_after_a_change_of_scene()
    {
        Table("UIDepth", "name=\"Panel_Kept\" depth=\"5000\"");
        Show("Panel_A");
        Show("Panel_Kept");
        var kept = Panel("Panel_Kept");
        UI.OnEndScene(false);
        Assert.Equal([kept], Open);
        // While kept aside the panel is still visible but has no entry under its name; the start
        // of the next scene enters it again.
        Assert.Null(UIManager.Inst.GetPanel("Panel_Kept"));
        UI.OnStartScene();
        Assert.Same(kept, Panel("Panel_Kept"));
        Assert.True(UIManager.Inst.IsOpenHighFpsUI());
        Show("Panel_B");
        // Panel_B has no row in the table and must still come above the returned panel, unlike
        // Panel_A in the first test, which stays below 5000.
        Assert.True(Panel("Panel_B").GetPanelDepth() > kept.GetPanelDepth());
    }

    [Fact]
    public void A_panel_whose_name_was_taken_meanwhile_does_not_come_back()
    {
        Show("Panel_Kept");
        var old = Panel("Panel_Kept");
        UI.OnEndScene(false);
        // The first panel is kept aside at this point, so the name is free and a second one is
        // made.
        Show("Panel_Kept");
        var young = Panel("Panel_Kept");
        UI.OnStartScene();
        // The old panel may need the end of a frame to be gone.
        FrameLoop.Step(0.02f);
        Assert.False(old);
        Assert.Same(young, Panel("Panel_Kept"));
        Close("Panel_Kept");
        Assert.Empty(Open);
        // Both panels asked for the high frame rate; the old one's wish must not remain after the
        // young one closes.
        Assert.False(UIManager.Inst.IsOpenHighFpsUI());
    }

    [Fact]
    public void Panels_that_outlive_a_scene_are_only_hidden_by_its_end()
    {
        Table("DontDestroyPanel", "name=\"Panel_B\"");
        Show("Panel_A");
        Show("Panel_B");
        var kept = Panel("Panel_B");
        UI.OnEndScene(false);
        Assert.Null(UIManager.Inst.GetPanel("Panel_A"));
        Assert.Same(kept, Panel("Panel_B"));
        Assert.Empty(Open);
        // With true, the panels listed in the table are destroyed too.
        UI.OnEndScene(true);
        Assert.Equal(0, UGUIRoot.Inst.PanelContainer.ChildCount);
    }

    [Fact]
    public void On_nearly_square_screens_a_mask_lies_over_the_uppermost_panel_that_needs_it()
    {
        using Desk square = new(1024, 768);
        // The desk of the class is wide, so this test makes its own, and the panels have to be
        // written into its folder again.
        square.Add("Panel_IPadMask");
        square.Add("Panel_Low", "isIPadMask: true");
        square.Add("Panel_High", "isIPadMask: true", "isOverlayPanel: true");
        Show("Panel_Low");
        // A panel can end by a proper close or by plain destruction, and the mask has to go back
        // to Panel_Low in both cases.
        foreach (var end in (Action[])[() => Close("Panel_High"), () => Objects.DestroyNow(Panel("Panel_High").Object)])
        {
            Show("Panel_High");
            var mask = Panel("Panel_IPadMask");
            Assert.Equal(Panel("Panel_High").GetPanelDepth(), mask.GetPanelDepth());
            // Panel_High hangs under the overlay root, so the mask changes its root as well as its
            // depth.
            Assert.Same(UGUIOverlayRoot.Inst.PanelContainer, mask.Transform.Parent);
            end();
            Assert.Equal(Panel("Panel_Low").GetPanelDepth(), mask.GetPanelDepth());
            Assert.Same(mask.Transform, UGUIRoot.Inst.PanelContainer.Last());
        }
        Close("Panel_Low");
        Assert.Empty(Open);
    }

    [Theory]
    [InlineData(1920, 1080)]
    [InlineData(1024, 768)]
    public void Whatever_happens_world_mask_and_frame_rate_follow_the_panels_and_nothing_is_left(int width, int height)
    {
        using Desk screen = new(width, height);
        AddPanels(screen);
        string[] names = ["Panel_A", "Panel_B", "Panel_Full", "Panel_Kept", "Panel_Loading"];
        // The number of the run is also its seed, so a failing run can be repeated alone.
        for (var seed = 0; seed < 200; seed++)
        {
            Random random = new(seed);
            var depth = 0;
            Probe.Hook = (_, _) =>
            {
                // Hooks act again in one of three calls, at most three levels deep; without the
                // bound a chain of opens and closes might not end.
                if (depth++ < 3 && random.Next(3) == 0) Act();
                depth--;
            };
            for (var i = 0; i < 30; i++)
            {
                Act();
                var open = names.Select(UIManager.Inst.GetPanel).Where(static panel => panel != null && panel.IsVisible()).ToList();
                // The camera is off exactly while a full-screen panel is open. The mask shows only
                // where the width is below 1.6 heights: 1024 is less than 1228.8, but 1920 isn't
                // less than 1728. The seed stands on both sides just to appear in a failure.
                Assert.Equal(
                    (seed, open.Exists(static panel => panel!.isFullScreen), open.Exists(static panel => panel!.isIPadMask) && width < height * 1.6f, open.Exists(static panel => panel!.isHighFpsPanel)),
                    (seed, !Eye.Enabled, UIManager.Inst.IsShowPanel("Panel_IPadMask"), UIManager.Inst.IsOpenHighFpsUI()));
            }
            Probe.Hook = null;
            // Brings back panels that are still kept aside, since Close finds them only by name.
            UI.OnStartScene();
            foreach (var name in names) Close(name);
            // Panel_B closes with an animation, which has to end before scales and visibility are
            // compared.
            Frames.Run(0.2f);
            Assert.All(Objects.FindComponents<IPanel>(true), panel => Assert.Equal((false, Vector3.One), (panel.Object.ActiveSelf, panel.Transform.LocalScale)));
            Assert.True(!Open.Any() && Eye.Enabled && !UIManager.Inst.IsOpenHighFpsUI(), $"seed {seed}");
            Assert.Equal(default, UGUIRoot.Inst.MainUIContainer.LocalPosition);
            UI.OnEndScene(true);
            Assert.Equal(0, UGUIRoot.Inst.PanelContainer.ChildCount + UGUIRoot.Inst.mHidePanel.ChildCount);

            void Act()
            {
                var name = names[random.Next(names.Length)];
                // Of 18 numbers, 8 show, 3 close and 2 let a frame pass; 11 to 15 have one act
                // each, the default being 15. Showing outweighs closing, so several panels are
                // usually open together.
                switch (random.Next(18))
                {
                    case > 15: FrameLoop.Step(0.05f); break;
                    case < 8: Show(name); break;
                    case < 11: Close(name); break;
                    // Gives null when no panel has that name at the moment.
                    case 11: Objects.DestroyNow(UIManager.Inst.GetPanel(name).OrNull()?.Object); break;
                    case 12: EventManager.Dispatch(EventConst.CLOSE_ALL_UI, random.Next(2) == 0); break;
                    case 13: UI.OnEndScene(random.Next(2) == 0); break;
                    case 14: UI.OnStartScene(); break;
                    default: EventManager.Dispatch(EventConst.CLOSE_HIDE_PANEL); break;
                }
            }
        }
    }
}
