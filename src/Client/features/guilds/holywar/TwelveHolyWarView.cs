/*
 * The window around the card board, with the player's own record, the ranking and the way into the
 * next house. On opening, AskServer requests the board, the record and, if needed, the first
 * ranking page. Messages with content reach their handlers through the listeners, while Fill reads
 * the record kept in the mode. Ranking pages are joined in HolyWarRankMsg, whose page number
 * decides both what is accepted next and what AddMore asks for.
 */
namespace com.game.module.HolyWar;

/// <summary>The cards on the left; on the right who has climbed how far, and the door to the next house.</summary>
[Guide(UIGuideConst.UI_TWElVE_HOLY_WAR)]
public sealed partial class TwelveHolyWarView : WindowView<TwelveHolyWarView>
{
    private const int LastLayer = 12, LeastSecondsToEnter = 300;

    [Child("right/btn_go")] private Button btn_go;
    [Child("right/container/oncenter")] private RowList rankGrid;
    [Child("right/self/layer")] private Label lab_selfLayer;
    [Child("right/self/paiming")] private Label lab_selfRank;
    [Child("right/self/cardsnum")] private Label lab_selfCards;

    /// <summary>The pages that have come since the panel opened, as one.</summary>
    private HolyWarRankMsg_129_3? HolyWarRankMsg;

    public override string url => "UI/TwelveHolyWar/TwelveHolyWarView.assetbundle";
    public override int panelID => UIGuideConst.UI_TWElVE_HOLY_WAR;

    private static TwelveHolyWarMode Mode => TwelveHolyWarMode.Instance;
    private static TwelveHolyWarControl Control => TwelveHolyWarControl.Instance;

    public override void RegisterUpdateHandler()
    {
        WhileOpen.Listen<HolyWarRankMsg_129_3>(Mode, TwelveHolyWarMode.UPDATE_CODE_3, UpdateRankList);
        WhileOpen.Listen<HolyWarDrawInfoMsg_129_4>(Mode, TwelveHolyWarMode.UPDATE_CODE_4, ShowBoard);
        WhileOpen.Listen<List<PHolyWarDraw>>(Mode, TwelveHolyWarMode.UPDATE_CODE_5, TurnOver);
    }

    protected override void Init()
    {
        btn_go.onClick = _ => Enter();
        InitCards();
    }

    /// <summary>Whoever has read on in the ranking keeps his place.</summary>
    protected override void AskServer()
    {
        Control.RequestHolyWarDrawInfoMsg();
        Control.RequestHolyWarInfoMsg();
        // With more than one page loaded the list is kept. Otherwise it is dropped, and the null
        // makes UpdateRankList treat the next first page as a fresh start.
        if (HolyWarRankMsg is { page: > 1 }) return;
        HolyWarRankMsg = null;
        Control.RequestHolyWarRankMsg(1);
    }

    protected override void Fill()
    {
        var own = Mode.HolyWarInfoMsg;
        lab_selfLayer.Text = $"{own.layer}";
        lab_selfCards.Text = $"{own.drawNum}";
        // A position of 0 means the player has no rank, and a text takes the place of the number.
        lab_selfRank.Text = own.pos == 0 ? Word("TwelveHolyWarView_500") : $"{own.pos}";
        lab_selfCount.Text = Word("TwelveHolyWarView_200", own.drawCount);
        hhhd.SetActive(Mode.ShowTips);
    }

    private void UpdateRankList(HolyWarRankMsg_129_3 page)
    {
        var isFirst = HolyWarRankMsg == null;
        // Pages are taken strictly in order. With nothing held, page 3 is dropped; with page 2
        // held, only page 3 is accepted, so a repeated page 2 cannot double its rows.
        if (isFirst ? page.page > 1 : page.page != HolyWarRankMsg!.page + 1) return; // asked for before this opening, or twice
        // The joined message takes over the number of the newest page, so that AddMore can ask for
        // the one after it.
        HolyWarRankMsg = new() { page = page.page, pageSum = page.pageSum, list = [.. HolyWarRankMsg?.list ?? [], .. page.list] };
        rankGrid.Show(HolyWarRankMsg.list, static (row, entry) =>
        {
            // Padded to four digits so that the names sort like the indexes: 0002 comes before
            // 0010.
            row.Object.Name = $"{row.Index:d4}";
            row.Place(row.Index + 1);
            row.Text("name", Verbatim(entry.name));
            row.Text("layer", entry.layer == LastLayer ? Word("TwelveHolyWarView_100") : entry.layer);
            row.Text("time", TimeUtil.GetTimeMmssStr(entry.time));
            row.Text("cardsnum", entry.drawNum);
        }, more: page.page < page.pageSum ? AddMore : null);
        // Later pages leave the scroll position alone, since the player is reading there.
        if (isFirst) rankGrid.ScrollToStartIfNew();
    }

    private void AddMore() => Control.RequestHolyWarRankMsg((byte)(HolyWarRankMsg!.page + 1));

    private void Enter()
    {
        var layer = Mode.HolyWarInfoMsg.layer;
        // The order matters: a closed war is reported first, then one with under 300 seconds left,
        // and only then is the next house looked up.
        if (!Mode.ShowActivity) MessageManager.Show(Word("TwelveHolyWarView_400"));
        else if (Deadline.At(Mode.ActivityTime).SecondsLeft < LeastSecondsToEnter) MessageManager.Show(Word("TwelveHolyWarView_300"));
        else if (BaseDataMgr.instance.Find<SysHolyWarVo>(layer + 1u) is { } next)
            MapMode.LeaveFor(() =>
            {
                CloseView();
                MapMode.Instance.changeScene(next.map);
            });
        else if (layer == LastLayer) MessageManager.Show(Word("TwelveHolyWarView_100"));
    }
}
