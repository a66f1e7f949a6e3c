namespace com.game.module.Love;

// The personal zone that is being looked at.
public sealed partial class LoveMode
{
    public enum ZoneSex : byte { Not, Male, Female }

    public enum ZoneLogType : byte { Visit = 1, Like, SayLove }

    public const int SHOW_TYPE_SHARE = 1, SHOW_TYPE_PHOTO = 2;

    /// <summary>The guest book, the newest first.</summary>
    public readonly List<PZoneMessage> listMsg = [];

    /// <summary>The constellation, as its number.</summary>
    public string constName = "";

    /// <summary>Somebody has written into the player's guest book.</summary>
    public bool ZoneMsgTip;

    /// <summary>When the zone was last shown in a channel.</summary>
    public double SendTime = double.NegativeInfinity;

    /// <summary>Only friends may write to the player's page.</summary>
    public bool IsFriLimit => CommunityMode.Instance.MyInfo is { messageSetting: 1 };

    public byte page { get; set; }
    public byte pageSum { get; set; }
    public List<PZoneLog> listZoneLog { get; set; } = [];

    public uint GetGiftPrice() => CommunityMode.Instance.GetGiftPrice();

    public void UpdateZoneInfo(ZoneInfoMsg_76_1 msg) => DataUpdateWithParam(UPDATE_INFO, msg);

    public void UpdateSign(string sign) => DataUpdateWithParam(UPDATE_SIGN, sign);

    public void UpdateLike(uint popularity) => DataUpdateWithParam(UPDATE_POPULARITY, popularity);

    public void UpdateGift(uint gift) => DataUpdateWithParam(UPDATE_GIFT, gift);

    public void UpdateSex(byte sex) => DataUpdateWithParam(UPDATE_SEX, (ZoneSex)sex);

    public void UpdateCity(string city) => DataUpdateWithParam(UPDATE_CITY, constName = city);

    public void UpdateMsg(List<PZoneMessage> written)
    {
        listMsg.InsertRange(0, written);
        DataUpdate(UPDATE_MESSAGE);
    }

    public void UpdateMsg(byte page, byte pageSum, List<PZoneMessage> list)
    {
        this.page = page;
        this.pageSum = pageSum;
        listMsg.AddRange(list);
        DataUpdate(UPDATE_MESSAGE);
    }

    public void DelMsg(uint msgId)
    {
        if (listMsg.FindLastIndex(message => message.id == msgId) is >= 0 and var at) listMsg.RemoveAt(at);
        DataUpdateWithParam(UPDATE_DEL_MSG, msgId);
    }

    public void SetFriLimit(bool isLimited)
    {
        CommunityMode.Instance.MyInfo?.messageSetting = (byte)(isLimited ? 1 : 0);
        DataUpdate(UPDATE_SET_FRILIMIT);
    }

    public void UpdateZoneLog(List<PZoneLog> list)
    {
        listZoneLog = list;
        DataUpdate(UPDATE_ZONE_LOG);
    }
}
