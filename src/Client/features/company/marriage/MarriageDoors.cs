namespace com.game.module.marry;

internal sealed class MarryButton() : MenuButton(MenuEntry.btn_marrry)
{
    protected override bool IsWanted => MapParser.Instance.IsWildMap && MeVo.instance.Level >= MarryMode.LevelToMarry && MarryMode.Instance.FirstMarry;
}

internal sealed class RequestNotice() : NoticeButton(Notice.marryTips)
{
    protected override bool IsWanted => MarryMode.Instance.IsShowRequestTips;

    protected internal override void Tick()
    {
        var isParting = MarryMode.Instance.requestType == MarryMode.Divorce;
        Node!.Get<Sprite>("icon")!.SpriteName = isParting ? "menu_parting" : "menu_btn_marrry";
        Node.Get<Label>("label")!.Text = Word(isParting ? "Notice.sysLoveBreakTips" : "Notice.marryTips");
    }

    protected override void Open() => MarryMode.Instance.ShowReplyRequestView();
}

internal sealed class WeddingButton() : FeatureButton(BarButton.btn_wedding)
{
    private const string Line = "time";

    protected override bool IsWanted => Mode.ShowWeddingBtn;

    private static MarryMode Mode => MarryMode.Instance;

    protected internal override void Tick()
    {
        if (Mode.AreDoorsOpen) Write(Line, Word("MainTopRightView_300"));
        else if (Mode.MarryWeddingStateMsg is { } wedding) CountDown(new(ClockKind.Real, wedding.countdown), TimeUtil.GetTimeMmss, label: Line);
    }

    [Guide(UIGuideConst.UI_GUIDE_MARRY_READY)]
    private static void Lead() => Mode.OnMarryWeddingClick();

    [Guide(UIGuideConst.UI_SPRINKLECANDY)]
    private static void Sprinkle() => MarryControl.Instance.SprinkleCandy();
}
