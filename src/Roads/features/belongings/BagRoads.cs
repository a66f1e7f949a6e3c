using Lanternvale.ProtocolMirror;

namespace Lanternvale.Roads;

public sealed class BagRoads : Road
{
    private const uint
        Soup = 100125,
        Whetstone = 100001,
        Sunrise = 100136,
        Ruby = 100156,
        Topaz = 100223,
        AmuletPiece = 420001,
        Boots = 22008,
        LinedBelt = 24935;

    public void Tabs_pages_filter_and_tidying()
    {
        AsVeteran(stage: static hero => hero.Goods.Put(hero.Goods.Make(Soup, 7), GoodsConst.REPOS_BAG, position: 120));
        var bag = OpenBag();
        Reads("lab_capacity/lab_capacity", $"{GoodsMode.Instance.GoodsDic.Count}/{Hero.Goods.BagCells}");
        See("ckb_debris/hhhd");
        Station("items");

        Click("togCanUse/togCanUse");
        Expect(() => IsMarked(Whetstone, "mask") && !IsMarked(Soup, "mask"));
        Expect(() => string.Join(' ', Rows<SysItemVo>().Where(static item => item is { can_use: true, filter: false }).Select(static item => item.unikey)), "");
        Station("usable");

        Drag("BagView/content", -300, 0);
        Expect(() => bag.pageIndex, 1);
        Scroll("BagView/content", 1);
        Expect(() => bag.pageIndex, 2);
        TurnTo(5, "BagView");
        Reads("PageView/4/19/num", "7");

        Falls(() => GoodsMode.Instance.GoodsDic.Count, () => Click("btn_sort"));
        Expect(() => GoodsMode.Instance.GetSameGoodsIdListByGoodsId(Soup).Count, 1);
        Closed<GetItemView>();

        Click("ckb_debris");
        Expect(() => bag.pageIndex == 0 && IsMarked(AmuletPiece, "hecheng"));
        Gone("togCanUse/togCanUse");
        Wait(1);
        Station("pieces");

        Click("ckb_gem");
        Reads("lab_capacity/lab_capacity", $"{GoodsMode.Instance.GemDic.Count}/200");
        Expect(() => bag.GetGoods(Topaz)!.pos < bag.GetGoods(Ruby)!.pos && bag.GetGoods(Topaz)!.item.effect != null);
        Station("gems");

        Click("ckb_equip");
        Hero.Give(Item(20002));
        Expect(() => IsMarked(20002, "xin") && !IsMarked(Boots, "xin") && bag.GetGoods(Boots)!.item.effect == null);
        Station("gear");
        ClickInBag(Boots);
        Opened<EquiptTipsCompareView>();
    }

    public void The_filter_for_better_gear_follows_what_is_worn()
    {
        const uint bluePole = 37101, purplePole = 37111;
        AsBeginner(job: 1, level: 50, stage: static hero =>
        {
            foreach (var piece in hero.Goods.Worn.ToList()) hero.Goods.Remove(piece);
            hero.Give(Item(bluePole), Item(purplePole));
        });
        OpenBag();
        Click("ckb_equip");
        Click("togCanUse/togCanUse");
        Expect(() => !IsMarked(bluePole, "mask"));
        var best = Hero.Goods.InBag.First(static piece => piece.goodsId == purplePole).id;
        Open(() => Equip1Control.Instance.requestTakeOnEquip(best, GoodsMode.EQUIP_BAG_REPOS, Me.EquipSet));
        Expect(() => IsMarked(bluePole, "mask"));
    }

    public void Purses_tell_what_was_in_them_whatever_was_used_before()
    {
        const uint almanac = 440004, moneyBag = 400027, purse = 440001;
        AsBeginner();
        Hero.Give(Item(almanac));
        Click("GoodsMindUseView/btn_use");
        Expect(() => InBag(almanac), 0);
        Wait(5);

        Hero.Give(Item(moneyBag));
        Expect(() => InBag(moneyBag), 1);
        Open(static () => GoodsControl.Instance.UseGoodsMany(GoodsMode.Instance.GetPGoodsByGoodsId(moneyBag)!.id, 1)); // as the mall does with one that is bought
        Opened<CommonNewItemsAlertView>();
        Closed<CommonNewItemsAlertView>();

        Hero.Give(Item(purse, 3));
        OpenBag();
        Opened<AutoUseMoneyItem>();
        Click("btn_OK");
        Opened<CommonNewItemsAlertView>();
    }

    public void Cells_open_for_diamonds_or_with_time()
    {
        AsBeginner(stage: static hero => hero.Set(Currency.Diamonds, 40));
        OpenBag();
        TurnTo(3, "BagView");
        Click("PageView/2/7");
        Reads("tanchuang1/tip", "30 diamonds to make room for 3");
        Reads("tanchuang1/itemcd", "00:09:");
        Station("offer");
        Click("tanchuang1/btn_queding");
        Expect(() => (GoodsMode.Instance.capacity, Hero.Count(Currency.Diamonds)), (58, 10));
        Expect(() => !Find<BagItemView>("PageView/2/7").isLock && Find<BagItemView>("PageView/2/8").isLock);

        Click("PageView/2/8");
        Stays(() => GoodsMode.Instance.capacity, () => Click("tanchuang1/btn_queding"));
        Refused(No.Diamonds);
        Station("locked");

        Advance(TimeSpan.FromMinutes(41));
        Reads("lab_capacity/lab_capacity", "/59");
    }

    public void A_draught_heals_and_then_has_to_be_waited_for()
    {
        AsBeginner(stage: static hero => hero.Give(Item(Sunrise, 3), Item(Soup, 2), Item(410003)));
        ClickInBag(Sunrise);
        Click("btn_use");
        NotSent("5_3"); // the hero is whole

        Hero.Hurt(Hero.Health / 2);
        Expect(() => Me.CurHp < Me.Hp);
        ClickInBag(Sunrise);
        Station("detail");
        Rises(() => Me.CurHp, () => Click("btn_use"));
        Toast("Goods.UseSuccess");
        Expect(() => InBag(Sunrise) == 2 && GoodsView.Instance.GetGoods(Sunrise)!.Object.Get<Sprite>("spr_cd")?.FillAmount is > 0 and < 1);
        Wait(5);
        Station("shade");

        ClickInBag(Soup);
        Falls(() => InBag(Soup), () => Click("btn_use"));
        Sent("13_31");

        ClickInBag(410003);
        Click("btn_use");
        Toast("GoodsDetailView_500");
        NotSent("5_3");
    }

    public void Soup_that_is_too_strong_says_from_which_level_on_and_is_kept()
    {
        const uint grandmothers = 100127;
        AsBeginner(stage: static hero => hero.Give(Item(grandmothers)));
        ClickInBag(grandmothers);
        Reads("lblUseTip", "from level 30 on");
        Click("btn_use");
        Toast("GoodsDetailView_500");
        NotSent("13_31");
    }

    public void A_box_is_looked_into_and_opened()
    {
        AsBeginner(stage: static hero => hero.Give(Item(410002), Item(410004, 5), Diamonds(30)));
        ClickInBag(410004);
        Dead("btn_use");
        Station("fare");
        Click("GoodsDetailView/btn_close");

        ClickInBag(410002);
        Click("btn_sell");
        Opened<GiftBagPreviewView>();
        See("Fine Whetstone");
        Station("preview");
        Click("btnClose");

        Click("btn_use");
        Opened<CommonNewItemsAlertView>();
        Expect(() => Count("CommonNewItemsAlertView/pzk"), 8);
        Station("first page");
        Click("CommonNewItemsAlertView/mask");
        Expect(() => Count("CommonNewItemsAlertView/pzk"), 3);
        Station("second page");
        Closed<CommonNewItemsAlertView>();
        Expect(() => InBag(410002) == 0 && InBag(Whetstone) == 5 && !IsOpen<GoodsDetailView>());
    }

    public void The_last_gift_of_a_stack_makes_room_for_what_is_in_it()
    {
        const uint suit = 100884;
        AsBeginner(stage: static hero =>
        {
            hero.Give(Item(suit));
            hero.Goods.BagCells = (byte)hero.Goods[GoodsConst.REPOS_BAG].Count;
        });
        Hero.Ask(new Request_5_3 { id = Hero.Goods.InBag.First(static goods => goods.goodsId == suit).id });
        Expect(() => Hero.Count(suit), 0L);
    }

    public void One_thing_is_chosen_from_a_gift()
    {
        AsBeginner(stage: static hero => hero.Give(Item(410005)));
        ClickInBag(410005);
        Click("btn_use");
        Opened<SelectGiftView>();
        Station("choices");
        Click("btn_open", beside: "Rough Ruby");
        Confirm("Rough Ruby");
        Closed<SelectGiftView>();
        Expect(() => (InBag(100161), InBag(410005)), (3, 0));
    }

    public void What_is_left_of_the_pieces_loses_its_mark()
    {
        AsBeginner(stage: static hero => hero.Give(Item(AmuletPiece, 5, bound: true), Item(AmuletPiece, 10), Gold(500)));
        OpenBag();
        Click("ckb_debris");
        Expect(() => IsMarked(AmuletPiece, "hecheng"));
        Open(static () => GoodsControl.Instance.combineGoods(AmuletPiece, 1, isBind: false));
        Expect(() => InBag(AmuletPiece) == 5 && !IsMarked(AmuletPiece, "hecheng"));
    }

    public void Materials_are_compounded()
    {
        AsBeginner(stage: static hero => hero.Give(Item(Ruby, 10), Item(100176, 2), Item(AmuletPiece, 4), Item(AmuletPiece, 6, bound: true), Gold(500)));
        ClickInBag(Ruby);
        Reads("use_count/Label", "3/3");
        Slide("numSelect/slider", 0);
        Reads("use_count/Label", "1/3");
        Slide("numSelect/slider", 0.66f);
        Reads("use_count/Label", "2/3");
        Reads("lblPrice", "200");
        Station("two");
        Click("btn_compound");
        Toast("GoodsControl_400");
        Expect(() => (InBag(Ruby), InBag(100161), Me.gold), (4, 2, 800ul));

        ClickInBag(100176);
        Dead("btn_compound");
        Click("btn_decrease");
        Reads("use_count/Label", "0/0");
        Station("too few");

        ClickInBag(AmuletPiece);
        Click("btn_compound");
        Confirm("GoodsDetailView_2700");
        Expect(() => GoodsMode.Instance.getGoodsCountInBag(22014, bind: 1), 1);
    }

    public void Three_are_sold_and_one_is_shown()
    {
        AsBeginner(stage: static hero => hero.Give(Item(Soup, 2), Item(Whetstone, 5)));
        ClickInBag(Soup);
        Click("btn_show");
        Confirm("TrumpInfoView_1700");

        Open(() => GoodsDetailView.Instance.OpenView(GoodsMode.Instance.GetPGoodsByGoodsId(Whetstone))); // not what is chosen in the bag
        Click("btn_sell");
        Click("GoodsSellView/btn_add");
        Click("GoodsSellView/btn_add");
        Reads("lblSellTotal", "60");
        Station("three");
        Rises(() => Me.gold, () => Click("GoodsSellView/btn_sell"));
        Toast("GoodsControl_200");
        Expect(() => (InBag(Whetstone), InBag(Soup), Me.gold), (2, 2, 560ul));
        Reads("lblGoodsCount", "2");
    }

    public void Purses_are_emptied_when_the_bag_opens()
    {
        AsBeginner(stage: static hero => hero.Give(Item(440001, 2), Item(400027), Item(440002)));
        OpenBag();
        Reads("gold/label", "12000");
        Reads("diam/label", "50");
        Station("offer");
        Click("btn_OK");
        Expect(() => (Me.gold, GoodsConst.GetAmount(GoodsConst.DIAM_GOODS_ID), InBag(440001)), (12500ul, 50ul, 0));
    }

    public void A_card_asks_before_it_replaces_another_and_a_pass_leads_somewhere()
    {
        AsBeginner(stage: static hero => hero.Give(Item(100239), Item(100261), Item(440005), Item(440003, 3), Item(440006)));
        ClickInBag(440003);
        Reads("lblUseTip", "Keeps until");
        Station("timed");
        Rises(() => Me.Level, () => Click("btn_use"));
        Closed<CommonNewItemsAlertView>();

        ClickInBag(100239);
        Click("btn_use");
        Expect(() => Me.nameColorChange == 1);
        ClickInBag(100261);
        Click("btn_use");
        Confirm("Rainbow Ink");
        Expect(() => Me.nameColorChange == 3);

        ClickInBag(440005);
        Gone("numSelect");
        Click("btn_use");
        Closed<GoodsView>();
        NotSent("5_3");
    }

    public void A_firework_is_lit()
    {
        AsBeginner(stage: static hero => hero.Give(Item(GoodsConst.FIREWORKS, 2)));
        ClickInBag(GoodsConst.FIREWORKS);
        Falls(() => InBag(GoodsConst.FIREWORKS), () => Click("btn_use"));
    }

    public void A_bag_that_closes_at_once_leaves_no_doll_behind()
    {
        AsBeginner();
        GoodsView.Instance.OpenView(GoodsMode.BagCategory.Item);
        Until(static () => EquipList.Existing is { IsOpened: true, gameObject: null }, 5);
        GoodsView.Instance.CloseView();
        Wait(1);
        Expect(static () => !IsOpen<EquipList>());
    }

    public void What_is_picked_up_floats_and_lies_in_the_bag()
    {
        AsBeginner(map: 10001);
        SpoilRules.Drop(Hero, (Hero.X, Hero.Y), Item(Whetstone, 3));
        Opened<GetItemView>(seconds: 10);
        See("Whetstone x3");
        Wait(0.5f);
        Station("floating");
        Closed<GetItemView>();
        Expect(() => InBag(Whetstone), 3);

        SpoilRules.Drop(Hero, (Hero.X, Hero.Y), Item(LinedBelt));
        Opened<GetItemView>(seconds: 10);
        See("Lined Belt x1");
        Gone("Broken", seconds: 0);
    }

    public void What_will_not_keep_and_what_should_be_used_at_once_say_so()
    {
        AsBeginner(stage: static hero => hero.Goods.Put(hero.Goods.Make(440003), GoodsConst.REPOS_BAG).expire = hero.Clock.Now + 3600);
        Advance(TimeSpan.FromMinutes(2));
        Station("reminder");
        Confirm("Fresh Dumpling");

        Hero.Give(Item(440004, 2), Item(GoodsConst.RANDOM_TREASUREMAP));
        Opened<GoodsMindUseView>();
        Expect(() => InBag(GoodsConst.WabaoItemId) + InBag(GoodsConst.WabaoRareId), 1); // the folded map has opened by itself

        Advance(TimeSpan.FromDays(1));
        Expect(() => InBag(440003), 0);
    }

    public void Worn_gear_is_mended()
    {
        AsVeteran(stage: static hero => (hero.Goods.Worn[0].durability, hero.Goods.Worn[1].durability) = (20, 0));
        Click("durable");
        Confirm("Bram Thimble");
        Station("price");
        Falls(() => Me.gold, () => Confirm("gold, 10 diamonds"));
        Toast("GoodsMode_500");
        Gone("durable");
    }

    public void Gear_that_is_taken_off_needs_no_mending()
    {
        AsVeteran(stage: static hero => hero.Goods.Worn[1].durability = 0);
        See("durable");
        Open(() => Equip1Control.Instance.requestTakeOffEquip(Hero.Goods.Worn[1].id, Me.EquipSet));
        Gone("durable");
    }

    public void Without_VIP_worn_gear_is_taken_to_the_smith()
    {
        AsVeteran(stage: static hero =>
        {
            hero.Vip = 0;
            hero.Goods.Worn[0].durability = 29;
        });
        Click("durable");
        Confirm("Bram Thimble");
        Opened<NpcDialogView>(seconds: 30);
        Station("smith");
        Click("Repairs");
        Falls(() => Me.gold, () => Confirm("GoodsMode_800"));
        Gone("durable");
    }

    public void Where_the_client_leads_the_fight_a_draught_heals_whatever_was_looked_at_last()
    {
        AsVeteran(map: 20011);
        GoodsView.Instance.currentGoods = GoodsMode.Instance.GetPGoodsByGoodsId(Soup); // as the offer to use something leaves it
        Me.CurHp = Me.Hp / 2;
        GoodsControl.Instance.CopyUseGoods(id: 77, Sunrise);
        Push(new GoodsUseMsg_5_3 { id = 77 });
        Expect(() => Me.CurHp > Me.Hp * 3 / 4);
    }

    private static bool IsMarked(uint goodsId, string mark) => GoodsView.Instance.GetGoods(goodsId)?.Object.Find(mark)!.ActiveSelf == true;
}
