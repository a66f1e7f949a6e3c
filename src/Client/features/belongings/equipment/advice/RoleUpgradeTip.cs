namespace com.game.module.Equipment;

/// <summary>Tells, one by one, what a new level has opened. Left alone it goes on by itself, for other cards may wait.</summary>
public sealed partial class RoleUpgradeTip : AdviceView<RoleUpgradeTip>
{
    private const int MostAtOnce = 4;

    [Child("anchor/btn_know")] private Button btnKnow;
    private readonly Queue<SysFunctionOpen> list = [];

    /// <summary>Levels come in the middle of fights, and the hero must not stand still until the card has been read.</summary>
    public override ViewTraits traits => ViewTraits.NeverInTheWay;

    public void CheckAndOpenTip(int oldlevel, int level)
    {
        var opened = BaseDataMgr.instance.GetDataListByType<SysFunctionOpen>().Where(row => row.hid == 0 && oldlevel < row.level && row.level <= level);
        foreach (var row in opened.Take(MostAtOnce)) list.Enqueue(row);
        if (list.Count > 0 && !IsOpened) OpenView();
    }

    protected override void Init() => btnKnow.onClick = _ => GoOn();

    protected override void HandleAfterOpenView() => GoOn();

    [At(LevelGained.UpgradeTip)]
    private static void OnLevelGained() => Instance.CheckAndOpenTip(RoleMode.Instance.oldLevel, RoleMode.Instance.newLevel);

    /// <summary>The table writes a line break as "/n".</summary>
    protected override void GoOn()
    {
        if (!list.TryDequeue(out var row))
        {
            CloseView();
            return;
        }
        words.Text = row.desc.Replace('/', '\\').Replace("\\n", "\n");
        BePatient();
    }
}
