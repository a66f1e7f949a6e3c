using static Lanternvale.PracticeServer.Rules.ConstellationRules;

namespace Lanternvale.Roads;

public sealed class DragonSpiritRoads : Road
{
    private const byte Body = 3, Hands = 10;

    private static DragonSpiritMode Mode => DragonSpiritMode.Instance;

    public void The_dragon_is_dressed_dressed_better_and_undressed()
    {
        AsVeteran(stage: hero =>
        {
            hero.Goods.Put(Starwoven(hero, Coat), GoodsConst.REPOS_BAGEQUIP);
            hero.Goods.Put(Starwoven(hero, Mantle, bound: false), GoodsConst.REPOS_BAGEQUIP);
        });
        Open<RoleView>();
        Click("ckb_DragonSpirit");
        See("Equipt/3/jiantou");
        Station("spirit");
        Click("Equipt/4");
        Toast("DragonSpiritView_100");

        Click("Equipt/3");
        Reads("item0/name", "Mantle");
        See("item0/tuijian");
        Hold("item1/ic");
        See("lab_fightPoint");
        Station("compare");
        Release();
        Closed<DragonSpiritEquiptTipsView>();
        Click("list/item1");
        Rises(() => Me.fightPoint, () => Click("btn_dress"));

        Click("Equipt/3");
        See("btn_replace/hhhd");
        Station("worn");
        Click("btn_replace");
        Click("btn_dress");
        Confirm("DragonSpiritView_400");
        Gone("Equipt/3/jiantou");
        Expect(() => Mode.ShowTips, false);
        Click("btn_suosou");
        Reads("attrs/line0", "900");
        See("2.5%");
        Station("summary");
        Click("window/btn_close");

        Click("Equipt/3");
        Click("btn_demount");
        Expect(() => Mode.PieceAt(Body) == null && Mode.ShowTips);
        Click("btn_change");
        Opened<DragonVienView>();
        Click("btn_change");
        Opened<DragonSpiritView>();
    }

    public void Its_level_marks_it()
    {
        AsVeteran(level: 43, stage: static hero => hero.Goods.Put(Starwoven(hero, Coat), GoodsConst.REPOS_BAGEQUIP));
        Expect(() => !Mode.ShowTips);
        Hero.SetLevel(44);
        Expect(() => Mode.ShowTips);
    }

    public void A_piece_under_plain_gear_sleeps()
    {
        AsVeteran(stage: hero => hero.Goods.Remove(hero.Goods.WornAt(Hands)!));
        Open(UIGuideConst.UI_DRAGONSPIRIT);
        Expect(() => DragonSpiritView.Instance.GetPropertys().Count, 0);
        Click("Equipt/10");
        See("activeno");
        Gone("btn_demount");
        Station("asleep");
        Click("DragonSpiritEquiptTipsView/btn_close");
        Click("Equipt/3");
        See("noequip");
        Click("btn_dress");
        NotSent("5_34");
        Station("nothing fits");
    }

    public void Every_piece_of_a_message_counts()
    {
        AsVeteran();
        var coat = Starwoven(Hero, Coat);
        var sash = Starwoven(Hero, Sash);
        var mitts = Mode.PieceAt(Hands)!;
        Push(new GoodsInfoMsg_5_1 { repos = GoodsConst.REPOS_DragonSpirit, goodsInfo = [coat, sash, new() { id = mitts.id, goodsId = mitts.goodsId }] });
        Expect(() => Mode.DragonSpiritEquipList.Select(static piece => piece.id).SequenceEqual(new[] { coat.id, sash.id }));
        Push(new GoodsDeleteMsg_5_2 { repos = GoodsConst.REPOS_DragonSpirit, id = [coat.id, sash.id] });
        Expect(() => Mode.DragonSpiritEquipList.Count, 0);
    }

    private void Opens(DragonSpiritEquiptTipsView view) => view.OpenView(Starwoven(Hero, Coat), DragonSpiritEquiptTipsView.EquiptTipsState.EquipListShow);
}
