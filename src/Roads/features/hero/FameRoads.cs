namespace Lanternvale.Roads;

public sealed class FameRoads : Road
{
    public void Enough_points_bring_the_next_badge()
    {
        AsBeginner(level: 20);
        Open(UIGuideConst.UI_FAME);
        Reads("progress/label", "0/100");
        Dead("btn_up");
        Station("unknown");

        Hero.Give(Item(FameRules.Points, 100));
        Expect(() => FameModel.Instance.ShowTips);
        Rises(() => Me.Hp, () => Click("btn_up"));
        Expect(() => Find<Sprite>("top/now").SpriteName, "1");
        Reads("progress/label", "100/400");
        Dead("btn_up");
        Expect(() => !FameModel.Instance.ShowTips);

        Push(new FameUpdateLvlMsg_84_3 { id = Me.Id, lvl = 2 }); // a rank that was not asked for
        Reads("progress/label", $"100/{FameModel.Rank(3)!.fame}");
    }

    public void The_ladder_has_an_end()
    {
        AsVeteran(stage: hero => hero.Set(FameRules.Points, 100_000));
        Open(UIGuideConst.UI_FAME);
        Wait(1);
        Station("veteran");
        Click("btn_left");
        Rises(() => Me.DefM, () => Click("btn_up"));
        while (Me.FameTitleId < FameModel.Instance.FameLvlMax) Rises(() => Me.FameTitleId, () => Click("btn_up"));
        Reads("progress/label", "FameView_100");
        Gone("btn_up");
        Wait(1);
        Station("top");
    }
}
