namespace com.game.module.Mail;

/// <summary>A mail's sort, and the tabs of the window. Flower mail is kept but shown nowhere; no mail is an announcement.</summary>
public enum MailType : byte { mail = 1, flower, guild, gongGao }

public static class MailConst
{
    public enum readStatus : byte { AleadyRead, UnRead }
    public enum attachStatus : byte { HasNoAttachment, HasAttachment, HasGetAttachment }

    public const int ATTACHITEM_COUNT = 4;
}

/// <summary>An announcement. Its link holds the addresses of its pictures, with "||" between them.</summary>
public sealed class MailNotice : PMailNotice
{
    public bool isRead;
}

/// <summary>What is known beside the lists.</summary>
public sealed class MailVo
{
    public MailGetInfoMsg_12_2? CurrentMailItemInfo { get; set; }
    public bool IsOpenAttachView { get; set; }

    /// <summary>Every mail that has been held: a later list does not bring it back.</summary>
    public HashSet<uint> MailIdList { get; } = [];

    public List<uint> SelectMail { get; } = [];
    public int TotalUnReadMailNum => MailMode.Instance.MailListInfoVo.ListMail.Count(MailUtil.IsUnread);
    public int GuildUnReadMailNum => MailMode.Instance.MailListInfoVo.ListGuild.Count(MailUtil.IsUnread);
}

/// <summary>All mails, and those of each tab. A tab's list takes in what is new at its end, so rows keep their places until it is sorted.</summary>
public sealed class MailBoxListVo
{
    private readonly List<PMailBasicInfo> listMail = [], listFlower = [];

    public List<PMailBasicInfo> MailList { get; } = [];
    public List<PMailBasicInfo> ListMail => Completed(listMail, MailType.mail);
    public List<PMailBasicInfo> ListGuild => Completed(listFlower, MailType.guild);

    public void Clear(byte sort) => Remove(mail => mail.sort == sort);

    public void Remove(Predicate<PMailBasicInfo> which)
    {
        MailList.RemoveAll(which);
        listMail.RemoveAll(which);
        listFlower.RemoveAll(which);
    }

    private List<PMailBasicInfo> Completed(List<PMailBasicInfo> list, MailType sort)
    {
        foreach (var mail in MailList)
            if (mail.sort == (byte)sort && !list.Contains(mail)) list.Add(mail);
        return list;
    }
}

public static class MailUtil
{
    /// <summary>Unread before read, then the newest first.</summary>
    public static int SortMailList(PMailBasicInfo x, PMailBasicInfo y) =>
        IsUnread(x) && IsRead(y) ? -1 : IsUnread(y) && IsRead(x) ? 1 : unchecked((int)(y.sendTime - x.sendTime));

    public static PMailBasicInfo? findMailDataByID(uint id) => MailMode.Instance.MailListInfoVo.MailList.Find(mail => mail.id == id);

    public static bool IsUnread(PMailBasicInfo mail) => mail.status == (byte)MailConst.readStatus.UnRead;
    public static bool IsRead(PMailBasicInfo mail) => mail.status == (byte)MailConst.readStatus.AleadyRead;
    public static bool HasParcel(PMailBasicInfo mail) => mail.type == (byte)MailConst.attachStatus.HasAttachment;
}
