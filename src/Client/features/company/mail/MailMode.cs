using static com.game.module.Mail.MailConst;

namespace com.game.module.Mail;

/// <summary>The mailbox.</summary>
public sealed partial class MailMode : BaseMode<MailMode>
{
    public const int
        UPDATE_MAILLIST = 1,
        UPDATE_CURRENTMAIL = 2,
        GETAWARD_SUCCESS = 3,
        DELETE_MAILSUCCESS = 4,
        UPDATE_ONEKEYATTACHE = 5,
        UPDATE_ONEKEYDEL = 6;

    /// <summary>The tab that is shown, or was last. Taking all and deleting act on it.</summary>
    public byte SelectedMailType = (byte)MailType.mail;

    public MailVo MailInfoVo { get; } = new();
    public MailBoxListVo MailListInfoVo { get; } = new();
    public bool ShowMainViewSmallIconTips { get; set; }
    public override bool ShowTips => MailInfoVo.GuildUnReadMailNum > 0 || MailInfoVo.TotalUnReadMailNum > 0 || GetGongGaoShowTips();

    private List<PMailBasicInfo> All => MailListInfoVo.MailList;

    public List<PMailBasicInfo> getSelectedList(byte type) => type == (byte)MailType.mail ? MailListInfoVo.ListMail : MailListInfoVo.ListGuild;
    public List<PMailBasicInfo> getSelectedList() => getSelectedList(SelectedMailType);

    /// <summary>The guild's tab only when it alone has news.</summary>
    public void SetSelecteMailTypeNum() =>
        SelectedMailType = (byte)(MailInfoVo is { TotalUnReadMailNum: 0, GuildUnReadMailNum: > 0 } ? MailType.guild : MailType.mail);

    /// <summary>What may be thrown away: read, and with nothing left inside.</summary>
    public List<uint> GetAllReads() => [.. from mail in getSelectedList() where MailUtil.IsRead(mail) && !MailUtil.HasParcel(mail) select mail.id];

    [At(MainBuilt.MailTips, AskAgain.MailTips)]
    public void StartTips() => RequestMailBasicInfo();

    public void RequestMailBasicInfo() => Send(Module_12.write_12_1());
    public void RequestMailDetail(uint mailId) => Send(Module_12.write_12_2(mailId));
    public void AcceptReward(uint mailID) => Send(Module_12.write_12_4(mailID));
    public void OneyKeyGetAllAttach() => Send(Module_12.write_12_8(SelectedMailType));
    public void RequestDeletaAll() => Delete(MailInfoVo.SelectMail);

    public void RequestDeleteAllReads()
    {
        if (GetAllReads() is [_, ..] reads) Delete(reads);
        else MessageManager.Show(Word("MailMode_200"));
    }

    public void OneKeyDelAll()
    {
        if (All is []) MessageManager.Show(Word("MailMode_300"));
        else if (All.Exists(MailUtil.HasParcel)) Lifetimes.Map.Ask(Word("MailMode_400"), DeleteAll);
        else DeleteAll();

        void DeleteAll() => Send(Module_12.write_12_7(SelectedMailType));
    }

    /// <summary>New mails are taken in. Of those that are held the list may tell what a lost reply would have: read, or emptied.</summary>
    public void UpdateMailList(List<PMailBasicInfo> received)
    {
        if (received.Count > 0)
        {
            var known = MailInfoVo.MailIdList;
            known.UnionWith(All.Select(static mail => mail.id));
            foreach (var mail in received)
                if (All.Find(held => held.id == mail.id) is { } held)
                {
                    held.type = mail.type;
                    held.status = mail.status;
                }
            All.AddRange(All is [] ? received : received.FindAll(mail => !known.Contains(mail.id)));
            All.Sort(MailUtil.SortMailList);
        }
        DataUpdate(UPDATE_MAILLIST);
    }

    public void UpdateNewMail()
    {
        ShowMainViewSmallIconTips = true;
        DataUpdate(UPDATE_MAILLIST);
        RequestMailBasicInfo();
    }

    public void UpdateCurrentMail(MailGetInfoMsg_12_2 detail)
    {
        MailInfoVo.CurrentMailItemInfo = detail;
        foreach (var mail in getSelectedList(detail.sort).Where(mail => mail.id == detail.mailId)) mail.status = detail.status;
        DataUpdate(UPDATE_CURRENTMAIL);
    }

    public void UpdateAcceptSuccess(uint mailId)
    {
        if (MailUtil.findMailDataByID(mailId) is { } mail)
        {
            mail.type = (byte)attachStatus.HasNoAttachment;
            mail.status = (byte)readStatus.AleadyRead;
        }
        if (MailInfoVo.CurrentMailItemInfo is { } shown && shown.mailId == mailId)
        {
            shown.gold = 0;
            shown.diam = 0;
            shown.arena = 0;
            shown.mailAttachList = [];
        }
        DataUpdate(GETAWARD_SUCCESS);
    }

    public void UpdateOneKeyAcceptSuccess(byte sort, List<uint> ids)
    {
        foreach (var mail in getSelectedList(sort).Where(mail => ids.Contains(mail.id) && mail.type != (byte)attachStatus.HasGetAttachment))
        {
            mail.status = (byte)readStatus.AleadyRead;
            if (MailUtil.HasParcel(mail)) mail.type = (byte)attachStatus.HasGetAttachment;
        }
        DataUpdate(UPDATE_ONEKEYATTACHE);
    }

    public void UpdateDelMailList(List<uint> ids)
    {
        MailListInfoVo.Remove(mail => ids.Contains(mail.id));
        DataUpdate(DELETE_MAILSUCCESS);
    }

    public void UpdateOneyKeyDelSuccess(byte sort)
    {
        MailListInfoVo.Clear(sort);
        DataUpdate(UPDATE_ONEKEYDEL);
    }

    [At(MainDot.Mail)]
    private bool HasNews() => ShowTips;

    private void Delete(List<uint> ids)
    {
        Send(Module_12.write_12_3(ids));
        MailInfoVo.SelectMail.Clear();
    }
}
