/// <summary>The stage of the hero panels: one hero whom a finger turns, or the statues of the camp.</summary>
/// <remarks>Without a hero the calls that concern one do nothing.</remarks>
public class ActorPreviewTool : Script
{
    public RawImage? targetImage;
    /// <summary>Degrees for each pixel.</summary>
    public float angleYDelta = 0.5f;

    [Unbuilt] public void CreateHeroActor(int heroId, int godId) { }
    /// <param name="param">Hero and god ids by turns.</param>
    [Unbuilt] public void CreateCampActor(LuaTable param) { }
    public void UpdateHeroAwakeLevel(int awakeLevel) { }

    [Unbuilt] public void SetCameraDistance(float z) { }
    [Unbuilt] public void SetCameraPos(float y) { }

    [Unbuilt] public void PlayAnim(string anim) { }
    [Unbuilt] public void PlayIdleAnim() { }
    [Unbuilt] public void PlayHeroCardAnimASTD(bool force) { }
    [Unbuilt] public void PlayCultivationAnimASTD(bool force) { }
    [Unbuilt] public void PlayCultivationAnimSTD(bool force) { }

    /// <param name="soulRingData">Its second part, after "|", is the ring's colour.</param>
    [Unbuilt] public void PlayAbsorbAnim(bool force, string? soulRingData) { }
    public void PlayAbsorAniFinish() => SetSoulRingAnim(true, true);
    [Unbuilt] public void SetSoulRingAnim(bool isPlay, bool isAbs) { }
    /// <param name="soulRingData">Slot and colour of each ring: "1,3|2,4|".</param>
    [Unbuilt] public void PlayLookIntoSoulRing(string soulRingData) { }
    [Unbuilt] public void SetIsUseSoulActor(bool isUseSoulActor) { }

    /// <summary>The next pose is then played even if it is the present one.</summary>
    [Unbuilt] public void BreakAnim() { }
    [Unbuilt] public void BreakAnimAndSoulState() { }

    /// <summary>Lets drags turn the hero.</summary>
    [Unbuilt] public void UseActorRotate() { }
}
