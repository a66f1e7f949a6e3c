namespace com.game.module.WildBoss;

/// <summary>Who has hurt the world boss most, and what each place earns.</summary>
[InTemplate(DungeonBossView.Template, "WorldBossView/topList")]
public sealed partial class BossTopListView : BaseView<BossTopListView>
{
    public const int During = 0, Before = 1, After = 2;

    private const int Day = 86400;

    [Child("Items/grid")] private RowList grid;
    [Child("myNum")] private Label labMyNum;
    [Child("myFightNum")] private Label labMyFight;
    [Child("updateTime")] private Label labTime;

    private static BossMode Mode => BossMode.Instance;

    /// <summary>Where in the day a time lies; the minutes at which the fight begins and ends belong to it.</summary>
    public static int CheckTime(DateTime time)
    {
        var hours = Mode.ActivityTime.Split(['-', ':'], StringSplitOptions.RemoveEmptyEntries).Select(static part => int.TryParse(part, out var n) ? n : 0).ToList();
        if (hours is not [var fromHour, var fromMinute, var toHour, var toMinute, ..]) return During;
        var now = time.Hour * 60 + time.Minute;
        return now < fromHour * 60 + fromMinute ? Before : now > toHour * 60 + toMinute ? After : During;
    }

    protected override void HandleAfterOpenView()
    {
        gameObject!.SetActive(false);
        WhileOpen.Listen(Mode, ShowRanking, BossMode.UPDATE_HURT_RANK);
    }

    protected override void AskServer() => Mode.GetTopRank();

    private void ShowRanking()
    {
        var ranking = Mode.hurtRank!;
        gameObject!.SetActive(true);
        labMyNum.Text = ranking.myRank == 0 ? Word("BossTopListView_100") : $"{ranking.myRank}";
        labMyFight.Text = $"{ranking.myTotalDamge}";
        grid.Show(ranking.rankList, InitItem);
        if (ranking.rankList.Count > 0) labTime.Text = Settlement();
    }

    private static void InitItem(ListRow item, PDamageRankRole pdr)
    {
        var place = item.Index + 1;
        item.Icon("Sprite", place % 2 == 1 ? "liebiaodi1" : "liebiaodi2");
        item.Place(place);
        item.Text("btn_name/label", ColorConst.Color2Text($"[u]{Verbatim(pdr.name)}[-]"));
        item.OnClick("btn_name", () => OtherInfoView.Instance.OpenView(pdr.id));
        item.Icon("vip", GameConfig.FuncMode == FUNCTION_MODE.TW_CHECK ? null : UIUtils.GetVipSpriteName(pdr.vip));
        item.Text("fightNum", pdr.totalDamage);

        var reward = StringUtils.GetArrayStringToInt(BaseDataMgr.instance.Find<SysWorldbossRewardVo>((uint)place)?.reward ?? "");
        item.Show("icon", reward.Length > 0);
        if (reward is [var goodsId, ..]) item.Get<Sprite>("icon").SetItemIcon(goodsId);
        item.Text("gold", reward.Length < 2 ? "" : reward[reward.Length / 2 * 2 - 1]);
    }

    private static string Settlement()
    {
        var (now, end) = (ServerTime.Instance.Timestamp, Mode.ActivityTime.Split('-')[^1]);
        return CheckTime(TimeUtil.GetTime(now)) switch
        {
            Before => Line("BossTopListView_200", TimeUtil.GetTimeYyyymmdd3((uint)(now - Day))) + end,
            After => Line("BossTopListView_300", Word("BossTopListView_500")) + end,
            _ => Line("BossTopListView_400", " 21:00"),
        };

        static string Line(string key, string when) => ColorConst.mBlackText(Word(key, ColorConst.Color2Text(when)));
    }
}
