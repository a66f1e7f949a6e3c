namespace com.game.module.Cornucopia;

/// <summary>The boxes along the cornucopia's bar, the share that it pays back, and the tasks that raise the share.</summary>
[Guide(UIGuideConst.UI_GUILD_CORNUCOPIA)]
public sealed partial class GitCornucopiaView : EventWindow<GitCornucopiaView>
{
    private const float BarLength = 650;

    [Child] private Label lab_value;
    [Child] private SceneObject tips;
    [Child("tips/btn_shut")] private Button closeTips;
    [Child("tips/get")] private RewardStrip tipRewards;
    [Child("top/slider")] private ProgressBar sli_reward;
    [Child("top/items")] private RowList boxes;
    [Child("right/scrollview/grid")] private RowList tasks;
    [Child("left/btn_congzhi")] private Button btn_congzhi;
    [Child("left/rule")] private Button rule;
    [Child("left/lab_time")] private Label lab_time;
    [Child("left/lab_txt")] private Label lab_txt;
    [Child("left/lab_rewtime")] private Label lab_rewtime;
    [Child("left/number/lab_num")] private Label lab_num;
    [Child("left/number/lab_add")] private Label lab_add;
    [Child("left/return/lab_txt")] private Label returnCaption;
    [Child("left/return/lab_return")] private Label lab_return;

    private SysCornucopia? m_infoSys;

    public override string url => "UI/GitCornucopia/GitCornucopiaView.assetbundle";
    public override int panelID => UIGuideConst.UI_GUILD_CORNUCOPIA;

    protected override bool IsForPaying => m_infoSys?.type == Offers.ForPaying;

    public void UpdateInfo()
    {
        if (Mode.Horn is not { } horn || (m_infoSys = BaseDataMgr.instance.GetDataById<SysCornucopia>(horn.id)) == null) return;
        lab_value.Text = $"{horn.value}";
        lab_num.Text = $"{horn.back}";
        lab_time.Text = Word("GitCornucopiaView_100", TimeUtil.GetTimeDdHhmm2(Deadline.At(horn.time).SecondsLeft));
        btn_congzhi.label!.Text = Either("GitCornucopiaView_200", "GitCornucopiaView_500");
        lab_txt.Text = Either("GitCornucopiaView_300", "GitCornucopiaView_600");
        returnCaption.Text = Either("GitCornucopiaView_400", "GitCornucopiaView_700");
        lab_return.Text = Percent(m_infoSys.num);
        var now = TimeUtil.GetServerDateTime();
        lab_rewtime.Text = Word("GitCornucopiaView_900", TimeUtil.GetTimeHhmm2((uint)(now.Date.AddDays(1) - now).TotalSeconds));
        UpdateTask(horn);
        UpdateReward(horn);
    }

    protected override void Init()
    {
        rule.onClick = _ => RulesView.instance.ShowWindow(panelID);
        btn_congzhi.onClick = LeadOn;
        closeTips.onClick = _ => tips.SetActive(false);
    }

    protected override void AskServer() => GitCornucopiaControl.Instance.Send_29_70();

    protected override void Fill() => UpdateInfo();

    private static string Percent(uint hundredths) => FormattableString.Invariant($"{hundredths / 100f}%");

    private void UpdateTask(PGiftCornucopiaInfo horn)
    {
        var all = (from task in horn.task
                   let row = BaseDataMgr.instance.GetDataById<SysCornucopiaTask>(task.key)
                   where row != null
                   select (Row: row, Done: task.val)).ToList();
        lab_add.Text = Word("GitCornucopiaView_800", all.Where(static task => task.Done >= task.Row.need).Sum(static task => task.Row.add) / 100f);
        tasks.Show(all, static (line, task) =>
        {
            line.Stripe();
            line.Text("lab_name", task.Row.name);
            line.Text("lab_value", $"{task.Done}/{task.Row.need}");
            line.Text("lab_add", Percent(task.Row.add));
            line.Show("spr_huode", task.Done >= task.Row.need);
            var activity = BaseDataMgr.instance.GetDataById<SysDailyActivityVo>(task.Row.type);
            line.Get<Sprite>("icon").SetItemIcon(activity?.icon ?? 0);
            line.Icon("frame", UIUtils.getItemFrameNameByColor(activity?.color ?? 0));
            line.Icon("ground", UIUtils.getItemFrameNameByColor(activity?.color ?? 0) + "1");
        });
    }

    private void UpdateReward(PGiftCornucopiaInfo horn)
    {
        var last = horn.indexList.Select(static box => box.key).DefaultIfEmpty().Max();
        if (last == 0) return;
        sli_reward.Value = (float)horn.value / last;
        boxes.Show(horn.indexList, (chest, box) =>
        {
            var state = GitCornucopiaMode.StateOf(horn, box);
            chest.Transform.LocalPosition = new(BarLength / last * box.key, 0, 0);
            chest.Text("label", box.key);
            chest.Icon("icon", state == ClaimState.Claimed ? "fb_box3_2" : "fb_box3");
            chest.Get<Sprite>("icon").Grey = state == ClaimState.Locked;
            Offers.Adorn(chest.Object, "30018", state == ClaimState.Claimable);
            chest.OnClick(state == ClaimState.Claimable ? () => GitCornucopiaControl.Instance.Send_29_71(horn.id, box.key) : () => SetRewardTips(box));
        });
    }

    private void SetRewardTips(PKeyList box)
    {
        tips.SetActive(true);
        tipRewards.Show(box.list.Chunk(2).Where(static pair => pair.Length == 2));
    }
}
