using System.Numerics;
using com.world.bases.consts;

namespace com.world.bases;

// Transfer points: places that lead to another map.
public sealed partial class MapControl
{
    private const string UsualPoint = "20001", PointModel = "Model/Teleport/Empty.assetbundle";
    private const int Hidden = 1, Door = 4;

    /// <summary>Shows the transfer points of the present map. The doors of the star maze belong to one place in it each.</summary>
    public void CreateMapPoint(uint mapId)
    {
        foreach (var transfer in MapParser.Instance.mapDataVo?.transfers ?? [])
        {
            var row = BaseDataMgr.instance.GetDataById<SysTransPosVo>((uint)transfer.id);
            if (row?.type == Hidden || row?.type == Door && StarMazeMode.Instance.Pos is not 0 and var place && place != row.sub_type) continue;
            if (AppMap.Instance.GetMapPoint($"{transfer.id}") != null) continue;
            var effect = row == null ? UsualPoint : $"{row.effect}";
            var point = new DisplayVo
            {
                Id = (ulong)transfer.id, Type = DisplayType.MAP_POINT, X = transfer.x, Y = transfer.z, ClothUrl = PointModel,
                ModelLoadCallBack = display => LoadMapPointCallBack(display, effect),
            };
            DisplayCreater.CreateMapPoint(point)?.jumpMapId = (uint)transfer.tar_Map;
        }
    }

    private static void LoadMapPointCallBack(BaseDisplay display, string effect) =>
        EffectMgr.Instance.CreateMainEffect(effect, display.GoBase.Transform.Position, autoDestroy: false,
            createdCallback: static made => made?.Get<EffectControler>()?.SetLoop(true));

    /// <summary>The player has stepped on a transfer point.</summary>
    public void changeSceneByTransPoint(MapTransferVo? transferVo)
    {
        if (transferVo == null) return;
        if (BaseDataMgr.instance.GetDataById<SysTransPosVo>((uint)transferVo.id)?.type == MapTransformConst.POS_TYPE_CITY)
        {
            if (AutoRoad.rolePaths.Count > 0) Go(); // he has been asked where the way began
            else AutoRoad.LeaveFor((uint)transferVo.tar_Map, Go);
        }
        if (MapParser.Instance.MapVo?.type == MapTypeConst.COPY_MAP && MapMode.CanGoToNextPhase) MapMode.Instance.changePhase(MapMode.NEXT_MAP_PHASE);

        void Go() => MapMode.Instance.SetOut((uint)transferVo.tar_Map, toX: transferVo.tar_tx, toY: transferVo.tar_ty);
    }

    /// <summary>A place near one where something is buried: nobody digs on a transfer point. Places are told in tiles.</summary>
    public Vector3 getWabaoNewPoint(uint mapId, Vector3 pos)
    {
        const int away = 3, far = 10, ways = 8;
        if (AppMap.Instance.CheckTransformPos(pos, mapId) == null) return pos;
        var aside = pos with { X = Aside(pos.X), Z = Aside(pos.Z) };
        if (IsFree(aside) && AppMap.Instance.CheckTransformPos(aside, mapId) == null) return aside;
        for (var way = 0; way < ways; way++)
        {
            var (sin, cos) = MathF.SinCos(way * MathF.Tau / ways);
            var around = pos with { X = MathF.Round(pos.X + away * sin), Z = MathF.Round(pos.Z + away * cos) };
            if (IsFree(around)) return around;
        }
        return pos with { Z = pos.Z + away };

        static float Aside(float tile) => tile >= far ? tile - away : tile + away;
        static bool IsFree(Vector3 place) => MapParser.Instance.isCanMoveByTile((int)place.X, (int)place.Z);
    }
}
