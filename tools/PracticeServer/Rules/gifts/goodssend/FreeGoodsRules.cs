namespace Lanternvale.PracticeServer.Rules;

/// <summary>Wings, clothes and a mount that come free with a level, and the materials that are given back for each.</summary>
public static class FreeGoodsRules
{
    private const byte NotReached = 1, Due = 2, Taken = 3, TheGift = 1;
    private const int MountLasts = 5 * WorldClock.Day;

    private static readonly (uint Gift, int Level, uint Material)[] Kinds = [(430001, 20, 500003), (430002, 30, 100012), (430004, 40, 500002)];

    /// <summary>By kind, from 0.</summary>
    public sealed class FreeGoods
    {
        public List<byte> Taken = [];
        public byte[] Materials = [NotReached, NotReached, NotReached];
        public uint MountEnds;
    }

    public static void On(Hero hero, NewHero _) => hero.Record<FreeGoods>().MountEnds = hero.Clock.Now + MountLasts;

    public static void On(Hero hero, NewDay _) => hero.Clock.Shorten(ref hero.Record<FreeGoods>().MountEnds, MountLasts);

    public static void On(Hero hero, NewVeteran _) => hero.Record<FreeGoods>().Materials[0] = Due;

    public static object On(Hero hero, Request_78_1 request) =>
        new GoodsSendInfoMsg_78_1 { type = request.type, list = [new() { key = TheGift, val = StateOf(hero, Kind(request.type)) }] };

    public static object On(Hero hero, Request_78_2 request)
    {
        var kind = Kind(request.type);
        Need(request.id == TheGift, No.SuchThing);
        Check(StateOf(hero, kind));
        hero.Give(Item(Kinds[kind].Gift));
        hero.Record<FreeGoods>().Taken.Add(kind);
        return new GoodsSendGetMsg_78_2 { type = request.type, id = request.id };
    }

    public static object On(Hero hero, Request_78_3 _) => new GoodsSendMaterialInfoMsg_78_3 { info = [Back(hero, 0), Back(hero, 1), Back(hero, 2)] };

    public static object On(Hero hero, Request_78_4 request)
    {
        var kind = Kind(request.type);
        var back = Back(hero, kind);
        Need(back.endTime == 0 || hero.Clock.Now < back.endTime, No.Over);
        Check(back.state);
        hero.Present(back.material);
        hero.Record<FreeGoods>().Materials[kind] = Taken;
        return new GoodsSendMaterialGetMsg_78_4 { type = request.type };
    }

    private static byte Kind(byte type) => type >= 1 && type <= Kinds.Length ? (byte)(type - 1) : throw No.SuchThing;

    private static void Check(byte state) => Need(state == Due, state == Taken ? GiftRules.Claimed : GiftRules.NotEarned);

    private static byte StateOf(Hero hero, byte kind) =>
        hero.Record<FreeGoods>().Taken.Contains(kind) ? Taken : hero.Level >= Kinds[kind].Level ? Due : NotReached;

    private static PMaterialBack Back(Hero hero, byte kind) => new()
    {
        type = (byte)(kind + 1), state = hero.Record<FreeGoods>().Materials[kind], material = [Item(Kinds[kind].Material, 20)],
        endTime = kind == Kinds.Length - 1 ? hero.Record<FreeGoods>().MountEnds : 0,
    };
}
