namespace Lanternvale.PracticeServer.Rules;

/// <summary>A level's slots are signed one after another, with its paper or, by a VIP, with diamonds.</summary>
public static class ContractRules
{
    public const uint BladeNote = 100931, ShieldNote = 100934, WardNote = 100937;
    private const int FirstOfAttack = 201;
    private static readonly Refusal AllSigned = new(8601);

    /// <summary>The signed slots by the key of their level's row.</summary>
    public sealed class Contracts { public Dictionary<uint, byte> Signed = []; }

    public static object On(Hero hero, Request_86_1 _) => new ContractInfoMsg_86_1
    {
        list = [.. SignedBy(hero).Select(static one => new PContract { type = (byte)one.Level.type, lvl = (byte)one.Level.lvl, n = one.Slots })],
    };

    public static object On(Hero hero, Request_86_2 request)
    {
        hero.NeedGate(UIGuideConst.UI_Contract);
        var level = Rows<SysContractVo>().FirstOrDefault(row => row.type == request.type && row.lvl == request.lvl) ?? throw No.SuchThing;
        var signed = hero.Record<Contracts>().Signed;
        var slots = signed.GetValueOrDefault(level.unikey);
        Need(slots < level.number, AllSigned);
        Need(request.useGoods || hero.Vip >= level.vip_lvl, No.Vip);
        hero.Pay(request.useGoods ? Item(level.goods[0]) : Diamonds(level.diam));
        return new ContractDoMsg_86_2 { type = request.type, lvl = request.lvl, n = signed[level.unikey] = ++slots };
    }

    public static object On(Hero hero, Request_14_31 request)
    {
        GemRules.Merge(hero, [.. request.list.SelectMany(static step => step.gems)]);
        return new SmeltOneKeyMergeMsg_14_31();
    }

    public static void On(Hero hero, Attributes sum)
    {
        foreach (var (level, slots) in SignedBy(hero)) sum.Add((PropertyConst)level.att[0], level.att[1] * slots);
    }

    public static void On(World _, Shelves shelves)
    {
        foreach (var note in (ReadOnlySpan<uint>)[BladeNote, ShieldNote, WardNote]) shelves.Sell(note, 10);
    }

    public static void On(Hero hero, NewVeteran _)
    {
        hero.Record<Contracts>().Signed[FirstOfAttack] = 2;
        hero.Give(Item(BladeNote, 14));
    }

    private static IEnumerable<(SysContractVo Level, byte Slots)> SignedBy(Hero hero) =>
        hero.Record<Contracts>().Signed.Select(static pair => (Row<SysContractVo>(pair.Key), pair.Value));
}
