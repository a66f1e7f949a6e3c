/*
 * Carries the traffic of message group 129 between the server and TwelveHolyWarMode. Each request
 * has a reply handler with the same number, which reads the message and gives it to the mode, and
 * the mode then tells its listeners.
 */
namespace com.game.module.HolyWar;

public sealed partial class TwelveHolyWarControl : BaseControl<TwelveHolyWarControl>
{
    private static TwelveHolyWarMode Mode => TwelveHolyWarMode.Instance;

    [At(FirstEntry.HolyWar)]
    public void RequestHolyWarStateMsg() => Send(Module_129.write_129_1());

    public void RequestHolyWarInfoMsg() => Send(Module_129.write_129_2());

    public void RequestHolyWarRankMsg(byte page) => Send(Module_129.write_129_3(page));

    public void RequestHolyWarDrawInfoMsg() => Send(Module_129.write_129_4());

    /// <param name="pos">The card, from 1.</param>
    public void RequestHolyWarDrawMsg(byte pos) => Send(Module_129.write_129_5(pos));

    public void RequestHolyWarSceneInfoMsg() => Send(Module_129.write_129_6());

    /// <summary>
    /// The reply gives a span, not a moment: the mode adds it to the server's clock, so 600
    /// received at 1000 ends the war at 1600.
    /// </summary>
    private void Fun_129_1(INetData data) => Mode.UpdateHolyWarStateMsg(data.Read<HolyWarStateMsg_129_1>().time);
    private void Fun_129_2(INetData data) => Mode.UpdateHolyWarInfoMsg(data.Read<HolyWarInfoMsg_129_2>());
    private void Fun_129_3(INetData data) => Mode.UpdateHolyWarRankMsg(data.Read<HolyWarRankMsg_129_3>());
    private void Fun_129_4(INetData data) => Mode.UpdateHolyWarDrawInfoMsg(data.Read<HolyWarDrawInfoMsg_129_4>());
    /// <summary>
    /// Passed on only if granted. The message type selects the overload that stores the new draw
    /// count before it sends out the drawn cards.
    /// </summary>
    private void Fun_129_5(INetData data) => IfGranted(data.Read<HolyWarDrawMsg_129_5>(), Mode.UpdateHolyWarDrawInfoMsg);
    private void Fun_129_6(INetData data) => Mode.UpdateHolyWarSceneInfoMsg(data.Read<HolyWarSceneInfoMsg_129_6>());
}
