namespace com.game.module.Guild;

/// <summary>Wares for members, some of them only for certain posts.</summary>
[Guide(UIGuideConst.UI_GUIDE_GUILDSHOP)]
public sealed partial class GuildShopView : GuildWindow<GuildShopView>
{
    private const byte
        Diamonds = 1,
        BoundDiamonds = 2,
        Devotion = 13,
        Fund = 14,
        ForManagers = 1,
        NotForTrainees = 2,
        Daily = 1;

    [Child("fund/value")] private Label labFund;
    [Child("level/value")] private Label labLevel;
    [Child("devotion/value")] private Label labDevotion;
    [Child("ScrolView/grid")] private RowList wares;

    public override string url => "UI/Guild/GuildShopView.assetbundle";
    public override int panelID => UIGuideConst.UI_GUIDE_GUILDSHOP;

    protected override void AskServer() => GuildShopControl.Instance.Sen_31_68();

    protected override void Fill()
    {
        labDevotion.Text = $"{Mode.Devotion}";
        if (Mode.Own is { } own)
        {
            labFund.Text = $"{own.other.fund}";
            labLevel.Text = $"{own.info.lvl}";
        }
        wares.Show(BaseDataMgr.instance.GetDataListByType<SysGuildShopVo>(), ShowWare);
    }

    private void ShowWare(ListRow row, SysGuildShopVo ware)
    {
        var (period, limit) = (ware.limit[0], ware.limit[1]);
        var left = Math.Max(0, limit - (long)GuildShopMode.Instance.BoughtOf(ware.id));
        var isSoldOut = limit != 0 && left == 0;
        var barred = ware.authority switch
        {
            ForManagers when !Mode.CheckPermission() => Word("GuildShopView_600"),
            NotForTrainees when Mode.IsPosition(GuildPosition.Trainee) => Word("GuildShopView_700"),
            _ => "",
        };
        row.Get<ItemContainer>("item").Show(ware.icon);
        row.Text("ItemName", ware.name);
        row.Text("desc", ware.desc);
        row.Text("price", ware.cost);
        row.Icon("price/icon",
            ware.cost_type switch { Diamonds => "icon_ls_1", BoundDiamonds => "icon_bz_1", Devotion => "icon_yb_4", Fund => "icon_yb_3", _ => "icon_yb_1" });
        row.Show("permissions", ware.tag != 0);
        if (ware.tag != 0)
        {
            row.Icon("permissions", $"mall_{ware.tag}");
            row.Text("permissions/word", Word($"Mall.Badge{ware.tag}"));
        }
        row.Show("times", limit != 0);
        row.Text("times", $"{left}/{limit}");
        row.Text("times/desc", Word(period == Daily ? "GuildShopView_800" : "GuildShopView_900"));
        row.Text("getdesc", barred);
        row.Show("btn_get", barred == "");
        row.Show("btn_get/dis", isSoldOut);
        row.OnClick("btn_get", isSoldOut ? static () => MessageManager.Show(Word("GuildShopView_1000")) : () => Buy(ware));
    }

    private void Buy(SysGuildShopVo ware)
    {
        switch (ware.cost_type)
        {
            case Diamonds when Me.GetMoneyByType(StoreShopConst.MoneyType.Diamond) < ware.cost:
                Send(); // all the same: the server has the last word
                MessageManager.Show(Word("GuildShopView_100"));
                break;
            case BoundDiamonds when Me.GetMoneyByType(StoreShopConst.MoneyType.Diam_Bind) < ware.cost: WhileOpen.Ask(Word("GuildShopView_200", ware.cost), Send); break;
            case Devotion when Mode.Devotion < ware.cost: MessageManager.Show(Word("GuildShopView_300")); break;
            case Fund when Mode.Own?.other.fund < ware.cost: MessageManager.Show(Word("GuildShopView_400")); break;
            default: Send(); break;
        }

        void Send() => GuildShopControl.Instance.Sen_31_69(ware.id);
    }
}
