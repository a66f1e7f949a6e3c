namespace com.game.module.Relics;

internal sealed class RelicOfferButton() : FeatureButton(BarButton.btn_halidomActive)
{
    private static HalidomMode Mode => HalidomMode.Instance;

    protected override bool IsWanted => Mode.ActiveHalidom && SkillOpenView.Existing?.Shows(SkillOpenView.Skill.ShengWu) != true;

    protected internal override void Appeared() => HalidomControl.Instance.requestHolyActiveTime();

    protected internal override void Tick()
    {
        if (!IsShown) return;
        if (Mode.CanWake) Write("ok", Word("HalidomView_200"));
        else CountDown(Deadline.At(Mode.HolyActiveTime), TimeUtil.GetTimeHhmmss, blankAfter: true, label: "ok");
    }

    protected override void Open() => MainActiveThingView.Instance.OpenView(MainActiveThingView.Type.Halidom, false);
}

internal sealed class RelicNotice() : NoticeButton(Notice.HalidomTips)
{
    protected override bool IsWanted => HalidomMode.Instance.ShowHalidomHhhd();

    protected override void Open() => RoleView.Instance.OpenHalidom();
}
