using com.game.module.Camp;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>A hero's camp, and what the hero has done for it.</summary>
public sealed class Allegiance
{
    public byte Camp;
    public uint Credit;

    /// <summary>Has earned credit since Monday.</summary>
    public bool HasWorked;

    /// <summary>Has handed something in since Monday.</summary>
    public bool HasHelped;
}

/// <summary>What the world keeps of both camps. The lists go by the camp's number.</summary>
public sealed class Rivalry
{
    public List<string> Notes = ["", "", ""];
    public List<uint> Scores = [0, 18_400, 17_950], Larders = [0, 1260, 1315];
    public Dictionary<ulong, byte> Posts = [];
    public byte LastWinner = Camps.Salt;
    public PCampRole? LastFirst;
}

public static class Allegiances
{
    public const uint Gift = 100003, CreditAGift = 500;

    public static readonly Refusal NoCamp = new(11502);

    public static byte Camp(this Hero hero) => hero.Record<Allegiance>().Camp;

    public static byte NeedCamp(this Hero hero) => hero.Camp() is not Camps.None and var camp ? camp : throw NoCamp;

    /// <summary>It counts for the hero and for the camp, and now and then fills the gift.</summary>
    public static void EarnCredit(this Hero hero, uint credit)
    {
        var own = hero.Record<Allegiance>();
        var gifts = (own.Credit % CreditAGift + credit) / CreditAGift;
        own.Credit += credit;
        own.HasWorked |= credit > 0;
        hero.World.Record<Rivalry>().Scores[own.Camp] += credit;
        if (gifts > 0) hero.Give(Item(Gift, gifts, bound: true));
    }

    internal static List<Hero> Ranking(World world, byte camp) =>
        [.. world.Everybody.Where(hero => hero.Camp() == camp).OrderByDescending(static hero => hero.Record<Allegiance>().Credit)];

    internal static List<PKeyValue> ByCamp(Func<byte, uint> figure) =>
        [.. new[] { Camps.Sugar, Camps.Salt }.Select(camp => new PKeyValue { key = camp, val = figure(camp) })];
}
