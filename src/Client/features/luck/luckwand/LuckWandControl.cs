namespace com.game.module.LuckWand;

public sealed partial class LuckWandControl : BaseControl<LuckWandControl>
{
    private static LuckWandMode Mode => LuckWandMode.Instance;

    [At(FirstEntry.LuckWand, Moment.NewDay)]
    public void RequestWandInfo() => Mode.write_25_1();

    public void RequestWandCommon() => Mode.write_25_2();
    public void RequestWandGrand() => Mode.write_25_3();
    public void StrikeWand(byte index) => Mode.write_25_4(index);

    private void Fun_25_0(INetData data) => Mode.UpdateWandOpen(data.Read<WandOpenMsg_25_0>());
    private void Fun_25_1(INetData data) => Mode.UpdateWandInfo(data.Read<WandInfoMsg_25_1>());
    private void Fun_25_2(INetData data) => Mode.UpdateWandCommon(data.Read<WandCommonPrizeMsg_25_2>().commonList);
    private void Fun_25_3(INetData data) => Mode.UpdateWandGand(data.Read<WandGrandPrizeMsg_25_3>().grandList);
    private void Fun_25_4(INetData data) => IfGranted(data.Read<WandDrawMsg_25_4>(), _ => Mode.UpdateWandDraw());
}

internal sealed class LuckWandButton() : FeatureButton(BarButton.btn_luckWand)
{
    protected override bool IsWanted => LuckWandMode.Instance.IsOpen;

    protected override void Open() => LuckWandView.Instance.OpenView();
}
