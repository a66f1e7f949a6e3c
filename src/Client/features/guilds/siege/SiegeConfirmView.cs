namespace com.game.module.Siege;

/// <summary>How many badges to spend: on mending the flag, a tenth of it each, or on the right to storm.</summary>
[InTemplate(SiegeView.Url, "repairView")]
public sealed partial class SiegeConfirmView : BaseView<SiegeConfirmView>
{
    private const uint Badge = 200015;
    private const float BeforeRanking = 5;

    [Child] private Label subNum;
    [Child] private Sprite icon;
    [Child] private Label tip;
    [Child("btn/label")] private Label okLabel;
    [Child("title/label")] private Label title;
    [Child] private Button add;
    [Child] private Button sub;
    [Child] private Button btn;
    [Child] private ProgressBar zhi;

    private (string Title, string Ok) ownWords;
    private bool isReair;

    /// <summary>The most that can be chosen.</summary>
    private uint badgeNum;

    public override ViewLayer layerType => ViewLayer.TopLayer;

    private static SiegeMode Mode => SiegeMode.Instance;
    private uint SubBadgeNum => (uint)MathF.Round(zhi.Value * badgeNum);

    /// <summary>How many badges make a flag whole.</summary>
    public static uint BadgesToMend(uint hp, uint full) =>
        full == 0 ? SiegeMode.BadgesAFlag : (uint)(((ulong)(full - Math.Min(hp, full)) * SiegeMode.BadgesAFlag + full - 1) / full);

    /// <param name="go">The button that was pressed, whose name tells what for.</param>
    public void ShowView(SceneObject go)
    {
        isReair = go.Name != "btn_attack";
        OpenView();
    }

    public override void RegisterUpdateHandler()
    {
        WhileOpen.Listen(Mode, ShowChoice, SiegeMode.UPDATE_SIEGE_GUILD);
        WhileOpen.Listen(Mode, () => Offer(Mode.badgeNum), SiegeMode.UPDATE_BADGE_INFO);
    }

    protected override void Init()
    {
        ownWords = (title.Text, okLabel.Text);
        icon.SetItemIcon(Badge);
        btn.onClick = _ => Spend();
        add.onClick = _ => Choose(SubBadgeNum + 1L);
        sub.onClick = _ => Choose(SubBadgeNum - 1L);
        zhi.OnChange.Add(ShowChoice);
    }

    protected override void HandleAfterOpenView()
    {
        (title.Text, okLabel.Text) = isReair ? (Word("SiegeConfirmView_200"), Word("SiegeConfirmView_100")) : ownWords;
        tip.Object.SetActive(isReair);
        zhi.Value = 0;
        Offer(Math.Min(Mode.badgeNum, BadgesToMend(Mode.flagHp, Mode.flagHpFull)));
    }

    private void Offer(uint most)
    {
        badgeNum = most;
        zhi.Steps = (int)most + 1;
        ShowChoice();
    }

    private void Choose(long count) => zhi.Value = badgeNum == 0 ? 0 : (float)Math.Clamp(count, 0, badgeNum) / badgeNum;

    private void ShowChoice()
    {
        var useful = BadgesToMend(Mode.flagHp, Mode.flagHpFull);
        if (isReair && SubBadgeNum > useful) Choose(useful);
        var percent = (Mode.flagHpFull == 0 ? 0 : 100f * Mode.flagHp / Mode.flagHpFull) + SubBadgeNum * 100 / SiegeMode.BadgesAFlag;
        subNum.Text = $"{SubBadgeNum}/{badgeNum}";
        tip.Text = FormattableString.Invariant($"{Math.Min(percent, 100)}%");
    }

    private void Spend()
    {
        if (SubBadgeNum == 0) return;
        if (isReair) Mode.Repair(SubBadgeNum); else Mode.Commit(SubBadgeNum);
        Mode.RefreshBadgeNum();
        if (isReair) Mode.RefreshSiegeGuild(); else Timers.After(BeforeRanking, Mode.RefreshRank);
    }
}
