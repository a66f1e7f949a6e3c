namespace com.game.module.DailyDungeon;

/// <summary>Offers what a sweep has brought twice over, for diamonds. Who opens it checks the purse and closes it.</summary>
public sealed partial class DailyDoubleAward : BaseView<DailyDoubleAward>
{
    [Child("btn_queding/lab_diam")] private Label lab_diam;
    [Child] private Label lab_content, lab_title;
    [Child] private Button btn_queding, btn_quxiao;
    [Child("storelist/Grid")] private RewardStrip goods;

    private string contentStr = "", titleStr = "";
    private Dictionary<uint, uint> reward = [];
    private Action? rightCallBack, leftCallBack;
    private uint diamVal;

    public override string url => "UI/DailyDungeon/DailyDoubleAward.assetbundle";
    public override bool isDestroy => true;

    /// <summary>The chapter map lies in the top band, and must not hide the offer.</summary>
    public override ViewLayer layerType => CopyView.Existing is { IsOpened: true } ? ViewLayer.TopLayer : ViewLayer.MiddleLayer;

    public void OpenView(string content, string title, Dictionary<uint, uint> kv, Action? rightCallBack, Action? leftCallBack, uint diamVal)
    {
        contentStr = content;
        titleStr = title;
        reward = kv;
        this.rightCallBack = rightCallBack;
        this.leftCallBack = leftCallBack;
        this.diamVal = diamVal;
        OpenView();
    }

    /// <summary>The server has paid once by itself.</summary>
    public override void OnReConnect() => CloseView();

    public void OKHandler() => rightCallBack?.Invoke();

    public void CancelHandler()
    {
        CloseView();
        leftCallBack?.Invoke();
    }

    protected override void Init()
    {
        btn_queding.onClick = _ => OKHandler();
        btn_quxiao.onClick = _ => CancelHandler();
    }

    protected override void HandleAfterOpenView()
    {
        lab_diam.Text = $"{diamVal}";
        lab_content.Text = contentStr;
        lab_title.Text = titleStr;
        goods.Show(reward.Select(static one => Rewards.One(one.Key, one.Value)));
    }
}
