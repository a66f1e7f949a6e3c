namespace com.game.module.Mail;

/// <summary>A letter has come since the mailbox was last opened.</summary>
internal sealed class MailNoticeButton() : NoticeButton(Notice.mailTips)
{
    protected override bool IsWanted => MailMode.Instance.ShowMainViewSmallIconTips;
}
