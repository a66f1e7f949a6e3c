namespace com.game.module.Siege;

/// <summary>How the siege stands, at the top of the screen; and the countdown after which a fallen player is revived.</summary>
[InMain(MainPart.Siege), InTemplate(MainView.Template, "SiegeView")]
public sealed partial class MainSiege : BaseView<MainSiege>
{
    private const byte Defenders = SiegeMode.Defenders, Attackers = SiegeMode.Attackers;

    private const int UsualReviveSeconds = 10;

    private readonly Pulse second = new();

    [Child] private Label defName;
    [Child] private Label attName;
    [Child] private Label defNum;
    [Child] private Label attNum;
    [Child] private ProgressBar numSlider;
    [Child] private SceneObject holdDef;
    [Child] private SceneObject holdAtt;
    [Child] private ProgressBar refSlider;
    [Child("refLabel")] private Label labRefTime;
    [Child] private Label describe;
    [Child("time")] private Label downTime;
    [Child("flag")] private Sprite flagIcon;
    [Child] private Sprite defIcon;
    [Child] private Sprite attIcon;

    private static SiegeMode Mode => SiegeMode.Instance;

    protected override void Init()
    {
        flagIcon.SetItemIcon(910001);
        defIcon.SetItemIcon(200012);
        attIcon.SetItemIcon(200013);
    }

    protected override void HandleAfterOpenView()
    {
        defName.Text = Verbatim(Mode.siegeList.GetValueOrDefault(Defenders)?.guildName);
        attName.Text = Verbatim(Mode.siegeList.GetValueOrDefault(Attackers)?.guildName);
        describe.Text = Word(Mode.status switch { Defenders => "SiegeMsg_1", Attackers => "SiegeMsg_2", _ => "SiegeMsg_3" });
        Mode.RefreshActState();
        UpdateNameColor(AppMap.Instance.me);
    }

    protected override void HandleBeforeCloseView() => UpdateNameColor(AppMap.Instance.me);

    public override void Update()
    {
        if (!second.IsDue()) return;
        Mode.RefreshSiegeInfo();
        var left = MapMode.EndTimestamp - ServerTime.Instance.Timestamp;
        downTime.Text = left <= 60 ? $"{left}{Word("MainSiege_300")}" : $"{left / 60}{Word("MainSiege_100")}{left % 60}{Word("MainSiege_200")}";
    }

    /// <summary>The time is up with its last second. An onlooker's first death costs none.</summary>
    public void Revive(int time) =>
        ReviveLine.GetUpIn(Mode.status == SiegeMode.Onlookers && MapMode.Instance.reviveNum == 1 ? 0 : time - 1);

    /// <summary>The guild that holds the castle has a time of its own; with none at all nobody would get up.</summary>
    public void SeeToTheFallen()
    {
        Mode.RefreshSiegeInfo();
        Revive(Mode.IsHolder(MeVo.instance.guildName) ? Math.Max((int)Mode.refTime, 1) : UsualReviveSeconds);
    }

    /// <summary>Gives a player's name plate its usual colour and badges back.</summary>
    public void UpdateNameColor(PlayerDisplay? player)
    {
        if (player is not { Controller: PlayerControler controller, playerVo: { } vo }) return;
        controller.ResetNameColor();
        player.SetGuildName(vo.guildName, vo.guildPosition);
        player.SetVip(vo.vip);
        player.SetMedal(vo.medalID);
    }

    protected override void Fill()
    {
        var (defending, inside) = (Mode.campDef, Mode.campDef + Mode.campAtt);
        var defendersHoldFlag = Mode.siegeList.GetValueOrDefault(Defenders)?.guildId == Mode.siegeGuildID;
        defNum.Text = $"{defending}";
        attNum.Text = $"{Mode.campAtt}";
        numSlider.Value = inside > 0 ? (float)defending / inside : defendersHoldFlag ? 1 : 0;
        refSlider.Value = Mode.siegeFlageHpFull == 0 ? 0 : (float)Mode.siegeFlagHp / Mode.siegeFlageHpFull;
        labRefTime.Text = $"{Word("MainSiege_400")}{Mode.refTime}{Word("MainSiege_500")}";
        holdDef.SetActive(defendersHoldFlag);
        holdAtt.SetActive(!defendersHoldFlag);
    }
}
