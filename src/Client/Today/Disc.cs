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
    public void Show(Stage on, HeroActor owner, int id, string taken = "")
    {
        stage = on;
        var skills = on.SkillsOf(owner.Info.baseId);
        var left = 1 - skills[id];
        grey.SetActive(left > 0 || owner.Info.IsDead);
        sector.FillAmount = left;
        if (id == skill && owner.Info.baseId == hero) return;
        (hero, skill) = (owner.Info.baseId, id);
        if (id == skills.Soul) return;
        var name = DataListManager.Inst.GetData("Skill", id)?.Name ?? "";
        sign.Text = name.Length == 0 ? "" : name.FirstOrDefault(c => !taken.Contains(c), name[0]).ToString();
        var place = SkillLibrary.GetSkillModel(id)?.SoulRingPos ?? 0;
        var rings = owner.heroInfo.soulRingColors ?? [];
        ring.Color = ages[place > 0 && place <= rings.Length ? rings[place - 1] : 0];
    }

    protected override void OnCreate()
    {
        grey = Transform.Find("Grey")!.Object;
        (sector, ring, sign) = (Object.Part<Image>("Sector"), Object.Part<Image>("Ring"), Object.Part<Label>("Sign"));
        Object.Get<Button>()!.OnClick.Add(() => stage.OrNull()?.CastSkill(hero, skill));
    }
}
