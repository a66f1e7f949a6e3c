using static com.game.consts.ColorConst;

namespace com.game.module.Love;

/// <summary>Somebody who has declared their love, or whom the server recommends.</summary>
public sealed record LoveReqVO(ulong roleId, string name);

// Declarations wait behind a notice on the main screen; partings are asked about at once.
public sealed partial class LoveMode
{
    public readonly Queue<LoveReqVO> reqLoveList = [];
    public LoveReqVO? visitor;
    private Question? declaration, introduction;
    private LoveReqVO? declarer, introduced;

    public bool IsShowIcon => reqLoveList.Count > 0 || visitor != null || waitPlayEffectRoleVo != null && SuitsEffect;

    private static LoveControl Control => LoveControl.Instance;

    public static string Cost(uint gold) => $"[FED600]{gold}[-]";

    public void AddLoveReq(LovePushRequestMsg_77_4 msg)
    {
        Await(new(msg.roleId, msg.name));
        DataUpdate(UPDATE_REQ_LOVE);
    }

    /// <summary>One thing at a time: a declaration, else the couple's scene, else the visitor.</summary>
    public void ShowLoveReq()
    {
        if (reqLoveList.TryDequeue(out var suitor)) AskAbout(suitor);
        else if (waitPlayEffectRoleVo is { } waiting) PlayLoverEffect(waiting.item1, waiting.item2, waiting.item3);
        else if (visitor != null) Introduce(visitor);
    }

    public void SayLove(ulong roleID, string name) =>
        Lifetimes.Map.Ask(Word("LoveMode_800") + LoveNameColor + Verbatim(name) + Word("LoveMode_900"), () => Control.SayLove(roleID));

    [Guide(UIGuideConst.UI_PARTED_LOVE)]
    private static void LeadToParting() => Instance.SayGoodsBye();

    public void SayGoodsBye() => Lifetimes.Map.Ask(Word("LoveMode_1000", LoveNameColor, Verbatim(Me.loveName), Cost(PriceConst.PartingCost(isForced: false))),
        static () => Control.SayGoodBye(LoveControl.NormalParting, isForce: false));

    public void ShowGoodByeReq(LovePushRequestMsg_77_4 msg) => Questions.PassOn(Word("LoveMode_1500", LoveNameColor, Verbatim(msg.name)),
        isAgree => Control.AnwserRequestParted(msg.roleId, isAgree), Word("LoveMode_1600"), Word("LoveMode_1700"));

    public void IsForceParted(LovePushAnwserMsg_77_5 msg) =>
        Control.OfferForcedParting(Word("LoveMode_1800", LoveNameColor, Verbatim(msg.role.name), Cost(PriceConst.PartingCost(isForced: true))));

    /// <summary>An open declaration waits behind its notice again, and so does the one whom the server recommends.</summary>
    [At(MapChanged.Love)]
    public void ResetConfirm()
    {
        declaration?.Refuse();
        if (introduction is not { IsAnswered: false }) return;
        introduction.Refuse();
        visitor = introduced;
    }

    private void AskAbout(LoveReqVO suitor)
    {
        var words = $"[url={ConfirmMgr.LINK_EVENT_OPEN_ROLE_VIEW}#{suitor.roleId}{Word("LoveMode_1100", LoveNameColor, Verbatim(suitor.name))}";
        declarer = suitor;
        declaration = Questions.PassOn(words, isAgree => Control.AnwserRequestLove(suitor.roleId, isAgree),
            Word("LoveMode_1200"), Word("LoveMode_1300"), () => Await(suitor));
    }

    /// <summary>One answer is for all that somebody has asked, also while the question is open.</summary>
    private void Await(LoveReqVO suitor)
    {
        var isAsked = declaration is { IsAnswered: false } && declarer == suitor;
        if (!isAsked && !reqLoveList.Contains(suitor)) reqLoveList.Enqueue(suitor);
    }

    private void Introduce(LoveReqVO other)
    {
        visitor = null;
        introduced = other;
        introduction = Lifetimes.Player.Ask(new(Word("LoveMode_1400", LoveNameColor, Verbatim(other.name)))
        {
            Buttons = ConfirmView.AlertTypeEnum.Ken, Yes = () => CommunityView.Instance.OpenView(other.roleId, true),
        });
    }
}

internal sealed class LoveRequestNotice() : NoticeButton(Notice.reqLoveTips)
{
    protected override bool IsWanted => LoveMode.Instance.IsShowIcon;

    protected override void Open() => LoveMode.Instance.ShowLoveReq();
}

internal sealed class FadedLoveNotice() : NoticeButton(Notice.sysLoveBreakTips)
{
    protected override bool IsWanted => LoveControl.Instance.ShowLoveBreakTips;

    protected override void Open() => LoveControl.Instance.SystemLoveBreak();
}
