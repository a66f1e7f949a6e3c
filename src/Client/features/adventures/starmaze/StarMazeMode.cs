namespace com.game.module.StarMaze;

/// <summary>Floors with several doors each, of which one leads on.</summary>
public sealed partial class StarMazeMode : BaseMode<StarMazeMode>
{
    public const uint Stone = 100297;
    public const int ExchangeGoodsListUpdate = 1001, MazeInfoListUpdate = 1002;

    public List<PKeyValue> exchangeGoodsList { get; private set; } = [];
    public bool TodayPass { get; set; }

    /// <summary>The doors of this floor are open.</summary>
    public bool CanEnter { get; set; }

    /// <summary>The door to take; 0 while that is not known.</summary>
    public int Pos { get; set; }

    /// <summary>0 outside the maze.</summary>
    public uint lastStarMazeMapID { get; set; }

    /// <summary>The maze is open, and the player may enter it.</summary>
    public override bool ShowTips
    {
        get => field && OpenLevelLimitManager.CheckOpenState(UIGuideConst.UI_STAR_MAZE_CHALLENGE_MMO, false);
        set
        {
            field = value;
            ExperienceMode.Instance.Watch(UIGuideConst.UI_STAR_MAZE_CHALLENGE_MMO, () => ShowTips);
        }
    }

    public void OnUpdateMazeInfo(StarMazeActivityInfoMsg_74_8 message) => DataUpdateWithParam(MazeInfoListUpdate, message);

    public void UpdateExchange(List<PKeyValue> offer)
    {
        exchangeGoodsList = offer;
        DataUpdate(ExchangeGoodsListUpdate);
    }

    /// <summary>Will tell the player, once, where the next change of map has led.</summary>
    public void StarMaze()
    {
        MapMode.Instance.RemoveListener(OnChangeMap);
        MapMode.Instance.AddListener(OnChangeMap);
    }

    private void OnChangeMap(object sender, int code)
    {
        if (code != MapMode.CHANGE_MAP_OVER) return;
        MapMode.Instance.RemoveListener(OnChangeMap);
        var (map, last) = (MapParser.Instance, lastStarMazeMapID);
        lastStarMazeMapID = map.IsStarMaze ? map.MapId : 0;
        if (map.IsStarMaze && last == 0) return;
        MessageManager.Show(Word(lastStarMazeMapID > last ? "StarMazeMode_200" : "StarMazeMode_100") + map.MapVo?.name);
    }
}

internal sealed class StarMazeButton() : FeatureButton(BarButton.btn_act_158)
{
    protected override bool IsWanted => StarMazeMode.Instance.ShowTips;
}
