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
    public static void Start()
    {
        ViewManager.openViewList.Clear(); // panels of the last look
        InterfaceArt.Load();
        var backdrop = new SceneObject("backdrop") { SurvivesSceneChange = true }.Add<Camera>();
        backdrop.Mask = 0;
        backdrop.Clear = ClearKind.ColorAndDepth;
        backdrop.ClearColor = Color.Bytes(52, 60, 72);
        MapParser.Instance.MapVo = null;
        Main.Create().MakeSocket();
        PackagedData.Load();
        AssetManager.Instance.StartQueue();
        AssetManager.Instance.MaxLoadingNum = 20;
        Moments.Run(Moment.BaseLoaded);
        AtlasManager.Instance.Init();
        ItemManager.Init();
        MeVo.instance.Id = 1001;
        MeVo.instance.Name = "Old Wick";
        MeVo.instance.Level = 80;
        MeVo.instance.vip = 4;
    }
}
