using static com.game.module.marry.MarryWords;

namespace com.game.module.marry;

/// <summary>Proposals and partings. The other parts of the class keep the wedding, its guests, its story and its parade.</summary>
public sealed partial class MarryMode : BaseMode<MarryMode>
{
    public const uint Candle = 100801;
    public const int DiamondsAFlower = 10;
    public const int
        UPDATE_ORDERROOM = 1,
        UPDATE_MARRY_STATE = 2,
        UPDATE_PRAYINFO = 3,
        UPDATE_WEDDINGS = 4,
        UPDATE_INVITEDATA = 5,
        UPDATE_INVITENUM = 6,
        UPDATE_FIREWORKSINFO = 7,
        UPDATE_CANDYPRICEINFO = 8,
        UPDATE_SPRINKLETIME = 9,
        UPDATE_LOVE_ONLINE = 21,
        UPDATE_LOVE_INFO = 22,
        UPDATE_MARRY_CRUISE_STATE = 40,
        UPDATE_MARRY_CRUISE_INFO = 48;

    /// <summary>These come with a parameter.</summary>
    public const int UPDATE_FIREWORKS = 32, UPDATE_MARRY_GOLD = 39, UPDATE_MARRY_HOT = 50;

    /// <summary>What one player may ask of another.</summary>
    public const byte Proposal = 1, Divorce = 2;

    public const int LevelToMarry = 40;

    /// <summary>A request waits for the player's answer; the next three tell of it.</summary>
    public bool IsShowRequestTips { get; private set; }
    public byte requestType { get; private set; }
    public ulong RoleId { get; private set; }
    public string Name { get; private set; } = "";

    /// <summary>Who has not answered the player's own proposal yet.</summary>
    public ulong Asked { get; private set; }

    /// <summary>As far as this device knows, the player has never been married.</summary>
    public bool FirstMarry => App.Settings.GetInt(MarriedKey) == 0;

    private static string MarriedKey => $"{Me.Id}marry";

    public void Firstmarry()
    {
        if (!FirstMarry) return;
        App.Settings.SetInt(MarriedKey, 1);
        App.Settings.Save();
    }

    public void OnPushRequest(byte type, string name, ulong id)
    {
        requestType = type;
        Name = name;
        RoleId = id;
        IsShowRequestTips = true;
        Turns.LeaveInPeace();
    }

    /// <summary>The player has a partner: whoever else has asked is too late.</summary>
    internal void ForgetRivals()
    {
        IsShowRequestTips &= RoleId == Me.loveId;
        LoveMode.Instance.ResetConfirm();
        LoveMode.Instance.reqLoveList.Clear();
        LoveMode.Instance.visitor = null;
        MarrySeekMode.Instance.HasNewFans = false;
    }

    /// <summary>The two have parted: there is nothing left to ask or to celebrate.</summary>
    internal void ForgetPartner()
    {
        IsShowRequestTips &= requestType != Divorce;
        LoveMode.Instance.waitPlayEffectRoleVo = null;
        LoveControl.Instance.ShowLoveBreakTips = false;
    }

    public void ShowReplyRequestView()
    {
        if (!IsShowRequestTips) return;
        IsShowRequestTips = false;
        MarryProposeView.Instance.OpenView(MarryProposeView.Answering, Name, RoleId, requestType, null);
    }

    internal void NoteAsked(ulong roleId)
    {
        Asked = roleId;
        Turns.LeaveInPeace();
        DataUpdate(UPDATE_LOVE_INFO);
    }

    public void MarryPushAnwser(byte type, PMapRole role, bool isAgree, bool isActor)
    {
        if (type == Proposal) NoteAsked(0);
        if (type == Proposal && isAgree) Celebrate(role);
        else if (type == Proposal) MessageManager.Show(Word("MarryMode_700"));
        else if (isAgree) MessageManager.Show(Word("MarryMode_800"));
        else Choose(Word("MarryMode_900", MarryControl.PriceOfForce), "MarryMode_1100", MarryControl.ForceDivorce, "MarryMode_1200");
    }

    public void UpdateLoveInfo(MarryUpdateLoveInfoMsg_61_12 msg)
    {
        if (msg.roleId == Me.Id && msg.loveTime != 0)
        {
            Me.loveFaithLvl = msg.loveFaithLvl;
            Me.loveTime = msg.loveTime;
        }
        if (AppMap.Instance.GetPlayer(msg.roleId)?.Vo is not PlayerVo player) return;
        player.loveId = msg.loveId;
        player.loveState = (LoveState)msg.loveState;
        player.loveName = msg.loveName;
        LoveMode.Instance.SetLoveCopyTips();
        DataUpdate(UPDATE_LOVE_INFO);
    }

    private void Celebrate(PMapRole partner)
    {
        Firstmarry();
        Me.loveOnline = true;
        IsShowRequestTips = false; // whoever else has asked is too late
        LoveMode.Instance.PlayLoverEffect(Dressed(partner.job, partner.name), Dressed(Me.job, Me.Name ?? ""), true);
        if (GameConst.IsKr) Main.MySDKManager.extFunc("Married", "");

        static PMapRole Dressed(byte job, string name) => new() { job = job, name = name, fashion = ClosetMode.Instance.GetMarryFashionID(job) };
    }
}
