namespace HomeServer;

/// <summary>How strong heroes are, and who goes into battle.</summary>
sealed class LineUps(HomeTables tables, Heroes heroes, Rings rings)
{
    /// <summary>Speeds in the tables are in ten-thousandths.</summary>
    const float SpeedUnit = 0.0001f;
    /// <summary>What a ring brings to the attack beside its growth, as in the table "SoulRingSpec". Those that do something else are worth as much.</summary>
    const int RingStart = 200;

    public int Places => Math.Max(1, tables.HeroConfig("HeroPosCount"));

    /// <summary>Of the places that are left, the one that suits the hero best; 0 for none.</summary>
    public int PlaceFor(int uid, int hero)
    {
        var taken = heroes.Of(uid).ConvertAll(static other => other.Place);
        return StringSplit.GetInts(tables.Row("HeroCard", hero)?.GetString("Places")).Find(place => !taken.Contains(place));
    }

    public float SpeedOf(int hero) => Speed(hero, "PRO_RUN_OUT_BATTLE") * SpeedUnit;

    public MSG_ZGC_DUNGEON_EQUIPED_HERO ForBattle(Character character) => new()
    {
        HeroNature =
        {
            heroes.Of(character.Uid).Where(hero => hero.Place > 0).Select(hero => new MSG_ZGC_EQUIP_HERO_INFO
            {
                HeroId = hero.Id, HeroNature = NatureOf(hero.Id, LevelOf(hero)), Pos = hero.Place, SoulSkillLevel = hero.Level,
                IsPlayer = hero.Id == character.HeroId,
                SoulRings = { rings.WornBy(character.Uid, hero.Id).Select(ForBattle) },
            }),
        },
    };

    /// <summary>Whoever resonates is one level ahead.</summary>
    public static int LevelOf(Hero hero) => hero.Resonance > 0 ? hero.Level + 1 : hero.Level;

    // The lower half is its kind.
    static MSG_ZGC_EQUIP_HERO_SOULRING ForBattle(Ring ring) => new() { Id = (long)ring.Id << 32 | (uint)ring.Kind, Level = 1, Position = ring.Place, Year = ring.Year };

    public Equip_Hero_Nature NatureOf(int hero, int level)
    {
        var row = tables.Row("HeroNature", hero);
        long At(string column)
        {
            var (growth, start) = StringSplit.ParseToFloatPair(row?.GetString(column));
            return (long)(start + growth * level);
        }
        return new()
        {
            MaxHp = At("PRO_MAX_HP"), Def = At("PRO_DEF"), Atk = At("PRO_ATK"), Cri = At("PRO_CRI"), Hit = At("PRO_HIT"), Flee = At("PRO_FLEE"),
            Imp = At("PRO_IMP"), Arm = At("PRO_ARM"), Res = At("PRO_RES"), Spd = Speed(hero, "PRO_RUN_OUT_BATTLE"),
            SpdInBattle = Speed(hero, "PRO_RUN_IN_BATTLE"), SpdOutBattle = Speed(hero, "PRO_RUN_OUT_BATTLE"),
        };
    }

    /// <summary>One number for all of it.</summary>
    public int PowerOf(int uid, Hero hero) => PowerOf(hero, rings.WornBy(uid, hero.Id).Select(static ring => ring.Year));

    public int PowerOf(Hero hero, IEnumerable<int> ringYears) =>
        PowerOf(hero.Id, LevelOf(hero)) + ringYears.Sum(static year => RingStart + (int)SoulRingTool.GetNatureGrowthFactor(year));

    /// <summary>Without any rings.</summary>
    public int PowerOf(int hero, int level)
    {
        var nature = NatureOf(hero, level);
        return (int)(nature.MaxHp / 10 + nature.Atk + nature.Def);
    }

    int Speed(int hero, string column) => Math.Max(0, tables.Row("HeroCard", hero)?.GetInt(column) ?? 0);
}
