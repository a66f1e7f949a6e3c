using System.Numerics;
using static com.game.module.marry.MarryWords;

namespace com.game.module.marry;

// What the server says of a wedding, from its booking to its parade.
public sealed partial class MarryControl
{
    private const int BurstsWithin = 4;

    /// <summary>Three bursts around the player.</summary>
    public void ShowFireworks()
    {
        Timers.After(0.3f, () => Fireworks("20076"));
        Timers.After(0.6f, () => Fireworks("20077"));
        Timers.After(0.9f, () => Fireworks("20078"));
    }

    public void Fireworks(string EffectId)
    {
        if (AppMap.Instance.me is not { GoBase.IsDestroyed: false, Place: var here }) return;
        EffectMgr.Instance.CreateMainEffect(EffectId, new Vector3(here.X + Aside(), 0, here.Z + Aside()));

        static int Aside() => Randomizer.Range(-BurstsWithin, BurstsWithin);
    }

    private void Fun_61_6(INetData data) => Mode.UpdateMarryRoomList(data.Read<MarryRoomInfoMsg_61_6>().list);
    private void Fun_61_7(INetData data) => Refused(data.Read<MarryOrderRoomMsg_61_7>().code);

    private void Fun_61_8(INetData data)
    {
        var booking = data.Read<MarryMyBookRoomMsg_61_8>();
        Mode.UpdateMyRoom(booking.roomId, booking.countdown, booking.isOrder);
    }

    private void Fun_61_9(INetData data)
    {
        var prayers = data.Read<MarryPrayInfoMsg_61_9>();
        Mode.UpdatePrayInfo(prayers.isPray, prayers.list);
    }

    private void Fun_61_10(INetData data) => IfGranted(data.Read<MarryPrayMsg_61_10>(), prayer => CommonNewItemsAlertView.Instance.Show(prayer.list));
    private void Fun_61_11(INetData data) => Mode.OnMarryShowLogAndCurrentWeddingsMsg(data.Read<MarryShowLogAndCurrentWeddingsMsg_61_11>());

    private void Fun_61_13(INetData data)
    {
        var chairs = data.Read<MarryInviteLimitInfoMsg_61_13>();
        Mode.UpdateInviteLimit(chairs.inviteNum, chairs.inviteLimit);
    }

    private void Fun_61_14(INetData data)
    {
        var chairs = data.Read<MarryIncInviteLimitMsg_61_14>();
        if (!Refused(chairs.code)) Mode.UpdateInviteLimit(chairs.inviteLimit);
    }

    private void Fun_61_15(INetData data) => Refused(data.Read<MarryInvitePlayerMsg_61_15>().code);
    private void Fun_61_16(INetData data) => Refused(data.Read<MarryCancelOrderMsg_61_16>().code);

    private void Fun_61_17(INetData data)
    {
        var guests = data.Read<MarryGuestListMsg_61_17>();
        Mode.OnMarryInviteData(guests.list);
        Mode.OnInviteNum(guests.inviteNum, guests.enterNum, guests.loveInviteNum, guests.loveEnterNum);
    }

    private void Fun_61_18(INetData data) => Mode.OnApplyList(data.Read<MarryApplyListMsg_61_18>().list);
    private void Fun_61_19(INetData data) => Mode.UpdateApplyList(data.Read<MarryNewApplyMsg_61_19>().newList);

    private void Fun_61_20(INetData data)
    {
        var guests = data.Read<MarryUpdateGuestMsg_61_20>();
        Mode.UpdateInviteData(guests.updateList);
        Mode.OnInviteNum(guests.inviteNum, guests.enterNum, guests.loveInviteNum, guests.loveEnterNum);
    }

    private void Fun_61_29(INetData data) => Mode.MarryWeddingState(data.Read<MarryWeddingStateMsg_61_29>());
    private void Fun_61_30(INetData data) => Mode.RitualReady();
    private void Fun_61_31(INetData data) => Refused(data.Read<MarryStartWeddingRitualMsg_61_31>().code);

    private void Fun_61_32(INetData data)
    {
        var used = data.Read<MarryUseFireworksMsg_61_32>();
        Refused(used.code);
        Mode.UpdateFireworks(used);
    }

    private void Fun_61_33(INetData data) => Mode.UseFireworks();
    private void Fun_61_34(INetData data) => Mode.MarryStart();
    private void Fun_61_35(INetData data) => Mode.UpdateMarryCandyPriceInfo(data.Read<MarryCandyPriceInfoMsg_61_35>());

    private void Fun_61_36(INetData data)
    {
        Refused(data.Read<MarrySprinkleCandyMsg_61_36>().code);
        Mode.UpdateSprinkleTime();
    }

    private void Fun_61_37(INetData data) => Mode.UpdateFireworksInfo(data.Read<MarryFireworksInfoMsg_61_37>());

    private void Fun_61_38(INetData data)
    {
        var hosts = data.Read<MarryInviteTipsMsg_61_38>();
        MessageManager.Show(Word("MarryControl_300", Name(hosts.aName), Name(hosts.bName)));
    }

    private void Fun_61_39(INetData data)
    {
        if (MarryMode.IsOnMarryStroy) return;
        var gift = data.Read<MarryAddGoldMsg_61_39>();
        MessageManager.Show(Word("MarryControl_400", Price(gift.gold, "MarryControl_500")));
        Mode.UpdateMarryGold(gift);
    }

    private void Fun_61_40(INetData data)
    {
        var parade = data.Read<MarryCruiseStateMsg_61_40>();
        Mode.UpdateCruiseState(parade);
        Log.Info($"61-40==={parade.state}----{parade.remainTime}");
    }

    private void Fun_61_41(INetData data) => Refused(data.Read<MarryInviteCruiseMsg_61_41>().code);
    private void Fun_61_42(INetData data) => IfGranted(data.Read<MarryRecvCruiseMsg_61_42>(), _ => Mode.UpdateCruiseRecv());
    private void Fun_61_43(INetData data) => Refused(data.Read<MarryAnswerCruiseMsg_61_43>().code);
    private void Fun_61_44(INetData data) => Mode.UpdateCruiseCandyNum(data.Read<MarryCruiseCandyRemainMsg_61_44>().remainTimes);
    private void Fun_61_45(INetData data) => data.Read<MarryThrowCruiseCandyMsg_61_45>();
    private void Fun_61_46(INetData data) => Refused(data.Read<MarryThrowBallMsg_61_46>().code);
    private void Fun_61_47(INetData data) => data.Read<MarryAnswerCruiseResultMsg_61_47>();

    private void Fun_61_48(INetData data)
    {
        var parade = data.Read<MarryCruiseInfoMsg_61_48>();
        Log.Info($"61-48{parade.pos} num:{parade.roles.Count}");
        Mode.MarryCruiseStart(parade);
    }

    private void Fun_61_49(INetData data) => ShowFireworks();
    private void Fun_61_50(INetData data) => Mode.UpdateMarryHot(data.Read<MarryHotUpdateMsg_61_50>());
}
