namespace com.game.module.Recharge;

/// <summary>A box for each tier along a track that fills as the player tops up, and above it what the chosen one holds.</summary>
[Guide(UIGuideConst.UI_RECHANGEADD)]
public sealed partial class RechangeAddView : FlyingView<RechangeAddView>
{
    private const int Slots = 6;
    private const float SecondsBetweenClicks = 1.2f;

    [Child] private Button btn_pay;
    [Child] private Label Alldiam, AttaPower, OverTime, tierName;
    [Child] private ModelStage Model;
    [Child("badge")] private Sprite badge;
    [Child("GiftBoxPool")] private RowList boxes;
    [Child] private RewardStrip rewards;

    private int curIndex;
    private double _btnClickLastTime = double.MinValue;

    public override string url => "UI/RechangeAddView/RechangeAddView.assetbundle";
    public override int panelID => UIGuideConst.UI_RECHANGEADD;
    public override bool IsShowMoney => true;

    protected override SceneObject? Nest => MainTopRightView.NodeOf(BarButton.btn_ReChange);

    private static RechangeAddMode Mode => RechangeAddMode.Instance;

    /// <summary>How full the bar is that leads from one threshold to the next.</summary>
    public static float Share(uint paid, uint from, uint to) => paid == 0 ? 0 : paid >= to ? 1 : paid > from ? (float)(paid - from) / (to - from) : 0;

    /// <summary>The two largest units that are left.</summary>
    public static string GetTimeMmss(int left) => TimeSpan.FromSeconds(left) switch
    {
        { Days: >= 1 } t => t.Days + Word("RechangeAddView_600") + t.Hours + Word("RechangeAddView_700"),
        { Hours: >= 1 } t => t.Hours + Word("RechangeAddView_800") + t.Minutes + Word("RechangeAddView_900"),
        { Minutes: >= 1 } t => t.Minutes + Word("RechangeAddView_1000") + t.Seconds + Word("RechangeAddView_1100"),
        { Seconds: >= 1 } t => Word("RechangeAddView_1200") + t.Seconds + Word("RechangeAddView_1300"),
        _ => "",
    };

    public void OpenModel() => Model.Object.SetActive(true);

    protected override void Init()
    {
        btn_pay.onClick = OnPayClick;
    }

    protected override void HandleAfterOpenView()
    {
        WhileOpen.Listen(Mode, OpenModel, RechangeAddMode.UPDATEMODEL);
        ShowNowPosInfo(Mode.GetNowCanReward(Mode.InfoList) ? Mode.CanReward : Mode.GetCanNotRewardCount());
        base.HandleAfterOpenView();
    }

    protected override void Fill()
    {
        Alldiam.Text = Word("RechangeAddView_200", Mode.ChargeValue);
        WhileOpen.CountDown(OverTime, Mode.Closes, static left => Mode.CloseTime < 1 ? Word("RechangeAddView_500") : GetTimeMmss(left));
        boxes.Show(Mode.AllInfo, ShowBox);
    }

    private void ShowBox(ListRow box, SysRechargeVo tier)
    {
        var state = Mode.StateOf(box.Index);
        box.Get<Sprite>("icon").SetItemIcon(Rewards.ForJob(tier.icon));
        box.Text("Label", $"[a800ff]{tier.name}[-]\n{Word("RechangeAddView_300")}[ff001e]{tier.condition}[-]{Word("RechangeAddView_400")}");
        box.Get<ProgressBar>("bar").Value = Share(Mode.ChargeValue, box.Index == 0 ? 0 : Mode.AllInfo[box.Index - 1].condition, tier.condition);
        box.Show("Get", state == OfferState.Claimed);
        box.Show("EffectObj", state == OfferState.Claimable);
        box.OnClick(() => OnGiftClick(box.Index));
    }

    private void ShowNowPosInfo(int index)
    {
        if (Mode.AllInfo.ElementAtOrDefault(index) is not { } tier) return;
        boxes.Selected = curIndex = index;
        tierName.Text = tier.name;
        AttaPower.Text = $"{tier.zhanli}";
        rewards.Show(Rewards.ForJob(tier.reward).Take(Slots));
        GiftSlots.Appraise(rewards);

        var id = Rewards.ForJob(tier.model);
        badge.Object.SetActive(tier.model_type == Prizes.Title);
        if (tier.model_type == Prizes.Title)
        {
            badge.SpriteName = $"{id}";
            badge.MakePixelPerfect();
            badge.Transform.LocalScale = new(1.6f);
        }
        var kind = tier.model_type == Prizes.Wing ? ExhibitKind.Wing : Prizes.KindOf(tier.model_type); // here wings are worn
        Model.Exhibit(kind, id, Showpieces.Pose(tier.model_ratio, tier.show_angle, tier.model_hight));
    }

    private void OnGiftClick(int index)
    {
        isOperation = true;
        if (Clock.Time - _btnClickLastTime < SecondsBetweenClicks)
        {
            MessageManager.Show(Word("ClosetView_3601"));
            return;
        }
        _btnClickLastTime = Clock.Time;
        boxes.Selected = index;
        if (Mode.InfoList == null) RechangeAddControl.Instance.GetInfo();
        else if (Mode.StateOf(index) == OfferState.Claimed) MessageManager.Show(Word("RechangeAddView_100"));
        else
        {
            if (index != curIndex) ShowNowPosInfo(index);
            if (Mode.StateOf(index) == OfferState.Claimable) RechangeAddControl.Instance.GetReward((ushort)Mode.AllInfo[index].id);
        }
    }

    /// <summary>The recharge window has the model shown again when it is closed.</summary>
    private void OnPayClick(SceneObject? go)
    {
        isOperation = true;
        Model.Object.SetActive(false);
        MallMainView.Instance.OpenView(MallMainView.OpenType.onlyPay);
    }
}
