namespace com.game.module.marry;

// Guests, those who would like to be, and their blessings.
public sealed partial class MarryMode
{
    /// <summary>The player has blessed this couple.</summary>
    public bool IsPray { get; private set; }

    /// <summary>The newest first.</summary>
    public List<PMarryPray> MarryPrayList { get; private set; } = [];

    /// <summary>These two are fetched once, and patched from then on.</summary>
    public Dictionary<ulong, PMarryGuest>? MarryGuests { get; private set; }
    public List<PMarryPray>? MarryApplyList { get; private set; }

    public byte InviteLimit { get; private set; }

    /// <summary>How many the player has invited, and how many of them have come; then the same for the partner.</summary>
    public byte InviteNum { get; private set; }
    public byte EnterNum { get; private set; }
    public byte LoveInviteNum { get; private set; }
    public byte LoveEnterNum { get; private set; }

    public void UpdatePrayInfo(bool isPray, List<PMarryPray> list)
    {
        IsPray = isPray;
        MarryPrayList = [.. list.OrderByDescending(static prayer => prayer.time)];
        DataUpdate(UPDATE_PRAYINFO);
    }

    public string? GetMarryPrayString(byte type) => type switch
    {
        1 => ColorConst.BlueText(Word("MarryMode_1300")),
        2 => ColorConst.PurpleText(Word("MarryMode_1400")),
        3 => ColorConst.OrangeText(Word("MarryMode_1500")),
        _ => null,
    };

    public void GetMarryInviteData()
    {
        if (MarryGuests == null) MarryControl.Instance.GetGuestList();
        if (MarryApplyList == null) MarryControl.Instance.GetApplyList();
    }

    public void OnMarryInviteData(List<PMarryGuest> list)
    {
        MarryGuests = [];
        UpdateInviteData(list);
    }

    public void UpdateInviteData(List<PMarryGuest> list)
    {
        if (MarryGuests == null) return;
        foreach (var guest in list) MarryGuests[guest.roleId] = guest;
        DataUpdate(UPDATE_INVITEDATA);
    }

    public void OnApplyList(List<PMarryPray> list)
    {
        MarryApplyList = list;
        DataUpdate(UPDATE_INVITEDATA);
    }

    public void UpdateApplyList(List<PMarryPray> list)
    {
        if (MarryApplyList == null) return;
        foreach (var applicant in list)
            if (!MarryApplyList.Exists(known => known.roleId == applicant.roleId)) MarryApplyList.Add(applicant);
        DataUpdate(UPDATE_INVITEDATA);
    }

    public void OnInviteNum(byte inviteNum, byte enterNum, byte loveInviteNum, byte loveEnterNum)
    {
        InviteNum = inviteNum;
        EnterNum = enterNum;
        LoveInviteNum = loveInviteNum;
        LoveEnterNum = loveEnterNum;
        DataUpdate(UPDATE_INVITENUM);
    }

    public void UpdateInviteLimit(byte inviteNum, byte inviteLimit)
    {
        InviteNum = inviteNum;
        InviteLimit = inviteLimit;
        DataUpdate(UPDATE_INVITENUM);
    }

    public void UpdateInviteLimit(byte inviteLimit) => UpdateInviteLimit(InviteNum, inviteLimit);
}
