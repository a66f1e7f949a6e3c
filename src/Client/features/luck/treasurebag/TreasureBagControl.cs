namespace com.game.module.TreasureBag;

public sealed partial class TreasureBagControl : BaseControl<TreasureBagControl>
{
    private static TreasureBagMode Mode => TreasureBagMode.Instance;

    public void write_120_1() => Send(Module_120.write_120_1());
    public void write_120_2() => Send(Module_120.write_120_2());
    public void write_120_3(bool oneKey, List<PTreaBagSelect> select) => Send(Module_120.write_120_3(oneKey, select));
    public void write_120_4(byte count) => SendAndWait(Module_120.write_120_4(count));
    public void write_120_5() => SendOnce(Module_120.write_120_5());
    public void write_120_6(byte times) => Send(Module_120.write_120_6(times));

    [At(FirstEntry.TreasureBag)]
    private void AskForBagAndCandidates()
    {
        write_120_1();
        if (TreasureBagChooseView.Existing is not { IsOpened: true }) write_120_2(); // new candidates end the choice among them
    }

    private void Fun_120_1(INetData data) => Mode.UpdateInfo(data.Read<TreasureBagInfoMsg_120_1>());
    private void Fun_120_2(INetData data) => Mode.UpdateSelectInfo(data.Read<TreasureBagSelectInfoMsg_120_2>());
    private void Fun_120_3(INetData data) => IfGranted(data.Read<TreasureBagSelectMsg_120_3>(), message => Mode.UpdateChoose(message.selected));
    private void Fun_120_4(INetData data) => IfGranted(data.Read<TreasureBagDrawMsg_120_4>(), Mode.UpdateDraw);
    private void Fun_120_5(INetData data) => IfGranted(data.Read<TreasureBagResetMsg_120_5>(), Mode.UpdateReset);
    private void Fun_120_6(INetData data) => IfGranted(data.Read<TreasureBagGetExtraRewardMsg_120_6>(), Mode.UpdateRewardInfo);
    private void Fun_120_7(INetData data) => Mode.UpdateTimes(data.Read<TreasureBagTimesUpdateMsg_120_7>());
}

internal sealed class TreasureBagButton() : FeatureButton(BarButton.btn_treasureBag)
{
    protected override bool IsWanted => TreasureBagMode.Instance.IsOpen;

    protected internal override void Tick() => LongCountDown(TreasureBagMode.Instance.info.expire);

    protected override void Open() => TreasureBagView.Instance.OpenView();
}
