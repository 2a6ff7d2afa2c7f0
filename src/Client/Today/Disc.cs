using System.Linq;
using Controls;
using ServerShared;

namespace Today;

/// <summary>One skill of the hero in front: fills up with its energy; a click casts it.</summary>
sealed class Disc : Script
{
    // By age: none, white, yellow, violet, black, red.
    static readonly Color[] ages = Array.ConvertAll(["E8DFCB", "E8DFCB", "E0A024", "7A48B0", "2A2421", "C4361F"], static c => Color.Parse(c));

    Stage stage = null!;
    Image sector = null!, ring = null!;
    Label sign = null!;
    SceneObject grey = null!;
    int hero, skill;

    public bool IsReady => sector.FillAmount <= 0;

    /// <summary>The character that stands for the skill.</summary>
    public string Sign => sign.Text;

    /// <param name="taken">Signs of the discs before it.</param>
    public void Show(Stage on, Fighter owner, int id, string taken = "")
    {
        stage = on;
        var left = 1 - owner.Skills![id];
        grey.SetActive(left > 0 || owner.IsDead);
        sector.FillAmount = left;
        if (id == skill && owner.BaseId == hero) return;
        (hero, skill) = (owner.BaseId, id);
        if (id == owner.Skills.Soul) return;
        var name = Cast.NameOf("Skill", id);
        sign.Text = name.Length == 0 ? "" : name.FirstOrDefault(c => !taken.Contains(c), name[0]).ToString();
        var place = SkillLibrary.GetSkillModel(id)?.SoulRingPos ?? 0;
        ring.Color = ages[place > 0 && place <= owner.Rings.Length ? SoulRingTool.GetSoulRingColorByYear(owner.Rings[place - 1]) : 0];
    }

    protected override void OnCreate()
    {
        grey = Transform.Find("Grey")!.Object;
        (sector, ring, sign) = (Object.Part<Image>("Sector"), Object.Part<Image>("Ring"), Object.Part<Label>("Sign"));
        Object.Get<Button>()!.OnClick.Add(() => stage.OrNull()?.CastSkill(hero, skill));
    }
}
