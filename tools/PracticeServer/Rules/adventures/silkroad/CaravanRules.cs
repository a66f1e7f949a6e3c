using static com.game.module.SilkRoad.SilkRoadMode;
using com.game.module.SilkRoad;

namespace Lanternvale.PracticeServer.Rules;

public sealed record BoxLoaded : Deed;

/// <summary>One caravan a day. Those of the cast help when they are asked, and ask in their turn when the player's has left.</summary>
public static class CaravanRules
{
    public static readonly Refusal NotLoading = new(7301), NotFull = new(7302), Full = new(7303), NotAsked = new(7304), AskedAlready = new(7305);
    private static readonly (uint Goods, uint Count)[] Wanted = [(100125, 5), (100130, 5), (100001, 2), (100125, 3), (100130, 4), (100001, 3), (100126, 2), (100131, 2)];

    public sealed class Caravan
    {
        public PSilkRoads? Today;
    }

    /// <summary>The first one waits from the first sign-in on, so its reward grows with the hero until it is loaded.</summary>
    public static PSilkRoads Of(Hero hero)
    {
        var caravan = hero.Record<Caravan>().Today ??= new()
        {
            roleId = hero.Id, status = (byte)Status.Can,
            boxes = [.. Wanted.Select(static (want, i) => new PSilkRoadsBox { pos = (byte)(i + 1), goodsId = want.Goods, num = want.Count, reward = Gold(1000 + 250 * i) })],
        };
        if (caravan.status == (byte)Status.Can) caravan.startReward = [Exp(200 * hero.Level)];
        return caravan;
    }

    public static int Loaded(Hero hero) => Of(hero).boxes.Count(IsFull);

    public static bool Is(Hero hero, Status status) => Of(hero).status == (byte)status;

    public static bool WantsHelp(Hero hero) => hero.Record<Caravan>().Today?.boxes.Exists(static box => WasAskedFor(box) && !IsFull(box)) == true;

    /// <summary>One that is half loaded waits.</summary>
    public static void On(Hero hero, NewDay _)
    {
        if (hero.Record<Caravan>().Today?.status != (byte)Status.Cd) return;
        hero.Record<Caravan>().Today = null;
        Tell(hero, hero);
    }

    public static object On(Hero hero, Request_73_1 request) =>
        new SilkRoadsInfoMsg_73_1 { flag = request.flag, info = hero.World.Find(request.roleId) is { } owner ? Of(owner) : new() { roleId = request.roleId } };

    public static object On(Hero hero, Request_73_5 _)
    {
        hero.NeedGate(UIGuideConst.UI_SILK_ROAD);
        Need(Is(hero, Status.Can), No.NotNow);
        Of(hero).status = (byte)Status.Ing;
        return new SilkRoadsStartPackMsg_73_5();
    }

    public static object On(Hero hero, Request_73_2 request)
    {
        var owner = hero.World.Find(request.roleId) ?? throw No.SuchPerson;
        var box = OpenBox(owner, request.pos);
        if (owner == hero) hero.Pay(Item(box.goodsId, box.num));
        else
        {
            Need(WasAskedFor(box), NotAsked);
            Helps(hero).Use(pay: () => hero.Pay(Item(box.goodsId, box.num)));
        }
        box.nowNum = box.num;
        owner.Did(new BoxLoaded());
        if (owner != hero) Tell(owner, owner);
        return new SilkRoadsPackMsg_73_2 { reward = hero.Give(box.reward) };
    }

    public static object On(Hero hero, Request_73_4 request)
    {
        var (box, boxes) = (OpenBox(hero, request.pos), Of(hero).boxes);
        Need(!WasAskedFor(box), AskedAlready);
        Need(boxes.Count - Loaded(hero) <= SilkRoadMode.HelpForTheLast, No.NotNow);
        Need(boxes.Count(WasAskedFor) < SilkRoadMode.HELP_TIMES_TOTAL, No.TimesLeft);
        List<Hero> asked = request.roleId == 0 ? [.. (hero.Guild() ?? throw ChatRules.NoMember).Heroes]
            : [hero.World.Find(request.roleId) is { } friend && friend.IsFriendOf(hero) ? friend : throw No.SuchPerson];
        Need(request.roleId == 0 || asked[0].IsInvented || asked[0].CanAnswer, TeamRules.NotHere);
        Ask(hero, box, asked);
        if (asked.Find(static other => other.IsInvented) is { } helper) hero.After(3, () =>
        {
            helper.Give(Item(box.goodsId, box.num));
            helper.Try(new Request_73_2 { roleId = hero.Id, pos = box.pos, num = box.num });
        });
        return new SilkRoadsForHelpMsg_73_4();
    }

    public static void On(Hero hero, Request_73_3 _)
    {
        Need(Is(hero, Status.Ing), NotLoading);
        Need(Of(hero).boxes.TrueForAll(IsFull), NotFull);
        Of(hero).status = (byte)Status.Cd;
        hero.Give(Of(hero).startReward);
        hero.Did(new TookPart(UIGuideConst.UI_SILK_ROAD));
        hero.Send(new SilkRoadsStartMsg_73_3());
        Tell(hero, hero);
        hero.After(10, () => BeAsked(hero));
    }

    private static void BeAsked(Hero hero)
    {
        if (hero.Guild()?.Heroes.FirstOrDefault(static other => other.IsInvented && !WantsHelp(other)) is not { } mate) return;
        mate.Record<Caravan>().Today = null;
        var caravan = Of(mate);
        caravan.status = (byte)Status.Ing;
        foreach (var box in caravan.boxes.Skip(2)) box.nowNum = box.num;
        Ask(mate, caravan.boxes[0], [hero]);
    }

    private static void Ask(Hero owner, PSilkRoadsBox box, List<Hero> whom)
    {
        box.isHelp = (byte)IsHelp.Yes;
        var line = owner.Line(ChatRules.ToGuild, $"My caravan is short. [url=silk_roads#{owner.Id}][00ff00][u]Bring {Row<SysItemVo>(box.goodsId).name}[/u][-][/url]");
        foreach (var other in whom) other.Send(line);
    }

    private static PSilkRoadsBox OpenBox(Hero owner, byte pos)
    {
        Need(Is(owner, Status.Ing), NotLoading);
        var box = Of(owner).boxes.Find(box => box.pos == pos) ?? throw No.SuchThing;
        Need(!IsFull(box), Full);
        return box;
    }

    private static Allowance Helps(Hero hero) => hero.Daily("caravan.help", 5);

    [State(IsToldAtEntering = true)]
    public static SilkRoadsHelpCountMsg_73_6 HelpsLeft(Hero hero) => new() { count = (byte)Helps(hero).Left };

    private static void Tell(Hero hero, Hero owner) => hero.Send(new SilkRoadsInfoMsg_73_1 { info = Of(owner) });
}
