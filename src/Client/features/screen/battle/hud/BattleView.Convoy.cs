using System.Numerics;

namespace com.game.module.Battle;

// The fights on peaceful maps: a convoy, and treasures from the sky.
public sealed partial class BattleView
{
    private const float SecondsBetweenCalls = 60;
    private static readonly Vector2 SkyDropPlace = new(352, -246), BelowConvoy = new(362, -340);

    [Child("fuben/convoy")] private SceneObject goConvoy;
    [Child("fuben/convoy/time")] private Label labelConvoyTime;
    [Child("fuben/convoy/rewards/{0}", 5)] private Sprite[] listConvoyRewards;
    [Child("fuben/convoy/btn_move")] private Button btnConvoyMove;
    [Child("fuben/convoy/btn_giveUp")] private Button btnGiveUp;
    [Child("fuben/topright/btn_call")] private Button btnCall;
    [Child("fuben/touxiang/dungeonInfo")] private Label labelDungeonInfo;
    [Child("fuben/ResourceRobTreasureActivity")] private SceneObject ResourceRobTreasureActivity;
    [Child("fuben/ResourceRobTreasureActivity")] private Anchor skyDropAnchor;
    [Child("fuben/ResourceRobTreasureActivity/time")] private Label labelSkyDropTime;
    [Child("fuben/ResourceRobTreasureActivity/times")] private Label labelSkyDropTimes;
    [Child("fuben/ResourceRobTreasureActivity/btn_move")] private Button btnSkyDropMove;

    private double convoyHelpTime = -SecondsBetweenCalls;
    private (int Seconds, int Times)? skyDropShown;

    private static ConvoyMode Convoy => ConvoyMode.Instance;

    private static bool IsSkyDropHere => ResourceFightMode.Instance.IsSkyDropItemOpen && MeVo.instance.mapId == MapTypeConst.FirstCityMap;

    private void InitConvoy()
    {
        btnCall.onClick = onCall;
        btnConvoyMove.onClick = static _ => Convoy.AutoMove();
        btnGiveUp.onClick = _ => WhileOpen.Choose(Word("BattleView_3700"), GiveUp, Word("BattleView_3800"), null, Word("BattleView_3900"))
            .While(static () => Convoy.IsConvoying);
        btnSkyDropMove.onClick = static _ => ResourceFightMode.Instance.AutoMove();
    }

    public void updateConvoy(object sender, int code)
    {
        UpdateConvoyInfo();
        if (code is not (ConvoyMode.UPDATE_INFO or ConvoyMode.UPDATE_MY_ELF_HP)) return;
        RemoveMonsterBloodUi();
        goConvoy.SetActive(Convoy.IsConvoying);
        if (Convoy.IsConvoying) beginTimeR();
        else endTimeR();
    }

    public void UpdateConvoyInfo()
    {
        if (!Map.IsConvoyMap) return;
        labelDungeonInfo.Object.SetActive(true);
        labelDungeonInfo.Text = $"{Word("BattleView_2800")} {Convoy.ConvoyTimesLeft}\n{Word("BattleView_2900")} {Convoy.RobTimesLeft}\n"
            + (Convoy.IsDouble ? Word("BattleView_3000") : ConvoyMode.DOUBLE_TIME);
    }

    /// <summary>Writes at once as well: every blow on the elf starts the clock anew, and would keep it from ever ticking.</summary>
    public void beginTimeR()
    {
        battleViewConvoyTimeR();
        WhileOpen.Every(1, battleViewConvoyTimeR);
    }

    public void endTimeR() => WhileOpen.Stop(battleViewConvoyTimeR);

    public void battleViewConvoyTimeR() => labelConvoyTime.Text = TimeUtil.GetTimeMmss(Deadline.At(Convoy.TimeEnd).SecondsLeft);

    /// <summary>Each robbery costs the last of the marks that are left.</summary>
    public void updateRobReward(ElfVo? vo)
    {
        if (vo == null) return;
        for (var i = 0; i < listConvoyRewards.Length; i++) listConvoyRewards[i].Grey = i >= listConvoyRewards.Length - vo.RobbedTimes;
    }

    /// <summary>Calls the guild for help.</summary>
    public void onCall(SceneObject go)
    {
        if (!Convoy.IsConvoying) MessageManager.Show(Word("BattleView_2700"));
        else if (MeVo.instance.guildId == 0) MessageManager.Show(Word("BattleView_2500"));
        else if (Clock.Time - convoyHelpTime < SecondsBetweenCalls) MessageManager.Show(Word("BattleView_2600"));
        else
        {
            convoyHelpTime = Clock.Time;
            ConvoyControl.Instance.ForHelp();
        }
    }

    private static void GiveUp()
    {
        AppMap.Hero?.StopWalk(true);
        AutoRoad.ClearRoadPath();
        ConvoyControl.Instance.GiveUp();
    }

    [At(BattleStep.SkyDrop)]
    public void UpdateActivityView()
    {
        ResourceRobTreasureActivity.SetActive(IsSkyDropHere);
        if (!IsSkyDropHere) return;
        FindChild("WildBoss/lab_roleNum")?.SetActive(false);
        RemoveMonsterBloodUi();
        var drop = ResourceFightMode.Instance;
        var now = (Seconds: Math.Max((int)(drop.Timer - Clock.WallTime), 0), Times: Math.Max(drop.Times, 0));
        if (now == skyDropShown) return;
        skyDropShown = now;
        skyDropAnchor.Offset = Convoy.IsConvoying ? BelowConvoy : SkyDropPlace;
        labelSkyDropTime.Text = TimeUtil.GetTimeHhmmss(now.Seconds);
        labelSkyDropTimes.Text = $"{now.Times}";
        btnSkyDropMove.isEnabled = now.Times > 0;
    }

    /// <summary>Lets a chat button throb while there is news.</summary>
    public void NewMsgAlarm(Sprite liaotianBg1, bool alarm)
    {
        liaotianBg1.SpriteName = alarm ? "btn_lt_highlight" : "btn_lt_background";
        liaotianBg1.Get<TweenComponent>()?.Enabled = alarm;
        if (!alarm) liaotianBg1.Transform.LocalScale = System.Numerics.Vector3.One;
    }

    public void OnChatBtnClick(SceneObject go) => ChatView.Instance.OpenView();
}
