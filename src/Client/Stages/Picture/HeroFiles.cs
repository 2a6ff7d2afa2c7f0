/// <summary>Reads what a previewed hero needs beside the game, or his first sight would hold it up.</summary>
static class HeroFiles
{
    static readonly Action<EngineObject?> kept = static _ => { };

    /// <summary>For a hero who comes soon. An unknown one needs nothing.</summary>
    public static void Fetch(int heroId)
    {
        if (DataListManager.Inst.GetData("HeroCard", heroId) is not { } card) return;
        FetchModel(card.GetInt("ModelId"));
        if (DataListManager.Inst.GetData("HeroCardClient", heroId) is not { } client) return;
        foreach (var soul in client.GetString("SoulModel").Split('|')) FetchModel(IMCUtil.ToInt(soul));
        FetchModel(client.GetInt("Weapon_L"));
        FetchModel(client.GetInt("Weapon_R"));
    }

    static void FetchModel(int id)
    {
        if (DataListManager.Inst.GetData("Model", id) is not { } row) return;
        var path = ActorModel.PathOf(row);
        ResManager.Inst.ResLoadAsync(path, typeof(SceneObject), kept);
        // Its clips.
        ResManager.Inst.ResLoadAsync(path, typeof(ControllerAsset), kept);
    }
}
