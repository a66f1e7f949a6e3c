/*
 * Shows one day's gift at a time and lets it be claimed. Two ways of counting meet here: tabs,
 * giftList and chosen start at 0, while selectId, Mode.Day and IsDayClaimed start at 1. Init fills
 * the tabs once, and afterwards both a tap, through Look, and Fill end in UpdateInfo, which
 * redraws everything for one day.
 */
namespace com.game.module.Welfare;

/// <summary>The gifts for the first seven days of signing in: a tab for each day, and its prize on a stage.</summary>
[Guide(UIGuideConst.UI_GUILD_SEVENDAY)]
public sealed partial class LoginSevenDayView : WindowView<LoginSevenDayView>
{
    private const int MostGoods = 4;

    [Child] private Button btn_get;
    [Child("top/grid/{0}", ActivityMode.Week)] private ListRow[] days;
    [Child("grid")] private RewardStrip grid_reward;
    [Child("desc/day")] private Label lab_day;
    [Child("desc/desc")] private Label lab_desc;
    [Child("time")] private Label lab_time;
    [Child("fight")] private Label lab_fight;
    [Child("model/day")] private Label lab_prize;
    [Child("title")] private Sprite spr_title;
    [Child] private SceneObject have;
    [Child] private ModelStage model;

    private List<SysGiftVo> giftList = [];

    /// <summary>The day that the player wants to see, from 0; none for the one that matters most.</summary>
    private int? chosen;

    /// <summary>The day shown, from 1.</summary>
    public byte selectId { get; private set; }

    public override string url => "UI/Activity/LoginSevenDayView.assetbundle";

    private static ActivityMode Mode => ActivityMode.Instance;

    /// <summary>
    /// On day 3 this holds for days 1 to 3 as long as they are unclaimed, so missed days can still
    /// be collected.
    /// </summary>
    private bool CanClaim => Mode.Day >= selectId && !Mode.IsDayClaimed(selectId);

    /// <summary>The first day that can be claimed; else tomorrow; else the last.</summary>
    private static int Foremost => Mode.GetOpenDay() is var open and not ActivityMode.NoOpenDay ? open : Math.Min((int)Mode.Day, ActivityMode.Week - 1);

    public void GetOnClick(SceneObject? go)
    {
        // The reply drops the player's choice, so the view moves on to the foremost day.
        if (CanClaim) WhileOpen.Ask<GiftGetLoginGiftMsg_29_1>(Module_29.write_29_1(selectId), _ => Look(null));
    }

    /// <param name="currentId">The day, from 0.</param>
    public void UpdateInfo(int currentId, int code = 0)
    {
        // An index outside the list, negative ones included, changes nothing.
        if (giftList.ElementAtOrDefault(currentId) is not { } gift) return;
        var goods = Prizes.Goods(gift.goods);
        // The figure is staged only when the day changes, so a refresh leaves it alone. selectId
        // starts at 0, which no valid index plus one equals, so the first call stages it too.
        if (selectId != currentId + 1)
        {
            // Must be set before CreatModel, which looks up the pose by selectId.
            selectId = (byte)(currentId + 1);
            CreatModel(gift.mode_type, Prizes.OfJob(gift.model));
        }
        lab_day.Text = $"[i]{gift.words[0][0]}[/i]";
        lab_desc.Text = $"[i]{gift.words[1][0]}![/i]";
        lab_prize.ShowName(goods[0].id);
        grid_reward.Show(goods.Take(MostGoods));
        lab_fight.Text = $"{gift.power_num}";
        lab_fight.Object.SetActive(gift.power_num != 0);
        // The tabs count from 0 and the claims from 1, hence i + 1. A claimed tab shows its mark
        // in place of the prize's name.
        foreach (var (i, day) in days.Index())
        {
            day.Show("select", i == currentId);
            day.Show("name", !Mode.IsDayClaimed(i + 1));
            day.Show("have", Mode.IsDayClaimed(i + 1));
        }
        btn_get.Object.SetActive(CanClaim);
        // Reached but no longer claimable can only mean claimed.
        have.SetActive(Mode.Day >= selectId && !CanClaim);
        // The countdown belongs to tomorrow's gift alone: on day 3 it appears for day 4.
        lab_time.Object.SetActive(selectId == Mode.Day + 1);
    }

    protected override void Init()
    {
        btn_get.onClick = GetOnClick;
        giftList = ActivityConstant.Group(ActivityConstant.LOGIN_REWARD);
        // Pairs tabs with gifts and stops at the shorter list, so a surplus on either side is
        // ignored.
        foreach (var (i, (day, gift)) in days.Zip(giftList).Index())
        {
            var (slot, first) = (day.Get<ItemContainer>("item"), Prizes.Goods(gift.goods)[0]);
            slot.Show(first);
            // The slot's own collider is switched off so that it does not catch the tap meant for
            // the tab.
            slot.Get<BoxCollider>()!.Enabled = false;
            day.Text("day", Word("LoginSevenDayView_100") + gift.words[0][0] + Word("LoginSevenDayView_200"));
            day.Get<Label>("name").ShowName(first.id);
            day.OnClick(() => Look(i));
        }
    }

    protected override void AskServer() => Mode.ApplyDayInfo();

    protected override void Fill()
    {
        // A chosen tab survives the refresh. Without one, and with nothing to claim on day 3,
        // Foremost gives index 3, the tab of day 4.
        UpdateInfo(chosen ?? Foremost);
        // The next midnight by the server's date, not the device's: at 22:30 there, an hour and a
        // half is left.
        var midnight = TimeUtil.ConvertDateTimeInt(TimeUtil.GetServerDateTime().Date.AddDays(1));
        WhileOpen.CountDown(lab_time, Deadline.At(midnight), static left => TimeUtil.GetTimeHhmm2((uint)left));
    }

    private void Look(int? day)
    {
        chosen = day;
        UpdateInfo(chosen ?? Foremost);
    }

    /// <summary>Puts a model or a title on the stage, in the pose of the day's own prize.</summary>
    public void CreatModel(uint modelType, uint modelId)
    {
        // Needs a valid selectId, since 0 would index -1. Pose comes from that day's row, while
        // kind and id come from the arguments.
        var day = giftList[selectId - 1];
        model.Exhibit(Prizes.KindOf(modelType), modelId, Showpieces.Pose(day.model_ratio, day.show_angle, day.model_hight));
        spr_title.Object.SetActive(modelType == Prizes.Title);
        if (modelType == Prizes.Title) spr_title.SpriteName = $"{modelId}";
    }
}
