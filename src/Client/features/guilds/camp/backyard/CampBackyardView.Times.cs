namespace com.game.module.Camp;

// How long the stay lasts, and what it brings in a minute.
public sealed partial class CampBackyardView
{
    [Child("ui/topright/exp")] private Label rate;
    [Child("ui/topright/expshow")] private SceneObject expshow;
    [Child("ui/topright/expshow/btnexpClose")] private UIWidgetContainer btnexpClose;
    [Child("ui/topright/expshow/desc")] private Label rateWords;
    [Child("ui/topright/expshow/expScrollView/Grid")] private RowList boosterRows;
    [Child("ui/bottomleft/slider")] private ProgressBar stayBar;
    [Child("pgoods/info/slider")] private ProgressBar supplyBar;
    [Child("pgoods/info/words")] private Label words;

    private List<(SysItemVo Item, Deadline End)> boosters = [];

    private void InitTimes()
    {
        expshow.SetActive(false);
        rate.Get<UIWidgetContainer>()!.onClick = _ => expshow.SetActive(true);
        btnexpClose.onClick = _ => expshow.SetActive(false);
    }

    private void ShowInfo()
    {
        var info = Mode.ElfCampHouseInfoMsg;
        expqipao.SetActive(info.exp != 0);
        expqipao.FindInChild<Label>("label")!.Text = Word("Backyard.Waiting", info.exp);
        boosters = [.. from time in info.time
            let item = BaseDataMgr.instance.Find<SysItemVo>(time.key)
            where item?.subtype == CampBackyardMode.Booster && time.val != 0
            select (item, Deadline.In(time.val, ClockKind.Server))];
        var bonus = boosters.Sum(static booster => uint.Parse(booster.Item.other));
        var sum = CampBackyardMode.BaseRate + bonus;
        rate.Text = $"{sum}Exp/m";
        rateWords.Text = Word("CampBackyardView_600", sum, CampBackyardMode.BaseRate, bonus == 0 ? Word("CampBackyardView_800") : $"{bonus}exp/m");
        WhileOpen.CountDown(ShowTimeLeft, Deadline.In(info.time.Find(static time => time.key == 0)?.val ?? 0, ClockKind.Server));
    }

    /// <summary>The boosters' clocks are driven by the stay's, and stand still with it.</summary>
    private void ShowTimeLeft(int left)
    {
        foreach (var bar in (ProgressBar[])[stayBar, supplyBar])
        {
            bar.Value = (float)left / CampBackyardMode.LongestStay;
            bar.FindInChild<Label>("timetxt")!.Text = Word("CampBackyardView_300", TimeUtil.GetTimeHhmmss2(left));
        }
        words.Text = left == 0 ? Word("CampBackyardView_700") : Word("CampBackyardView_400", left / 60);
        boosterRows.Show(boosters.Where(static booster => !booster.End.IsOver), static (row, booster) =>
        {
            row.Get<ItemContainer>("item").Show(booster.Item.unikey);
            row.Text("time", TimeUtil.GetTimeHhmmss(booster.End.SecondsLeft));
            row.Text("desc", Word("CampBackyardView_200", booster.Item.other));
        });
    }
}
