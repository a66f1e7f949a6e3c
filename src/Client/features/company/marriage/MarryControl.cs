using static com.game.module.marry.MarryWords;

namespace com.game.module.marry;

/// <summary>What the server says of proposals and partings, and the requests of the whole feature.</summary>
public sealed partial class MarryControl : BaseControl<MarryControl>
{
    public enum DivorceType : byte { Normal = 1, Free }

    private const ushort OnlyByForce = 6120;

    internal static string PriceOfForce => Price(PriceConst.PartingCost(isForced: true), "MarryControl_500");

    private static MarryMode Mode => MarryMode.Instance;

    public void CallPropose(ulong id) => SendOnce(Module_61.write_61_1(id));
    public void CallDivorce(bool isForce, DivorceType type) => CallDivorce(isForce, (byte)type);
    public void CallDivorce(bool isForce, byte type) => SendOnce(Module_61.write_61_2(type, isForce));
    public void AnwserRequest(byte type, ulong roleId, bool isAgree) => Send(Module_61.write_61_3(type, roleId, isAgree));

    public void GetRoomInfo()
    {
        Mode.ClearRoom();
        SendAndWait(Module_61.write_61_6());
    }

    public void OrderRoom(ushort id, byte type) => SendOnce(Module_61.write_61_7(id, type));
    public void GetPrayInfo() => Send(Module_61.write_61_9());
    public void Pray(byte type) => SendOnce(Module_61.write_61_10(type));
    public void ShowLogAndCurrentWeddings() => Send(Module_61.write_61_11());
    public void GetInviteLimitInfo() => Send(Module_61.write_61_13());
    public void IncInviteLimit() => Send(Module_61.write_61_14());
    public void InvitePlayer(ulong id) => Send(Module_61.write_61_15(id));
    public void CancelRoom() => Send(Module_61.write_61_16());
    public void GetGuestList() => Send(Module_61.write_61_17());
    public void GetApplyList() => Send(Module_61.write_61_18());
    public void StartWeddingRitual() => Send(Module_61.write_61_31());
    public void UseFireworks(byte type) => Send(Module_61.write_61_32(type));
    public void SprinkleCandy() => Send(Module_61.write_61_36());

    /// <summary>The parade: asking the partner along, answering that, throwing sweets, and throwing flowers.</summary>
    public void Send61_41() => Send(Module_61.write_61_41());
    public void Send61_43(bool i) => Send(Module_61.write_61_43(i));
    public void Send61_45() => Send(Module_61.write_61_45());
    public void Send61_46(ushort num, string words) => Send(Module_61.write_61_46(num, words));

    internal static void ForceDivorce() => Instance.CallDivorce(true, DivorceType.Normal);

    private void Fun_61_1(INetData data) => IfGranted(data.Read<MarryProposeMsg_61_1>(), static asked =>
    {
        Mode.NoteAsked(asked.roleId);
        MessageManager.Show(Word("MarryProposeView_300"));
    });

    private void Fun_61_2(INetData data)
    {
        var code = data.Read<MarryDivorceMsg_61_2>().code;
        if (code == OnlyByForce) Ask(Word("MarryControl_100", PriceOfForce), ForceDivorce); else Refused(code);
    }

    private void Fun_61_3(INetData data) => Refused(data.Read<MarryAnwserRequestMsg_61_3>().code);

    private void Fun_61_4(INetData data)
    {
        var request = data.Read<MarryPushRequestMsg_61_4>();
        Mode.OnPushRequest(request.type, request.name, request.roleId);
    }

    private void Fun_61_5(INetData data)
    {
        var answer = data.Read<MarryPushAnwserMsg_61_5>();
        Mode.MarryPushAnwser(answer.type, answer.role, answer.isAgree, answer.isActor);
    }

    private void Fun_61_12(INetData data) => Mode.UpdateLoveInfo(data.Read<MarryUpdateLoveInfoMsg_61_12>());

    private void Fun_61_21(INetData data)
    {
        var (love, me) = (data.Read<MarryOnlineStatusMsg_61_21>(), MeVo.instance);
        me.loveId = love.loveId;
        me.loveState = (LoveState)love.loveState;
        me.loveName = love.loveName;
        me.loveOnline = love.status == 1;
        if (me.IsSingleDog) Mode.ForgetPartner(); else Mode.ForgetRivals();
        Mode.DataUpdate(MarryMode.UPDATE_LOVE_ONLINE);
    }
}
