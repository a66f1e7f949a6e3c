namespace com.game.module.ElfAdventure;

/// <summary>One task: to be sent on, under way, or over.</summary>
[InTemplate(ElfAdventureView.Template, "explore/scroll/Grid/item")]
public sealed partial class ExploreItem : ListRow
{
    private const int Hour = 3600, WithoutSign = 127, AfterSign = 147;

    private static readonly string[] Elements =
    [
        "ElfAdventureExplore_400", "ElfAdventureExplore_500", "ElfAdventureExplore_600", "ElfAdventureExplore_700", "ElfAdventureExplore_800",
        "ElfAdventureExplore_900",
    ];

    [Child("name")] private Label labName;
    [Child("lvl")] private Label labLvl;
    [Child("need")] private Label labNeed;
    [Child] private Sprite head;
    [Child("type/n")] private Label type;
    [Child("type/icon")] private Sprite spr_type;
    [Child] private RewardStrip reward;
    [Child] private SceneObject done, go;
    [Child("do")] private SceneObject goDo;
    [Child("done/btn_get")] private Button btn_get;
    [Child("go/time")] private Label labGoTime;
    [Child("do/time")] private Label labDoTime;

    private PElfAdventureTask data = null!;
    private SysAdventureElfVo? vo;

    private static ElfAdventureControl Control => ElfAdventureControl.Instance;

    /// <summary>Each hour that has begun is paid for; a full one has begun the next.</summary>
    public static long PriceOfFinishing(long secondsLeft, long hourly) => hourly * (Math.Max(0, secondsLeft) / Hour + 1);

    public void SetData(PElfAdventureTask task)
    {
        data = task;
        vo = BaseDataMgr.instance.GetDataById<SysAdventureElfVo>(task.taskId);
        Object.SetActive(vo != null);
        done.SetActive(ElfAdventureMode.IsOver(task));
        goDo.SetActive(ElfAdventureMode.IsRunning(task));
        go.SetActive(task is { time: 0, isReward: 0 });
        if (vo == null) return;
        Describe(vo);
        labDoTime.Text = Word("ElfAdventureExplore_1100") + TimeLeft();
        labGoTime.Text = Word("ElfAdventureExplore_1000") + TimeUtil.GetCountdown(vo.time);
        btn_get.isEnabled = task.isReward != 1;
        Text("done/btn_get/label", Word(btn_get.isEnabled ? "ElfAdventureExplore_1300" : "ElfAdventureExplore_1200"));
    }

    /// <summary>Tells whether the elves should be back by now.</summary>
    internal bool CountDown()
    {
        if (!goDo.ActiveSelf) return false;
        labDoTime.Text = Word("ElfAdventureExplore_300") + TimeLeft();
        return ElfAdventureMode.IsOver(data);
    }

    protected override void Init()
    {
        btn_get.onClick = _ => Control.Reward(data.id);
        OnClick("do/btn_c", () => Control.CancelExplore(data.id));
        OnClick("do/btn_q", () => AskToFinish(data));
        OnClick("go/btn_go", () => ChooseElves(data.id, vo!));
    }

    private string TimeLeft() => TimeUtil.GetCountdown((int)Math.Max(0, ElfAdventureMode.SecondsLeft(data)));

    private void Describe(SysAdventureElfVo task)
    {
        labName.Text = task.name;
        labLvl.Text = ElfAdventureEquipment.GetQlty(task.qlty, true);
        labNeed.Text = $"{task.request}";
        head.SetItemIcon(task.icon);
        type.Text = Elements.ElementAtOrDefault(task.type) is { } element ? Word(element) : "";
        type.Transform.LocalPosition = type.Transform.LocalPosition with { X = task.type == 0 ? WithoutSign : AfterSign };
        spr_type.SpriteName = ElfMode.ElfTypeIconByType((uint)task.type);
        reward.Show(task.reward.Take(ElfAdventurePlunder.RewardsShown).ToArray());
    }

    private static void ChooseElves(byte slot, SysAdventureElfVo task) => ElfAGoView.Instance.OpenView(task.request, elves => Control.Explore(slot, elves), task);

    private void AskToFinish(PElfAdventureTask task)
    {
        var price = PriceOfFinishing(ElfAdventureMode.SecondsLeft(task), ElfAdventureExplore.PriceOf(PriceConst.ErrandHour));
        Lifetime.Around(Object)!.Ask(Word("ElfAdventureExplore_200", price), () => Control.FinishExplore(task.id))
            .While(() => data.id == task.id && ElfAdventureMode.IsRunning(data));
    }
}
