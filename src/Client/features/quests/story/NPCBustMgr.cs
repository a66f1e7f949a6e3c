using System.Numerics;
using com.world.bases.consts;

namespace Com.Game.Module.NPCBust;

/// <summary>Keeps the busts of a story's speakers by name, until the story is over.</summary>
public sealed partial class NPCBustMgr : Singleton<NPCBustMgr>, ISurvivesRelogin
{
    public const float ZoomFactor = 100;

    /// <summary>The one bust that looks to the left by itself.</summary>
    public const string SpecialNPCId = "10001";

    /// <summary>Stands in for those who have no bust.</summary>
    public const string blackNPCId = "90000";

    private readonly List<string> listLoad = [];

    public string blackBustUrl => UrlUtils.npcBustUrl(blackNPCId, 0);

    private SceneObject bustRoot => field.Exists ? field : field = new("BustRoot", ViewTree.go) { Layer = Layers.Viewport };

    /// <summary>Hands over the bust, hidden when it is new; or nothing, if there is none at that address.</summary>
    public void GetBust(string url, Action<SceneObject?> callBack, string name)
    {
        if (bustRoot.Find(name) is { } known)
        {
            callBack(known);
            return;
        }
        listLoad.Add(url);
        AssetManager.Instance.LoadAsset<SceneObject>(url, loaded => BustLoaded(loaded, url, callBack, name));
    }

    public void BustLoaded(SceneObject? obj, string bustUrl, Action<SceneObject?> bustCallBack, string bustName) =>
        bustCallBack(bustRoot.Find(bustName) ?? (obj == null ? null : Wrap(obj, bustName)));

    /// <summary>Drops all busts; the manager stays.</summary>
    public override void Clear()
    {
        while (bustRoot.Children is [.., var last]) last.Destroy();
        AssetManager.Instance.ClearList(listLoad);
        listLoad.Clear();
    }

    /// <summary>The hero's own may have come after its story was over, and the next hero's has the same name.</summary>
    [At(Relogin.Stories)]
    private static void Forget() => Existing?.Clear();

    /// <summary>An NPC of the table that is not entered in the scene.</summary>
    public static NpcDisplay? CreateNpc(DisplayVo? vo)
    {
        vo?.Type = DisplayType.NPC;
        if (vo == null || BaseDataMgr.instance.GetNpcVoById(vo.Id) is not { } row) return null;
        DisplayCreater.DressNpc(vo, row);
        vo.Name = row.name;
        var display = new NpcDisplay();
        display.SetVo(vo, true);
        display.GoBase.Transform.LocalScale = new(row.model_ratio * 0.01f);
        return display;
    }

    private SceneObject Wrap(SceneObject template, string name)
    {
        var wrapper = new SceneObject(name, bustRoot);
        wrapper.SetActive(false);
        var bust = SceneObject.Copy(template, wrapper).Transform;
        bust.LocalPosition = Vector3.Zero;
        bust.LocalRotation = Quaternion.Identity;
        bust.LocalScale = Vector3.One;
        wrapper.SetLayer(Layers.Viewport);
        wrapper.Transform.LocalScale = new(ZoomFactor);
        return wrapper;
    }
}
