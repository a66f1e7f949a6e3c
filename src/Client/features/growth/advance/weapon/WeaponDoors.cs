namespace com.game.module.Advance;

internal sealed class WeaponOfferButton() : FeatureButton(BarButton.btn_ShenBingActive)
{
    private static ShenBingMode Mode => ShenBingMode.Instance;

    /// <summary>While the weapon is being announced, its picture is still on the way to this place.</summary>
    protected override bool IsWanted => Mode.ActiveShenBing && SkillOpenView.Existing?.Shows(SkillOpenView.Skill.ShenBing) != true;

    protected internal override void Appeared() => ShenBingControl.Instance.requestWeaponActiveTime();

    protected internal override void Tick()
    {
        if (!IsShown || !Mode.IsAsleep) return;
        Mode.UpdateWeaponActiveTime(Mode.Activetime);
        Write("ok", Word(Mode.isFree ? "ShenBingView_1900" : "ShenBingView_2000"));
    }

    protected override void Open() => MainActiveThingView.Instance.OpenView(MainActiveThingView.Type.Shenbing, false);
}

internal sealed class WeaponNotice() : NoticeButton(Notice.ShenBingTips)
{
    protected override bool IsWanted => ShenBingMode.Instance.ShowQiPao;

    protected override void Open() => ShenBingMode.Instance.OpenPanel();
}
