namespace com.game.module.Advance;

/// <summary>The divine weapon in the player's hand. Until it is woken the panel shows its first stage, and the button that wakes it.</summary>
[Guide(UIGuideConst.UI_ShenBing)]
public sealed class ShenBingView : AdvanceWindow<ShenBingView>
{
    public const string Template = "UI/ShenBing/ShenBingView.assetbundle";

    private ClaimButton offer;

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
        offer = new(FindChild("left/btn_FirstDay")!, ShenBingControl.Instance.requestWeaponActive);
    }

    protected override void HandleAfterOpenView()
    {
        base.HandleAfterOpenView();
        WhileOpen.Every(1, ShowOffer);
    }

    protected override void Fill()
    {
        base.Fill();
        ShowOffer();
    }

    protected override void ShowFigure()
    {
        if (figure.Display is { } hero) hero.ChangeWeapon((uint)Viewed, 0);
        else figure.ShowHero(weapon: (uint)Viewed, wing: 0);
    }

    protected override void OnLookClick()
    {
        ShenBingControl.Instance.request9(IsWorn ? (byte)0 : (byte)Viewed);
        if (!IsWorn) ClosetControl.Instance.request1(ClosetDataType.all); // a weapon of the wardrobe has come off
    }

    protected override string GainWords => "ShenBingView_800";

    protected override void OpenTalentTip(TrackStage stage) => ShenBingTalentTipsView.Instance.OpenView(stage.TalentPill);
    protected override void OpenGrowthTip(TrackStage stage) => ShenBingGrowupTipsView.Instance.OpenView(stage.GrowthPill, stage.TalentPill[0]);
    protected override void OpenSkillTip(uint skill, int pos) => ShenBingSkillTipsView.Instance.OpenView(skill, pos);

    private void ShowOffer()
    {
        offer.Hide();
        if (!Mode.IsAsleep) return;
        Mode.UpdateWeaponActiveTime(Mode.Activetime);
        offer.Show(Mode.isFree, ShenBingMode.HasDancer ? null : Word("ShenBingView_2100"));
    }
}
