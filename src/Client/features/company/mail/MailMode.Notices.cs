using System.Globalization;

namespace com.game.module.Mail;

// The announcements. In a city they open the window by themselves, once a day.
public sealed partial class MailMode
{
    private const int OpensFromLevel = 10;
    private const string ReadKey = "notices_read";

    public readonly List<MailNotice> listNotices = [];
    public readonly Dictionary<uint, string> dictNoticeContents = [];

    /// <summary>The pictures that have come, by announcement and in their order. The window drops them when it closes.</summary>
    public readonly Dictionary<uint, List<Texture>> dictNoticeTextures = [];

    /// <summary>The window is to open on the first announcement.</summary>
    public bool IsOpenFirstGongGao;

    /// <summary>It has not opened by itself since the player signed in.</summary>
    public bool IsFirst = true;

    public bool GetGongGaoShowTips() => listNotices.Exists(static notice => !notice.isRead);

    /// <summary>They do not open by themselves for whoever has only lost the link.</summary>
    [At(FirstEntry.MailAnnouncements)]
    private void AskAtEntry()
    {
        IsFirst &= MapMode.Instance.IsFirstInToScene;
        GetGongGaoInfo();
    }

    public void GetGongGaoInfo() => Send(Module_10.write_10_54());

    public void GetGongGaoContent(uint ggId) => Send(Module_10.write_10_55(ggId));

    /// <summary>The device remembers it: what was read is no news at the next start.</summary>
    public void NoteRead(MailNotice notice)
    {
        notice.isRead = true;
        LocalVarManager.SetString(ReadKey, string.Join(',', listNotices.Where(static one => one.isRead).Select(static one => one.id)));
    }

    public void UpdateNotices(List<PMailNotice> received)
    {
        var read = LocalVarManager.GetString(ReadKey).Split(',');
        foreach (var notice in received)
            if (!listNotices.Exists(held => held.id == notice.id))
                listNotices.Add(new() { id = notice.id, title = notice.title, link = notice.link, isRead = read.Contains($"{notice.id}") });
        if (!IsFirst || received is [] || MeVo.instance.Level < OpensFromLevel || MapParser.Instance.MapVo is not { type: MapTypeConst.CITY_MAP }) return;
        var today = TimeUtil.GetServerDateTime().ToString("yyyy-MM-dd", CultureInfo.InvariantCulture);
        if (today == LocalVarManager.GetString(LocalVarConst.LAST_AUTO_OPEN_GONGGAO_DAY)) return;
        IsOpenFirstGongGao = true;
        LocalVarManager.SetString(LocalVarConst.LAST_AUTO_OPEN_GONGGAO_DAY, today);
    }

    [At(BarOpened.FirstAnnouncement)]
    private void OpenIfDue()
    {
        if (!IsOpenFirstGongGao || !IsFirst) return;
        IsFirst = false;
        Turns.Bring(() =>
        {
            if (IsOpenFirstGongGao) MailView.Instance.OpenView(); // unless the player has read them while it had to wait
        });
    }
}
