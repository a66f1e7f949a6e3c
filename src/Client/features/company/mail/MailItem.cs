namespace com.game.module.Mail;

/// <summary>The row of a mail or of an announcement.</summary>
public sealed class MailItem : ListRow
{
    public void SetItemInfo(PMailBasicInfo mail) =>
        Fill(mail.title, mail.sendTime == 0 ? "" : TimeUtil.GetTimeYyyymmddHhmmss(mail.sendTime), MailUtil.IsRead(mail), MailUtil.HasParcel(mail));

    public void SetGongGaoItemInfo(MailNotice notice) => Fill(notice.title, "", notice.isRead, hasParcel: false);

    public void SetItemSelect(bool isSelected) => Show("selected", isSelected);

    private void Fill(string title, string time, bool isRead, bool hasParcel)
    {
        Text("title", title);
        Text("time", time);
        Text("unReadTag", isRead ? "" : Word("MailItem.UnRead"));
        Show("unReadTag", !isRead);
        Show("bq_yidu", isRead);
        Show("background", hasParcel);
        Icon("letter", isRead ? "mail_open" : "mail_sealed");
    }
}
