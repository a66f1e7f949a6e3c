/*
 * Puts up the fixed contents of the present map. ShowNpc and ShowTrap read the placed elements
 * directly, while ShowMapEffect needs two loads: first the text that lists the effects, then a
 * template for each readable line, which PutUp copies onto the far layer. Either answer may come
 * after the player has left, so the id of the asking map travels along, and an answer for another
 * map is dropped.
 */
using System.Globalization;
using System.Numerics;

namespace com.world.bases;

// What is fixed on a map: its people, its traps, and the effects that make it live.
public sealed partial class MapParser
{
    /// <summary>Maps come without their effects.</summary>
    public static bool HideMapEffect { get; set; }

    /// <summary>The NPCs of this map.</summary>
    public List<MapElementVo> npcs { get; } = [];

    public void ShowNpc()
    {
        // LoadSceneBack also runs when the same map is entered again; without this the NPCs would
        // be listed twice.
        npcs.Clear();
        foreach (var element in mapDataVo?.elements ?? [])
        {
            if (element.itemType != ItemTypeConstant.NPC) continue;
            npcs.Add(element);
            NpcMgr.Instance.CreateNpc((uint)element.id, element.x, element.z);
        }
    }

    public void ShowTrap()
    {
        // A place with id 0 is free and gets no trap. The map's z goes in as Y.
        foreach (var place in mapDataVo?.getMapBackGroundVos() ?? [])
            if (place.id != 0) DisplayCreater.CreateTrap(new() { Id = (ulong)place.id, TrapId = (uint)place.id, X = place.x, Y = place.z });
    }

    public void SetNpcTaskEffect()
    {
        foreach (var npc in AppMap.Instance.NpcDisplayList) TaskNavigator.Instance.SetNpcTaskEffect(npc);
    }

    /// <summary>Chimneys smoke and lanterns glow: a list beside the scene names the effects and their places on the far layer.</summary>
    public void ShowMapEffect()
    {
        if (HideMapEffect || mapDataVo is not { } map) return;
        var asked = MapId;
        AssetManager.Instance.LoadAsset<TextAsset>($"Scene/{map.name}_mes.assetbundle", text => LoadMesTextCallBack(text, asked));
    }

    public void LoadMesTextCallBack(TextAsset? text, uint mapId)
    {
        if (text == null || mapId != MapId) return;
        foreach (var line in text.Text.Split(['\r', '\n'], StringSplitOptions.RemoveEmptyEntries))
        {
            if (line.Length <= 3 || line.Split(':') is not [var name, var numbers, ..] || ReadPlace(numbers) is not { } place) continue;
            var url = $"Effect/Map/{name}.assetbundle";
            AssetManager.Instance.LoadAsset<SceneObject>(url, template => PutUp(template, url, place, mapId));
        }
    }

    private void PutUp(SceneObject? template, string url, EffectPlace place, uint mapId)
    {
        // The layer is looked up only now, since the scene may have changed while the template was
        // loading.
        if (template == null || mapId != MapId || FarLayer1?.Object is not { IsDestroyed: false } layer) return;
        var effect = SceneObject.Copy(template, layer);
        CommonEffectControler.DoGameObject(effect, url);
        effect.Transform.LocalPosition = place.At;
        effect.Transform.LocalEuler = place.Turn;
        effect.Transform.LocalScale = place.Size;
    }

    /// <summary>Place, turn and size: three numbers each.</summary>
    private static EffectPlace? ReadPlace(string text)
    {
        var numbers = new List<float>();
        // A part that is no number is left out, not read as 0. The invariant culture keeps the
        // decimal point the same on every machine.
        foreach (var part in StringUtils.GetValueListFromString(text, ','))
            if (float.TryParse(part, NumberStyles.Float, CultureInfo.InvariantCulture, out var number)) numbers.Add(number);
        // The numbers 1,2,3,0,90,0,1,1,1 give the place (1, 2, 3), the turn (0, 90, 0) and the
        // size (1, 1, 1). Numbers after the ninth are ignored; with fewer than nine the result is
        // null and the caller skips the line.
        return numbers is [var x, var y, var z, var pitch, var yaw, var roll, var wide, var high, var deep, ..]
            ? new(new(x, y, z), new(pitch, yaw, roll), new(wide, high, deep)) : null;
    }

    private sealed record EffectPlace(Vector3 At, Vector3 Turn, Vector3 Size);
}
