namespace Lanternvale.PracticeServer.Rules;

/// <summary>Devotion is a purse like any other, with a message of its own.</summary>
public static class DevotionRules
{
    public const uint Devotion = 900013;

    public sealed class Earned
    {
        public uint Ever;
    }

    public static void On(Hero hero, NewVeteran _) => hero.Set(Devotion, hero.Record<Earned>().Ever = 2000);

    public static void On(Hero hero, Entered _) => hero.Send(Standing(hero));

    public static object On(Hero hero, Request_31_38 _) => Standing(hero);

    public static void On(Hero hero, Deed deed)
    {
        if (deed is Gained { Id: Devotion }) hero.Record<Earned>().Ever += (uint)deed.Times;
        if (deed is Gained { Id: Devotion } or Spent { Id: Devotion }) hero.Send(Standing(hero));
    }

    private static GuildDevotionInfoMsg_31_38 Standing(Hero hero) => new() { devotion = (uint)hero.Count(Devotion), totalDevotion = hero.Record<Earned>().Ever };
}
