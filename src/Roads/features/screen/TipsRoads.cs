namespace Lanternvale.Roads;

public sealed partial class TipsRoads : Road
{
    private const uint
        Coat = 23003,
        Boots = 23008,
        Amulet = 23014,
        Almanac = 440004,
        Whetstone = 100001,
        Moth = 1001,
        Pipkin = 201,
        PetCollar = 100890,
        StarSoul = 100892,
        WingSkill = 61100,
        SunStone = 100095;
    private const PopupRule Kept = PopupRule.B_ManualRule;

    public void A_tip_shows_while_its_icon_is_held()
    {
        AsVeteran();
        var medal = GameContent.Rows<SysMedal>().First().unikey;
        Open(() => ActivityTipsView.Instance.openViewByVO(Activity([Whetstone, medal, StarSoul, Coat]), 0, 0));
        See("Three friends and a moth");
        Station("activity");
        foreach (var (slot, tip, words) in (ReadOnlySpan<(int, string, string)>)
            [(1, "GoodsTipsView", "Whetstone"), (2, "MedalTipsView", "Tips.Base"), (3, "GoodsTipsView", "Evening Star")])
        {
            Hold("grid/item", nth: slot - 1);
            See(tip);
            See(words);
            Station(tip);
            Release();
            Gone(tip);
        }
    }

    public void Texts_monsters_and_treasures_have_tips()
    {
        AsVeteran();
        Open(() => TextTipsView.Instance.openView("Guild merit is earned by giving, praying and turning up.", Kept, 0, 0));
        Station("text");
        Click("btn_close");
        Open(() => Opens(MonsterTipsView.Instance));
        See("Lamp Moth");
        Station("monster");
        Click("btn_close");
        Open(() => Opens(TrumpTipsView.Instance));
        See("Pipkin");
        Station("treasure");
        Click("btn_close");
        Closed<TrumpTipsView>();

        // Bound to a widget, they last as long as the press; a text even under the rule that keeps the others.
        Open(() => Opens(ActivityTipsView.Instance));
        var slots = Find("lab/grid").GetAllBelow<ItemContainer>(includeInactive: false).ToList();
        TipsManager.Instance.regisetTipsByTrump(Pipkin, slots[0], PopupRule.A_AutoRule);
        TipsManager.Instance.registTextTips(slots[1], "Held words.", Kept);
        foreach (var (slot, words) in ((string[])["Pipkin", "Held words."]).Index())
        {
            Hold("grid/item", nth: slot);
            See(words);
            Release();
            Gone(words);
        }
    }

    public void A_better_piece_is_compared_worn_and_its_gains_float()
    {
        AsVeteran(stage: static hero =>
        {
            hero.Goods.Wear(hero.Goods.Make(22003));
            Appraised(hero, Coat);
        });
        ClickInBag(Coat);
        Opened<EquiptTipsCompareView>();
        See("right/lab_cur");
        Station("compared");
        Click("left/btn_equip");
        Rises(() => Me.Hp, () => Confirm("EquiptTipsView_6300"));
        Closed<EquiptTipsCompareView>();
        See("Health +");
        See("zhanli");
        Strip("gains", 1.5f);
        Until(() => !IsOpen<AttributeTipsView>(), 10);

        ClickWorn(Coat);
        See("btn_streng");
        Gone("btn_equip");
        Station("worn");
        Click("BagView/btn_sort");
        Closed<EquiptTipsView>();
        ClickWorn(Coat);
        Click("btn_streng");
        Opened<StrengthenView>();
        Closed<GoodsView>();
    }

    public void Many_small_gains_are_soon_told()
    {
        AsVeteran();
        Open(static () => Enumerable.Range(0, 40).ToList().ForEach(static i => AttributeTipsView.Instance.ShowAttributeTips(11 + i % 2, 10)));
        See("+200");
        Until(() => !IsOpen<AttributeTipsView>(), 3);
        Open(static () => Enumerable.Range(7, 45).ToList().ForEach(static type => AttributeTipsView.Instance.ShowAttributeTips(type, 100 + type)));
        See("+151", seconds: 15); // the last of twenty
    }

    public void A_worn_down_piece_is_mended_for_gold_and_a_broken_one_in_time()
    {
        PGoods coat = null!, boots = null!;
        AsVeteran(stage: hero => ((coat = Appraised(hero, Coat)).durability, (boots = Appraised(hero, Boots)).durability) = (40, 0));
        ClickInBag(Coat);
        Click("left/btn_fix");
        Falls(() => Me.gold, () => Confirm());
        Expect(() => coat.durability == 100);

        ClickInBag(Boots);
        Gone("left/btn_equip");
        Click("left/btn_fix");
        Reads("cost/1/time", "15:00");
        Station("broken");
        Falls(() => Me.bindingDiamond, () => Click("btn_bind"));
        ClickInBag(Boots);
        Reads("left/repairtime", "14:");
        Click("left/btn_fix");
        Toast("EquiptRepairTipsView_600");
        Advance(TimeSpan.FromMinutes(16));
        Expect(() => GoodsMode.Instance.GetPGoodsById(boots.id)!.durability == 100);
    }

    public void New_things_are_offered_for_use_one_after_the_other()
    {
        AsBeginner();
        Hero.Give(Item(Almanac, 2));
        Opened<GoodsMindUseView>();
        Station("hint");
        Rises(() => InBag(Whetstone), () => Hero.Give(Item(Whetstone)));
        var stone = GoodsMode.Instance.GoodsDic.Values.First(static goods => goods.goodsId == Whetstone);
        GoodsMindUseView.Instance.pgoods.AddRange([new() { id = 1, goodsId = Whetstone }, stone]); // the first has gone meanwhile
        Rises(() => (Me.Level, Me.exp), () => Click("btn_use"));
        Expect(() => Hero.Count(Almanac) == 0);
        Reads("GoodsMindUseView/name", "Whetstone");
        Falls(() => InBag(Whetstone), () => Hero.Goods.Use(Hero.Goods.Carried(stone.id), stone.count));
        Click("btn_use");
        Toast("GoodsMindUseView_300");
        Closed<GoodsMindUseView>();

        Hero.Give(Item(Almanac));
        Opened<GoodsMindUseView>();
        Until(() => !IsOpen<GoodsMindUseView>(), 11);
        Expect(() => Hero.Count(Almanac) == 1);
    }

    public void A_weapon_of_the_own_calling_tells_what_it_would_add()
    {
        AsBeginner(stage: static hero =>
        {
            hero.SetLevel(12);
            hero.Give(Item(20003));
        });
        ClickInBag(20003);
        Reads("left/lab_fightPoint", $"{GoodsMode.Instance.GetUpdateEquipFight(GoodsMode.Instance.GetPGoodsByGoodsId(20003)!.id) - Me.FightPoint}");
    }

    public void The_recommended_piece_of_a_track_is_put_on_once()
    {
        AsVeteran();
        var wings = new Wings();
        Open(() => ChoiceequipView.Instance.OpenView(1, wings, Whetstone));
        See("0000/now");
        See("0002/tuijian"); // the phoenix's is better, and too fine for these wings
        Click("0002");
        Reads("detail/name", "Heron");
        Station("choice");
        Click("btn_wear");
        Click("btn_wear");
        Toast("ChoiceequipView_300");
        Expect(() => wings.PutOnIds.SequenceEqual([3u]));
    }

    public void The_tower_button_follows_each_opening_of_a_medal()
    {
        AsVeteran();
        var last = GameContent.Rows<SysMedal>().First(static medal => medal.next == 0).unikey;
        Open(() => MedalTips.Instance.openViewByID(last, Kept, 0, 0, true, istyle: 1));
        See("MedalTips_700");
        Gone("btn_on");
        Gone("nextAttr");
        Station("last");
        Open(() => Opens(MedalTips.Instance));
        Click("btn_on");
        Closed<MedalTips>();
    }

    public void A_wing_skill_is_awakened_or_its_sources_are_shown()
    {
        AsBeginner(stage: static hero => hero.Give(Item(SunStone)));
        Open(() => Opens(SkilltipsView.Instance));
        Reads("use/label", "SkilltipsView_1200");
        Click("use");
        Sent("51_5");

        RaiseTo(WingSkill + 1);
        Reads("use/label", "SkilltipsView_1300");
        Station("awake");
        Click("use");
        NotSent("51_5");
        Opened<GoodsGuideToGetView>().CloseView();

        RaiseTo(WingSkill + 2);
        Click("use");
        Toast("SkilltipsView_1100");

        void RaiseTo(uint skill) => Push(new WingSkillUpdateMsg_51_6 { skillList = [new() { key = 1, val = skill }] });
    }

    private static PGoods Appraised(Hero hero, uint kind)
    {
        var piece = hero.Goods.Put(hero.Goods.Make(kind), GoodsConst.REPOS_BAGEQUIP);
        piece.equip[0].appraiseAttr = [new() { type = 1, val = 420, color = 3 }, new() { type = 13, isPerc = true, val = 125, color = 5 }];
        return piece;
    }

    private static SysDailyActivityVo Activity(uint[] rewards) => new()
    {
        id = 62, name = "Team Dungeons", info = "Every evening,\nfrom eight", max = 30, des = "Three friends and a moth.",
        rewards = $"[{string.Join(',', rewards)}]", rewards_bind = "[100002]",
    };

    private sealed class Wings : IEquippedTrack
    {
        public readonly List<uint> PutOnIds = [];
        public List<PGoods> Worn { get; } = [new() { id = 1, goodsId = 24701, pos = 1, star = 1 }];
        public uint Stage => 3;
        public List<PGoods> Candidates(byte pos) => [new() { id = 2, goodsId = 24703 }, new() { id = 3, goodsId = 24702, star = 2 }];
        public void PutOn(uint id) => PutOnIds.Add(id);
        public void TakeOff(uint id) { }
    }

    private static void Opens(ActivityTipsView view) => view.openViewByVO(Activity([Whetstone, Coat]), 0, 0);
    private static void Opens(AttributeTipsView view) => Enumerable.Range(7, 8).ToList().ForEach(type => view.ShowAttributeTips(type, 12));
    private static void Opens(ChoiceequipView view) => view.OpenView(1, new Wings(), Whetstone);
    private static void Opens(EquiptRepairTipsView view) => view.OpenView(new() { goodsId = Boots }, GameContent.Row<SysEquipVo>(Boots)!, GoodsMode.EQUIP_BAG_REPOS);
    private static void Opens(EquiptTipsCompareView view) => view.OpenView(GoodsConst.GetEquipPGoodsInfoByGoodsId(Coat), 0);
    private static void Opens(EquiptTipsView view) => view.OpenViewById(Amulet, EquiptTipsState.BagShow, Kept, null, null, null);

    private void Opens(GoodsMindUseView view)
    {
        Rises(() => InBag(Almanac), () => Hero.Give(Item(Almanac)));
        view.OpenView(GoodsMode.Instance.GetPGoodsByGoodsId(Almanac)!);
    }

    private static void Opens(GoodsTipsView view) => view.openViewByGoodsId(Whetstone, Kept, 0, 0, static _ => { }, "Sell");
    private static void Opens(MedalTips view) => view.openViewByID(GameContent.Rows<SysMedal>().First().unikey, Kept, 0, 0, true, 0);
    private static void Opens(MonsterTipsView view) => view.openViewByMonsterVo(Moth, Kept, 0, 0, ViewLayer.TopUILabyer);
    private static void Opens(PetEquipTipsCompareView view) => view.OpenView(GameContent.Row<SysItemVo>(PetCollar)!, 1, new() { trumpId = Pipkin });
    private static void Opens(PetEquipTipsView view) => view.OpenViewById(Pipkin, PetCollar, 1, EquiptTipsState.BagShow);
    private static void Opens(SkilltipsView view) => view.OpenView(WingSkill, 1);
    private static void Opens(SoulExpTipsView view) => view.openView(new() { soulId = GameContent.Rows<SysSoul>().First().unikey }, Kept, 0, 0);
    private static void Opens(SoulStarTipsView view) => view.openViewByGoods(new() { goodsId = StarSoul, count = 1, starSoul = [new() { smeltLvl = 2 }] }, 0, 0);
    private static void Opens(TextTipsView view) => view.openView("A few words.", Kept, 0, 0);
    private static void Opens(TrumpTipsView view) => view.openViewByTrumpId(Pipkin, Kept, 0, 0);
}
