using com.game.module.DragonVein;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>Ten lights, a rebirth, and ten lights again.</summary>
public static class DragonVeinRules
{
    private const int Gate = 352;

    public sealed class Vein
    {
        /// <summary>The last step that was taken.</summary>
        public ushort Step;
        public bool AwaitsRebirth;
    }

    public static object On(Hero hero, Request_5_42 _) => State(hero.Record<Vein>());

    public static object On(Hero hero, Request_5_43 _)
    {
        hero.NeedGate(Gate);
        var vein = hero.Record<Vein>();
        var next = Row<SysDragonVeinVo>(vein.Step + 1);
        if (vein.AwaitsRebirth)
        {
            Need(hero.Sheet().rebirthLvl >= next.rebirth, No.Level);
            hero.Pay(Items(Row<SysDragonVeinVo>(vein.Step).rebirth_cost));
            vein.AwaitsRebirth = false;
        }
        else
        {
            hero.Pay(Items(next.cost));
            vein.Step = (ushort)next.id;
            vein.AwaitsRebirth = next.position == DragonVienMode.Lights;
        }
        hero.Send(State(vein));
        return new GoodsDragonEvinUpMsg_5_43();
    }

    public static void On(World world, Shelves shelves) => shelves.Sell(DragonVienMode.CostItem, 10);

    public static void On(Hero hero, NewVeteran _)
    {
        hero.Record<Vein>().Step = 4;
        hero.Give(Item(DragonVienMode.CostItem, 60, bound: true));
    }

    /// <summary>Each light gives what its latest step does, and those are the last ten.</summary>
    public static void On(Hero hero, Attributes sum)
    {
        var last = hero.Record<Vein>().Step;
        sum.Add(from step in Rows<SysDragonVeinVo>() where step.id <= last && step.id + DragonVienMode.Lights > last select step.attr);
    }

    private static GoodsDragonEvinMsg_5_42 State(Vein vein) => new() { id = vein.Step, isRebirth = vein.AwaitsRebirth ? (byte)1 : (byte)0 };
}
