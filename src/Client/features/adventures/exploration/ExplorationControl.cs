namespace com.game.module.Exploration;

public sealed partial class ExplorationControl : BaseControl<ExplorationControl>
{
    private static ExplorationMode Mode => ExplorationMode.Instance;
    internal static bool IsExploring => Mode.isExplorationCopy(MapParser.Instance.MapId);

    public void OpenView() => ExplorationView.Instance.OpenView();

    private void Fun_8_30(INetData data) => Mode.updateAllData(data.Read<DungeonExplorationMsg_8_30>());
    private void Fun_8_31(INetData data) => IfGranted(data.Read<DungeonRefreshExplorationMsg_8_31>(), Mode.updateList);

    [Guide(UIGuideConst.UI_GUIDE_EXPLORATION)]
    private static void Lead() => Instance.OpenView();

    [At(Reconnecting.CloseExploration)]
    private static void Close() => ExplorationView.Existing?.CloseView();

    [At(EnterInstance.Exploration)]
    private static void RememberWayBack()
    {
        if (IsExploring) CopyMode.Instance.SetAfterExitCopyOpenPanel(UIGuideConst.UI_GUIDE_EXPLORATION, null);
    }

    [At(SweepResult.Exploration)]
    private static bool TakeSweep()
    {
        var reply = CopyControl.Instance.SweepReply;
        if (!Mode.isExplorationCopy(reply.mapid)) return false;
        Mode.updateSweep(reply);
        return true;
    }
}
