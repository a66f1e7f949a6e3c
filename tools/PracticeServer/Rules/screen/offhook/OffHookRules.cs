using com.game.module.OffHook;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>An absence uses up stored time. Its experience is paid on signing in; what was found waits to be collected.</summary>
public static class OffHookRules
{
    public const uint Hammock = 100242, Pillow = 101001, Candle = 101002, Lantern = 101003;

    private static readonly Refusal NothingFits = new(510);

    private const uint StoredKey = 0, PillowKey = 1, SecondsForFind = 1200;

    public sealed class Idling
    {
        public uint Stored;
        public bool Reminds = true;
        public List<PKeyValue> Bonuses = [];

        /// <summary>The last absence, and all that waits.</summary>
        public RoleOffHookInfoMsg_3_57 Last = new();
    }

    private sealed class Visit { public bool IsPaid; }

    public static void On(World _, Shelves shelves)
    {
        shelves.Sell(Candle, 10, Shelves.Supplies);
        shelves.Sell(Lantern, 25, Shelves.Supplies);
    }

    /// <summary>Too short an absence for the reminder.</summary>
    public static void On(Hero hero, NewVeteran _)
    {
        var own = hero.Record<Idling>();
        own.Stored = 36000;
        own.Bonuses = [new() { key = Candle, val = 3600 }];
        own.Last = new() { hookTime = 1500, lvlPre = (ushort)hero.Level, lvlNext = (ushort)hero.Level, goods = [new() { key = 100001, val = 2 }] };
        hero.Give(Item(Hammock, 3), Item(Candle, 3));
    }

    public static void On(Hero hero, Entered _)
    {
        var (own, visit) = (hero.Record<Idling>(), hero.Note<Visit>());
        if (hero.LeftAt == 0 || visit.IsPaid) return;
        visit.IsPaid = true;
        var (last, away) = (own.Last, Math.Min(hero.Clock.Now - hero.LeftAt, own.Stored));
        last.hookTime = 0;
        if (away < WorldClock.Minute) return;
        last.hookTime = away;
        last.exp = Earned(hero, away);
        last.lvlPre = (ushort)hero.Level;
        last.expPre = Progress(hero);
        hero.GainExp(last.exp);
        last.lvlNext = (ushort)hero.Level;
        last.expNext = Progress(hero);
        own.Stored -= away;
        foreach (var bonus in own.Bonuses) bonus.val -= Math.Min(bonus.val, away);
        for (var i = 0; i < away / SecondsForFind; i++) Entry(last.goods, hero.Chance.Pick(hero.ForJob(RowOf(hero).display))).val++;
    }

    public static object On(Hero hero, Request_3_57 _)
    {
        var own = hero.Record<Idling>();
        if (!own.Reminds) own.Last.hookTime = 0; // only the reminder reads it
        own.Last.remainTime = own.Stored;
        own.Last.expBase = (uint)RowOf(hero).exp;
        own.Last.expAdd = own.Bonuses;
        own.Last.isRemind = own.Reminds;
        return own.Last;
    }

    public static object On(Hero hero, Request_3_60 _)
    {
        var found = hero.Record<Idling>().Last.goods;
        Need(found.Count > 0, No.NotNow);
        var reward = found.ConvertAll(static find => Item(find.key, find.val));
        hero.NeedRoom(reward);
        hero.Present(reward);
        found.Clear();
        return new RoleGetOffHookRewardMsg_3_60();
    }

    public static void On(Hero hero, Request_3_61 request) => hero.Record<Idling>().Reminds = request.isRemind;

    public static object? On(Hero hero, Request_5_3 request) =>
        Use(hero, request.id, 1) is { } rest ? new GoodsUseMsg_5_3 { id = request.id, restCount = rest } : null;

    public static object? On(Hero hero, Request_5_4 request) =>
        Use(hero, request.id, request.count) is { } rest ? new GoodsBatchUseMsg_5_4 { id = request.id, restCount = rest } : null;

    /// <summary>The bag offers a whole stack at once; what does not fit stays there.</summary>
    /// <returns>What is left of the stack; nothing for goods of other features.</returns>
    private static ushort? Use(Hero hero, uint stackId, int count)
    {
        var (stack, own) = (hero.Goods.Carried(stackId), hero.Record<Idling>());
        if (stack.goodsId is not (Hammock or Pillow or Candle or Lantern)) return null;
        Need(count > 0 && count <= stack.count, No.Goods);
        var isTime = stack.goodsId == Hammock;
        var time = isTime ? new() { key = StoredKey, val = own.Stored } : Entry(own.Bonuses, stack.goodsId == Pillow ? PillowKey : stack.goodsId);
        var (room, each) = (Math.Max(isTime ? OffHookMode.MAX_TIME : own.Stored, time.val) - time.val, Numbers(Row<SysItemVo>(stack.goodsId).value)[0]);
        var used = (int)Math.Min(count, room / each);
        Need(used > 0, NothingFits);
        time.val += (uint)used * each;
        if (isTime) own.Stored = time.val;
        hero.Goods.Use(stack, used);
        hero.Send(new RoleOffHookUpdateMsg_3_56 { time = time });
        return stack.count;
    }

    private static uint Earned(Hero hero, uint seconds)
    {
        var vip = Numbers(FindRow<SysVipDroitVo>(hero.Vip * 100u + OffHookMode.ExperienceRight)?.value ?? "10000")[0] / 10000.0;
        var more = hero.Record<Idling>().Bonuses.Where(static bonus => bonus.key != PillowKey)
            .Sum(bonus => Math.Min(bonus.val, seconds) * (Numbers(Row<SysItemVo>(bonus.key).other)[0] / 10000.0));
        return (uint)((seconds + more) / WorldClock.Minute * RowOf(hero).exp * vip);
    }

    private static ushort Progress(Hero hero) => (ushort)Math.Min(hero.Exp * 10000 / Math.Max(hero.Sheet().expFull, 1), 10000);

    private static SysOffHookVo RowOf(Hero hero) => Rows<SysOffHookVo>().Last(row => row.lvl <= hero.Level);

    private static PKeyValue Entry(List<PKeyValue> list, uint key)
    {
        if (!list.Exists(entry => entry.key == key)) list.Add(new() { key = key });
        return list.Find(entry => entry.key == key)!;
    }
}
