/*
 * Checks the static PLAYER: flying, touch targets, rebuilding, chat ids and the reset. Its events
 * are caught by listeners on EventManager, and an EmptyWorld made for each test supplies the
 * surroundings.
 */
using CustomEventSystem;

namespace Client.Tests;

public sealed class PlayerTests : IDisposable
{
    readonly EmptyWorld world = new();

    public void Dispose() => world.Dispose();

    [Fact]
    public void A_flight_without_an_actor_masks_the_interface_and_tells_the_names()
    {
        List<object?> shown = [];
        var root = SceneObject.Create<RectTransform>("UI Root");
        var mask = new SceneObject("UIRootMask", root.Transform).Add<NoDrawingRayCast>();
        root.Add<UGUIRoot>();
        EventManager.AddListener("UI_HIDE_HERONAME", shown.Add);
        PLAYER.SetTaskFlying(true, false);
        Assert.True(PLAYER.IsTaskFlying && mask.Enabled);
        PLAYER.SetTaskFlying(false, false);
        Assert.False(PLAYER.IsTaskFlying || mask.Enabled);
        // The event carries the opposite of the flying state: false at the start of the flight,
        // true at its end.
        Assert.Equal([false, true], shown);
        // Without an actor the result is 0, but the mask still goes on.
        Assert.Equal(0, PLAYER.SetTeamFlying(true));
        Assert.True(mask.Enabled);
    }

    [Fact]
    public void A_touch_on_oneself_keeps_the_target_of_the_panel()
    {
        var other = new SceneObject("other").Add<PCActor>();
        PLAYER.SetInput(other, Vector3.One, true);
        PLAYER.SetInput(null, default, false);
        // The second touch has no actor. It clears the input target, while the panel keeps the one
        // from the first touch.
        Assert.Equal((null, other), (PLAYER.inputTargetActor, PLAYER.hudTargetActor));
        Assert.True(PLAYER.IsPlayerInput && !PLAYER.InputIsUp);
    }

    [Fact]
    public void Only_a_change_rebuilds_the_character()
    {
        var changes = 0;
        EventManager.AddListener("ON_CHANGE_FACEICON", _ => changes++);
        PLAYER.InitPlayer(new ActorInfo { uid = 5, id = 8 });
        PLAYER.UpdatePlayer(3, 4);
        PLAYER.UpdatePlayer(3, 4);
        // The second call with 3 and 4 changes nothing and raises no event; neither does
        // InitPlayer, as the count of 1 shows.
        Assert.Equal((1, 3, 4), (changes, PLAYER.CurrentActorInfo.baseId, PLAYER.CurrentActorInfo.godId));
    }

    [Fact]
    public void Chat_ids_carry_the_server_above_the_player()
    {
        // The server's number starts at bit 20: 101 * 1048576 + 5 = 105906181.
        Assert.Equal(5u + 101 * 1048576, PLAYER.GetChatID(5));
        // The decimal digits 101 stand behind the 0x; 101 in hexadecimal would be 0x65.
        Assert.Equal("0x101", PLAYER.WorldWildCard[0]);
    }

    [Fact]
    public void A_reset_forgets_the_player()
    {
        (PLAYER.uid, PLAYER.accountName, PLAYER.tempLookAngle, PLAYER.ChatServerID) = (7, "somebody", 90, 5);
        FrameLoop.Reset();
        // The chat server goes back to 101, not to zero.
        Assert.Equal((0, "", 0f, 101), (PLAYER.uid, PLAYER.accountName, PLAYER.tempLookAngle, PLAYER.ChatServerID));
    }
}
