namespace Lanternvale.PracticeServer.Rules;

/// <summary>What is done to the pieces themselves: reforging, composing and forging.</summary>
public static class PieceRules
{
    private const int Orange = 5, ChanceOfTwo = 6000, Forging = 365;
    private const uint SkyCoat = 23103, WardensBoots = 22008;

    /// <summary>A piece of the body is the one that remains, in whatever set it is.</summary>
    public static object On(Hero hero, Request_14_19 request)
    {
        hero.NeedGate(UIGuideConst.UI_GUIDE_REBORN);
        var (main, second) = (Piece(hero, request.equipId1), Piece(hero, request.equipId2));
        Need(main != second && main.goodsId == second.goodsId && Row<SysEquipVo>(main.goodsId).color >= Orange, WorkshopRules.NoMatch);
        var (kept, used) = IsInSet(hero, second) && !IsInSet(hero, main) ? (second, main) : (main, second);
        kept.equip[0].appraiseAttr = (request.attrEquip == 1 ? main : second).equip[0].appraiseAttr;
        kept.equip[0].transLvl++;
        hero.Goods.Use(used);
        return new SmeltTransMsg_14_19 { equipId = kept.id, transLvl = kept.equip[0].transLvl };
    }

    /// <summary>
    /// Three always join. Two low ones may, and when they do not, the plainer one is lost. The best hidden attributes stay, unless others are named.
    /// </summary>
    public static object On(Hero hero, Request_14_47 request)
    {
        hero.NeedGate(UIGuideConst.UI_SYNTHESIS);
        var pieces = request.equipList.Select(named => Piece(hero, named.val)).Distinct().ToList();
        Need(pieces.Count is 2 or 3 && pieces.TrueForAll(piece => piece.goodsId == pieces[0].goodsId), WorkshopRules.NoMatch);
        var row = Row<SysEquipVo>(pieces[0].goodsId);
        Need(row.target != 0 && (pieces.Count == 3 || row is { grade: <= 2, color: < Orange }), WorkshopRules.NoMatch);
        hero.Pay(Items(row.spend));
        var worn = pieces.Find(hero.Goods.Worn.Contains) ?? pieces.Find(piece => IsInSet(hero, piece));
        if (pieces.Count == 2 && !hero.Chance.Hits(ChanceOfTwo))
        {
            hero.Goods.Use(pieces.Where(piece => piece != worn).MinBy(static piece => (piece.prefix, Luck(piece)))!);
            return new SmeltCombineMsg_14_47();
        }
        var made = hero.Goods.Make((uint)row.target, bound: pieces.Exists(static piece => piece.bind != 0));
        made.prefix = pieces.Max(static piece => piece.prefix);
        made.equip[0].appraiseAttr = (pieces.ElementAtOrDefault(request.no - 1) ?? pieces.MaxBy(Luck)!).equip[0].appraiseAttr;
        pieces.ForEach(piece => hero.Goods.Use(piece));
        if (worn != null && hero.Level >= Row<SysEquipVo>(made.goodsId).lvl) hero.Goods.Wear(made, worn.set);
        else hero.Goods.Put(made, GoodsConst.REPOS_BAGEQUIP);
        return new SmeltCombineMsg_14_47 { id = made.id };
    }

    public static object On(Hero hero, Request_14_49 request)
    {
        hero.NeedGate(Forging);
        var piece = Piece(hero, request.id);
        var row = Row<SysEquipVo>(piece.goodsId);
        var suit = FindRow<SysSuitVo>(piece.prefix + 1) ?? throw WorkshopRules.AtTheTop;
        Need(row.color >= suit.color && row.star == suit.star, WorkshopRules.NoMatch);
        hero.Pay(Items([suit.goods[Math.Clamp(row.grade, 1, suit.goods.Length) - 1]]));
        piece.prefix++;
        return new SmeltPrefixMsg_14_49();
    }

    /// <summary>A suit adds to each piece that carries it, and to all when enough do.</summary>
    public static void On(Hero hero, Attributes sum)
    {
        foreach (var forged in hero.Goods.Worn.Where(static worn => worn.prefix > 0).GroupBy(static worn => Row<SysSuitVo>(worn.prefix)))
        {
            foreach (var own in forged.SelectMany(static worn => GoodsConst.GetSysEquipProperty(Row<SysEquipVo>(worn.goodsId))))
                sum.Add(own.Key, own.Value * forged.Key.att / 100);
            var share = 100 * (forged.Key.suit_att.LastOrDefault(bonus => forged.Count() >= bonus[0])?[1] ?? 0);
            sum.AddShare(PropertyConst.hp, share);
            sum.AddShare(PropertyConst.att, share);
        }
    }

    /// <summary>Two appraised coats to reforge, and boots to compose.</summary>
    public static void On(Hero hero, NewVeteran _)
    {
        foreach (var luck in (ReadOnlySpan<uint>)[1, 2])
            hero.Goods.Put(hero.Goods.Make(SkyCoat), GoodsConst.REPOS_BAGEQUIP).equip[0].appraiseAttr =
                [new() { type = 1, val = 400 * luck, color = (byte)(2 + luck) }, new() { type = (byte)(7 + luck), val = 36, color = 4 },
                    new() { type = 13, val = 60 / luck, color = (byte)(6 - luck) }];
        hero.Give(Item(WardensBoots, 2));
    }

    /// <summary>How fine the hidden attributes of a piece are; 0 before it is appraised.</summary>
    private static int Luck(PGoods piece) => piece.equip[0].appraiseAttr.Sum(static attr => attr.color);

    private static bool IsInSet(Hero hero, PGoods piece) => hero.Goods[GoodsConst.REPOS_EQUIP].Contains(piece);

    private static PGoods Piece(Hero hero, uint id) =>
        hero.Goods.Find(id) is { equip.Count: > 0 } piece && hero.Goods.LocationOf(piece) != GoodsConst.REPOS_STORE ? piece : throw No.Goods;
}
