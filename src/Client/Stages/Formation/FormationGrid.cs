namespace Formation;

/// <summary>A tile of the stage, lit while a hero may be dropped there.</summary>
public class FormationGrid : Script
{
    SceneObject? selectEff, unselectEff;

    [NotStored] public int PosIndex { get; private set; }
    /// <summary>None on an empty tile.</summary>
    [NotStored] public LineUpHero? CurHero { get; private set; }

    public bool IsEmpty() => CurHero == null;
    public void SetPosIndex(int index) => PosIndex = index;
    public void SetHero(LineUpHero? actor) => CurHero = actor;

    public void SetSelectEffect() => Light(true);
    public void CancleSelect() => Light(false);

    // A hint may have come before the stage was first opened.
    protected override void OnCreate()
    {
        if (selectEff == null) Light(false);
    }

    void Light(bool on)
    {
        if (selectEff == null) selectEff = Transform.Find("SelectEff").OrNull()?.Object;
        if (unselectEff == null) unselectEff = Transform.Find("UnselectEff").OrNull()?.Object;
        if (selectEff != null) selectEff.SetActive(on);
        if (unselectEff != null) unselectEff.SetActive(!on);
    }
}
