namespace com.game.module.Muse;

/// <summary>Gives the muse whose page is shown so many of one gift.</summary>
[InTemplate(MuseView.Template, "givingView")]
public sealed partial class MuseGivingView : MusePage<MuseGivingView>
{
    [Child] private ItemContainer icon;
    [Child("tips")] private Label lab_tips;
    [Child("subNum")] private Label lab_addNum;
    [Child("useNum")] private Label lab_useNum;
    [Child("zhi")] private Slider sli_zhi;
    [Child("sub")] private Button btn_sub;
    [Child("add")] private Button btn_add;
    [Child("btn")] private Button btn_go;

    private SliderCount SubNum = null!;
    private uint id;
    private ulong museId;

    private int havNum => GoodsMode.Instance.getGoodsCountInBag(id);

    public void MyOpenView(uint id)
    {
        this.id = id;
        OpenView();
    }

    public override void RegisterUpdateHandler()
    {
        WhileOpen.Listen(Mode, CloseView, MuseMode.UPDATE_GIFT_INFO);
        WhileOpen.Listen(GoodsMode.Instance, () => SubNum.Offer(havNum, SubNum.Value), GoodsMode.UPDATE_GOODS);
    }

    protected override void Init()
    {
        SubNum = new(lab_useNum, sli_zhi, btn_sub, btn_add) { Least = 0, Changed = ShowWorth };
        btn_go.onClick = _ =>
        {
            if (SubNum.Value > 0) Mode.SendGift(museId, [new() { key = id, val = (uint)SubNum.Value }]);
        };
    }

    protected override void HandleAfterOpenView()
    {
        museId = Mode.ShownId;
        icon.Show(id);
        lab_tips.Text = Word("MuseGivingView_100", Verbatim(Mode.checkMuse?.name ?? (Mode.museID != 0 ? Mode.museName : MeVo.instance.Name)));
        sli_zhi.Steps = havNum + 1;
        SubNum.Offer(havNum, havNum);
    }

    protected override void HandleBeforeCloseView()
    {
        if (!MuseSuccessView.Instance.IsOpened) Mode.checkMuse = null;
    }

    private void ShowWorth() => lab_addNum.Text = $"{SubNum.Value * (long.TryParse(BaseDataMgr.instance.Find<SysItemVo>(id)?.value, out var worth) ? worth : 0)}";
}
