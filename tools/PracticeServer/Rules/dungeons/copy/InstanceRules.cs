namespace Lanternvale.PracticeServer.Rules;

/// <summary>What the client asks of whichever instance it is in.</summary>
public static class InstanceRules
{
    private const int Double = 2;

    public static object On(Hero hero, Request_8_6 _)
    {
        (hero.Place as Instance)?.Pause();
        return new DungeonPauseMsg_8_6();
    }

    /// <summary>The client asks on every kind of map, and shows whatever time it is told.</summary>
    [Late]
    public static object? On(Hero hero, Request_8_7 _)
    {
        if (hero.Place is not Instance instance) return null;
        instance.Resume();
        var resumed = new DungeonResumeMsg_8_7 { remainTime = (ushort)Math.Min(instance.SecondsLeft, ushort.MaxValue) };
        if (instance.Seconds > 0) return resumed;
        hero.Send(resumed); // its field is too small to say that there is no limit
        return new DungeonInfoMsg_8_8 { expire = BattleRules.NoLimit };
    }

    public static object On(Hero hero, Request_8_44 _)
    {
        (hero.Place as Instance)?.CallWave();
        return new DungeonRefreshMonMsg_8_44();
    }

    public static void On(Hero hero, Request_4_19 _) => (hero.Place as Instance)?.GoOn();

    public static void On(Hero hero, Request_4_42 request) => (hero.Place as Instance)?.OnReported(hero, request.result);

    public static void On(Hero hero, Gained gained) => (hero.Place as Instance)?.Gathered(gained.Id, gained.Times);

    [Late]
    public static object On(Hero hero, Request_8_24 request)
    {
        var paid = hero.Collect(hero.Map, isDoubled: request.multiple == Double);
        return new DungeonGetDungeonRewardMsg_8_24
        {
            exp = Sum(Currency.Exp), gold = Sum(Currency.Gold), goods = paid.FindAll(static one => one.id is not (Currency.Exp or Currency.Gold)),
        };

        uint Sum(uint id) => (uint)paid.Where(one => one.id == id).Sum(static one => one.count);
    }
}
