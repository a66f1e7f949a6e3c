using com.game.consts;

namespace Lanternvale.PracticeServer.Rules;

public static class BattleRules
{
    /// <summary>Told in place of the seconds left, it hides the clock.</summary>
    public const uint NoLimit = 999999;

    private const int SecondsBetweenGains = 10;

    private sealed class Rest
    {
        public Alarm? Gaining;
        public uint Gained;
    }

    public static void On(World _, Shelves shelves) => shelves.Sell(GoodsConst.ANGER_MEDICINE, 8, Shelves.Supplies);

    /// <summary>An instance tells its own time; a fight that all share has none.</summary>
    public static void On(Hero hero, Arrived _)
    {
        if (hero.Place is { Row.type: MapTypeConst.MMO_COPY_MAP } and not Instance) hero.Send(new DungeonInfoMsg_8_8 { expire = NoLimit });
    }

    /// <summary>A hero who is left alone sits down, gains a little experience, and is told the sum so far.</summary>
    public static object On(Hero hero, Request_3_65 request)
    {
        var rest = hero.Note<Rest>();
        rest.Gaining?.Cancel();
        rest.Gained = 0;
        rest.Gaining = request.hook == 0 ? null : hero.Every(SecondsBetweenGains, () =>
        {
            hero.GainExp(hero.Level);
            hero.Send(new RoleOnlineHookMsg_3_65 { exp = rest.Gained += (uint)hero.Level });
        });
        hero.ShowState();
        return new RoleOnlineHookMsg_3_65();
    }

    public static void On(Hero hero, BuffUpdateStateMsg_35_5 word)
    {
        if (hero.Note<Rest>().Gaining != null) word.state |= 1u << GameConst.STATE_POS_ONLINE_HOOK;
    }

    public static void On(Hero hero, Departed _)
    {
        if (hero.Note<Rest>().Gaining != null) On(hero, new Request_3_65());
    }
}
