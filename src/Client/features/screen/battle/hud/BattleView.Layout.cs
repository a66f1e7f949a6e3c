using System.Numerics;

namespace com.game.module.Battle;

// Which areas and panels a map gets.
public sealed partial class BattleView
{
    private const uint ArenaMap = 60001;
    private static readonly Vector3 CallPlace = new(-55, -147.6f, 0);
    private static readonly Vector2 PetPlace = new(-187, -240), PetPlaceBesideExit = new(-239, -284);

    [Child("fuben")] public SceneObject fbObj;
    [Child("PVP")] public SceneObject pvpObj;
    [Child("fuben/touxiang")] public SceneObject _topLeftObject;
    [Child("fuben/topright")] public SceneObject _topRightObject;

    /// <summary>The clock of duels, which their panels write.</summary>
    [Child("PVP/time/dik/time")] public Label _topTimeLabel2;
    [Child("PVP/time")] public SceneObject _topBgObject2;

    public List<BattleViewNode> Nodes { get; } = [];

    private static bool IsDuel =>
        Map.IsJueZhanYiJi || Map.MapId == ArenaMap || Map.IsPVPMap || Map.IsKingWarRank || Map.IsShenMoDian || Map.isBraveDuel || Map.IsJobDuel;

    private static bool HasSmallMap =>
        Map.IsGuildPromotionMap || Map.IsWildBoss || Map.IsCrystal || Map.IsConvoyMap || Map.isRedTower || Map.IsCrossBoss || Map.isStarWar;

    public void AddNode(BattleViewNode node, string goPath)
    {
        if (!string.IsNullOrEmpty(goPath))
        {
            var place = FindChild(goPath) ?? throw new InvalidOperationException($"the screen of a fight has no {goPath} for {node.GetType().Name}");
            place.SetActive(true); // its widgets wake before its Init
            node.gameObject = place;
            place.SetActive(false);
        }
        Nodes.Add(node);
    }

    public void OpenTopView()
    {
        _topRightObject.SetActive(true);
        timeBarView.initData();
    }

    public void CloseTopView(bool isAdventure) => _topRightObject.SetActive(false);

    public void AdjustUiByMapId()
    {
        timeBarView.setEnble(true);
        _topLeftObject.SetActive(true);
        btnCall.SetActive(false);
        petBar.Get<Anchor>()!.Offset = MainTopRightView.IsExitLow ? PetPlaceBesideExit : PetPlace;
        var isTaken = false;
        foreach (var node in Nodes) isTaken |= node.TryOpen(this);
        if (!isTaken) OpenTopView();
        ShowAreas();

        if (Map.MapVo is not { type: MapTypeConst.COPY_MAP, subtype: MapTypeConst.DUNGEON_EXP })
        {
            labelDungeonInfo.Object.SetActive(false);
            HideDropText();
        }
        if (Map.MapId is MapTypeConst.SIEGE_BATTLE or MapTypeConst.SIEGE_KING) MainParts.Open(MainPart.Siege);
        if (HasSmallMap) MainParts.Open(MainPart.SmallMap);
        if (!Map.IsConvoyMap) return;
        btnCall.SetActive(true);
        btnCall.Transform.LocalPosition = CallPlace;
    }

    private void ShowAreas()
    {
        pvpObj.SetActive(IsDuel && !Map.IsCrossTeamDuel);
        _topLeftObject.SetActive(!IsDuel && !Map.IsCrossTeamDuel && !Map.IsZiFuFight);
        if (IsDuel || Map.IsCrossTeamDuel) StopLeftTime();
        if (Map.IsCrossTeamDuel) return;
        fbObj.SetActive(true);
        if (!IsDuel) return;
        RemoveMonsterBloodUi();
        _topRightObject.SetActive(true);
    }

    public void ResetUi()
    {
        SetDropItemPos(DropItemPlace);
        RemoveMonsterBloodUi();
        SetDropItemIocn(ChestIcon);
    }
}
