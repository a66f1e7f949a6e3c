using static com.game.consts.GoodsConst;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>Everybody begins with one set; each further one has its price. The veteran owns a second, with a few old things in it.</summary>
public static class SetRules
{
    public const uint FeltHat = 21002, PaddedCoat = 21003, OldBoots = 21008;
    public static readonly Refusal NoWeapon = new(509);

    public sealed class Sets { public List<byte> Owned = [Belongings.FirstSet]; }

    public static void On(Hero hero, PRoleAttr sheet)
    {
        sheet.equipSet = hero.Goods.ActiveSet;
        sheet.equipSetList = [.. hero.Record<Sets>().Owned];
    }

    /// <summary>Nothing is exchanged: every piece stays in its set. One without a weapon cannot be worn.</summary>
    public static object On(Hero hero, Request_5_37 request)
    {
        Need(hero.Record<Sets>().Owned.Contains(request.set), No.SuchThing);
        Need(hero.Goods.InSet(request.set).Exists(static piece => piece.pos == POS_WEAPON), NoWeapon);
        hero.Goods.ActiveSet = request.set;
        return new GoodsSwitchEquipMsg_5_37 { set = request.set };
    }

    /// <summary>Only the next one is for sale.</summary>
    public static object On(Hero hero, Request_5_38 request)
    {
        var owned = hero.Record<Sets>().Owned;
        var prices = Row<SysPriceVo>(PriceConst.SpareSets).diam;
        Need(request.set == owned.Count + 1 && owned.Count <= prices.Length, No.SuchThing);
        hero.Pay(Diamonds(prices[owned.Count - 1]));
        owned.Add(request.set);
        return new GoodsBuyEquipSetMsg_5_38 { setList = [.. owned] };
    }

    /// <summary>Heroes who were saved before there were sets.</summary>
    public static void On(Hero hero, Entered _)
    {
        foreach (var piece in hero.Goods[REPOS_EQUIP].Where(static piece => piece.set == 0)) piece.set = Belongings.FirstSet;
    }

    public static void On(Hero hero, NewVeteran _)
    {
        hero.Record<Sets>().Owned.Add(2);
        var weapon = (uint)Row<SysRoleBaseInfoVo>(hero.Job).weapon;
        foreach (var kind in (uint[])[weapon, FeltHat, PaddedCoat, OldBoots]) hero.Goods.Wear(hero.Goods.Make(kind, bound: true), set: 2);
    }
}
