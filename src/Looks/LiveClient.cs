using System.Reflection;
using com.game;
using com.game.manager;
using com.game.module.Goods;
using com.game.Public.core;
using com.game.vo;
using com.world.bases;
using Lanternvale.Engine;
using Lanternvale.Looks.Scenery;

namespace Lanternvale.Looks;

/// <summary>The client as it is after the start, with all data and texts but without a server: its own panels can be opened and tried.</summary>
public static class LiveClient
{
    private static readonly Dictionary<string, Type> Panels = typeof(Main).Assembly.GetTypes()
        .Where(type => type.IsAssignableTo(typeof(IPanel)) && type is { IsAbstract: false, ContainsGenericParameters: false })
        .Select(type => (Type: type, Address: ((IPanel)Activator.CreateInstance(type)!).url))
        .Where(panel => !string.IsNullOrEmpty(panel.Address))
        .GroupBy(panel => panel.Address!).ToDictionary(group => group.Key, group => group.First().Type);

    public static void Start()
    {
        ViewManager.openViewList.Clear(); // panels of the last look
        InterfaceArt.Load();
        var backdrop = new SceneObject("backdrop") { SurvivesSceneChange = true }.Add<Camera>();
        (backdrop.Mask, backdrop.Clear, backdrop.ClearColor) = (0, ClearKind.ColorAndDepth, Color.Bytes(52, 60, 72));
        MapParser.Instance.MapVo = null;
        Main.Create().MakeSocket();
        PackagedData.Load();
        AssetManager.Instance.StartQueue();
        AssetManager.Instance.MaxLoadingNum = 20;
        Moments.Run(Moment.BaseLoaded);
        AtlasManager.Instance.Init();
        ItemManager.Init();
        (MeVo.instance.Id, MeVo.instance.Name, MeVo.instance.Level, MeVo.instance.vip) = (1001, "Old Wick", 80, 4);
    }

    /// <summary>
    /// Opens the panel that uses a template, such as "Bag/BagView", or shows the template alone when there is no such panel. Gives what closes it.
    /// </summary>
    public static Action Open(string template)
    {
        if (Panels.TryGetValue($"UI/{template}.assetbundle", out var type))
        {
            var panel = (IPanel)type.GetProperty("Instance", BindingFlags.Static | BindingFlags.Public | BindingFlags.FlattenHierarchy)!.GetValue(null)!;
            panel.OpenView();
            return panel.CloseView;
        }
        return SceneObject.Copy(InterfaceArt.Template(template), ViewTree.go).Destroy;
    }
}
