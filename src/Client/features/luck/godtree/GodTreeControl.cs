/*
 * Sends the requests about the tree and hands the answers to GodTreeMode, which keeps the data and
 * raises the updates that GodTreeView listens for.
 */
namespace com.game.module.GodTree;

public sealed partial class GodTreeControl : BaseControl<GodTreeControl>
{
    /// <summary>
    /// The type byte of a watering request; the view sends one or the other, depending on the
    /// button.
    /// </summary>
    public const byte Once = 0, TenTimes = 1;

    private static GodTreeMode Mode => GodTreeMode.Instance;

    [At(FirstEntry.GodTree)]
    public void requestPGodtreeData() => Send(Module_122.write_122_1());

    public void requestPGodtreeInfo() => Send(Module_122.write_122_2());

    public void requestPGodtreeWater(ushort id, byte type) => SendAndWait(Module_122.write_122_3(id, type));

    public void requestPGodtreeLvlReWard(ushort id, byte lvl) => SendOnce(Module_122.write_122_4(id, lvl));

    private void Fun_122_1(INetData data) => Mode.UpdateGodTreeData(data.Read<GodtreeDataMsg_122_1>());
    private void Fun_122_2(INetData data) => Mode.UpdateGodTreeInfo(data.Read<GodtreeInfoMsg_122_2>());
    /// <summary>
    /// Waterings and claims pass through IfGranted, unlike the two plain data answers, because the
    /// mode changes level, experience or claimed levels on them.
    /// </summary>
    private void Fun_122_3(INetData data) => IfGranted(data.Read<GodtreeWaterMsg_122_3>(), Mode.UpdateGodTreeWater);
    private void Fun_122_4(INetData data) => IfGranted(data.Read<GodtreeLvlRewardMsg_122_4>(), Mode.UpdateGodTreeLvlReWard);
}

internal sealed class GodTreeButton() : FeatureButton(BarButton.btn_GodTree)
{
    protected override bool IsWanted => GodTreeMode.Instance.ShowGodTree;

    protected internal override void Tick() => LongCountDown(GodTreeMode.Instance.activityOverTime);
}
