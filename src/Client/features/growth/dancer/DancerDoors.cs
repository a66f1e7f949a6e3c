namespace com.game.module.Dancer;

internal sealed class DancerOfferButton() : FeatureButton(BarButton.btn_dancerActive)
{
    /// <summary>While she is being announced, her picture is still on the way to this place.</summary>
    protected override bool IsWanted => DancerMode.Instance.ActiveShenBing && SkillOpenView.Existing?.Shows(SkillOpenView.Skill.Dancer) != true;

    protected internal override void Appeared() => DancerControl.Instance.Send_124_12();

    protected internal override void Tick()
    {
        if (IsShown) Write("ok", Word(DancerMode.Instance.isFree ? "ShenBingView_1900" : "MainActiveThingView_700"));
    }

    protected override void Open() => MainActiveThingView.Instance.OpenView(MainActiveThingView.Type.Dancer, false);
}

internal sealed class DancerNotice() : NoticeButton(Notice.DancerAdvanceTips)
{
    protected override bool IsWanted => DancerMode.Instance.ShowQiPao;

    protected override void Open() => DancerMode.Instance.OpenPanel();
}
