namespace com.game.module.Fame;

internal sealed class FameNotice() : NoticeButton(Notice.titleTips)
{
    protected override bool IsWanted => FameModel.Instance.ShowTips;
}
