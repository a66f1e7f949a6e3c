using com.game.module.MagicLoop;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>Loops are bought, and their points raised. The first level of a point opens those that follow it.</summary>
public static class MagicLoopRules
{
    public const uint Stone = GoodsConst.MagicLoopStone, SilverThread = 500651, Bell = 500652;

    public sealed class Loops { public List<PMagicLoop> Held = []; }

    public static object On(Hero hero, Request_106_1 _) => new MagicLoopInfoMsg_106_1 { list = hero.Record<Loops>().Held };

    public static object On(Hero hero, Request_106_2 request)
    {
        var (loop, point, row) = PointOf(hero, request.id, request.pointId);
        Need(point.lvl < row.attr.Length, Track.AtTheTop);
        hero.Pay([.. row.cost[point.lvl].SelectMany(pair => Shelves.Cost(hero, pair[0], pair[1], request.autoBuyGoodsList.Contains(pair[0])))]);
        point.lvl++;
        List<PMagicPoint> opened = [.. row.next.Where(id => !loop.pointList.Exists(held => held.id == id)).Select(static id => new PMagicPoint { id = (byte)id })];
        loop.pointList.AddRange(opened);
        return new MagicLoopUpgradeMsg_106_2 { id = loop.id, updatePointList = [point, .. opened] };
    }

    public static object On(Hero hero, Request_106_3 request)
    {
        var (held, row) = (hero.Record<Loops>().Held, Row<SysMagicLoopListVo>(request.id));
        hero.NeedGate(UIGuideConst.UI_MAGIC_LOOP);
        Need(!held.Exists(loop => loop.id == row.id), No.AlreadyYours);
        if (row.unlock[0] == (uint)MAGIC_LOOP_UNLOCK_TYPE.LEVEL) Need(hero.Level >= row.unlock[1], No.Level);
        else Need(AchievementRules.HasReached(hero, row.unlock[1]), Track.TooEarly);
        hero.Pay((StoreShopConst.MoneyType)row.cost[0], row.cost[1]);
        held.Add(new() { id = request.id, pointList = [new() { id = MagicLoopMode.FirstPoint }] });
        hero.Send(new MagicLoopInfoMsg_106_1 { list = [held[^1]] });
        return new MagicLoopUnlockMsg_106_3 { id = request.id };
    }

    public static object On(Hero hero, Request_106_4 request)
    {
        var (loop, point, row) = PointOf(hero, request.id, request.pointId);
        Need(point.lvl == row.attr.Length, Track.TooEarly);
        Need(!point.isAwake, Track.AtTheTop);
        hero.Pay(Shelves.Cost(hero, row.awake_cost[0], row.awake_cost[1], request.autoBuy));
        point.isAwake = hero.Chance.Hits((int)row.awake_possibility);
        return new MagicLoopAwakeMsg_106_4 { code = point.isAwake ? (ushort)0 : MagicLoopControl.AwakeningFailed, id = loop.id, updatePointList = [point] };
    }

    public static void On(Hero hero, Attributes sum)
    {
        foreach (var loop in hero.Record<Loops>().Held)
        {
            var row = Row<SysMagicLoopListVo>(loop.id);
            var atTop = loop.pointList.Count(static point => point.lvl >= MagicLoopMode.MAX_POINT_LEVEL);
            sum.Add(row.unlock_attr);
            sum.Add([.. row.attr.Where(tier => tier[0] <= atTop).Select(static tier => tier[1..])]);
            foreach (var point in loop.pointList.Where(static point => point.lvl > 0))
            {
                var gains = RowOf(loop.id, point.id);
                sum.Add(point.isAwake ? [gains.attr[point.lvl - 1], gains.awake_attr] : [gains.attr[point.lvl - 1]]);
            }
        }
    }

    public static void On(Hero hero, NewVeteran _) => hero.Give(Item(Stone, 40));

    public static void On(World _, Shelves shelves)
    {
        shelves.Sell(Stone, 5);
        shelves.Sell(SilverThread, 12);
        shelves.Sell(Bell, 60);
    }

    private static SysMagicLoopVo RowOf(ushort loop, byte point) => Row<SysMagicLoopVo>(loop * 100 + point);

    private static (PMagicLoop, PMagicPoint, SysMagicLoopVo) PointOf(Hero hero, ushort loopId, byte pointId)
    {
        var loop = hero.Record<Loops>().Held.Find(one => one.id == loopId) ?? throw Track.TooEarly;
        return (loop, loop.pointList.Find(one => one.id == pointId) ?? throw Track.TooEarly, RowOf(loopId, pointId));
    }
}
