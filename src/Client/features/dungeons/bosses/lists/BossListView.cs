namespace com.game.module.WildBoss;

/// <summary>A tab of the hub made of the piece "boss-list": bosses by level at the left, and the chosen one's map and drops at the right.</summary>
public abstract partial class BossListView<T> : BaseView<T> where T : BossListView<T>, new()
{
    private const float ModelSize = 80;

    /// <summary>The looks of the way to a boss that is at large, and to one that is away.</summary>
    private const string Bright = "anniu1", Quiet = "anniu6";

    [Child("right/lab_num")] protected Label lab_num;
    [Child("right/btn_button")] protected Button btn_button;
    [Child("right/btn_button/background")] private Sprite door;
    [Child("left/ScrolView/grid")] private RowList m_CopyGrid;
    [Child("right/info/lab_name")] private Label lab_copyName;
    [Child("right/info/lab_lvl")] private Label lab_copyLvl;
    [Child("right/info/lab_boss")] private Label bossName;
    [Child("right/info/lab_desc")] private Label bossStory;
    [Child("right/portrait/face")] private Sprite face;
    [Child("right/stage")] private ModelStage stage;

    private List<BossLair> shown = [];

    /// <summary>None until the list has come.</summary>
    protected BossLair? Current { get; private set; }

    /// <summary>In the order of their source, which breaks ties.</summary>
    protected abstract IEnumerable<BossLair> Bosses { get; }

    protected abstract string LevelKey { get; }

    /// <summary>The VIP level from which these bosses receive guests.</summary>
    protected virtual int LeastVip => 0;

    /// <summary>The group whose kill log the tab offers; 0 for none.</summary>
    protected virtual byte LogType => 0;

    protected virtual string DropPath => "right/rewardlist/grid";

    public void UpdateInfo()
    {
        List<BossLair> bosses = [.. Bosses];
        shown = [.. bosses.OrderBy(static lair => lair.Monster.lvl)];
        m_CopyGrid.Show(shown, (EvelCopyItem row, BossLair lair) =>
        {
            Fill(row, lair);
            ShowState(row, lair);
            row.OnClick(() => Choose(lair));
        });
        if (bosses.Count > 0) Choose(Preferred(bosses));
    }

    /// <summary>For scripts: chooses the boss of a map, if it is in the list.</summary>
    public void UpdateMapInfo(uint mapid)
    {
        if (shown.Find(lair => lair.MapId == mapid) is { } lair) Choose(lair);
    }

    /// <summary>Stands the chosen boss in the place of its portrait. The tabs leave that to scripts.</summary>
    public void LoadMode()
    {
        if (Current == null) return;
        face.Object.Parent!.SetActive(false);
        stage.StandMonster(Current.Monster.unikey, ModelSize);
    }

    public void DisposeMode()
    {
        stage.Clear();
        face.Object.Parent!.SetActive(true);
    }

    /// <summary>The main button, once a boss is chosen.</summary>
    protected abstract void Go(BossLair lair);

    protected virtual void Fill(EvelCopyItem row, BossLair lair) => row.Fill(lair, lair.Boss.name, lair.Map.name);

    /// <summary>Whether the boss is at large; asked again every second.</summary>
    protected virtual bool IsUp(BossLair lair) => true;

    protected virtual void ShowState(EvelCopyItem row, BossLair lair) => row.ShowState(IsUp(lair), lair.Boss);

    /// <summary>Whom a fresh list chooses.</summary>
    protected virtual BossLair Preferred(List<BossLair> bosses) => bosses.MinBy(static lair => lair.Monster.id)!;

    protected virtual uint[][] DropsOf(BossLair lair) => lair.Boss.show_reward;

    protected override void Init()
    {
        btn_button.onClick = _ =>
        {
            if (Current != null) Go(Current);
        };
        if (LogType != 0) FindInChild<Button>("right/btn_log")!.onClick = _ => DungeonBossView.Instance.OpenLog(LogType);
    }

    protected override void HandleAfterOpenView()
    {
        if (LogType != 0) WhileOpen.AskServer(() => BossControl.Instance.GetBossLog(LogType));
        WhileOpen.Every(1, Tick);
    }

    protected virtual void Tick()
    {
        for (var i = 0; i < shown.Count; i++) ShowState((EvelCopyItem)m_CopyGrid[i], shown[i]);
        ShowWay();
    }

    protected virtual void Choose(BossLair lair)
    {
        Current = lair;
        m_CopyGrid.Selected = shown.IndexOf(lair);
        face.SpriteName = $"{lair.Monster.icon}";
        bossName.Text = lair.Monster.name;
        bossStory.Text = lair.Monster.desc;
        lab_copyName.Text = lair.Map.name;
        lab_copyLvl.Text = Word(LevelKey, RoleRebornMode.GetRebornAndLv(lair.Map.lvl));
        if (LeastVip > 0) lab_copyLvl.Text += MeVo.instance.vip < LeastVip ? ColorConst.RedText(Word("Boss.AndVip", LeastVip)) : Word("Boss.AndVip", LeastVip);
        FindInChild<RewardStrip>(DropPath)!.Show(BossLair.Drops(DropsOf(lair)));
        ShowWay();
    }

    private void ShowWay()
    {
        if (Current != null) door.SpriteName = IsUp(Current) ? Bright : Quiet;
    }

    protected static void CloseHub() => DungeonBossView.Existing?.CloseView();
}
