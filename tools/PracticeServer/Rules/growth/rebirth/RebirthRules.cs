using com.game.module.Tasks;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>Each new life brings a mask. Its souls come from a line of tasks, one from each, in the order in which the rows list them.</summary>
public static class RebirthRules
{
    public const uint Lacquer = 500701;

    public static readonly Refusal TooWeak = new(12801), SoulsMissing = new(12802);

    private const uint FeedsToFill = 10;

    public sealed class Lives
    {
        /// <summary>One for each rebirth.</summary>
        public List<PRebirthMask> Masks = [];
        public int Souls;
    }

    public static object On(Hero hero, Request_3_54 _)
    {
        var masks = hero.Record<Lives>().Masks;
        var row = Row<SysRoleRebirthVo>(masks.Count);
        Need(FindRow<SysRoleRebirthVo>(masks.Count + 1) != null, Track.AtTheTop);
        Need(hero.Level >= row.level, No.Level);
        Need(hero.Power >= row.power, TooWeak);
        hero.Pay(Gold(row.gold));
        BeginLife(hero);
        TaskRules.TakeNext(hero, TaskType.RebornMask);
        return new RoleRebirthMsg_3_54 { rebirthLvl = (ushort)masks.Count };
    }

    public static object On(Hero hero, Request_128_1 _) => new RebirthMaskInfoMsg_128_1 { list = hero.Record<Lives>().Masks };

    public static object On(Hero hero, Request_128_2 request)
    {
        var (mask, row) = (MaskOf(hero, request.lvl), Row<SysRoleRebirthVo>(request.lvl));
        Need(mask.state == 0, No.AlreadyYours);
        Need(mask.chipList.Count == row.need.Length, SoulsMissing);
        mask.state = 1;
        mask.attr = [.. row.base_attr.Select(static cap => new PRebirthMaskAttr { type = (byte)cap[0], max = cap[1] })];
        Tell(hero);
        return new RebirthMaskActiveMsg_128_2();
    }

    [Paced]
    public static object On(Hero hero, Request_128_3 request)
    {
        var (mask, cost) = (Whole(hero, request.lvl), Row<SysRoleRebirthVo>(request.lvl).cost);
        Need(mask.attr.Exists(static one => one.value < one.max), Track.Full);
        hero.Pay(Item(cost[0], cost[1]));
        foreach (var one in mask.attr) one.value = Math.Min(one.max, one.value + one.max / FeedsToFill);
        Tell(hero);
        return new RebirthMaskFeedMsg_128_3();
    }

    public static object On(Hero hero, Request_128_5 request)
    {
        var (next, last) = (request.lvl == 0 ? null : Whole(hero, request.lvl), Worn(hero));
        last?.isOn = 0;
        next?.isOn = 1;
        hero.Show(MapTypeConst.ROLE_MASK, request.lvl);
        return new RebirthMaskPutOnMsg_128_5 { putonLvl = request.lvl, takeoffLvl = last?.lvl ?? 0 };
    }

    public static void On(Hero hero, TaskHandedIn handed)
    {
        if (handed.Task.type != (int)TaskType.RebornMask) return;
        hero.Record<Lives>().Souls++;
        Tell(hero);
    }

    public static void On(Hero hero, PRoleAttr sheet)
    {
        sheet.rebirthLvl = (ushort)hero.Record<Lives>().Masks.Count;
        sheet.rebirthMaskLvl = Worn(hero)?.lvl ?? 0;
    }

    public static void On(Hero hero, Attributes sum)
    {
        var masks = hero.Record<Lives>().Masks;
        sum.Add(Row<SysRoleRebirthVo>(masks.Count).attr);
        foreach (var one in masks.SelectMany(static mask => mask.attr)) sum.Add((PropertyConst)one.type, one.value);
    }

    /// <summary>A life ends at its last level; what is gathered there is for the next one.</summary>
    public static void On(Hero hero, LastLevel last) => last.Value = (int)Row<SysRoleRebirthVo>(hero.Record<Lives>().Masks.Count).level;

    public static void On(World _, Shelves shelves) => shelves.Sell(Lacquer, 20);

    /// <summary>At the first level of the next life, unless the hero is beyond it.</summary>
    public static void BeginLife(Hero hero)
    {
        var (masks, before, gathered) = (hero.Record<Lives>().Masks, hero.Level, (long)hero.Exp - (long)hero.ExpFull);
        hero.SetLevel(Math.Max(hero.Level, (int)Row<SysRoleRebirthVo>(masks.Count).level + 1));
        masks.Add(new() { lvl = (byte)(masks.Count + 1), attr = [] });
        if (hero.Level > before) hero.GainExp(gathered, silently: true);
        Tell(hero);
    }

    /// <summary>The tasks for a mask's souls wait for its life, also with those who have grown on without a rebirth.</summary>
    internal static bool HasMaskFor(Hero hero, SysTask task)
    {
        var souls = hero.Record<Lives>().Masks.Sum(static mask => Row<SysRoleRebirthVo>(mask.lvl).need.Length);
        return TaskBook.TasksOf(TaskType.RebornMask).Take(souls).Any(own => own.unikey == task.unikey);
    }

    private static PRebirthMask MaskOf(Hero hero, byte stage) => hero.Record<Lives>().Masks.Find(mask => mask.lvl == stage) ?? throw Track.TooEarly;

    private static PRebirthMask Whole(Hero hero, byte stage) => MaskOf(hero, stage) is { state: not 0 } mask ? mask : throw SoulsMissing;

    private static PRebirthMask? Worn(Hero hero) => hero.Record<Lives>().Masks.Find(static mask => mask.isOn == 1);

    /// <summary>Souls that were earned ahead of their life go to their mask as soon as there is one.</summary>
    private static void Tell(Hero hero)
    {
        var lives = hero.Record<Lives>();
        var earned = Rows<SysRoleRebirthVo>().SelectMany(static row => row.need).Take(lives.Souls).ToList();
        foreach (var mask in lives.Masks) mask.chipList = [.. Row<SysRoleRebirthVo>(mask.lvl).need.Intersect(earned)];
        hero.Send(new RebirthMaskUpdateMsg_128_4 { list = lives.Masks });
    }
}
