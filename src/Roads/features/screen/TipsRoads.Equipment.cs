namespace Lanternvale.Roads;

// Pieces with more to tell, and the ways that lead on from their tips.
public sealed partial class TipsRoads
{
    private const uint PlainAmulet = 22014, MothWings = 50009, ForeignCoat = 37233, MarriageRing = 60008, LinedBelt = 24935;

    public void Two_amulets_stand_side_by_side_and_close_together()
    {
        AsVeteran(stage: static hero =>
        {
            hero.Goods.Wear(hero.Goods.Make(PlainAmulet));
            hero.Give(Item(Amulet));
        });
        ClickInBag(Amulet);
        See("right/lab_cur");
        Expect(() => Find("left/lab_name").Transform.Position.X < Find("right/lab_name").Transform.Position.X);
        Station("amulets");
        Click("left/btn_close");
        Closed<EquiptTipsCompareView>();
        ClickWorn(PlainAmulet);
        See("Equip.BtnUp");
    }

    public void Wings_amulets_and_keepsakes_are_put_on_from_the_bag_until_nothing_better_is_left()
    {
        AsBeginner(job: 1, level: 50);
        OpenBag();
        Hero.Give(Item(ForeignCoat), Item(MothWings), Item(PlainAmulet), Item(Amulet), Item(LinedBelt));
        Expect(() => GoodsMode.Instance.IsEquipReMind);
        foreach (var (kind, tip) in (ReadOnlySpan<(uint, string)>)
            [(MothWings, "EquiptTipsView"), (PlainAmulet, "EquiptTipsView"), (Amulet, "left"), (LinedBelt, "EquiptTipsView")])
        {
            ClickInBag(kind);
            Station($"{kind}");
            if (kind == MothWings) Reads("baseAttr/value", "200");
            Push(new GoodsFixDurabilityMsg_5_30()); // another piece is mended only now
            Toast("GoodsMode_500");
            Click($"{tip}/btn_equip");
            Confirm("EquiptTipsView_6300");
            Expect(() => Hero.Goods.Worn.Exists(worn => worn.goodsId == kind));
        }
        Expect(() => !GoodsMode.Instance.IsEquipReMind);
    }

    public void A_suit_adds_its_share_beside_each_name()
    {
        AsVeteran(stage: static hero =>
        {
            hero.Goods.Wear(Appraised(hero, Coat));
            foreach (var piece in hero.Goods.Worn) piece.prefix = 4;
        });
        ClickWorn(Coat);
        Reads("baseAttr/value", "Sung-about");
        Station("suit");
        Expect(() => Find<Label>("strengthenAttr/lab").Height, Find<Label>("strengthenAttr/value").Height);
    }

    public void Sets_of_polish_are_paged_up_to_the_last_that_holds_any()
    {
        AsVeteran(stage: static hero => hero.Outfit[0].polishAttrs = hero.World.Cast["Odette"].Outfit[0].polishAttrs);
        ClickWorn(Hero.Goods.WornAt(1)!.goodsId);
        See("EquiptTipsView/panel_bar");
        Reads("xilianAttr/zhuan", "Set 1");
        Click("xilianAttr/rightButton");
        Reads("xilianAttr/zhuan", "Set 2");
        Click("xilianAttr/rightButton");
        Reads("xilianAttr/zhuan", "Set 2");
        Station("polish");
    }

    public void Another_players_ring_names_her_partner()
    {
        AsVeteran();
        Open(() => OtherInfoView.Instance.OpenView(Cast["Odette"].Id));
        ClickSlot(OtherInfoView.Instance, MarriageRing);
        Reads("lab_quality", "Corin");
        See("specialAttr/lab_value");
        Gone("btn_train");
        Station("ring");
    }

    public void A_broken_piece_is_mended_at_once_and_an_unknown_one_only_offers_appraisal()
    {
        PGoods boots = null!;
        AsVeteran(stage: hero =>
        {
            hero.Goods.Wear(boots = Appraised(hero, Boots));
            boots.durability = 0;
            hero.Give(Item(Coat));
        });
        ClickWorn(Boots);
        Station("broken");
        Click("btn_fix");
        Falls(() => Me.diamond, () => Click("btn_diam"));
        Expect(() => RoleMode.Instance.getEquipById(boots.id)!.durability == 100);

        ClickInBag(Coat);
        See("left/btn_identify");
        Gone("left/btn_equip");
        Click("left/btn_identify");
        Closed<EquiptTipsCompareView>();
        Opened<IdentifyMainView>();
    }

    private void ClickWorn(uint kind) => ClickSlot(OpenBag(), kind);

    private void ClickSlot(IView window, uint kind)
    {
        Expect(() => Slot() != null);
        Click(Slot()!.Object);
        Opened<EquiptTipsView>();

        ItemContainer? Slot() => window.gameObject?.GetAllBelow<ItemContainer>(includeInactive: false).FirstOrDefault(slot => slot.GoodsId == kind);
    }
}
