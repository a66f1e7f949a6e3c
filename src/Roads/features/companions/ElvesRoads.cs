using Lanternvale.ProtocolMirror;
using static Lanternvale.PracticeServer.Rules.ElfRules;

namespace Lanternvale.Roads;

[Excused("NothingLeft with ElfView: ElfView/group/groups/Label", Because = "the devotion to the guild counts, which nobody loses while the window is open")]
public sealed partial class ElvesRoads : Road
{
    private const uint
        FrostStar = 100151,
        Flask = 43001,
        SilverFlask = 43002,
        SoulOfBess = 481023,
        SoulOfRimepuff = 481012;

    private static ElfMode Mode => ElfMode.Instance;
    private static ElfStoreView Store => ElfStoreView.Instance;

    public void Without_elves_only_the_catalogue_opens()
    {
        AsVeteran(stage: static hero => hero.Elves().Clear());
        ClickInMenu("btn_elf");
        Opened<ElfElfListView>();
        foreach (var (tab, toast) in new[] { ("tog_group", "ElfView_100"), ("tog_store", "ElfView_200"), ("tog_Melting", "ElfView_300") })
        {
            Click(tab);
            Toast(toast);
            Expect(() => IsOpen<ElfMapView>() && Find<Toggle>("tog_map").Value);
        }
    }

    public void Soul_pieces_make_a_new_elf()
    {
        AsVeteran(stage: static hero => hero.Give(Item(SoulOfRimepuff, 4)));
        OpenStore();
        Expect(() => Store.m_CurSelectElfID, QueenIcicle); // the best
        Station("store");

        Click("store/tog/2");
        PickPieces(Rimepuff);
        Reads("suipian/lab_num", "4/15");
        Gone("tog_lvl");
        Click("btn_hecheng");
        NotSent("110_8");
        CloseSources();

        Click("store/tog/4");
        PickPieces(BonfireBess);
        Reads("btn_hecheng", "ElfStoreView_100");
        Station("pieces");
        Rises(() => Mode.m_ElfStoreList.Count, () => Click("btn_hecheng"));
        Expect(() => Hero.Count(SoulOfBess) == 0 && Mode.GetElfByElfID(BonfireBess) != null);
    }

    public void Food_raises_the_level_up_to_the_cap_and_a_star_lifts_that()
    {
        AsVeteran(stage: static hero => hero.Set(Honeydew, 200));
        OpenStore();
        var queen = Hero.Elf(Store.m_CurSelectID);
        Rises(() => ElfMode.PowerOf(Mode.GetElfByID(queen.id)!), () => Click("btn_lvl"));
        Reads("lab_elflvl", "LV.2");

        Click("btn_audoLvl");
        Click("btn_cancelUpLvl");
        Wait(0.5f);
        Stays(() => Hero.Count(Honeydew), () => Wait(0.5f));

        Click("btn_meal");
        Reads("lab_lvlresult", "LV.25");
        for (var i = 0; i < 12; i++) Click("btn_decrease");
        Click("ElfUpLvlTips/grid/item0");
        var promised = Text("lab_lvlresult");
        Station("meal");
        Click("btn_use");
        Reads("ElfUpLvlTips/lab_lvl", promised);
        Expect(() => $"LV.{queen.lvl}" == promised && queen.lvl < 25);
        Click("ElfUpLvlTips/btn_close");

        Click("btn_audoLvl");
        Toast("ElfStoreView_800");
        See("lvl/full");
        Gone("btn_lvl");
        Expect(() => !Store.atuojj && queen.lvl == 25);

        Click("tog_star");
        Station("star");
        Click("btn_star");
        Toast("ElfMode_100");
        Click("btn_star");
        NotSent("110_5");
        CloseSources();
        Click("tog_lvl");
        Reads("lvl/lab_lvl", "25/50");

        Hero.Set(Honeydew, 20000);
        Click("btn_meal");
        Click("btn_use");
        Reads("ElfUpLvlTips/lab_lvl", "LV.50");
        Click("btn_use");
        Toast("ElfStoreView_800");
    }

    public void A_refusal_ends_the_feeding_and_takes_the_figure_back()
    {
        AsVeteran();
        OpenStore();
        Hero.Elf(Store.m_CurSelectID).lvl = 25; // unknown to the client
        Click("btn_audoLvl");
        Refused(FullGrown);
        See("btn_audoLvl");
        Expect(() => !Store.atuojj);

        Click("btn_unreal");
        Reads("btn_unreal/label", "Elf.SendHome");
        var following = (Mode.elfID, Mode.ID);
        Hero.Record<Flock>().Earned.Remove(Nightcap);
        Pick(Store.m_Scroll, ElfOf(Nightcap));
        Click("btn_unreal");
        Refused(No.SuchThing);
        Expect(() => (Mode.elfID, Mode.ID), following);
    }

    public void A_twin_opens_a_soul_slot_and_a_plain_elf_fills_it()
    {
        AsVeteran(stage: static hero => hero.GiveElf(Thunderhare));
        OpenStore();
        var hare = ElfOf(Thunderhare);
        Pick(Store.m_Scroll, hare);
        Click("tog_fulin");
        Gone("items/item1"); // four slots for an SR elf
        Click("btn_fulin");
        Toast("ElfStoreView_700");

        Click("items/item0");
        Click("btn_ok");
        Toast("ElfUpgradeView_800");
        Pick(Opened<ElfUpgradeView>().m_Scroll, ElfOf(Thunderhare, 1), ElfOf(Thunderhare, 2));
        Station("twins");
        Click("btn_ok");
        See("items/item2/jia");
        See("items/item4/suo");
        Click("items/item4");
        See("ElfUpgradeView_1400");
        Gone("storelist/PageView/0/item");
        Click("ElfUpgradeView/btn_close");

        Click("items/item2");
        var offer = Opened<ElfUpgradeView>();
        Pick(offer.m_Scroll, ElfOf(Fizzle), ElfOf(Sunpetal), ElfOf(Sootwing));
        Expect(() => offer.m_Scroll.Cells.Count(static cell => cell.Select), 2);
        Click("btn_ok");
        See("items/item2/icon");
        Station("souls");
        Click("btn_property");
        Reads("lab_text33", "Health");
        Station("attributes");
        Click("ElfTipsView/close");

        Click("items/item2");
        Expect(() => hare.list is [{ pos: 0, elfId: Fizzle }]);
        See("items/item2/jia");
        Click("btn_fulin");
        Expect(() => hare.list.Count, 2);
        Click("btn_remove");
        Expect(() => Mode.m_ElfStoreList.TrueForAll(static elf => elf.state == ElfMode.Free));

        Hero.Elves().RemoveAll(static elf => elf.Kind().qlty == ElfMode.R);
        ElfControl.Instance.Send_110_2(0);
        Expect(() => !Mode.Spare(ElfMode.R).Any());
        Click("btn_fulin");
        Toast("ElfStoreView_600");

        Pick(Store.m_Scroll, ElfOf(Mote));
        See("btn_lvl");
        Gone("tog_fulin");
        Gone("store/skill");
    }

    public void Equipment_is_put_on_looked_at_and_taken_off()
    {
        AsVeteran(stage: static hero =>
        {
            hero.Give(Item(Flask), Item(SilverFlask));
            foreach (var elf in hero.Elves()) elf.id += 1 << 16;
        });
        OpenStore();
        var bare = Text("power");
        Click("equip/0");
        Hold("Grid/item0");
        Opened<WingEquipView>();
        Release();
        Closed<WingEquipView>();
        NotSent("110_10");
        Click("Grid/item0");
        Closed<ElfEquipTipView>();
        Expect(() => Text("power") != bare);

        Hold("equip/0", 0.8f);
        Reads("skillname", "+0");
        Gone("Grid/use");
        Expect(() => !IsOpen<ElfEquipTipView>());
        Station("worn");
        Click("ElfEquipInfoTip/close");

        Click("equip/0");
        Station("choice");
        Rises(() => Hero.Goods.InBag.Count(), () => Click("Elf.TakeOff"));
        Reads("power", bare);
    }

    public void A_long_store_is_filled_as_it_is_scrolled()
    {
        AsVeteran(stage: static hero =>
        {
            for (var i = 0; i < 60; i++) hero.GiveElf(Mote);
        });
        OpenStore();
        var list = Store.m_Scroll;
        Expect(() => list.m_PageItemDic.Count, 45);
        for (var i = 0; i < 12; i++) Drag("storelist", 0, 180);
        Expect(() => list.Cells.Count(), list.i_Count);
        Click("store/tog/4"); // the cells left over from the long list are out of the choice
        Expect(() => list.Cells.Count() == 3 && Store.m_CurSelectElfID == QueenIcicle);

        Click("btn_right");
        Gone("store/storelist");
        Click("High Society");
        Expect(() => Count("elfskilltips/grid/icon"), 4);
        Station("team skill");
        Click("elfskilltips/mask");
        Click("btn_Left");
        See("store/storelist");
    }

    public void The_attack_of_an_elf_helps_spells_too()
    {
        const uint truffle = 112;
        AsVeteran(stage: static hero => hero.GiveElf(truffle));
        Rises(() => Me.AttMMax, () => Hero.Ask(new Request_110_13 { elfList = [new() { key = Hero.Elves()[^1].id, val = 1 }] }));
    }

    public void What_a_destroyed_elf_wore_needs_no_room_among_the_common_goods()
    {
        AsVeteran(stage: static hero =>
        {
            hero.Give(Item(Flask));
            hero.Goods.BagCells = (byte)hero.Goods[GoodsConst.REPOS_BAG].Count;
        });
        var elf = Hero.Elves()[0].id;
        Hero.Ask(new Request_110_10 { elfId = elf, goodsId = Hero.Goods.InBag.First(static goods => goods.goodsId == Flask).id });
        Hero.Ask(new Request_110_12 { elfList = [elf] });
        Expect(() => Hero.Goods.Count(Flask), 1L);
    }

    public void Four_of_a_quality_melt_into_one()
    {
        AsVeteran();
        OpenStore();
        Click("tog_Melting");
        var pot = Opened<ElfMelting>();
        Pick(pot.m_Scroll, ElfOf(Nightcap));
        Click("btn_auto");
        Toast("ElfMelting_600");
        Pick(pot.m_Scroll, ElfOf(Fizzle), ElfOf(Sunpetal), ElfOf(Sootwing), ElfOf(Mote));
        Reads("rongling/desc", "ElfMelting_400");
        Click("btn_rongling");
        Toast("ElfMelting_800");
        NotSent("110_17");

        Click("items/item0");
        Click("btn_auto");
        Reads("rongling/desc", "ElfMelting_200");
        Station("pot");
        var (melted, before) = (pot.m_SelectList.ToList(), Mode.m_ElfStoreList.Count);
        Click("btn_rongling");
        Opened<CommonGetTreasureView>();
        Station("who climbed out");
        Click("CommonGetTreasureView/btn");
        Expect(() => pot.m_Scroll.i_Count == before - 3 && melted.TrueForAll(static id => Mode.GetElfByID(id) == null));
        Reads("rongling/desc", "ElfMelting_100");
    }

    public void Raised_elves_are_melted_only_by_hand()
    {
        AsVeteran(stage: static hero => hero.Elves().Find(static elf => elf.elfId == Rimepuff)!.lvl = 5);
        OpenStore();
        Click("tog_Melting");
        var pot = Opened<ElfMelting>();
        Click("btn_auto");
        Expect(() => pot.m_SelectList.Count == ElfMelting.Four && !pot.m_SelectList.Contains(ElfOf(Rimepuff).id));
    }

    public void Whoever_joins_the_team_leaves_the_pot()
    {
        AsVeteran();
        OpenStore();
        Click("tog_Melting");
        var pot = Opened<ElfMelting>();
        Pick(pot.m_Scroll, ElfOf(Fizzle), ElfOf(Sunpetal));
        Click("tog_group");
        Expect(() => Mode.m_elfList != null);
        Enlist(Fizzle);
        Click("tog_Melting");
        Expect(() => pot.m_SelectList.Count, 1);
    }

    public void Ten_at_most_are_destroyed_for_food()
    {
        AsVeteran(stage: static hero =>
        {
            for (var i = 0; i < 9; i++) hero.GiveElf(Cinder);
            hero.GiveElf(Sleetling).isAdventure = 1; // who is away is not offered
        });
        OpenStore();
        Click("btn_meal");
        Click("btn_destroy");
        var view = Opened<ElfDestroyView>();
        Click("btn_destory");
        NotSent("110_12");
        Click("btn_aotuChoice");
        Pick(view.m_Scroll, ElfOf(Fizzle));
        Reads("count/txt", "10/10");
        Expect(() => !CellOf(view.m_Scroll, ElfOf(Fizzle)).Select);
        Station("chosen");
        Drag("ElfDestroyView/storelist", -400, 0);
        Expect(() => view.m_Scroll.i_CurPage, 1);
        Rises(() => InBag(Honeydew), () => Click("btn_destory"));
        Closed<ElfDestroyView>();
        Expect(() => Mode.m_ElfStoreList.Count, 15);
    }

    private void OpenStore()
    {
        ClickInMenu("btn_elf");
        Opened<ElfStoreView>();
    }

    private void PickPieces(uint kind) => Click(Store.m_Scroll.Cells.First(cell => cell.m_ElfVo == null && cell.m_SysElfVo!.id == kind).gameobject);

    private void CloseSources()
    {
        Opened<GoodsGuideToGetView>().CloseView();
        Closed<GoodsGuideToGetView>();
    }

    private static uint Any => Mode.m_ElfStoreList.Select(static elf => elf.id).DefaultIfEmpty().Min();

    private static void Opens(ElfUpgradeView view) => view.OpenView(Any, [0, 1], ElfUpgradeView.EELF_UPGRADE_TYPE.Spirit);

    private static void Opens(ElfUpLvlTips view) => view.OpenView(Any);

    private static void Opens(ElfActiveView view) => view.OpenView(2);

    private static void Opens(ElfTipsView view) => view.OpenView(Any);

    private static void Opens(ElfEquipTipView view) => view.OpenView(1, Any, under: true);

    private static void Opens(ElfEquipInfoTip view) => view.OpenView(new PElfEquip { id = SilverFlask, pos = 1, star = 3 }, true);
}
