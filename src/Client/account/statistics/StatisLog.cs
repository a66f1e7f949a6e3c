namespace com.game.account;

/// <summary>
/// How far new players get: each of their first times is told to the server once for a role. Features call <see cref="SendNewbieStep"/>
/// with the step's number, or one of the named events.
/// </summary>
public static class StatisLog
{
    public const ushort
        S_10000 = 10000,
        S_10010 = 10010,
        S_10020 = 10020,
        S_10030 = 10030,
        S_10040 = 10040,
        S_10050 = 10050,
        S_10060 = 10060,
        S_10070 = 10070,
        S_10080 = 10080,
        S_10090 = 10090,
        S_10100 = 10100,
        S_10110 = 10110,
        S_10120 = 10120,
        S_10130 = 10130,
        S_10140 = 10140,
        S_10150 = 10150,
        S_10160 = 10160,
        S_10170 = 10170,
        S_10180 = 10180,
        S_10190 = 10190,
        S_10200 = 10200,
        S_10210 = 10210,
        S_10220 = 10220,
        S_10230 = 10230,
        S_10240 = 10240,
        S_10250 = 10250,
        S_10260 = 10260,
        S_10270 = 10270,
        S_10280 = 10280,
        S_10290 = 10290,
        S_10300 = 10300,
        S_10310 = 10310,
        S_10320 = 10320,
        S_10330 = 10330,
        S_10340 = 10340,
        S_10350 = 10350,
        S_10360 = 10360,
        S_10370 = 10370,
        S_10380 = 10380,
        S_10390 = 10390,
        S_10400 = 10400,
        S_10410 = 10410,
        S_10420 = 10420,
        S_10430 = 10430,
        S_10440 = 10440;

    private const uint FirstBossMap = 20011;
    private const int StrongSkill = 4;

    public static readonly ushort[] StepAll = LocalVarConst.NewbieSteps;

    /// <summary>Panels whose first opening is a step.</summary>
    private static readonly Dictionary<string, ushort> Panels = new()
    {
        ["FirstPayView"] = S_10190, ["ActivityView"] = S_10200, ["PersonalZoneView"] = S_10210, ["AuctionView"] = S_10220,
        ["GiftLuckyRouletteView"] = S_10230, ["LoginAwardView"] = S_10240, ["MallMainView"] = S_10250, ["BackMaterialsView"] = S_10270,
        ["StrengthenView"] = S_10280,
    };

    public static void SendNewbieStep(ushort step)
    {
        var flag = LocalVarConst.NEWBIE_STEP_SEND + step;
        if (LocalVarManager.GetBool(flag)) return;
        if (GameConst.IsKr && step == S_10430) Main.MySDKManager.extFunc("Guild", "");
        LoginControl.Instance.SendNewbieStep(step);
        LocalVarManager.SetBool(flag, true);
    }

    public static void OpenView(IPanel view)
    {
        if (Panels.TryGetValue(view.GetType().Name, out var step)) SendNewbieStep(step);
    }

    /// <summary>Who is refused a panel has looked for it, too.</summary>
    private static void OpenView(IPanel view, bool allowed) => OpenView(view);

    /// <summary>The player walks by itself.</summary>
    public static void Move() => SendNewbieStep(S_10090);

    public static void MeStartAttack() => SendNewbieStep(S_10100);

    public static void MeStartSkill(int skillType)
    {
        if (skillType == StrongSkill) SendNewbieStep(S_10120);
    }

    public static void PlayStory() => SendNewbieStep(S_10300);

    // Told as well, but no step belongs to them yet; a script may add one.
    [At(EnterScene.Statistics)]
    public static void ChangeSceneOk() { }
    public static void BossBorn() { }
    public static void NpcDialogShow() { }
    public static void MeStoryDead() { }
    public static void FirstCopyStoryEnd() { }

    /// <summary>A boss has left the scene.</summary>
    public static void BossDead()
    {
        if (MeVo.instance.mapId == FirstBossMap) SendNewbieStep(S_10140);
    }

    public static void FinishCopy()
    {
        if (DailyDungeonMode.Instance.IsExpDungeon()) SendNewbieStep(S_10440);
    }

    [At(Moment.Ready)]
    private static void Watch()
    {
        PanelCompanions.Requested -= OpenView;
        PanelCompanions.Requested += OpenView;
        AutoRoad.SetOut -= Move;
        AutoRoad.SetOut += Move;
    }
}
