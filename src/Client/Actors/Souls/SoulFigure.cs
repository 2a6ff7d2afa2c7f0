/// <summary>The model of a battle soul, in the fight as on a stage.</summary>
public abstract class SoulFigure : BaseActor
{
    protected string mCurrentAnimID = ActorClips.None;
    protected int soulIndex;

    protected bool IsFirst => soulIndex == 0;

    public void ResetCurAnim() => mCurrentAnimID = ActorClips.None;

    /// <summary>Takes its place in the owner's model, or beside it.</summary>
    /// <param name="soulModel">A model id; anything from a "|" on is ignored.</param>
    /// <returns>Its row, if there is one.</returns>
    protected Data? Join(BaseActor owner, string soulModel, float scale)
    {
        modelData = Rows.Need("Model", IMCUtil.ToInt(soulModel.Split('|')[0]));
        if (modelData == null) return null;
        var dummy = modelData.GetString("dummy");
        Transform.SetParent(dummy == "" ? owner.GetModelRoot().OrNull()?.Transform.Parent : owner.GetDummyByName(dummy));
        Transform.ResetLocal();
        Transform.LocalScale = new(scale);
        return modelData;
    }

    protected void InitSoulAnimator(string controller, string clips)
    {
        mAnimator = mObject!.Get<AnimController>();
        if (mAnimator == null) return;
        mOverrideController = ActorMotion.Override(controller);
        (mAnimator.RootMotion, mAnimator.Controller) = (false, mOverrideController);
        ActorMotion.AddClips(clips, mOverrideController);
    }
}
