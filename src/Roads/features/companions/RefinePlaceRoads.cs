namespace Lanternvale.Roads;

[Spared("ZiFuView/btn_collect", Because = "two pop-ups follow each other, and a sweep waves away one")]
public sealed class RefinePlaceRoads : Road
{
    private const uint Home = MapTypeConst.ZIFU_SELF, Yard = MapTypeConst.ZIFU_FIGHT;

    private static ZiFuMode Mode => ZiFuMode.Instance;
    private static List<TrumpVo> Guards => Mode.enemyPlayerVo!.lingBaoList;

    public void The_furnace_is_loaded_lit_and_emptied()
    {
        AsVeteran();
        Click("btn_lilian");
        Click("togRCHD");
        Click("btnUc", beside: "Manor");
        Reads("level", "Level 3");
        Click("btn_enter");
        Arrive(Home);
        Expect(() => ZiFuControl.Instance.danluGo.Exists);
        Station("manor");
        Click("btn_refine");
        Click("btn_refresh");
        Falls(() => Me.diamond, () => Confirm("5 diamonds"));
        Click("tray4/btn_unlock");
        Confirm("100");
        See("tray5/btn_unlock");
        Station("cold");
        Click("btn_start");
        Toast("ZiFuControl_100");
        Reads("state", "04:58");
        Station("lit");
        Click("ZiFuView/btn_close");
        Gone("btn_refine/tips");
        Click("btn_defense");
        Click("ZiFuLogView/btn_close");
        Gone("btn_defense/tips");
        ManorRules.SendRobber(Hero);
        See("btn_defense/tips");
        Advance(TimeSpan.FromSeconds(ManorRules.Burns));
        See("btn_refine/tips");
        Click("btn_refine");
        Collect();
        Reads("level", "270");

        for (var firing = 1; firing < ManorRules.Firings; firing++)
        {
            Click("btn_start");
            Click("btn_finish");
            Confirm("15");
            Collect();
        }
        Click("btn_start");
        Refused(No.TimesLeft);
        Click("btn_buy");
        Confirm("20");
        Reads("raids", "6/6");
    }

    public void A_raid_is_fought_by_the_treasures_and_paid_on_return()
    {
        AsVeteran();
        var companions = Me.lingBaoList.Count;
        Open(UIGuideConst.UI_GUIDE_ZIFU);
        Click("btn_raid");
        Reads("window/count", "5");
        Falls(() => Me.gold, () => Click("ZiFuAttackView/btn_refresh"));
        Station("cards");
        Click("1/btn_fight");
        Arrive(Yard);
        Expect(() => Me.lingBaoList is [{ Hp: 50_000 }, { Hp: 50_000 }]);
        Click("topLeft/pet/1");
        Expect(() => ZiFuFightHelpClass.Instance.cameraFollowPetId, Me.lingBaoList[1].trumpId);
        Until(() => Guards[0].CurHp < Guards[0].Hp * 2 / 3 && Me.lingBaoList.Exists(static pet => pet.CurHp < pet.Hp), 40);
        Station("fight");
        Until(() => IsShown("fight/result"), 90);
        Reads("fight/result", "ZiFuCopyTipsView_200");
        Station("won");
        Until(() => Me.mapId == Hero.Town && IsOpen<CommonNewItemsAlertView>(), 20);
        Closed<CommonNewItemsAlertView>();
        Reads("window/count", "4");
        See("1/canotAttack");
        Expect(() => Me.lingBaoList.Count == companions && Me.lingBaoList.TrueForAll(static pet => pet.CurHp == 1000));
        Station("back");

        Hero.Daily("manor.raid").Use(4);
        Click("ZiFuAttackView/btn_close");
        Click("btn_raid");
        Reads("window/count", "0");
        Click("2/btn_fight");
        Toast("ZiFuRoleItemView_300");
        NotSent("60_10");
        Click("ZiFuAttackView/btn_close");
        Click("ZiFuView/btn_close");
        Expect(() => AppMap.Instance.me is { NoBeFind: false, GoCloth.ActiveInWorld: true });
        Station("town");
    }

    public void The_log_is_paged_and_a_robber_is_paid_a_visit_that_goes_badly()
    {
        AsVeteran();
        Open(ZiFuControl.Instance.RequestEnterZifuScene);
        Arrive(Home);
        See("btn_defense/tips");
        Click("btn_defense");
        Reads("Grid/item0/result", "Defence failed");
        Reads("petcount", "2/4");
        Expect(() => !Mode.showDefenseTips && Mode.zifuDefenseLog.page == 1);
        Station("defence");
        Click("Grid/item6");
        Expect(() => Mode.zifuDefenseLog is { page: 2, info.Count: 10 });
        Click("Grid/item8");
        Reads("role/name", Mode.zifuDefenseLog.info[8].attackInfo.name);
        Hold("role/pets/1");
        Opened<TrumpTipsView>();
        Station("guard");
        Release();
        Click("ckb_attack");
        See("ZiFuLogView.None");
        Click("ckb_defense");

        var robber = Server.World.Find(Mode.zifuDefenseLog.info[0].attackInfo.roleId)!;
        robber.Record<Treasures>().Owned.Clear();
        foreach (var kind in (uint[])[201, 202, 203, 204]) Treasures.Give(robber, kind).fightPoint = 175; // the player's own kinds among them
        Click("role/btn_fight");
        Arrive(Yard);
        Until(() => Me.lingBaoList.Exists(static pet => pet.CurHp == 0), 60);
        Expect(() => Me.GetLingBaoVO(ZiFuFightHelpClass.Instance.cameraFollowPetId)!.CurHp > 0);
        Station("one-down");
        Until(() => IsShown("fight/result"), 60);
        Reads("fight/result", "ZiFuCopyTipsView_300");
        Arrive(Hero.Town);
        Open(UIGuideConst.UI_GUIDE_ZIFU_LOG);
        Click("ckb_attack");
        Reads("Grid/item0/result", "Raid failed");
        Reads("role/btn_fight/label", "ZiFuRoleItemView_600");
        Station("raids");
        Click("btn_set_pet");
        Opened<TrumpListView>();
    }

    public void A_raid_that_takes_too_long_is_lost()
    {
        AsVeteran(stage: static hero =>
        {
            Treasures.Of(hero, TreasureRules.Hootlamp).star = 7;
            (hero.Record<Treasures>().Out, hero.Record<Treasures>().Look) = (TreasureRules.Hootlamp, 2);
        });
        Open(UIGuideConst.UI_GUIDE_ZIFU_ATTACK);
        Click("1/btn_fight");
        Arrive(Yard);
        Advance(TimeSpan.FromMinutes(3));
        Reads("fight/result", "ZiFuCopyTipsView_300");
        NotSent("60_11");
        Arrive(Hero.Town);
        Expect(() => Me.lingBaoList is [{ trumpId: TreasureRules.Hootlamp, resGrade: 1 }]); // in the look that was chosen
    }

    private void Collect()
    {
        Rises(() => Me.gold, () => Click("btn_collect"));
        See("Manor Experience");
        Gone("Manor Experience");
        PopUpPasses();
    }
}
