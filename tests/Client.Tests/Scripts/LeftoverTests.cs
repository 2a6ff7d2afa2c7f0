/*
 * Checks over the game's clock and through zone changes that one screen's remains neither pile up
 * nor reach into the next, driving the real scripts through ScreenTest.
 */
using Platform.Interface;

namespace Client.Tests.Scripts;

/// <summary>What one screen or place leaves behind in the next.</summary>
public sealed class LeftoverTests : ScreenTest
{
    [Fact]
    public void A_note_that_is_called_for_again_ends_after_the_last_call()
    {
        const string refuse = "require 'Game.Tips'.Refuse 'Team.last'";
        Run(refuse);
        Pass(1.5f);
        Run(refuse);
        Pass(1.5f);
        // Three seconds after the first call, but 1.5 after the second, one note stands at full
        // alpha: the repeat restarts its time and adds no second note.
        var note = Assert.Single(Notes());
        Assert.Equal(1, note.Object.GetInParents<CanvasGroup>()!.Alpha);
        Pass(2);
        Assert.Empty(Notes());
    }

    [Fact]
    public void The_stick_stays_in_town()
    {
        var stick = PLAYER.PlayersJoystick.Object;
        Run("FrameworkManager.BeginZone()");
        Assert.True(stick.ActiveSelf);
        Run("FrameworkManager.EndZone()");
        Assert.False(stick.ActiveSelf);
        MapManager.Inst.LoadMap(9002);
        Run("FrameworkManager.BeginBattle()");
        Assert.False(stick.ActiveSelf);
    }

    static List<Label> Notes() => UGUIRoot.Inst.UIMessageNode.Object.AllInChildren<Label>();

    static void Pass(float seconds)
    {
        // Twenty frames make a second, so 1.5 seconds are 30 frames.
        for (var i = 0; i < seconds * 20; i++) Frame(0.05f);
    }
}
