namespace Lanternvale.PracticeServer;

/// <summary>What a new hero has before the features add theirs.</summary>
public static class Newcomers
{
    private const int VeteranLevel = 150, LastPlaceOfGear = 10;

    /// <summary>Gear from this id on has to be found: nobody starts with it.</summary>
    private const int FirstRareGear = 37000;

    public static void MakeBeginner(Hero hero)
    {
        Begin(hero, level: 1);
        if (FindRow<SysRoleBaseInfoVo>(hero.Job) is { } calling) hero.Goods.Wear(hero.Goods.Make((uint)calling.weapon, bound: true));
        hero.Set(Currency.Gold, 500);
        Introduce(hero, new NewBeginner());
    }

    public static void MakeVeteran(Hero hero)
    {
        const int Never = 999; // the level of a gate that is shut for good
        var gates = Rows<SysGuideLimitVo>().Select(static gate => gate.lvl).Where(static level => level < Never);
        Begin(hero, Math.Min(gates.Append(VeteranLevel).Max(), Hero.TopLevel));
        Dress(hero);
        hero.Vip = (byte)Rows<SysVipInfoVo>().Select(static rank => rank.vip).DefaultIfEmpty().Max();
        hero.Goods.BagCells = 145;
        hero.Goods.StoreCells = 50;
        foreach (var money in Rows<SysItemVo>().Where(static item => Currency.Is(item.unikey) && item.unikey != Currency.Exp)) hero.Set(money.unikey, 50_000);
        foreach (var money in (ReadOnlySpan<uint>)[Currency.Reputation, Currency.Arena, Currency.Expedition]) hero.Set(money, 50_000);
        hero.Set(Currency.Gold, 50_000_000);
        hero.Set(Currency.Diamonds, 200_000);
        Introduce(hero, new NewVeteran());
    }

    public static void MakeInvented(Hero hero, int level)
    {
        Begin(hero, level);
        Dress(hero);
        foreach (var money in (ReadOnlySpan<uint>)[Currency.Gold, Currency.Diamonds, Currency.BoundDiamonds]) hero.Set(money, 10_000 * level);
        Introduce(hero, new NewInvented());
    }

    private static void Begin(Hero hero, int level)
    {
        hero.Level = (ushort)level;
        hero.Registered = hero.Clock.Now;
        hero.CatchUp();
        var skills = Numbers(FindRow<SysRoleBaseInfoVo>(hero.Job)?.SkillList ?? "");
        // The client puts the first blows of the chain and the roll around these by itself.
        hero.Skills.Add(skills.Last(static skill => FindRow<SysSkillBaseVo>(skill) is { is_normal_attack: true }));
        hero.Skills.AddRange(skills.Where(static skill => FindRow<SysSkillBaseVo>(skill) is { position: > 0 }));
    }

    /// <summary>The best that calling and level allow, from weapon to gloves.</summary>
    private static void Dress(Hero hero)
    {
        var fitting = Rows<SysEquipVo>().Where(gear =>
            gear is { type: 1, id: < FirstRareGear, pos: > 0 and <= LastPlaceOfGear } && gear.lvl <= hero.Level && (gear.job == 0 || gear.job == hero.Job));
        foreach (var place in fitting.GroupBy(static gear => gear.pos))
            hero.Goods.Wear(hero.Goods.Make(place.MaxBy(static gear => (gear.lvl, gear.color))!.unikey, bound: true));
    }

    private static void Introduce(Hero hero, object kind)
    {
        hero.World.Guard(() => hero.Raise(new NewHero()));
        hero.World.Guard(() => hero.Raise(kind));
    }
}
