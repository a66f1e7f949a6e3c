using static com.game.consts.UIGuideConst;

namespace com.game.module.StarMaze;

/// <summary>Hears the server about the maze and its shop.</summary>
public sealed partial class StarMazeControl : BaseControl<StarMazeControl>
{
    public const uint StarChart = 100021;
    private const int Door = 4;

    private static StarMazeMode Mode => StarMazeMode.Instance;

    public void ReqStarMazeEnter() => SendOnce(Module_74.write_74_1());

    public void ReqStarMazeEnterPortal(int pos)
    {
        if (!Mode.CanEnter) return;
        Send(Module_74.write_74_2((byte)pos));
        Mode.StarMaze();
    }

    public void ReqExchange() => SendAndWait(Module_74.write_74_3());

    public void ReqExchangeList() => SendAndWait(Module_74.write_74_4());

    public void ReqRefreshExchange() => SendOnce(Module_74.write_74_5());

    public void GetMazeInfo() => SendAndWait(Module_74.write_74_8());

    /// <summary>Once for each chart in the bag.</summary>
    public void RequestSaoDang()
    {
        var charts = GoodsMode.Instance.getGoodsCountInBag(StarChart);
        if (charts < 1) MessageManager.Show(Word("StarMazeControl_100"));
        else RequestSaoDang(byte.CreateSaturating(charts));
    }

    public void RequestSaoDang(byte times) => SendOnce(Module_74.write_74_10(times));

    [Guide(UI_STAR_MAZE_CHALLENGE), Guide(UI_STAR_MAZE_CHALLENGE_MMO)]
    private static void Lead(int id, object? _)
    {
        if (id == UI_STAR_MAZE_CHALLENGE && GoodsMode.Instance.getGoodsCountInBag(GoodsConst.StarMazeEnter) == 0)
            GoodsGuideToGetView.Instance.OpenTheView(GoodsConst.StarMazeEnter);
        else MapMode.LeaveFor(Instance.ReqStarMazeEnter);
    }

    private void Fun_74_1(INetData data)
    {
        if (Refused(data.Read<StarMazeEnterMsg_74_1>().code)) return;
        Mode.lastStarMazeMapID = 0;
        Mode.StarMaze();
    }

    private void Fun_74_2(INetData data) => Refused(data.Read<StarMazeEnterPortalMsg_74_2>().code);

    private void Fun_74_3(INetData data)
    {
        var message = data.Read<StarMazeExchangeMsg_74_3>();
        if (!Refused(message.code)) CommonNewItemsAlertView.Instance.Show(message.reward);
    }

    private void Fun_74_4(INetData data) => Mode.UpdateExchange(data.Read<StarMazeExchangeInfoMsg_74_4>().info);
    private void Fun_74_5(INetData data) => IfGranted(data.Read<StarMazeRefreshExchangeMsg_74_5>(), message => Mode.UpdateExchange(message.info));

    private void Fun_74_6(INetData data)
    {
        Mode.CanEnter = data.Read<StarMazeIsPassMsg_74_6>().info != 0;
        if (Mode.CanEnter) MapControl.Instance.CreateMapPoint(MapParser.Instance.MapId);
    }

    private void Fun_74_7(INetData data)
    {
        var isOpen = data.Read<StarMazeIsInActivityMsg_74_7>().info != 0;
        Mode.ShowTips = isOpen;
        if (isOpen) ExperienceMode.Instance.OpenActivityOpenHintView(UI_STAR_MAZE_CHALLENGE_MMO, static () => Mode.ShowTips);
    }

    private void Fun_74_8(INetData data) => Mode.OnUpdateMazeInfo(data.Read<StarMazeActivityInfoMsg_74_8>());
    private void Fun_74_9(INetData data) => Mode.TodayPass = data.Read<StarMazeTodayPassMsg_74_9>().state != 0;
    private void Fun_74_10(INetData data) => Refused(data.Read<StarMazeMopUpMsg_74_10>().code);

    /// <summary>The right door is known, and the others vanish.</summary>
    private void Fun_74_11(INetData data)
    {
        Mode.Pos = data.Read<StarMazeRightPosMsg_74_11>().pos;
        if (Mode.Pos == 0) return;
        foreach (var point in MapParser.Instance.mapDataVo?.transfers ?? [])
            if (BaseDataMgr.instance.Find<SysTransPosVo>((uint)point.id) is { type: Door } door && door.sub_type != Mode.Pos)
                AppMap.Instance.remove(AppMap.Instance.GetMapPoint($"{point.id}"), true);
    }
}
