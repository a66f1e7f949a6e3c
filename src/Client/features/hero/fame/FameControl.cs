namespace com.game.module.Fame;

public sealed partial class FameControl : BaseControl<FameControl>
{
    private static FameModel Model => FameModel.Instance;

    private void Fun_84_1(INetData data)
    {
        Model.MyPoint = data.Read<FamePointMsg_84_1>().point;
        Model.updateShowTips();
        Model.DataUpdate(FameModel.UPDATE_fameValue);
    }

    private void Fun_84_2(INetData data) => IfGranted(data.Read<FameUpgradeMsg_84_2>(), _ => ShowOwnRank());

    /// <summary>Somebody in sight has risen, or the player.</summary>
    private void Fun_84_3(INetData data)
    {
        var message = data.Read<FameUpdateLvlMsg_84_3>();
        if ((message.id == MeVo.instance.Id ? MeVo.instance : PlayerMgr.Instance.getPlayer(message.id)) is not { } player) return;
        player.FameTitleId = message.lvl;
        player.UpdateTitleInfo();
        if (player == MeVo.instance) ShowOwnRank();
    }

    private static void ShowOwnRank()
    {
        Model.updateShowTips();
        Model.DataUpdate(FameModel.UPDATE_lvl);
    }
}
