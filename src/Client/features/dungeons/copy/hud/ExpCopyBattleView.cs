using System.Globalization;

namespace com.game.module.Copy;

/// <summary>In the experience dungeon: what has been learned so far, and all that makes it more.</summary>
[InBattle(BattleNode.ExpCopy), InTemplate(BattleView.Template, "BattleView/expCopy")]
public sealed partial class ExpCopyBattleView : DungeonPanel<ExpCopyBattleView>, IShowsTotal
{
    private const uint Draught = 400100, VipExperience = 13;
    private const int Plain = 10000, APercent = 100;

    [Child(Body + "award/icon/money")] private Label exp;
    [Child(Body + "wave/label")] private Label wave;
    [Child(Body + "wave/slider")] private ProgressBar waveProgress;
    [Child(Body + "time")] private Label time;
    [Child(Body + "guwu/label")] private Label cheering;
    [Child(Body + "expadd/label")] private Label draught;
    [Child(Body + "teamExpAdd/label")] private Label team;
    [Child(Body + "VipExpAdd/label")] private Label vip;
    [Child("button/btnguwu")] private Button btnCheer;
    [Child("button/btnexp")] private Button btnDraught;
    [Child("button/guwutips")] private SceneObject cheerHint;
    [Child("button/exptips")] private SceneObject draughtHint;

    private MapInspiration cheers = null!;

    /// <summary>The experience that the player's VIP level adds, in percent.</summary>
    public static string VipBonus
    {
        get
        {
            var right = BaseDataMgr.instance.GetGrowFreeTime(MeVo.instance.vip, VipExperience);
            var share = float.TryParse(right?.value, CultureInfo.InvariantCulture, out var value) ? value : Plain;
            return string.Create(CultureInfo.InvariantCulture, $"{(share - Plain) / APercent}%");
        }
    }

    protected override bool IsItsMap => MapParser.Instance.IsExpCopy;

    public void UpdateInfo(int num)
    {
        if (IsItsMap && IsOpened) Pop(exp, num);
    }

    protected override void Init()
    {
        base.Init();
        cheers = new(cheering, btnCheer, cheerHint, "ExpCopyGuWu");
        btnDraught.onClick = _ =>
        {
            MapInspiration.Beckon(btnDraught, draughtHint, false);
            GoodsUseView1.Instance.OpenView();
        };
    }

    protected override void HandleAfterOpenView()
    {
        cheers.Start(WhileOpen);
        MapInspiration.Beckon(btnDraught, draughtHint, true);
        wave.Text = "1";
        exp.Text = "X0";
        ResetGoal();
        ShowDraught();
        ShowVip();
        WhileOpen.Listen<DailyDungeonProcessVo>(DailyDungeonMode.Instance, DailyDungeonMode.UPDATE_PROCESS, ShowProgress);
        WhileOpen.Listen(BuffMode.Instance, ShowDraught, BuffMode.UPDATE_ME_BUFF);
        WhileOpen.Listen(VIPModel.Instance, ShowVip, VIPModel.UPDATE_VIP_INFO);
    }

    /// <summary>The dungeon has no goal but its waves, so the template hides these until a script gives it one.</summary>
    private void ResetGoal()
    {
        waveProgress.Value = 0;
        time.Text = "";
        for (var star = 1; star <= 2; star++) FindInChild<Sprite>($"{Body}stars/{star}")!.SpriteName = "star02";
        ShowVerdict(isMet: false);
    }

    private void ShowProgress(DailyDungeonProcessVo progress)
    {
        if (progress.type == MapTypeConst.DUNGEON_EXP)
        {
            exp.Text = $"X{progress.rewardValue}";
            wave.Text = $"{progress.wave}";
        }
    }

    private void ShowDraught()
    {
        var buff = MeVo.instance.GetBuffForBuffId(Draught)?.buffVo;
        var isAtWork = VoUtils.IsGlobalBuff(buff);
        draught.Text = !isAtWork ? "0%" : buff!.lvl == 2 ? "100%" : "50%";
        draughtHint.SetActive(!isAtWork);
    }

    protected override void Fill() => team.Text = Word((TeamMode.Instance.MyTeamInfo is { } mine && mine.mapId == MapParser.Instance.MapId ? mine.list.Count : 1) switch
    {
        4 => "ExpCopyBattleView_600", 3 => "ExpCopyBattleView_500", 2 => "ExpCopyBattleView_400", _ => "ExpCopyBattleView_300",
    });

    private void ShowVip() => vip.Text = VipBonus;
}
