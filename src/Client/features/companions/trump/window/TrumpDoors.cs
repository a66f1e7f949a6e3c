namespace com.game.module.Trump;

internal sealed class TrumpButton() : MenuButton(MenuEntry.btn_fabao)
{
    protected override void Open() => TrumpMode.Instance.OpenPanel();
}

internal sealed class TrumpAdvanceNotice() : NoticeButton(Notice.TrumpAdvanceTips)
{
    protected override bool IsWanted => TrumpMode.Instance.ShowQiPao;

    protected override void Open() => TrumpMode.Instance.OpenPanel();
}

internal sealed class PetEvolveNotice() : NoticeButton(Notice.PetEvolveTips)
{
    protected override bool IsWanted => TrumpLogic.ShowPointAdd();

    protected override void Open() =>
        TrumpView.Instance.OpenView(false, TrumpView.TreasureTab, TrumpLogic.CanEvolvePoint() ? UIGuideConst.UI_TRUMP_EVOLVE : UIGuideConst.UI_TRUMP_TRAIN, true);
}
