namespace Lanternvale.Roads;

public sealed class BossBookRoads : Road
{
    private const uint
        Empress = 1602,
        Baron = 1603,
        Warden = 1604,
        WardensScrap = 100704,
        CinderjawsScrap = 100705;

    private static BossBookMode Mode => BossBookMode.Instance;

    public void Cards_are_raised_one_by_one_and_all_at_once()
    {
        AsVeteran();
        ClickInMenu("btn_bossBook");
        Reads("exp_progress/value", "8/40");
        See("btn_submit/hhhd");
        Station("book");
        Click("Terrors of the Field");
        Reads("item1/count/value", "13/10");
        Station("page");

        Rises(Mode.GetFightPoint, () => Click("item1/btn_up"));
        Reads("item1/count/value", "3/15"); // what was left over
        See("item1/btn_get");
        Open(() => Hero.Give(Item(WardensScrap, 100)));
        See("item3/btn_up");
        Rises(() => Me.Hp, () => Click("BossBookDetailView/btn_submit"));
        Expect(() => (Mode.GetBookLvlById(Empress), Mode.GetBookLvlById(Baron), Mode.GetBookLvlById(Warden), InBag(WardensScrap)), (3u, 1u, 5u, 41));
        Reads("item1/count/value", "3/15");
        Station("raised");

        Click("BossBookDetailView/btn_close");
        Open(() => Hero.Give(Item(CinderjawsScrap, 6)));
        Click("btn_submit");
        Reads("exp_progress/value", "16/40");
        Gone("btn_submit/hhhd");

        Push(new BossHandbookUpgradeMsg_87_2 { list = [new() { id = Empress, lvl = 4 }, new() { id = 1606, lvl = 1 }] }); // a known card and a new one
        Reads("exp_progress/value", "18/40");
        Expect(() => Mode.nowBossBooks!.Count, 2);
    }

    public void Without_scraps_the_button_walks_to_where_they_fall()
    {
        AsBeginner(level: 60, map: 10001);
        Open(UIGuideConst.UI_BOSSBOOK);
        Reads("attr", "BossBookView_700");
        Station("blank");
        Click("Terrors of the Field");
        Click("item0/btn_get");
        Closed<BossBookView>();
        Arrive(11010);
        MeetBoss(1601);
        Expect(() => BattleMode.Instance.IsHalfAutoSystem);
        Wait(3);
        FellBoss(1601);
        Until(() => Mode.ShowTips, 20);
    }

    public void Out_of_a_dungeon_too_the_button_leads_to_the_fight()
    {
        const uint TurnipPatch = 20001, LampCourt = 11001;
        AsBeginner(level: 60, map: 10001);
        Open(static () => MapMode.Instance.changeScene(TurnipPatch));
        Arrive(TurnipPatch);
        Open(UIGuideConst.UI_BOSSBOOK);
        Click("Terrors of the Field");
        Click("item1/btn_get");
        Confirm("BattleView_600");
        Arrive(LampCourt, seconds: 90);
        Until(static () => ActionState.IsAttack(AppMap.Hero!.ACTControler!.State), 20);
    }

    private static void Opens(BossBookDetailView view) => view.OpenView(Mode.list[0]);
}
