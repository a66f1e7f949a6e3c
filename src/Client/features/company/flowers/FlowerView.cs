namespace com.game.module.Flowers;

/// <summary>Gives somebody flowers, or eggs. Beside them stands what others have given lately.</summary>
public sealed partial class FlowerView : WindowView<FlowerView>
{
    private const float FirstTabDelay = 0.2f;
    private const byte CoveringPanel = 3;

    [Child("left/name")] private Label txtName;
    [Child("left/lvl")] private Label txtLevel;
    [Child("left/headicon")] private Sprite spHead;
    [Child("left/num")] private Label txtFlowers;
    [Child("left/num2")] private Label txtCharm;
    [Child("left/rank")] private Button btnRank;
    [Child("left/btn_rank_week")] private Button btnRankWeek;
    [Child("bottom/{0}", 4, From = 1)] private SceneObject[] cards;
    [Child("function/{0}", 5, From = 1)] private Toggle[] tabs;
    [Child("history/All/Grid")] private RowList history;

    public override string url => "UI/Flower/FlowerView.assetbundle";

    /// <summary>Who is shown, and so who gets the gift.</summary>
    public ulong roleId => Mode.TargetFlowerInfo.roleId;

    private static FlowerMode Mode => FlowerMode.Instance;

    /// <summary>The window opens when the server has told of that role.</summary>
    /// <returns>Whether it was asked.</returns>
    public bool OpenView(ulong roleId)
    {
        if (roleId == MeVo.instance.Id) MessageManager.ShowError(Word("FlowerView_200"));
        else FlowerControl.Instance.request4(roleId);
        return roleId != MeVo.instance.Id;
    }

    public void showRoleInfo()
    {
        var target = Mode.TargetFlowerInfo;
        txtName.Text = Verbatim(target.name);
        txtFlowers.Text = $"{target.flower}";
        txtCharm.Text = $"{target.charm}";
        txtLevel.Text = VoUtils.GetLevelString(target.lvl, false).First;
        spHead.SpriteName = RoleMode.Instance.GetPlayerHeadSpriteName(target.job);
    }

    public void showBottom()
    {
        foreach (var (kind, item) in FlowerMode.FlowerDic)
        {
            var card = cards[kind - FlowerType.one];
            var mine = Mode.getFlowerCharmValue((uint)kind, false);
            var theirs = Mode.getFlowerCharmValue((uint)kind, true);
            Write("title", GoodsNames.Plain(item));
            Write("left", $"{GoodsMode.Instance.getGoodsCountInBag(item)}");
            Write("target_value", Word(kind == FlowerType.eggs ? "FlowerView_1200" : "FlowerView_500", theirs));
            if (kind != FlowerType.eggs) Write("you_value", Word("FlowerView_400", mine) + (KingWarMode.Instance.isDoubleCharm(roleId) ? $"[09C600]（+{mine}）[-]" : ""));
            card.Get<Button>("btn_ok")!.onClick = _ => btnClick(kind);

            void Write(string label, string text) => card.Get<Label>($"txt/{label}")!.Text = text;
        }
    }

    /// <param name="type">The kind to show, unless all are.</param>
    public void updateList(int type, bool isAll, List<PFlowerGlobal> data)
    {
        history.Show(data.Where(gift => isAll || gift.type == type), ShowGift);
    }

    protected override void Init()
    {
        btnRank.onClick = static _ => TopListView.Instance.OpenView(RankMode.CHARM, true);
        btnRankWeek.onClick = _ =>
        {
            CloseView();
            TopListView.Instance.OpenWeekRank();
        };
        foreach (var (index, tab) in tabs.Index())
            tab.OnChange.Add(() =>
            {
                if (tab.Value) Mode.logType = (byte)(LogType.flower9 + (byte)index);
                showGlobalHistory();
                history.ScrollToStartIfNew();
            });
        InitAlert();
    }

    protected override void HandleAfterOpenView()
    {
        FlowerLogView.Existing?.CloseView();
        FlowerControl.Instance.request8();
        ShowModelsBehind(false);
        WhileOpen.After(FirstTabDelay, () => tabs[LogType.giveFlower - LogType.flower9].Value = true);
    }

    protected override void Fill()
    {
        showRoleInfo();
        showBottom();
        showGlobalHistory();
    }

    protected override void HandleBeforeCloseView() => ShowModelsBehind(true);

    /// <summary>They would show through.</summary>
    private static void ShowModelsBehind(bool areShown)
    {
        TeamCopyMatchView.Existing?.ShowModel(areShown, areShown ? CoveringPanel : (byte)0);
        KingWarTop3View.Existing?.SetModeVisible(areShown);
    }

    /// <summary>The tabs are numbered like the log's pages; here the fourth shows everything.</summary>
    private void showGlobalHistory()
    {
        if (Array.FindIndex(tabs, static tab => tab.Value) is not (>= 0 and var index)) return;
        var chosen = LogType.flower9 + (byte)index;
        updateList(chosen == LogType.eggs ? (int)FlowerType.eggs : (int)chosen, chosen == LogType.giveFlower, Mode.GlobalFlowerHistory?.list ?? []);
    }

    private static void ShowGift(ListRow row, PFlowerGlobal gift)
    {
        var item = FlowerMode.getSysFlowerByType((FlowerType)gift.type);
        row.Stripe();
        row.Icon("headicon", RoleMode.Instance.GetPlayerHeadSpriteName(gift.sender.job));
        row.Text("name", ColorConst.YellowText(Verbatim(gift.sender.name)));
        row.Text("target", ColorConst.YellowText(Verbatim(gift.receiver.name)));
        row.Text("desc", Word(gift.type == (byte)FlowerType.eggs ? "FlowerView_1300" : "FlowerView_300"));
        row.Text("num", ColorUtils.GetEquipColor(item.color, gift.num > 1 ? $"{item.name} X{gift.num}" : item.name));
        row.Text("time", $"[09C600]{TimeUtil.GetElapesdTimeDesc(gift.presentTime)}[-]");
    }
}
