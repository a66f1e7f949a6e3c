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

    private GuWuVO vo = new(0, [], false);

    protected override bool IsItsMap => MapParser.Instance.IsExpCopy;

    public void UpdateInfo(int num)
    {
        if (IsItsMap && IsOpened) Pop(exp, num);
    }

    protected override void Init()
    {
        base.Init();
        btnCheer.onClick = _ =>
        {
            Beckon(btnCheer, cheerHint, false);
            GoodsUseView1.Instance.OpenView(vo, "ExpCopyGuWu");
        };
        btnDraught.onClick = _ =>
        {
            Beckon(btnDraught, draughtHint, false);
            GoodsUseView1.Instance.OpenView();
        };
    }

    protected override void HandleAfterOpenView()
    {
        Beckon(btnCheer, cheerHint, true);
        Beckon(btnDraught, draughtHint, true);
        (vo, cheering.Text, wave.Text, exp.Text) = (new(MapParser.Instance.MapId, [], false), "0%", "1", "X0");
        MapControl.Instance.RequestGuWuInfo((int)MapParser.Instance.MapId);
        ResetGoal();
        ShowDraught();
        ShowTeam(TeamMode.Instance.MyTeamInfo);
        ShowVip();
        WhileOpen.Listen(DailyDungeonMode.Instance, ShowProgress);
        WhileOpen.Listen(MapMode.Instance, ShowCheering);
        WhileOpen.Listen(TeamMode.Instance, HearTeam);
        WhileOpen.Listen(BuffMode.Instance, ShowDraught, BuffMode.UPDATE_ME_BUFF);
        WhileOpen.Listen(VIPModel.Instance, ShowVip, VIPModel.UPDATE_VIP_INFO);
    }

    /// <summary>The dungeon has no goal but its waves, so the template hides these until a script gives it one.</summary>
    private void ResetGoal()
    {
        (waveProgress.Value, time.Text) = (0, "");
        for (var star = 1; star <= 2; star++) FindInChild<Sprite>($"{Body}stars/{star}")!.SpriteName = "star02";
        ShowVerdict(isMet: false);
    }

    private static void Beckon(Button button, SceneObject hint, bool isOn)
    {
        button.Object.GetOrAdd<ButtonEffect>().Set(isOn, ButtonEffect.Glow);
        hint.SetActive(isOn);
    }

    private void ShowProgress(object sender, int code, object? param)
    {
        if (code == DailyDungeonMode.UPDATE_PROCESS && param is DailyDungeonProcessVo { type: MapTypeConst.DUNGEON_EXP } progress)
            (exp.Text, wave.Text) = ($"X{progress.rewardValue}", $"{progress.wave}");
    }

    private void ShowCheering(object sender, int code, object? param)
    {
        if (code != MapMode.UPDATE_GUWU_INFO || param is not GuWuVO state) return;
        vo = state;
        var sum = state.list.Sum(static kind => kind.hurtAdd);
        if (sum == 0) MapMode.Instance.hurtAdd = 0;
        if (state.isUpdate) MessageManager.Show(Word("GoodsUseView_300", Math.Max(0, sum - MapMode.Instance.hurtAdd) / APercent));
        cheering.Text = $"{sum / APercent}%";
    }

    private void ShowDraught()
    {
        var buff = MeVo.instance.GetBuffForBuffId(Draught)?.buffVo;
        var isAtWork = VoUtils.IsGlobalBuff(buff);
        draught.Text = !isAtWork ? "0%" : buff!.lvl == 2 ? "100%" : "50%";
        draughtHint.SetActive(!isAtWork);
    }

    private void HearTeam(object sender, int code, object? param)
    {
        if (code == TeamMode.UPDATE_MYTEAM) ShowTeam(param as PTeam);
    }

    private void ShowTeam(PTeam? mine) => team.Text = Word((mine?.mapId == MapParser.Instance.MapId ? mine.list.Count : 1) switch
    {
        4 => "ExpCopyBattleView_600", 3 => "ExpCopyBattleView_500", 2 => "ExpCopyBattleView_400", _ => "ExpCopyBattleView_300",
    });

    private void ShowVip()
    {
        var share = float.TryParse(BaseDataMgr.instance.GetGrowFreeTime(MeVo.instance.vip, VipExperience)?.value, CultureInfo.InvariantCulture, out var value) ? value : Plain;
        vip.Text = string.Create(CultureInfo.InvariantCulture, $"{(share - Plain) / APercent}%");
    }
}
