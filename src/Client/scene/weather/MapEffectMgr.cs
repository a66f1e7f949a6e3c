using System.Numerics;

namespace com.world.bases;

/// <summary>The weather: rain over one map, snow over another, square by square.</summary>
public sealed class MapEffectMgr : Singleton<MapEffectMgr>
{
    private const string ID_RAIN = "20061", ID_SNOW = "20062";
    private const int EFFECT_WIDTH = 20, EFFECT_HEIGHT = 20;

    private readonly List<string> listUrls = [];

    [At(SignedIn.Weather, Relogin.Weather)]
    private static void Begin() => Instance.init();

    /// <summary>Waits for the player to come to a new map.</summary>
    public void init()
    {
        MapMode.Instance.dataUpdated -= update;
        MapMode.Instance.dataUpdated += update;
    }

    public void update(object sender, int code)
    {
        if (code == MapMode.CHANGE_MAP_OVER && sender == MapMode.Instance) updateEffect();
    }

    public void updateEffect()
    {
        if (MapParser.Instance.MapId == MapTypeConst.ANMO_FOREST) createEffects(ID_RAIN);
        else if (MapParser.Instance.MapId == MapTypeConst.SNOW_LAND) createEffects(ID_SNOW);
    }

    /// <summary>Covers all the ground, which lies across the picture's corners and is larger than it.</summary>
    public void createEffects(string id)
    {
        var map = MapParser.Instance;
        var ground = new Vector2(map.mapDataVo?.tileCol ?? 0, map.mapDataVo?.tileRow ?? 0) * TileConstant.TILE_SIZE;
        var size = Vector2.Max(map.MapWh / 100, ground);
        for (var x = 0; x < size.X; x += EFFECT_WIDTH)
            for (var z = 0; z < size.Y; z += EFFECT_HEIGHT)
                EffectMgr.Instance.CreateMainEffect(id, new(x + EFFECT_WIDTH / 2, 0, z + EFFECT_HEIGHT / 2), autoDestroy: false,
                    needCache: true, createdCallback: effectCreateCallBack, needRotation: false);
    }

    public void effectCreateCallBack(SceneObject? go)
    {
        if (go != null) listUrls.Add(go.Name);
    }

    /// <summary>The sky clears.</summary>
    public void clearEffect()
    {
        foreach (var name in listUrls.Distinct()) EffectMgr.Instance.RemoveEffect(name, true);
    }
}
