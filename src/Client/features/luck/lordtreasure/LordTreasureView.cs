/*
 * Sets up the machine's window and keeps track of which machine is chosen. SelectActivity is the
 * centre: tabs, the first opening and results from another machine lead to it, and it redraws
 * price, prizes, reels and winners. Fresh machine data arrives as INFO_LIST_UPDATE and refreshes
 * the clock and the winners, while TREASURE_OPEN starts the showing of a result. The reels
 * themselves are driven by the other part of the class.
 */
using static com.game.module.LordTreasure.LordTreasureMode;

namespace com.game.module.LordTreasure;

/// <summary>A machine with three reels, a tab for each kind of money that it takes, its finest prizes and its last winners.</summary>
[Guide(UIGuideConst.UI_LordTreasure)]
public sealed partial class LordTreasureView : WindowView<LordTreasureView>
{
    private const string Left = "LordTreasure/left/", Machine = Left + "laohujibg/";
    private const float FillDelay = 0.2f;

    [Child("LordTreasure/rule")] private Button rule;
    [Child("LordTreasure/btn_close")] private Button btn_close;
    [Child("LordTreasure/function/{0}", 2)] private Toggle[] tabs;
    [Child("LordTreasure/right/tips/ScrollView/Grid")] private RowList winners;
    [Child(Left + "time")] private Label time_label;
    [Child(Left + "warehouse")] private Button btn_warehouse;
    [Child(Left + "PreciousReward/grid")] private RewardStrip grid;
    [Child(Machine + "price")] private Label priceLab;
    [Child(Machine + "price/Sprite")] private Sprite priceSprite;
    [Child("ckb_jumpanima")] private Toggle isJumpAnima;
    [Child("RewardWareHouse")] private SceneObject warehouseRoot;

    private readonly RewardWareHouseView warehouse = new();

    public override string url => "UI/LordTreasure/LordTreasureView.assetbundle";
    public override bool IsShowMoney => true;

    /// <summary>
    /// The choice is copied to the mode, where Curlog uses its id to find the winners.
    /// </summary>
    public PGamble? PGambleVo { get; private set => Mode.currGambleVO = field = value; }

    private static LordTreasureMode Mode => LordTreasureMode.Instance;
    private static LordTreasureControl Control => LordTreasureControl.Instance;

    /// <summary>The symbol that counts and how many times it is paid; nothing unless there are three.</summary>
    public static List<uint> GetCurReset(List<uint> reward) => reward switch
    {
        [var a, var b, var c] when a == b && b == c => [a, 9],
        [var a, var b, var c] when a == b || a == c => [a, 4],
        [_, var b, var c] => [b, b == c ? 4u : 1u],
        _ => [],
    };

    protected override void Init()
    {
        // In the order of the symbols in a reward: the first goes to the left reel, the third to
        // the right one.
        drums = [new(itemL), new(itemC), new(itemR)];
        warehouse.buildView(warehouseRoot);
        warehouse.Hide();
        isJumpAnima.Remember(Mode.isJumpAnima, static skips => Mode.isJumpAnima = skips);
        rule.onClick = _ => RulesView.instance.ShowWindow(UIGuideConst.UI_LordTreasure);
        btn_warehouse.onClick = _ => warehouse.Show();
        button.onClick = _ => Pay();
        btn_close.onClick = _ =>
        {
            // The button does nothing while the reels turn. A close by another way is covered by
            // HandleBeforeCloseView, which tells the results.
            if (!isPlaying) CloseView();
        };
        initMenu();
    }

    protected override void HandleAfterOpenView()
    {
        WhileOpen.Listen(Mode, ShowNextResult, TREASURE_OPEN);
        WhileOpen.Listen(Mode, ShowMachines, INFO_LIST_UPDATE);
        if (PGambleVo == null && Mode.infoList is [var first, ..]) SelectActivity(first);
    }

    /// <summary>
    /// Every type other than Iiamond shares the second tab.
    /// </summary>
    private Toggle TabOf(PGamble machine) => tabs[machine.type == Iiamond ? 0 : 1];

    private void initMenu()
    {
        foreach (var machine in Mode.infoList)
        {
            var tab = TabOf(machine);
            tab.SetActive(true);
            // The machine is looked up again by its id when the tab is used, as each answer
            // replaces infoList. If two machines share a tab, the handler that runs first selects
            // its own, and the other then finds the tab already current.
            tab.OnChange.Add(() =>
            {
                if (!tab.Value || PGambleVo == null || TabOf(PGambleVo) == tab) return;
                // A spin keeps its machine, so the old tab is switched back on. That fires a
                // handler again, which stops at the test above.
                if (isPlaying) TabOf(PGambleVo).Value = true;
                else SelectActivity(Mode.infoList.Find(fresh => fresh.id == machine.id) ?? machine);
            });
        }
        tabs[0].Object.Parent!.Get<Grid>()!.Reposition();
        if (Mode.infoList is not [var only]) return;
        foreach (var plate in TabOf(only).Object.GetAllBelow<Sprite>(includeInactive: true)) plate.Enabled = false; // nothing to choose: it is a heading
    }

    private void SelectActivity(PGamble activity)
    {
        // Must precede the tab: the handler compares its tab with PGambleVo, and with the old
        // machine still there it would select a second time.
        PGambleVo = activity;
        TabOf(activity).Value = true;
        SetLordTimeValue();
        priceSprite.SpriteName = activity.type == Iiamond ? "icon_ls_1" : "icon_bz_1";
        priceLab.Text = $"{activity.price}";
        grid.Show(Rewards.OfIds(activity.treasureReward));
        Control.GetStorageList(activity.id);
        // The random symbols come from the storage that was just asked for, so the reels are
        // filled a little later. If the storage is still empty then, those slots are cleared.
        WhileOpen.After(FillDelay, setRoller);
        UpdateLog();
    }

    /// <summary>
    /// Counts to the latest end known for all machines, not to that of the chosen one.
    /// </summary>
    private void SetLordTimeValue() => WhileOpen.CountDown(time_label, Deadline.At(Mode.timeExpire),
        static left => left < 1 ? Word("GodTreeView_600") : Word("GodTreeView_500", TimeUtil.GetTimeDdHhmmss(left)));

    private void UpdateLog()
    {
        // The known winners are drawn at once; the answer to this request brings newer ones
        // through ShowMachines.
        Control.SendActivityInfo();
        ShowWinners();
    }

    /// <summary>
    /// Entries without goods are left out because the first goods of each are read below. A machine
    /// with no log to find gives an empty list.
    /// </summary>
    private void ShowWinners() => winners.ShowLines((Mode.Curlog() ?? []).Where(static win => win.list is not [])
        .Select(static win => Word("LordTreasureView_200", Verbatim(win.name), win.list[0].count, GoodsNames.Coloured(win.list[0].id))));

    private void ShowMachines()
    {
        if (PGambleVo == null) return;
        SetLordTimeValue();
        // During a spin the winners wait, or the list could give away the result; OnRotationEnd
        // draws them through UpdateLog.
        if (!isPlaying) ShowWinners();
    }
}

/// <summary>All that the chosen machine can give.</summary>
[InTemplate("UI/LordTreasure/LordTreasureView.assetbundle", "RewardWareHouse")]
public sealed partial class RewardWareHouseView : SimpleView
{
    [Child("items/grid")] private RowList grid;
    [Child] private Button btnClose;

    protected override ViewLayer layerType => ViewLayer.MiddleLayer;

    protected override void Init() => btnClose.onClick = _ => Hide();

    /// <summary>
    /// Shows the storage as the mode holds it at this moment, which is that of the machine last
    /// answered for.
    /// </summary>
    protected override void OnRegiest() => grid.ShowGoods(LordTreasureMode.Instance.StorageList);
}
