namespace com.game.module.Tips;

/// <summary>A broken piece is mended slowly for bound diamonds, or at once for diamonds.</summary>
public sealed partial class EquiptRepairTipsView : BaseView<EquiptRepairTipsView>
{
    private const byte AtOnce = 1, InTime = 2;
    private const int SecondsAGrade = 300, Orange = 5;

    [Child("view/tip")] private Label tip;
    [Child("view/cost/1/time")] private Label slowTime;
    [Child("view/cost/1/getCount")] private Label slowPrice;
    [Child("view/cost/2/time")] private Label quickTime;
    [Child("view/cost/2/getCount")] private Label quickPrice;
    [Child("view/btn_close")] private Button btn_close;
    [Child("view/btn_bind")] private Button btn_bind;
    [Child("view/btn_diam")] private Button btn_diam;

    private PGoods equiptgoods;
    private SysEquipVo equipvo;
    private byte repos;
    private bool IsRepairing;

    public override string url => "UI/Tips/EquiptRepairTips/EquiptRepairTips.assetbundle";
    public override ViewLayer layerType => ViewLayer.TopLayer;
    public override bool isDestroy => true;

    private int SecondsLeft => (int)(equiptgoods.durabilityTime - (long)ServerTime.Instance.Timestamp);

    public void OpenView(PGoods equiptpgoods, SysEquipVo equipvo, byte repos)
    {
        equiptgoods = equiptpgoods;
        this.equipvo = equipvo;
        this.repos = repos;
        OpenView();
    }

    protected override void Init()
    {
        btn_close.onClick = _ => CloseView();
        btn_diam.onClick = _ => Repair(AtOnce);
        btn_bind.onClick = _ =>
        {
            if (IsRepairing) MessageManager.Show(Word("EquiptRepairTipsView_600")); else Repair(InTime);
        };
    }

    protected override void HandleAfterOpenView()
    {
        IsRepairing = equiptgoods.durability == 0 && SecondsLeft > 0;
        var price = equipvo.grade * (equipvo.color >= Orange ? 10 : 5);
        tip.Text = Word("EquiptRepairTipsView_100", price);
        slowTime.Text = Word("EquiptRepairTipsView_300", equiptgoods.durabilityTime == 0 ? TimeUtil.GetTimeMmss(equipvo.grade * SecondsAGrade) : "");
        quickTime.Text = Word("EquiptRepairTipsView_400", price);
        slowPrice.Text = quickPrice.Text = $"{price}";
    }

    public override void Update()
    {
        if (!IsRepairing) return;
        if (SecondsLeft < 1) CloseView();
        else slowTime.Text = Word("EquiptRepairTipsView_300", TimeUtil.GetTimeMmss(SecondsLeft));
    }

    private void Repair(byte way)
    {
        GoodsControl.Instance.FixEquipNew(equiptgoods.id, repos, way);
        CloseView();
    }
}
