namespace com.game.module.FightAwake;

internal sealed class SpiritMenuButton() : MenuButton(MenuEntry.btn_change)
{
    protected override void Open() => FightAwakeMode.Instance.OpenPanel();
}

internal sealed class SpiritNotice() : NoticeButton(Notice.FightAwakeAdvanceTips)
{
    protected override bool IsWanted => FightAwakeMode.Instance.ShowQiPao;

    protected override void Open() => FightAwakeMode.Instance.OpenPanel();
}

internal sealed class ImprintNotice() : NoticeButton(Notice.ImpressTips)
{
    protected override bool IsWanted => ImpressMode.Instance.isShowHHHD;

    protected override void Open() => FightAwakeNewView.Instance.OpenViewbyid(UIGuideConst.UI_IMPRESS);
}
