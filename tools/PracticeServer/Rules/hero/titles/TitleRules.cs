using com.game.vo;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>Titles give their attributes to whoever owns them. One is worn at a time. Other features hand theirs out with <see cref="Grant"/>.</summary>
public static class TitleRules
{
    public static readonly Refusal NotYours = new(4201);

    private const byte PutOn = 1;
    private const uint FriendOfTheKing = 10002;

    private static readonly Dictionary<int, uint> ByLevel = new() { [2] = 10001, [10] = 20302, [30] = 10003, [80] = 10004, [150] = 10005, [300] = 10006 };
    private static readonly (long Diamonds, uint Title)[] BySpending = [(1_000, 20511), (50_000, 20512)];

    public sealed class Titles
    {
        /// <summary>Each with the moment when it ends; 0 for never.</summary>
        public Dictionary<uint, uint> Owned = [];
        public uint Worn;
        public long Spent;
    }

    /// <returns>A sentence about it, for a letter.</returns>
    public static string Grant(Hero hero, uint title)
    {
        var row = Row<SysTitleVo>(title);
        hero.Record<Titles>().Owned[title] = row.last_time > 0 ? hero.Clock.Now + (uint)row.last_time : 0;
        hero.Send(List(hero));
        return $"A title comes with it: {row.name}.";
    }

    public static object On(Hero hero, Request_42_1 _)
    {
        Expire(hero);
        return List(hero);
    }

    public static object On(Hero hero, Request_42_2 request)
    {
        Expire(hero);
        var titles = hero.Record<Titles>();
        Need(titles.Owned.ContainsKey(request.titleId), NotYours);
        if (request.op == PutOn || titles.Worn == request.titleId) Wear(hero, request.op == PutOn ? request.titleId : 0);
        return new TitlePutOnOffMsg_42_2 { op = request.op, titleId = request.titleId };
    }

    public static void On(Hero hero, LevelGained gained)
    {
        if (ByLevel.TryGetValue(gained.Level, out var title)) Grant(hero, title);
    }

    public static void On(Hero hero, Spent spent)
    {
        if (spent.Id != Currency.Diamonds) return;
        var titles = hero.Record<Titles>();
        titles.Spent += spent.Times;
        foreach (var (diamonds, title) in BySpending)
            if (titles.Spent >= diamonds && !titles.Owned.ContainsKey(title)) Grant(hero, title);
    }

    public static void On(Hero hero, Cleared cleared)
    {
        if (cleared.Instance.Map == MapTypeConst.FirstCopy && !hero.Record<Titles>().Owned.ContainsKey(FriendOfTheKing)) Grant(hero, FriendOfTheKing);
    }

    public static void On(Hero hero, Coupled coupled)
    {
        if (coupled.State == LoveState.Married) Grant(hero, TitleConst.MARRY_TITLE);
    }

    /// <summary>Whoever married before a title came with it finds it on coming back.</summary>
    public static void On(Hero hero, Came _)
    {
        if (hero.Love() == LoveState.Married && !hero.Record<Titles>().Owned.ContainsKey(TitleConst.MARRY_TITLE)) Grant(hero, TitleConst.MARRY_TITLE);
    }

    public static void On(Hero hero, Parted _)
    {
        if (hero.Record<Titles>().Owned.ContainsKey(TitleConst.MARRY_TITLE)) Lose(hero, [TitleConst.MARRY_TITLE]);
    }

    public static void On(Hero hero, NewVeteran _)
    {
        foreach (var (level, title) in ByLevel)
            if (level <= hero.Level) Grant(hero, title);
    }

    public static void On(Hero hero, NewDay _)
    {
        var owned = hero.Record<Titles>().Owned;
        foreach (var title in owned.Keys.ToList())
            if (FindRow<SysTitleVo>(title) is { last_time: > 0 and var lasts }) owned[title] = Math.Min(owned[title], hero.Clock.Now + (uint)lasts);
    }

    public static void On(Hero hero, Entered _)
    {
        Expire(hero);
        hero.Every(WorldClock.Minute, () => Expire(hero));
    }

    public static void On(Hero hero, PRoleAttr sheet)
    {
        if (hero.Record<Titles>().Worn is var worn and not 0) sheet.titleList.Add(worn);
    }

    public static void On(Hero hero, Attributes sum)
    {
        foreach (var title in hero.Record<Titles>().Owned.Keys.Select(static id => FindRow<SysTitleVo>(id)).OfType<SysTitleVo>())
            sum.Add(Numbers(title.attr + title.attr_2).Chunk(3));
    }

    private static void Expire(Hero hero)
    {
        var titles = hero.Record<Titles>();
        var over = titles.Owned.Where(title => title.Value != 0 && title.Value <= hero.Clock.Now).Select(static title => title.Key).ToList();
        if (over.Count > 0) Lose(hero, over);
    }

    private static void Lose(Hero hero, List<uint> lost)
    {
        var titles = hero.Record<Titles>();
        lost.ForEach(title => titles.Owned.Remove(title));
        if (lost.Contains(titles.Worn)) Wear(hero, 0);
        hero.Send(List(hero));
    }

    private static void Wear(Hero hero, uint title)
    {
        hero.Record<Titles>().Worn = title;
        ShowWorn(hero);
    }

    /// <summary>Also after another title has been shown for a while.</summary>
    public static void ShowWorn(Hero hero) =>
        hero.Show(MapTypeConst.ROLE_TITLE_LIST_CHANGE_KEY, [.. hero.Sheet().titleList.Select(static id => (ulong)id)]);

    [State(IsToldAtEntering = true)]
    public static TitleConsumeDiamMsg_42_3 Spending(Hero hero) => new() { consumeDiam = (uint)Math.Min(hero.Record<Titles>().Spent, uint.MaxValue) };

    private static TitleInfoMsg_42_1 List(Hero hero)
    {
        var owned = hero.Record<Titles>().Owned;
        return new()
        {
            ids = [.. owned.Keys],
            lastInfo = [.. from title in owned where title.Value != 0 select new PKeyValue { key = title.Key, val = hero.Clock.Until(title.Value) }],
        };
    }
}
