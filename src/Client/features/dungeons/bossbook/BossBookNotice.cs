namespace com.game.module.BossBook;

internal sealed class BossBookNotice() : NoticeButton(Notice.spriteTips)
{
    protected override bool IsWanted => HasFragments();

    protected override void Open() => BossBookView.Instance.OpenView();

    [At(MainDot.BossBook)]
    private static bool HasFragments() => BossBookMode.Instance.ShowTips;
}
