using static com.game.consts.UIGuideConst;

namespace com.game.module.Activities;

/// <summary>One activity in the window's lists.</summary>
[InTemplate(ExperienceView.Template, "daily/list/grid/0")]
public sealed partial class ExperienceItem : ListRow
{
    /// <summary>The looks of the way into what is on, and to what is shut at this hour.</summary>
    private const string Bright = "anniu1", Quiet = "anniu6";

    [Child("item/0")] private ItemContainer slot;
    [Child] private Label title;
    [Child] private Label liveness;
    [Child] private Label attempts;
    [Child] private Label countdowntime;
    [Child] private Label timeLab;
    [Child] private Label lvl;
    [Child] private Button btnUc;
    [Child("btnUc/background")] private Sprite door;
    [Child] private SceneObject over;
    [Child("ongoing")] private SceneObject m_ongoing;
    [Child("complete")] private SceneObject m_complete;

    private bool isNoLvl;

    public SysDailyActivityVo vo { get; private set; } = null!;
    public int id => vo.id;

    private static ExperienceMode Mode => ExperienceMode.Instance;

    public void Fill(SysDailyActivityVo activity)
    {
        vo = activity;
        isNoLvl = !ExperienceMode.HasLevelFor(activity.id);
        TaskNavigator.Instance.InitIcon(slot, vo);
        slot.setTipsActive(false);
        TipsManager.Instance.regiestActivityTips(vo, slot);
        title.Text = vo.name;
        btnUc.SetActive(!isNoLvl);
        lvl.Text = isNoLvl ? VoUtils.GetLevelString((uint)OpenLevelLimitManager.GetOpenLevel(id), isSplit: false).First + Word("ExperienceView_1200") : "";
        timeLab.Text = isNoLvl || vo.type == 1 ? "" : vo.info;
        over.SetActive(false);
        UpdateLiveness();
    }

    public void UpdateLiveness()
    {
        var done = Mode.ProgressOf(vo);
        ShowWhetherOn();
        m_complete.SetActive(vo.is_limit != 1 && Mode.CheckIsEnd(vo));
        liveness.Text = Word("ExperienceItem_400") + (vo.max < 1 ? Word("ExperienceItem_500") : $"[9d7354]{done?.value ?? 0}/{vo.max}[-]");
        attempts.Object.SetActive(id != UI_LEVELINGPLACE);
        countdowntime.Object.SetActive(id == UI_LEVELINGPLACE);
        switch (id)
        {
            case UI_LEVELINGPLACE: ShowTimeLeft(); break;
            case UI_DAILY_DUNGEON_EXP: SetRemain(DailyDungeonMode.Instance.remainExp); break;
            case UI_DAILY_DUNGEON_GOLD: SetRemain(DailyDungeonMode.Instance.remainGold); break;
            default: ShowAttempts(done?.count ?? 0, "9d7354"); break;
        }
    }

    /// <summary>The daily dungeons count their own attempts.</summary>
    public void SetRemain(uint remain)
    {
        var isUsedUp = remain == 0 && vo.limit >= 1;
        ShowAttempts(Math.Max(0, vo.limit - remain), "FED600");
        over.SetActive(isUsedUp);
        if (isUsedUp) btnUc.label!.Text = Word("ExperienceItem_600");
    }

    public void ShowTimeLeft() => countdowntime.Text = Word("LevelingPlace_100", "", TimeUtil.GetTimeHhmmss(LevelingPlaceMode.Instance.Levelmsg?.time ?? 0));

    /// <summary>Once a second.</summary>
    public void Refresh()
    {
        if (!isNoLvl)
        {
            ShowWhetherOn();
            btnUc.label!.Text = Word("ExperienceItem_700");
            timeLab.Text = "";
        }
    }

    protected override void Init() => btnUc.onClick = _ =>
    {
        if (Mode.OnlyClicks.ContainsKey(id)) Mode.OnlyClicks[id] = false;
        ExperienceView.Instance.ItemOnClick(this);
    };

    private void ShowWhetherOn()
    {
        var (hasHours, isOngoing) = (vo.is_limit == 1, ExperienceMode.IsOngoing(vo));
        m_ongoing.SetActive(hasHours && isOngoing);
        door.SpriteName = hasHours && !isOngoing ? Quiet : Bright;
    }

    private void ShowAttempts(long made, string color) =>
        attempts.Text = $"{vo.times}: " + (vo.limit < 1 ? Word("ExperienceItem_300") : $"[{color}]{made}/{vo.limit}[-]");
}
