namespace Lanternvale.PracticeServer.Rules;

/// <summary>Medicine is taken dose by dose, until the kind has reached the hero's level or its last.</summary>
public static class MedicineRules
{
    private const int Medicine = 7;

    public sealed class Cabinet
    {
        public List<PMedicine> Kinds = [.. Rows<SysMedicineVo>().Select(static row => new PMedicine { type = (byte)row.type, lvl = 1 })];
    }

    public static void On(Hero hero, NewVeteran _)
    {
        foreach (var kind in Kinds(hero))
        {
            kind.lvl = (ushort)(9 - kind.type);
            kind.exp = 15u * kind.type;
        }
        hero.Give(Item(100254, 25), Item(100255, 4));
    }

    public static object On(Hero hero, Request_39_1 _) => new MedicineInfoMsg_39_1 { fightPoint = Power(hero), list = Kinds(hero) };

    public static object On(Hero hero, Request_39_2 request)
    {
        var kind = Kinds(hero).Find(kind => kind.type == request.medicineType) ?? throw No.SuchThing;
        Need(Absorb(hero, kind), No.Goods);
        return new MedicineUpgradeMsg_39_2 { medicine = kind, fightPoint = Power(hero) };
    }

    public static object On(Hero hero, Request_39_3 _) =>
        new MedicineOneKeyUpgradeMsg_39_3 { list = Kinds(hero).FindAll(kind => Absorb(hero, kind)), fightPoint = Power(hero) };

    public static void On(Hero hero, Attributes sum)
    {
        if (hero.Level >= Row<SysGuideLimitVo>(UIGuideConst.UI_GUIDE_MEDICINE).lvl) sum.Add(Gifts(hero));
    }

    private static bool Absorb(Hero hero, PMedicine kind)
    {
        var hasTaken = false;
        while (CanRise() && hero.Goods.InBag.Where(goods => FindRow<SysItemVo>(goods.goodsId) is { type: Medicine } row && row.subtype == kind.type)
            .MaxBy(static goods => goods.bind) is { } dose)
        {
            hero.Goods.Use(dose);
            kind.exp += Numbers(Row<SysItemVo>(dose.goodsId).other)[0];
            hasTaken = true;
            while (CanRise() && Row<SysMedicineGrowUpVo>(kind.lvl).exp is var need && kind.exp >= need)
            {
                kind.lvl = (ushort)(kind.lvl + 1);
                kind.exp -= need;
            }
        }
        return hasTaken;

        bool CanRise() => kind.lvl < hero.Level && FindRow<SysMedicineGrowUpVo>(kind.lvl + 1) != null;
    }

    private static List<PMedicine> Kinds(Hero hero) => hero.Record<Cabinet>().Kinds;

    private static IEnumerable<uint[]> Gifts(Hero hero) => Kinds(hero).Select(static kind =>
        Row<SysMedicineGrowUpVo>(kind.lvl) is var row && kind.type == 1 ? row.hurt : kind.type == 2 ? row.att_max : kind.type == 3 ? row.def_p : row.def_m);

    private static uint Power(Hero hero) => (uint)Raising.Worth(hero, Gifts(hero).Select(static gift => ((PropertyConst)gift[0], (long)gift[1])));
}
