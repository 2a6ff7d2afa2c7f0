/*
 * Takes the loading screen through its conditions in order: resources preloaded, player bound,
 * then the field's work allowed. PANEL_LOADING_FINISHED is counted to see when it opens.
 */
using CustomEventSystem;

namespace Client.Tests.Scripts;

public sealed class LoadingScreenTests : IDisposable
{
    readonly Field field = new(Field.Dungeon);

    public void Dispose() => field.Dispose();

    [Fact]
    public void It_opens_once_the_player_stands_there_and_all_others_may_follow()
    {
        Objects.Copy(Platform.Files.Resources.Load<SceneObject>("UI/RootOverlay")!);
        UI.InitScene();
        UIManager.Inst.Init();
        _ = LuaManager.Inst;
        var finished = 0;
        EventManager.AddListener(EventConst.PANEL_LOADING_FINISHED, _ => finished++);
        Field.Registry.SetWork(false);
        EventManager.Dispatch(EventConst.OPEN_UI, "Panel_Loading");
        EventManager.Dispatch(EventConst.UPDATE_LOADING_PHASE, LoadingPhase.ResPreloaded);
        field.Step(1);
        Field.Registry.BindPlayer(PLAYER.CurrentActorInfo);
        field.Step(1);
        // Preloaded resources and a bound player are not enough: a full second passes and the
        // screen stays shut until SetWork(true).
        Assert.Equal(0, finished);
        // An arena binds its battle two seconds after the scene.
        Field.Registry.SetWork(true);
        field.Step(0.1f);
        Assert.Equal(1, finished);
    }
}
