namespace com.game.module.RedTower;

/// <summary>The gate of the red tower, with its keeper.</summary>
[Guide(UIGuideConst.UI_REDTOWER)]
public sealed partial class RedTowerView : WindowView<RedTowerView>
{
    internal const string TimeOver = "[FF0001]00:00:00[-]";
    private const uint Ticket = GoodsConst.TiaoZhanLing, Keeper = 980015;
    private const byte TicketTab = 4;
    private const int RunsADay = 3, Hour = 3600, Day = 24 * Hour;

    [Child("item/icon")] private Sprite icon;
    [Child("item/time")] private Label lbl_time;
    [Child("item/count")] private Label lbl_count;
    [Child("item/itemcount")] private Label lbl_itemCount;
    [Child("item/btn_join")] private Button btn_join;
    [Child("juesebg")] private ModelStage modelBg;

    public override string url => "UI/RedTower/RedTowerView.assetbundle";
    public override ViewType viewType => ViewType.CityView;
    public override bool IsShowMoney => true;
    public override int panelID => UIGuideConst.UI_REDTOWER;

    private static RedTowerMode Mode => RedTowerMode.Instance;

    /// <summary>Bound diamonds will do, where the mall takes them.</summary>
    private static byte TicketPage => MallMode.Instance.GetPLimitgoods(MallMode.BoundPage, Ticket) == null ? MallMode.ItemPage : MallMode.BoundPage;

    private static int Tickets => GoodsMode.Instance.getGoodsCountInBag(Ticket);

    protected override void Init()
    {
        btn_join.onClick = onJoinClick;
        icon.SetItemIcon(long.Parse(GoodsConst.GetIcon(Ticket)));
    }

    protected override void HandleAfterOpenView()
    {
        WhileOpen.Listen(Mode, DataUpdatedWithParm);
        modelBg.StandMonster(Keeper, angle: 160);
        Mode.request88_1();
        if (ExperienceMode.Instance.Infos.TryGetValue((uint)panelID, out var today)) lbl_count.Text = $"{today.count}/{RunsADay}";
        UpdateNum();
    }

    public void UpdateNum()
    {
        if (gameObject != null) lbl_itemCount.Text = $"{Tickets}/1";
    }

    /// <summary>A run that is under way starts no clock.</summary>
    public void DataUpdatedWithParm(object sender, int code, object? param)
    {
        if (code != RedTowerMode.UPDATE_INFO || Mode.TowerState == TowerState.going && lbl_time.Text == "") return;
        WhileOpen.CountDown(lbl_time, Deadline.In(Mode.time, ClockKind.Real), static left => showTime(left, Mode.TowerState));
    }

    public static string showTime(int left, TowerState state) => left switch
    {
        <= 0 => TimeOver,
        >= Day => $"[09C600]{left / Day:D2}{Word("RedTowerView_300")}{left % Day / Hour:D2}{Word("RedTowerView_400")}",
        _ => $"[ffffff]{Word(state == TowerState.open ? "RedTowerView_800" : "RedTowerView_700")}[-]"
            + $"[5b3818]{left / 60:D2}{Word("RedTowerView_900")}{left % 60:D2}{Word("RedTowerView_1000")}[-]",
    };

    public void onJoinClick(SceneObject? go)
    {
        if (Mode.TowerState != TowerState.open) MessageManager.Show(Word(Mode.TowerState == TowerState.going ? "RedTowerView_500" : "RedTowerView_1100"));
        else if (Tickets > 0) MapMode.Instance.changeScene(RedTowerMode.towerMapId);
        else
        {
            gameObject!.SetActive(false); // the mall shows it again
            MallShopView.Instance.OpenView((MallShopView.OpenType)TicketPage, TicketTab, OpenShowBuyItemView, isredtowerview: true);
        }
    }

    public static void OpenShowBuyItemView()
    {
        if (MallMode.Instance.GetPLimitgoods(TicketPage, Ticket) is { } ware) MallView.Instance.buyView.OpenView(ware, TicketPage);
    }
}
