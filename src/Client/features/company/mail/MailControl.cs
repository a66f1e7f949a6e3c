namespace com.game.module.Mail;

/// <summary>What the server says about mail and announcements.</summary>
public sealed partial class MailControl : BaseControl<MailControl>
{
    private static MailMode Mode => MailMode.Instance;

    private void Fun_12_1(INetData data) => IfGranted(data.Read<MailGetBoxListMsg_12_1>(), message => Mode.UpdateMailList(message.mailList));
    private void Fun_12_2(INetData data) => IfGranted(data.Read<MailGetInfoMsg_12_2>(), Mode.UpdateCurrentMail);

    private void Fun_12_3(INetData data)
    {
        var message = data.Read<MailDelMailMsg_12_3>();
        if (Refused(message.code)) return;
        MessageManager.Show(Word("MailControl.deletedSuccessfullyEmail"));
        Mode.UpdateDelMailList(message.mailIds);
    }

    private void Fun_12_4(INetData data)
    {
        var message = data.Read<MailTakeAttachMsg_12_4>();
        if (Refused(message.code)) return;
        MessageManager.Show(Word("MailControl.AcceptSuccess"));
        Mode.UpdateAcceptSuccess(message.mailId);
    }

    private void Fun_12_6(INetData data)
    {
        var message = data.Read<MailNewMailInformMsg_12_6>();
        if (Refused(message.code)) return;
        if (message.normalCount != 0 || message.guildCount != 0) Mode.UpdateNewMail();
    }

    private void Fun_12_7(INetData data)
    {
        var message = data.Read<MailDelAllMsg_12_7>();
        if (Refused(message.code)) return;
        Mode.UpdateOneyKeyDelSuccess(message.sort);
        MessageManager.Show(Word("MailControl.oneKeyDelSuccess"));
    }

    /// <summary>Even a refusal names the mails that were emptied before the bag was full.</summary>
    private void Fun_12_8(INetData data)
    {
        var message = data.Read<MailGetAllAttachMsg_12_8>();
        Mode.UpdateOneKeyAcceptSuccess(message.sort, message.idlist);
        if (!Refused(message.code) && message.sort == (byte)MailType.mail) MessageManager.Show(Word("MailControl.oneKeyGetSuccess"));
    }

    private void Fun_10_54(INetData data) => Mode.UpdateNotices(data.Read<ChatNoticeInfoMsg_10_54>().list);

    private void Fun_10_55(INetData data)
    {
        var message = data.Read<ChatGetNoticeContentMsg_10_55>();
        Mode.dictNoticeContents[message.id] = message.content;
    }
}
