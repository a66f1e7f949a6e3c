namespace com.game.module.Advance;

/// <summary>The divine weapon in the player's hand. Until it is woken the panel shows its first stage, and the button that wakes it.</summary>
[Guide(UIGuideConst.UI_ShenBing)]
public sealed partial class ShenBingView : AdvanceWindow<ShenBingView>
{
    public const string Template = "UI/ShenBing/ShenBingView.assetbundle";

    private const uint firstdaydiamcost = 1;

    [Child("left/btn_FirstDay")] private Button btn_FirstDay;
    [Child("left/btn_FirstDay/label")] private Label price;
    [Child("left/btn_FirstDay/wordtips")] private Label wordtips;

    public override string url => Template;
    public override int panelID => UIGuideConst.UI_ShenBing;

    protected override IAdvanceTrack Track => Mode;
    protected override string? LookCaption => IsWorn ? "ShenBingView_1300" : IsAhead ? null : "ShenBingView_1400";

    private static ShenBingMode Mode => ShenBingMode.Instance;

    private bool IsWorn => MeVo.instance.WeaponId == Viewed;

    protected override AdvanceBox NewBox(SceneObject root) => new(root, Mode, new("ShenBingView_900", "ShenBingView_1000", "ShenBingView_1500"));

    protected override void Init()
    {
        base.Init();
        btn_FirstDay.onClick = static _ => ShenBingControl.Instance.requestWeaponActive();
        wordtips.Text = Word("DancerAdvanceView_1400", OpenLevelLimitManager.GetOpenLevel(panelID));
    }

    protected override void HandleAfterOpenView()
    {
        base.HandleAfterOpenView();
        WhileOpen.Every(1, ShowOffer);
    }

    protected override void Refresh()
    {
        base.Refresh();
        ShowOffer();
    }

    protected override void ShowFigure()
    {
        if (figure.Display is { } hero) hero.ChangeWeapon((uint)Viewed, 0);
        else figure.ShowHero(weapon: (uint)Viewed, wing: 0);
    }

    protected override void OnLookClick() => ShenBingControl.Instance.request9(IsWorn ? (byte)0 : (byte)Viewed);

    protected override string? GainWords(bool afterAttempt) => !afterAttempt ? "ShenBingView_800" : Shown.Wish != 0 ? "ShenBingView_300" : null;

    protected override void OpenTalentTip(TrackStage stage) => ShenBingTalentTipsView.Instance.OpenView(stage.TalentPill);
    protected override void OpenGrowthTip(TrackStage stage) => ShenBingGrowupTipsView.Instance.OpenView(stage.GrowthPill, stage.TalentPill[0]);
    protected override void OpenSkillTip(uint skill, int pos) => ShenBingSkillTipsView.Instance.OpenView(skill, pos);

    private void ShowOffer()
    {
        btn_FirstDay.SetActive(Mode.IsAsleep);
        if (!Mode.IsAsleep) return;
        Mode.UpdateWeaponActiveTime(Mode.Activetime);
        btn_FirstDay.SetActive("diam", ShenBingMode.HasDancer && !Mode.isFree);
        price.Text = !ShenBingMode.HasDancer ? Word("ShenBingView_2100") : Mode.isFree ? Word("ShenBingView_1700") : Word("ShenBingView_1600", firstdaydiamcost);
    }
}
