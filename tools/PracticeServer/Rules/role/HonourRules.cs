namespace Lanternvale.PracticeServer.Rules;

/// <summary>What the character sheet tells of the cast, wherever no feature has said otherwise.</summary>
public static class HonourRules
{
    private const byte Lovers = 1;
    private const int LevelsAnHonour = 45;
    private const uint Ring = 60008;

    /// <summary>Two and two.</summary>
    private static readonly string[] Couples = ["Odette", "Corin", "Barnaby", "Juniper", "Wilmot", "Marigold", "Fenwick", "Edda", "Dunstan", "Sorrel"];

    public static void On(Hero hero, NewInvented _)
    {
        if (PartnerOf(hero) != null) hero.Goods.Wear(hero.Goods.Make(Ring, bound: true));
    }

    [Late]
    public static void On(Hero hero, PRoleAttr sheet)
    {
        if (!hero.IsInvented) return;
        var honours = hero.Level / LevelsAnHonour;
        if (sheet.medal == 0) sheet.medal = (ushort)(Rows<SysMedal>().Take(honours).LastOrDefault()?.unikey ?? 0);
        if (sheet.achieveLvl == 0) sheet.achieveLvl = (byte)Math.Min(honours, Rows<SysAchievementTitleVo>().Count());
        if (sheet.charm == 0) sheet.charm = hero.Level * 7u;
        if (sheet.loveId == 0 && PartnerOf(hero) is { } partner)
            (sheet.loveState, sheet.loveId, sheet.loveName, sheet.loveIntimate) = (Lovers, partner.Id, partner.Name, Closeness(hero));
    }

    private static uint Closeness(Hero hero) => 1400 - 170 * (uint)(Array.IndexOf(Couples, hero.Name.Split(' ')[0]) / 2);

    private static Hero? PartnerOf(Hero hero) =>
        Array.IndexOf(Couples, hero.Name.Split(' ')[0]) is >= 0 and var place ? hero.World.Cast[Couples[place ^ 1]] : null;
}
