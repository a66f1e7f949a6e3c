using System.Collections;
using System.Numerics;

namespace com.game.module.WildBoss;

/// <summary>In the fight against the world boss: the first three and the player's own standing. It gets the fallen up again, and tells of the end.</summary>
[InBattle(BattleNode.WorldBoss), InTemplate(BattleView.Template, "BattleView/WorldBossTips")]
public sealed partial class BossTipsView : BattlePanel<BossTipsView>
{
    private const int SecondsDown = 5;
    private const float SecondsOfBanner = 3;

    [Child] private SceneObject container;
    [Child] private Button btnLeft;
    [Child("container/my/rank")] private Label labMyTop;
    [Child("container/my/num")] private Label labMyDamage;
    [Child("container/my/reward")] private Label labMyReward;
    [Child("container/my/reward/icon")] private Sprite rewardIcon;
    [Child("container/list/{0}/name", 3, From = 1)] private Label[] labTopList;
    [Child("container/list/{0}/num", 3, From = 1)] private Label[] labDamageList;
    [Child("container/guwu/label")] private Label lab_guwu;
    [Child("button/btnguwu")] private Button btn_guwu;
    [Child("button/guwutips")] private SceneObject guwutips;
    [Child("over")] private Label labOver;

    private MapInspiration cheers = null!;
    private bool isOpen = true;

    protected override bool IsItsMap => MapParser.Instance.MapId == MapTypeConst.WORLD_BOSS;
    protected override TopArea TopArea => TopArea.Kept;

    private static BossMode Mode => BossMode.Instance;

    public void Revive()
    {
        if (!Mode.IsOver) ReviveLine.GetUpIn(SecondsDown);
    }

    public void Over(byte type)
    {
        Mode.IsOver = true;
        var reason = type switch
        {
            BossMode.Slain => "BossTipsView_800",
            BossMode.TimeUp => "BossTipsView_900",
            BossMode.Closed => "BossTipsView_1000",
            _ => null,
        };
        if (!IsOpened || reason is not { } key) return;
        labOver.Text = Word(key);
        labOver.Transform.LocalScale = new(3, 3, 1);
        labOver.Object.SetActive(true);
        Tweens.Scale(labOver.Object, Vector3.One, 0.2f);
        WhileOpen.Run(ShowResult());
    }

    protected override void Init()
    {
        btnLeft.onClick = _ => FunctionMenuSwitch(container, ref isOpen, btnLeft.Object);
        cheers = new(lab_guwu, btn_guwu, guwutips, "WorldBossGuWu");
    }

    protected override void HandleAfterOpenView()
    {
        Mode.IsOver = false;
        Mode.rewardMsg = null;
        cheers.Start(WhileOpen);
        rewardIcon.SetItemIcon(BossMode.RewardItem);
        labOver.Object.SetActive(false);
        ShowStanding(Mode.hurtRank?.rankList ?? []);
        WhileOpen.Listen(Mode, ShowLiveStanding, BossMode.UPDATE_TIPS);
    }

    /// <summary>The result may come later than the end.</summary>
    private static IEnumerator ShowResult()
    {
        yield return Wait.Seconds(SecondsOfBanner);
        while (Mode.rewardMsg == null) yield return null;
        BossRewardView.Instance.OpenView(Mode.rewardMsg);
    }

    private void ShowLiveStanding() => ShowStanding(Mode.RankList);

    private void ShowStanding(List<PDamageRankRole> first)
    {
        labMyTop.Text = Mode.MyRank == 0 ? Word("BossTipsView_600") : $"{Mode.MyRank}";
        labMyDamage.Text = $"{Mode.MyTotalDamge}";
        labMyReward.Text = $"{Mode.MyReward}";
        for (var i = 0; i < labTopList.Length; i++)
            (labTopList[i].Text, labDamageList[i].Text) = i < first.Count ? (Verbatim(first[i].name), $"{first[i].totalDamage}") : ("", "");
    }
}
