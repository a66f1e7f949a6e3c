namespace Lanternvale.Roads;

public sealed class SurpriseChestRoads : Road
{
    private static SurpriseChestMode Mode => SurpriseChestMode.Instance;

    public void Chests_are_placed_waited_for_hurried_and_helped()
    {
        AsVeteran();
        ClickInWelfare("btn_surpriseChest");
        Dead("itemGrid/0/btn");
        Reads("itemGrid/0/timetxt/txt", "SurpriseChestView.Gift");
        See("SurpriseChestView.NoHelp");
        Station("at-first");
        Click("bagGrid/0");
        Reads("itemGrid/1/time/time", "00:02:5");
        Reads("bagGrid/0/num", "2");
        Click("bagGrid/1");
        Toast("SurpriseChestView_900");
        NotSent("119_4");

        Click("itemGrid/2/btn");
        Falls(() => Me.diamond, () => Confirm("100"));
        Click("bagGrid/1");
        Reads("itemGrid/2/price", "3");
        Until(() => Mode.logList.Count == 2, 10);
        See("has taken 2 min");
        Station("counting");
        Advance(TimeSpan.FromMinutes(1));
        Reads("itemGrid/1/time/time", "SurpriseChestView_700");
        Station("ready");
        Rises(() => InBag(100001), () => Click("itemGrid/1/btn"));
        PopUpPasses();
        Click("itemGrid/2/btn");
        Falls(() => Me.diamond, () => Confirm("3 diamonds"));
        PopUpPasses();
        Click("bagGrid/3");
        Opened<GoodsGuideToGetView>().CloseView();
        Click("SurpriseChestView/close");

        Open<ChatView>();
        Click("function/btn_laba");
        Wait(0.5f);
        Falls(() => Cast.Sum(static one => one.Record<ChestRules.Chests>().Slots[1].Ready), () => ClickLink("Lend a hand"));
        ClickLink("Lend a hand");
        Refused(ChestRules.NoHelp);
    }

    public void Nobody_pays_for_what_is_ready_or_was_the_offer_of_another_day()
    {
        AsVeteran();
        ClickInWelfare("btn_surpriseChest");
        Click("bagGrid/0");
        Click("itemGrid/1/btn");
        See("SurpriseChestView/itemGrid/1/time/time");
        Expect(() => Questions.Current != null);
        Wait(1);
        Advance(TimeSpan.FromMinutes(3));
        Expect(() => Questions.Current == null);
        Reads("itemGrid/1/time/time", "SurpriseChestView_700");

        Click("itemGrid/2/btn");
        Expect(() => Questions.Current != null);
        Advance(TimeSpan.FromDays(1));
        Expect(() => Questions.Current == null);
    }

    public void A_refused_chest_is_asked_for_once_and_taken_back()
    {
        AsVeteran();
        ClickInWelfare("btn_surpriseChest");
        Reads("itemGrid/1/Label", "SurpriseChestView_1600");
        Hero.Record<ChestRules.Chests>().Slots[1].Chest = ChestRules.Shy;
        Click("bagGrid/1");
        Refused(ChestRules.NotFree);
        Reads("itemGrid/1/time/time", "0.5 h");
        Station("placed");
        Click("itemGrid/2/btn");
        Confirm();
        Reads("itemGrid/2/Label", "SurpriseChestView_1600");
        NotSent("119_4");
        Reads("bagGrid/1/num", "1");
        Click("itemGrid/1/remove");
        Reads("bagGrid/1/num", "2");
    }

    public void A_chest_that_is_ready_as_the_link_breaks_is_marked_all_the_same()
    {
        AsVeteran();
        Open(static () => Mode.UseChest(1, ChestRules.Shy));
        Wait(1);
        LoseAnswer<SurpriseChestInfoMsg_119_1>(() => Advance(TimeSpan.FromMinutes(31)));
        Expect(() => Mode.chestDic[1].time == 0 && Mode.CanOpen);
    }

    public void The_first_visit_is_guided()
    {
        WithGuides();
        AsVeteran();
        Open(UIGuideConst.UI_SURPRISECHEST);
        See("Chests that you own wait here");
        Click(GuideView.Instance.GetGuideItemTf()!.Object);
        Sent("119_4");
        Closed<GuideView>();
    }
}
