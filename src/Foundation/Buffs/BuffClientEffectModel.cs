using DataProperty;
using Engine;

namespace ServerModels;

/// <summary>How a buff looks. Lists of effect names are separated by "||" and may hold empty names.</summary>
public class BuffClientEffectModel
{
    public int Id { get; }
    public bool ShowLifeBar { get; }
    public bool IsDead { get; }

    /// <summary>Stays on the fighter while a buff with <see cref="IsDead"/> lasts.</summary>
    public string DeadEffName { get; }
    public string Addition { get; }
    public string MonsterEff { get; }
    public string RemoveEffect { get; }
    public string RemoveMonsterEffect { get; }
    public string[] EffName { get; }

    /// <summary>Takes the place of <see cref="EffName"/> on a monster with a size type, whose number is appended.</summary>
    public string[] MonsterEffName { get; }
    public string[] HitEffect { get; }
    public string DisappearEffect { get; }

    public BuffClientEffectModel(Data data)
    {
        Id = data.ID;
        ShowLifeBar = data.GetBoolean("ShowLifeBar");
        IsDead = data.GetBoolean("isDead");
        DeadEffName = data.GetString("DeadEffect");
        Addition = data.GetString("Addition");
        MonsterEff = data.GetString("MonsterEffect");
        RemoveEffect = data.GetString("RemoveEffect");
        RemoveMonsterEffect = data.GetString("RemoveMonsterEffect");
        EffName = ParseArray(data.GetString("Effect"));
        MonsterEffName = ParseArray(MonsterEff);
        HitEffect = ParseArray(data.GetString("HitEffect"));
        DisappearEffect = data.GetString("DisappearEffect");
    }

    public static string[] ParseArray(string str) => DataWrapper.ParseArray(str);
}
