/*
 * Shows both teams' heads and the remaining time during the team duel. On opening, the stored
 * match result is paired with the head slots, and each pair becomes a PalyerHead. Refresh then
 * runs once at opening and every second after, reading health from the players present on the map.
 * Game control is taken away in TryOpen and given back when the panel closes.
 */
namespace com.game.module.TeamDuel;

/// <summary>The six fighters' heads and the time left.</summary>
[InBattle(BattleNode.TeamDuel), InTemplate(BattleView.Template, "BattleView/ctd")]
public sealed partial class CrossTeamDuelFightView : BattlePanel<CrossTeamDuelFightView>
{
    /// <summary>
    /// The value of MapMode.expire at which the map has no time limit; the clock is hidden then.
    /// </summary>
    private const uint NoLimit = 999_999;

    [Child("a{0}", CrossTeamDuelMode.TeamSize)] private SceneObject[] leftHead;
    [Child("b{0}", CrossTeamDuelMode.TeamSize)] private SceneObject[] rightHead;
    [Child("time/dik/time")] private Label remainTimeLabel;

    private PalyerHead[] heads = [];

    protected override bool IsItsMap => MapParser.Instance.IsCrossTeamDuel;
    protected override TopArea TopArea => TopArea.Kept;

    /// <summary>
    /// Control is taken only after the base has really opened the panel. Otherwise no closing would
    /// follow to give it back.
    /// </summary>
    public override bool TryOpen(BattleView battle)
    {
        if (!base.TryOpen(battle)) return false;
        PkStartCountdownControl.SetGameControl(false);
        ChangeCamaraTORView.Instance.OpenView();
        return true;
    }

    protected override void HandleAfterOpenView()
    {
        var match = CrossTeamDuelMode.Instance.matchResult ?? new();
        // All the heads are hidden first, and only the PalyerHead constructor shows one again. Zip
        // stops at the shorter list, so a side of two players leaves its third head hidden.
        foreach (var head in leftHead.Concat(rightHead)) head.SetActive(false);
        heads = [.. leftHead.Zip(match.left).Concat(rightHead.Zip(match.right)).Select(static pair => new PalyerHead(pair.First, pair.Second))];
        Refresh();
        WhileOpen.Every(1, Refresh);
    }

    /// <summary>Whoever leaves before the start must be able to move again.</summary>
    protected override void HandleBeforeCloseView() => PkStartCountdownControl.SetGameControl(true);

    private void Refresh()
    {
        foreach (var head in heads) head.Refresh();
        remainTimeLabel.Object.SetActive(MapMode.expire != NoLimit);
        remainTimeLabel.Text = TimeUtil.GetTimeMmss(Deadline.At(MapMode.EndTimestamp).SecondsLeft);
    }
}

/// <summary>One fighter: grey while out of sight, and with a red name when fallen.</summary>
public sealed class PalyerHead
{
    private static readonly Color Away = new(0.486f, 0.486f, 0.486f), Fallen = new(1, 0, 0.118f);

    private readonly SceneObject Go;
    private readonly ulong roleId;
    private readonly Label name, hp;
    private readonly Sprite head;

    /// <summary>
    /// Name and job come from the match result, so they can be shown before the fighter is in
    /// sight. Health reads ??? until Refresh first finds the player.
    /// </summary>
    public PalyerHead(SceneObject go, PMdMatchPlayer player)
    {
        Go = go;
        roleId = player.roleId;
        name = go.Get<Label>("name")!;
        hp = go.Get<Label>("sld_hp/hp")!;
        head = go.Get<Sprite>("icon_touxiang")!;
        name.Text = Verbatim(player.name);
        hp.Text = "???";
        head.SpriteName = RoleMode.Instance.GetPlayerHeadSpriteName(player.job);
        go.SetActive(true);
    }

    /// <summary>
    /// Hp is the full health and CurHp what is left. With 120 of 500 the bar stands at 0.24 and the
    /// name is white; with 0 of 500 the head is grey and the name red.
    /// </summary>
    public void Refresh()
    {
        var seen = roleId == MeVo.instance.Id ? MeVo.instance : AppMap.Instance.GetPlayer(roleId)?.playerVo;
        (head.Grey, name.Color) = seen is not { Hp: > 0 } ? (true, Away) : seen.CurHp == 0 ? (true, Fallen) : (false, Color.White);
        // A fighter out of sight keeps the last level, bar and number shown. The test also keeps a
        // full health of zero out of the division below.
        if (seen is not { Hp: > 0 }) return;
        RoleRebornControl.setLvView(seen.Level, Go.Find("reborn")!, Go.Find("noReborn")!, "[FFFFFF]");
        Go.Get<ProgressBar>("sld_hp")!.Value = (float)seen.CurHp / seen.Hp;
        hp.Text = $"{seen.CurHp}";
    }
}
