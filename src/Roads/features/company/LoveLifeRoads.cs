using Lanternvale.PracticeServer.Map;

namespace Lanternvale.Roads;

/// <summary>The two pages that lovers have in the window of married life.</summary>
public sealed class LoveLifeRoads : LoveRoad
{
    public void A_skill_is_fed_until_the_crystals_run_out()
    {
        AsLover(600);
        OpenPage(NAVIGATION_TYPE.NAV_Marry);
        See("tab_skill/hhhd");
        Click("tab_skill");
        Reads("Grid/item2/skillTips", "3344");
        for (var fed = 0; fed < 3; fed++) Rises(() => Find<Sprite>("progress").FillAmount, () => Click("LoveSkill/btn"));
        Reads("LoveSkill/btn", "LoveSkillView_300");
        Station("fed");
        Rises(() => Me.fightPoint, () => Click("LoveSkill/btn"));
        Toast("LoveControl_2800");
        Reads("Grid/item0/skillName", "LV.2");

        Click("Grid/item2");
        Click("LoveSkill/btn_auto");
        NotSent("77_25");
        Click("Grid/item1");
        Rises(() => Me.DefM, () =>
        {
            Click("LoveSkill/btn_auto");
            Until(() => Hero.Count(GoodsConst.LOVE_CRYSTAL) == 0, 20);
        });
        See("LoveSkill/btn_auto");
        Reads("Grid/item1/skillName", "LV.3");
        Closed<GoodsGuideToGetView>();
        Click("LoveSkill/btn");
        Opened<GoodsGuideToGetView>();
    }

    public void Closeness_makes_a_lover_stronger()
    {
        AsLover(1300); // no skill is near
        Rises(() => Me.FightPoint, () => Hero.GrowCloser(Linnet, 14));
    }

    public void Sweethearts_hear_who_has_the_proposals_before_they_book()
    {
        AsLover(100);
        OpenPage(NAVIGATION_TYPE.NAV_Marry);
        Click("btn_ordermarry");
        See("Posy Plum has the proposals");
        Station("not yet");
        Confirm();
        Closed<OrderMarryView>();
    }

    public void A_partner_who_comes_can_be_called_from_the_waiting_room()
    {
        AsLover(100);
        FriendRules.SetPresence(Linnet, false);
        Expect(() => !Me.loveOnline);
        OpenPage(NAVIGATION_TYPE.NAV_Copy);
        Click("copy/btn_go");
        Dead("wait/btn_call");
        FriendRules.SetPresence(Linnet, true);
        Click("wait/btn_call");
        Arrive(LoveDungeonRules.Map);
    }

    public void The_two_fight_through_the_ring_and_are_ranked()
    {
        AsLover(100);
        OpenPage(NAVIGATION_TYPE.NAV_Copy);
        Reads("downtime/label", "LoveCopyView_1100");
        Station("door");
        Click("btn_pre");
        Station("prizes");
        Click("preview/btn_close");
        Click("copy/btn_go");
        Station("gate");
        Click("btn_call");
        Arrive(LoveDungeonRules.Map);
        Expect(() => Linnet.Place == Hero.Place);
        foreach (var score in (string[])["100", "250"])
        {
            BeatWave();
            Reads("container/score/label", score);
            Reads("container/downTime", "4");
            Station("rest");
            Gone("container/downTime");
        }
        Reads("container/wave/label", "3");
        Open(() => Hero.Fall());
        Reads("revive", "4");
        Until(() => !Hero.IsFallen, 8);
        Station("fight");

        Click("btn_exit");
        Confirm();
        Arrive(10000);
        OpenPage(NAVIGATION_TYPE.NAV_Copy);
        var total = $"{Hero.Record<LoveDungeonRules.Run>().Score}";
        Reads("infoGrid/total", total);
        Reads("downtime/label", "9 min");
        Click("btn_rank");
        Expect(() => Love.rankList.Exists(couple => couple.nameB == Linnet.Name || couple.nameA == Linnet.Name));
        Reads("rank/item0/total", "700");
        Station("ranking");
        Click("rank/btn_close");
        Advance(TimeSpan.FromSeconds(LoveDungeonRules.Seconds));
        Open(LoveControl.Instance.GetCopyInfo);
        Reads("downtime/label", "0 s");
        Click("copy/btn_go");
        Toast("LoveCopyView_300");
    }

    public void A_call_to_the_ring_runs_out_or_is_followed()
    {
        AsLover(100);
        Push(new LoveLoveDungeonCallReceiveMsg_77_38());
        See("waiting at the Rose Ring");
        Wait(10);
        Gone("waiting at the Rose Ring");
        NotSent("77_39");
        Push(new LoveLoveDungeonCallReceiveMsg_77_38());
        Confirm("waiting at the Rose Ring");
        Arrive(LoveDungeonRules.Map);
        while (Hero.Record<LoveDungeonRules.Run>().Wave < 5) BeatWave(); // the partner may beat one first
        Until(() => Hero.Map == 10000, 15);
        Expect(() => Love is { copyInfo: { score: 1000, time: 0 }, isLoveCopyTips: false });
        Expect(() => AppMap.HeroAi is { IsAi: false } && !BattleMode.Instance.IsAutoSystem);
    }

    public void Who_returns_to_the_field_stands_at_the_rings_door_again()
    {
        const uint meadow = 10001;
        AsLover(100, meadow);
        OpenPage(NAVIGATION_TYPE.NAV_Copy);
        Click("copy/btn_go");
        Click("wait/btn_go");
        Arrive(LoveDungeonRules.Map);
        Click("btn_exit");
        Confirm();
        Arrive(meadow);
        Opened<LoveCopyView>();
        Reads("downtime/label", "9 min");
    }

    private void OpenPage(NAVIGATION_TYPE page) => Open(() => MarryLifeView.Instance.OpenDetailView(page));

    private void BeatWave()
    {
        var ring = (Instance)Hero.Place!;
        Until(() => ring.Beasts.Exists(static beast => beast.IsAlive), 10);
        foreach (var beast in ring.Beasts.FindAll(static beast => beast.IsAlive)) ring.Fell(beast, Hero);
    }
}
