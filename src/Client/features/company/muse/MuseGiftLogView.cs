namespace com.game.module.Muse;

/// <summary>A muse's fans by their repute. She herself may give them something in return.</summary>
[InTemplate(MuseView.Template, "knightSuccess/Rank")]
public sealed partial class MuseGiftLogView : MusePage<MuseGiftLogView>
{
    private const uint FewestToSend = 2;

    [Child] private Button btn_send;
    [Child("btn_add")] private Button btn_buy;
    [Child("gift")] private Label lab_gift;
    [Child("scrollView/grid")] private RowList grid_fans;

    public void UpdateFansList()
    {
        if (isInited) grid_fans.Show(Mode.fansList, ShowFan,
            more: Mode.fansPage < Mode.fansPageSum ? static () => Mode.RefreshFansList(Mode.ShownId, (ushort)(Mode.fansPage + 1)) : null);
    }

    public void UpdateSendInfo()
    {
        if (!isInited) return;
        foreach (var part in (Component[])[btn_send, btn_buy, lab_gift]) part.Object.SetActive(Mode.museState == MuseMode.HasGroup);
        lab_gift.Text = $"{Mode.returnGiftCount}";
    }

    protected override void Init()
    {
        btn_buy.onClick = _ => WhileOpen.Choose(Word("MuseGiftLogView_100", BaseDataMgr.instance.GetSysPriceVos(PriceConst.MuseGift)!.diam[0]), Mode.BuySendGift);
        btn_send.onClick = static _ =>
        {
            if (Mode.returnGiftCount < FewestToSend) MessageManager.Show(Word("MuseGiftLogView_200"));
            else Mode.ReturnGift();
        };
    }

    /// <summary>The fans are asked for anew: those that are held may be another muse's.</summary>
    protected override void HandleAfterOpenView()
    {
        grid_fans.Show(Mode.fansList, ShowFan);
        UpdateSendInfo();
        Mode.oldList = Mode.giftList;
        Mode.NeedReCheckTips = true;
    }

    protected override void HandleBeforeCloseView() => MuseSuccessView.Instance.UpdateTips();

    private static void ShowFan(ListRow row, PMuseFan fan)
    {
        Alternate(row);
        row.Text("name", Verbatim(fan.name));
        row.Text("num", row.Index + 1);
        row.Text("sum", fan.repu);
        row.Show("hav", Mode.sendRole.Contains(fan.id));
        row.OnClick(() => MuseTipsView.Instance.MyOpenView(fan, false));
    }
}
