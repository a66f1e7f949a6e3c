namespace Lanternvale.PracticeServer.Rules;

/// <summary>What the character sheet tells of the cast, wherever no feature has said otherwise.</summary>
public static class HonourRules
{
    private const int LevelsAnHonour = 45;

    [Late]
    public static void On(Hero hero, PRoleAttr sheet)
    {
        if (!hero.IsInvented) return;
        var honours = hero.Level / LevelsAnHonour;
        if (sheet.medal == 0) sheet.medal = (ushort)(Rows<SysMedal>().Take(honours).LastOrDefault()?.unikey ?? 0);
        if (sheet.achieveLvl == 0) sheet.achieveLvl = (byte)Math.Min(honours, Rows<SysAchievementTitleVo>().Count());
    }
}
